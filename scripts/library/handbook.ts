import { bookName, ntBooks } from '../../src/core/books.ts';
import type { LxxParallel, Verse } from '../../src/core/text-pack.ts';
import { verseTextWithHints } from '../../src/display/reading-text.ts';
import { compressLxxAddressList, normalizeLxxReference } from '../../src/lxx/lxx-references.ts';
import { describePassageKind } from '../../src/lxx/relationships.ts';
import { pairLxxVerses } from '../../src/lxx/verse-pairs.ts';

import type { PassageRow } from '../../src/review/edition-rows.ts';
import type { Compilation } from '../edition/compile.ts';
import type { Book, Part, Quotation, QuotedPassage } from './book.ts';

/** Adds to the introduction every quotation of the edition, book by book. */
export function addQuotations(introduction: Book, { pack, rows }: Compilation): Book {
  const passageRows = new Map(rows.passages);
  const books = ntBooks.map(([bookId]): Part => {
    const verses = pack.chapters
      .filter((chapter) => chapter.bookId === bookId)
      .flatMap((chapter) => chapter.verses);
    return {
      title: bookName(bookId),
      chapter: null,
      blocks: verses.flatMap((verse) => quotationsAt(verse, verses, passageRows)),
    };
  });
  return {
    ...introduction,
    parts: [...introduction.parts, ...books.filter((part) => part.blocks.length > 0)],
  };
}

/** Passages that the same verses share stand below one copy of their words. */
function quotationsAt(
  verse: Verse,
  bookVerses: readonly Verse[],
  rows: ReadonlyMap<string, PassageRow>,
): Quotation[] {
  const quotations = new Map<string, Quotation>();
  for (const parallel of verse.lxxParallels ?? []) {
    const row = rows.get(`${verse.id} ${normalizeLxxReference(parallel.reference)}`);
    const isQuotation = row?.kind === 'citation' || row?.kind === 'context';
    if (!row || !isQuotation || (row.shared && row.shared.shownAt !== verse.number)) continue;
    const numbers = row.shared?.verses ?? [verse.number];
    const last = numbers.at(-1);
    const range = last === numbers[0] ? `${last}` : `${numbers[0]}–${last}`;
    const quotation = quotations.get(range) ?? {
      place: `${bookName(verse.bookId)} ${verse.chapter},${range}`,
      verses: pairQuotationMarks(
        bookVerses
          .filter(({ chapter, number }) => chapter === verse.chapter && numbers.includes(number))
          .map((quoting) => ({ number: quoting.number, text: textInBook(quoting) })),
      ),
      passages: [],
    };
    quotation.passages.push(quotedPassage(parallel, row));
    quotations.set(range, quotation);
  }
  return [...quotations.values()];
}

/** Books keep the marks of the sources; the screen has others. */
const marksInBook = new Map([
  ['»', '„'],
  ['«', '“'],
  ['›', '‚'],
  ['‹', '‘'],
]);

/** The passage that the app names inside a verse stands below it here. */
function textInBook(verse: Verse): string {
  return verseTextWithHints(verse)
    .replace(/[»«›‹]/g, (mark) => marksInBook.get(mark) ?? mark)
    .replace(/ ?\[vgl\. LXX: [^\]]+\]/g, '')
    .replace(/\s*\n\s*/g, ' ');
}

const closingMarks = new Map([
  ['„', '“'],
  ['‚', '‘'],
]);
const openingMarks = new Map([...closingMarks].map(([opening, closing]) => [closing, opening]));

/** Verses may be cut out of a longer quotation. */
function pairQuotationMarks(verses: Quotation['verses']): Quotation['verses'] {
  let before = '';
  let behind = '';
  for (const mark of verses.map(({ text }) => text).join('')) {
    const closing = closingMarks.get(mark);
    const opening = openingMarks.get(mark);
    if (closing) behind = closing + behind;
    else if (behind.startsWith(mark)) behind = behind.slice(1);
    else if (opening) before = opening + before;
  }
  return verses.map(({ number, text }, index) => {
    const isLast = index === verses.length - 1;
    const words = isLast && behind ? text.replace(/[,;]$/, '') + behind : text;
    return { number, text: index === 0 ? before + words : words };
  });
}

/** Notes as the app shows them on a card beside the verse, and what the book says instead. */
const wordings: readonly (readonly [RegExp, string])[] = [
  [/^Gemeinsamer Bezug zu \S+ [\d,–]+\.\s*/, ''],
  [/^Der gelesene Schriftabschnitt\. Die Studiennotiz .+/, ''],
  [/^Römer 9,9 verbindet die Verheißungsformulierungen .+/, ''],
  [
    /^Zitatbestandteil: Die Aussage über den (.+) greift (.+?) auf\. .+/,
    'Der Satz vom $1 stammt aus $2.',
  ],
  [/^(\S+ \d+):(\d+) — /, 'Zu $1,$2: '],
];

function noteInBook(note: string): string {
  return wordings.reduce((words, [ours, theirs]) => words.replace(ours, theirs), note);
}

function quotedPassage(parallel: LxxParallel, row: PassageRow): QuotedPassage {
  const { reference, annotation, textVariants } = parallel;
  const versions = textVariants ?? [{ label: '', greek: parallel.greek, german: parallel.german }];
  return {
    address: compressLxxAddressList(reference),
    kind: describePassageKind(row.kind, reference).label,
    versions: versions.map(({ label, greek = '', german = '' }) => {
      const pairs = pairLxxVerses(reference, greek, german) ?? [{ reference, greek, german }];
      return {
        label,
        verses: pairs.map((pair) => ({
          number: pairs.length > 1 ? (pair.reference.split(':').at(-1) ?? '') : '',
          greek: pair.greek,
          german: pair.german,
        })),
      };
    }),
    notes: [...(annotation?.split('\n\n') ?? []), row.hint ?? ''].map(noteInBook).filter(Boolean),
  };
}
