import { bookName, ntBooks } from '../../core/books.ts';
import { allVerses, formatVerseReference, verseAt } from '../../core/references.ts';
import {
  type Chapter,
  plainVerseText,
  type StudyNote,
  type TextPack,
  type Verse,
} from '../../core/text-pack.ts';

/** What a reader or an editor should look at in a text pack. It is shown and saved, never acted on. */
export interface PlausibilityReport {
  title: string;
  revision: number;
  books: number;
  chapters: number;
  verses: number;
  /** Names of the books that the pack has no chapter of. */
  absentBooks: string[];
  /** Counts every issue, listed or not. */
  issueCount: number;
  issues: PlausibilityIssue[];
  notice: string;
}

export interface PlausibilityIssue {
  code:
    | 'chapter-gap'
    | 'chapter-range'
    | 'verse-gap'
    | 'brackets'
    | 'shared-note'
    | 'reference-unavailable';
  reference: string;
  message: string;
}

const maxListedIssues = 1000;

const chapterCounts = [
  28, 16, 24, 21, 28, 16, 16, 13, 6, 6, 4, 4, 5, 3, 6, 4, 3, 1, 13, 5, 5, 3, 5, 1, 1, 1, 22,
];
const chaptersOf = new Map(ntBooks.map(([id], index) => [id, chapterCounts[index] ?? 0]));

export function buildPlausibilityReport(pack: TextPack): PlausibilityReport {
  const books = new Set(pack.chapters.map((chapter) => chapter.bookId));
  const verses = allVerses(pack);
  const issues = findIssues(pack, books);
  return {
    title: pack.title,
    revision: pack.revision,
    books: books.size,
    chapters: pack.chapters.length,
    verses: verses.length,
    absentBooks: ntBooks.filter(([id]) => !books.has(id)).map(([, name]) => name),
    issueCount: issues.length,
    issues: issues.slice(0, maxListedIssues),
    notice:
      'Technische Plausibilitätsprüfung, keine Übersetzungs-, Vollständigkeits- oder Rechtefreigabe. Fehlende Schlussverse lassen sich ohne editionsspezifische Soll-Liste nicht feststellen.',
  };
}

function findIssues(pack: TextPack, books: ReadonlySet<string>): PlausibilityIssue[] {
  const sharedNotes = new Map<string, StudyNote>();
  return [
    ...[...books].flatMap((bookId) => findChapterGaps(pack, bookId)),
    ...pack.chapters.flatMap((chapter) => [
      ...findChapterOutOfRange(chapter),
      ...chapter.verses.flatMap((verse, index) => [
        ...findVerseGap(verse, chapter.verses[index - 1]?.number ?? 0),
        ...findUnpairedBrackets(verse),
        ...findDifferingNotes(verse, sharedNotes),
        ...findMissingTargets(verse, pack),
      ]),
    ]),
  ];
}

function findChapterGaps(pack: TextPack, bookId: string): PlausibilityIssue[] {
  const present = new Set(
    pack.chapters.filter((chapter) => chapter.bookId === bookId).map((chapter) => chapter.number),
  );
  const numbers = Array.from({ length: chaptersOf.get(bookId) ?? 0 }, (_, index) => index + 1);
  return numbers
    .filter((number) => !present.has(number))
    .map((number) => ({
      code: 'chapter-gap',
      reference: `${bookName(bookId)} ${number}`,
      message: 'Kapitel nicht enthalten. Absichtlichen Teilbestand kennzeichnen.',
    }));
}

function findChapterOutOfRange({ bookId, number }: Chapter): PlausibilityIssue[] {
  if (number <= (chaptersOf.get(bookId) ?? 0)) return [];
  return [
    {
      code: 'chapter-range',
      reference: `${bookName(bookId)} ${number}`,
      message: 'Kapitelnummer außerhalb der üblichen NT-Zählung.',
    },
  ];
}

function findVerseGap(verse: Verse, before: number): PlausibilityIssue[] {
  if (verse.number <= before + 1) return [];
  return [
    {
      code: 'verse-gap',
      reference: formatVerseReference(verse),
      message: `Versnummern ${before + 1}–${verse.number - 1} fehlen vor dieser Stelle. Nicht automatisch ergänzen; Textgrundlage prüfen.`,
    },
  ];
}

function findUnpairedBrackets(verse: Verse): PlausibilityIssue[] {
  const text = plainVerseText(verse);
  return ['⟨⟩', '[]']
    .filter((pair) => !isPaired(text, pair))
    .map((pair) => ({
      code: 'brackets',
      reference: formatVerseReference(verse),
      message: `Klammerpaar ${pair} prüfen; keine automatische Textänderung.`,
    }));
}

function isPaired(text: string, pair: string): boolean {
  let open = 0;
  for (const character of text) {
    if (character === pair[0]) open += 1;
    if (character === pair[1]) open -= 1;
    if (open < 0) return false;
  }
  return open === 0;
}

/** Copies of one source note are compared with the first one in the pack. */
function findDifferingNotes(verse: Verse, first: Map<string, StudyNote>): PlausibilityIssue[] {
  return verse.studies
    .filter((note) => {
      if (note.sourceId === undefined) return false;
      const original = first.get(note.sourceId);
      if (!original) first.set(note.sourceId, note);
      return original && !isSameNote(original, note);
    })
    .map(() => ({
      code: 'shared-note',
      reference: formatVerseReference(verse),
      message:
        'Anhänge derselben Quellennotiz unterscheiden sich. Wortlaut, Notizart und Bezugsangabe prüfen.',
    }));
}

function isSameNote(a: StudyNote, b: StudyNote): boolean {
  return a.kind === b.kind && a.text === b.text && a.reference === b.reference;
}

function findMissingTargets(verse: Verse, pack: TextPack): PlausibilityIssue[] {
  return verse.references
    .filter((target) => !verseAt(pack, target))
    .map((target) => ({
      code: 'reference-unavailable',
      reference: formatVerseReference(verse),
      message: `Querverweis auf ${formatVerseReference(target)} liegt noch nicht im Textbestand vor.`,
    }));
}
