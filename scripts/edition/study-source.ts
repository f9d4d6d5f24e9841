import { bookShortLabel, findBook, normalizeBookKey } from '../../src/core/books.ts';
import type { LxxParallel, StudyNote, VerseReference } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { hasVerse } from './versification.ts';

/** What one line of `edition/references` gives a verse. */
export interface VerseLinks {
  references: VerseReference[];
  /** The cross-references as printed: "Mt 3:3; Mk 1:3". */
  referenceText: string;
  septuagint: SeptuagintLink[];
}

export interface SeptuagintLink {
  book: string;
  chapter: number;
  /** As written: "3", "3–5", "1.4". */
  verses: string;
  kind: LxxParallel['kind'];
}

const kinds: Record<string, LxxParallel['kind']> = {
  Z: 'citation',
  A: 'allusion',
  P: 'parallel',
  M: 'unclassified',
};

/** Reads "1:23 Mt 3,3; Mk 1,3; LXX: Jes 40:3 Z" lines into a map by "chapter:verse". */
export function parseLinks(
  bookId: string,
  source: string,
  report: Report,
): Map<string, VerseLinks> {
  const links = new Map<string, VerseLinks>();
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const fault = (message: string) => report(index + 1, message);
    const [, place = '', passages = ''] = /^(\d+:\d+) (.+)$/.exec(text) ?? [];
    if (!isPlace(bookId, place)) {
      fault('Erwartet: „1:23 Mt 3,3; LXX: Jes 40:3 Z“ mit einem Vers dieses Buches.');
      continue;
    }
    if (links.has(place)) fault(`Vers ${place} steht zweimal da.`);
    const [own = '', septuagint = ''] = passages.split(/(?:^|; )LXX: /);
    const groups = own ? parsePassages(own, fault) : [];
    links.set(place, {
      references: groups.flatMap((group) => group.references),
      referenceText: groups.map((group) => group.printed).join('; '),
      septuagint: septuagint
        ? septuagint.split('; ').map((item) => parseSeptuagint(item, fault))
        : [],
    });
  }
  return links;
}

/** Whether "1:23" is a verse of the book: what stands at any other place would be lost. */
function isPlace(bookId: string, place: string): boolean {
  const [chapter = 0, verse = 0] = place.split(':').map(Number);
  return hasVerse(bookId, chapter, verse);
}

/** Passages separated by semicolons; one without a book stands in the book before it. */
function parsePassages(text: string, fault: (message: string) => void) {
  let book = '';
  return text.split('; ').map((passage) => {
    book = /^(.+?) \d+[,:]/.exec(passage)?.[1] ?? book;
    return parsePassage(book, passage, fault);
  });
}

function parsePassage(book: string, text: string, fault: (message: string) => void) {
  const [, chapter = '', verses = ''] = /(\d+)[,:]([\d–.]+)$/.exec(text) ?? [];
  const bookId = findBook(book);
  const numbers = expandVerses(verses);
  const exists = numbers.every((verse) => hasVerse(bookId ?? '', Number(chapter), verse));
  if (numbers.length === 0 || !exists) fault(`Keine Stelle im Neuen Testament: „${text}“.`);
  return {
    references: numbers.map((verse) => ({ bookId: bookId ?? '', chapter: Number(chapter), verse })),
    printed: `${bookShortLabel(bookId ?? '')} ${chapter}:${verses}`,
  };
}

function parseSeptuagint(text: string, fault: (message: string) => void): SeptuagintLink {
  const [, book = '', chapter, verses = '', kind = ''] =
    /^(.+?) (\d+):([\d–.]+) ([ZAPM])$/.exec(text) ?? [];
  if (!book) fault(`Erwartet: „Jes 40:3 Z“, nicht „${text}“.`);
  return { book, chapter: Number(chapter), verses, kind: kinds[kind] ?? 'unclassified' };
}

/** "3–5.9" names the verses 3, 4, 5 and 9. */
function expandVerses(text: string): number[] {
  return text.split('.').flatMap((run) => {
    const [first = Number.NaN, last = first] = run.split('–').map(Number);
    return Array.from({ length: Math.max(0, last - first + 1) }, (_, step) => first + step);
  });
}

/** A Septuagint verse: Greek, where we have it, and our German. */
export interface SeptuagintVerse {
  greek: string;
  german: string;
}

/** Reads "40:3 <Greek> <tab> <German>" lines of one Septuagint book. */
export function parseSeptuagintBook(source: string, report: Report): Map<string, SeptuagintVerse> {
  const verses = new Map<string, SeptuagintVerse>();
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const [, place = '', greek = '', german = ''] = /^(\d+:\d+) ([^\t]*)\t(.+)$/.exec(text) ?? [];
    if (!place) report(index + 1, 'Erwartet: „Kapitel:Vers Griechisch <Tab> Deutsch“.');
    if (verses.has(place)) report(index + 1, `Vers ${place} steht zweimal da.`);
    verses.set(place, { greek: greek.trim(), german });
  }
  return verses;
}

/** The file name of a Septuagint book: "1Kgt" stands in `1kgt.txt`. */
export function septuagintFileName(book: string): string {
  return `${normalizeBookKey(book)}.txt`;
}

/** Builds the parallels of a verse; several verses become blocks that begin with their address. */
export function buildParallels(
  verseId: string,
  links: readonly SeptuagintLink[],
  findVerse: (book: string, place: string) => SeptuagintVerse | null,
): LxxParallel[] {
  return links.map(({ book, chapter, verses, kind }, index) => {
    const found = expandVerses(verses).flatMap((verse) => {
      const text = findVerse(book, `${chapter}:${verse}`);
      return text ? [{ address: `${book} ${chapter}:${verse}`, ...text }] : [];
    });
    const join = (language: 'greek' | 'german') =>
      found.length === 1
        ? (found[0]?.[language] ?? '')
        : found
            .filter((verse) => verse[language])
            .map((verse) => `${verse.address} — ${verse[language]}`)
            .join('\n\n');
    const greek = join('greek');
    const german = join('german');
    return {
      id: `lxx-${verseId}-${index + 1}`,
      reference: `${book} ${chapter}:${verses.replaceAll('.', ',')}`,
      kind,
      ...(greek && { greek }),
      ...(german && { german }),
    };
  });
}

/** Reads "## 1:18 SN1" and the paragraphs below it into a map by "chapter:verse". */
export function parseNotes(
  bookId: string,
  source: string,
  idOfVerse: (place: string) => string,
  report: Report,
): Map<string, StudyNote[]> {
  const notes = new Map<string, StudyNote[]>();
  const heads = [...source.matchAll(/^## (.*)$/gm)];
  for (const [index, head] of heads.entries()) {
    const line = source.slice(0, head.index).split('\n').length;
    const [, place = '', kind = '', question] =
      /^(\d+:\d+) (SN[12])( Textfrage)?$/.exec(head[1] ?? '') ?? [];
    const text = source.slice(head.index + head[0].length, heads[index + 1]?.index).trim();
    if (!isPlace(bookId, place) || !text) {
      report(line, 'Erwartet: „## 1:18 SN1“ mit einem Vers dieses Buches, darunter die Notiz.');
      continue;
    }
    const before = notes.get(place) ?? [];
    const number = before.filter((note) => note.kind === kind).length + 1;
    const note: StudyNote = {
      id: `${idOfVerse(place)}-${kind.toLowerCase()}-${number}`,
      kind: kind as StudyNote['kind'],
      text,
      ...(question && { emphasis: 'major-text-question' }),
    };
    notes.set(place, [...before, note]);
  }
  return notes;
}
