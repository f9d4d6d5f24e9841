import type { Chapter, TextPack, Verse } from './text-pack.ts';

/** Small valid pieces of a text pack for tests; name only what the test is about. */

export function makeVerse(members: Partial<Verse> = {}): Verse {
  const { bookId = 'jhn', chapter = 1, number = 1 } = members;
  return {
    id: `${bookId}-${chapter}-${number}`,
    bookId,
    chapter,
    number,
    section: 'section-1',
    parts: [`Vers ${number}`],
    studies: [],
    references: [],
    ...members,
  };
}

export function makeChapter(verses: Verse[], members: Partial<Chapter> = {}): Chapter {
  const { bookId = 'jhn', chapter: number = 1 } = verses[0] ?? {};
  const sections = [...new Set(verses.map((verse) => verse.section))];
  return {
    id: `chapter-${bookId}-${number}`,
    bookId,
    number,
    sections: sections.map((id) => ({ id, title: `Abschnitt ${id}` })),
    verses,
    ...members,
  };
}

export function makePack(chapters: Chapter[], members: Partial<TextPack> = {}): TextPack {
  return {
    schemaVersion: 1,
    id: 'test-pack',
    revision: 1,
    title: 'Testausgabe',
    language: 'de',
    status: 'owner-provided',
    source: { name: 'Quelle', attribution: 'Angabe', license: 'Hinweis' },
    chapters,
    ...members,
  };
}
