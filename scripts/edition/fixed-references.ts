import { bookShortLabel, findBook } from '../../src/core/books.ts';
import {
  groupReferenceRanges,
  type ReferenceRange,
  referenceRangeKey,
} from '../../src/xref/ranges.ts';
import type { Report } from './faults.ts';
import { linkPassages, parsePassageList, type VerseLinks } from './references-source.ts';

/** The cross-references that a verse must have. */
interface FixedReferences {
  /** Each passage with its caption; „…“ is a caption in words of the editor's own. */
  passages: string[];
  /** Others may join them. */
  open: boolean;
}

/** By book and "chapter:verse". */
export type FixedReferenceList = ReadonlyMap<string, ReadonlyMap<string, FixedReferences>>;

/** Reads "Gal 1,15: Apg 13,2; Lk 1,15 „Beide …“", "Joh 21,3: Lk 5,5 „…“; …" and "Joh 11,28: keine". */
export function parseFixedReferences(source: string, report: Report): FixedReferenceList {
  const books = new Map<string, Map<string, FixedReferences>>();
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const fault = (message: string) => report(index + 1, message);
    const [, name = '', place = '', list = '', open] =
      /^(.+?) (\d+,\d+): (.+?)(; …)?$/.exec(text) ?? [];
    const bookId = findBook(name);
    if (!bookId) {
      fault('Erwartet: „Gal 1,15: Apg 13,2; 1 Kor 15,10“.');
      continue;
    }
    const passages = list === 'keine' ? [] : parsePassageList(list, fault);
    const verses = books.get(bookId) ?? new Map();
    books.set(bookId, verses);
    verses.set(place.replace(',', ':'), {
      passages: printLinks(linkPassages(passages, fault)),
      open: open !== undefined,
    });
  }
  return books;
}

/** Names each verse of a book that shows other passages, and once all that have none yet. */
export function checkFixedReferences(
  fixed: ReadonlyMap<string, FixedReferences>,
  written: ReadonlyMap<string, VerseLinks>,
  report: Report,
): void {
  const waiting: string[] = [];
  for (const [place, expected] of fixed) {
    const links = written.get(place);
    if (!links) {
      if (expected.passages.length > 0) waiting.push(place);
    } else if (!fits(printLinks(links), expected)) {
      const list = [...expected.passages, ...(expected.open ? ['…'] : [])].join('; ');
      report(links.line, `${place} muss zeigen: ${list || 'keine'}`);
    }
  }
  if (waiting.length > 0)
    report(1, `Feste Querverweise fehlen noch an ${waiting.join(', ')}.`, true);
}

/** All expected passages in their order, with nothing else between them unless the list is open. */
function fits(shown: readonly string[], { passages, open }: FixedReferences): boolean {
  if (!open && shown.length !== passages.length) return false;
  let next = 0;
  for (const passage of shown) {
    const expected = passages[next] ?? '';
    const isSame = expected.endsWith('„…“')
      ? passage.startsWith(expected.slice(0, -2))
      : passage === expected;
    if (isSame) next += 1;
  }
  return next === passages.length;
}

/** The passages as the screen joins them, each with its caption. */
function printLinks({ references, captions }: Pick<VerseLinks, 'references' | 'captions'>) {
  return groupReferenceRanges(references).map((range) => {
    const caption = captions.get(referenceRangeKey(range));
    return `${printRange(range)}${caption === undefined ? '' : ` „${caption}“`}`;
  });
}

function printRange({ bookId, chapter, startVerse, endVerse }: ReferenceRange): string {
  const end = endVerse === startVerse ? '' : `–${endVerse}`;
  return `${bookShortLabel(bookId)} ${chapter},${startVerse}${end}`;
}
