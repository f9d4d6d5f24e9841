import { bookName, ntBooks } from '../../src/core/books.ts';
import { type LxxParallel, plainVerseText, type Verse } from '../../src/core/text-pack.ts';
import { compressLxxAddressList, normalizeLxxReference } from '../../src/lxx/references.ts';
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
      verses: bookVerses
        .filter(({ chapter, number }) => chapter === verse.chapter && numbers.includes(number))
        .map((quoting) => ({
          number: quoting.number,
          text: plainVerseText(quoting).replace(/\s*\n\s*/g, ' '),
        })),
      passages: [],
    };
    quotation.passages.push(quotedPassage(parallel, row));
    quotations.set(range, quotation);
  }
  return [...quotations.values()];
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
    notes: [...(annotation?.split('\n\n') ?? []), ...(row.hint ? [row.hint] : [])],
  };
}
