import { makeChapter, makePack, makeVerse } from '../../core/fixtures.ts';
import { parseVerseReference } from '../../core/references.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';

/** A pack of the given verses, one chapter for each that occurs: `{ 'Joh 3,16': 'So sehr …' }`. */
export function packOf(texts: Readonly<Record<string, string | Partial<Verse>>>): TextPack {
  const chapters = new Map<string, Verse[]>();
  for (const [reference, content] of Object.entries(texts)) {
    const place = parseVerseReference(reference);
    if (!place) throw new Error(`No reference: ${reference}`);
    const { bookId, chapter, verse: number } = place;
    const members = typeof content === 'string' ? { parts: [content] } : content;
    const verses = chapters.get(`${bookId}.${chapter}`) ?? [];
    chapters.set(`${bookId}.${chapter}`, verses);
    verses.push(makeVerse({ bookId, chapter, number, ...members }));
  }
  return makePack([...chapters.values()].map((verses) => makeChapter(verses)));
}
