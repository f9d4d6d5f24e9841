import { verseAt } from '../../src/core/references.ts';
import type { TextPack, Verse } from '../../src/core/text-pack.ts';
import { normalizeLxxReference } from '../../src/lxx/lxx-references.ts';
import {
  type CaptionRow,
  digestOfText,
  digestOfVerses,
  type EditionRows,
  type PassageRow,
} from '../../src/review/edition-rows.ts';
import { findRange } from '../../src/xref/range-list.ts';
import { groupReferenceRanges, referenceRangeKey } from '../../src/xref/ranges.ts';
import { comparisonRows, type SourceComparison } from './comparisons-source.ts';
import type { CompiledBook } from './compile-book.ts';
import { unwritten } from './faults.ts';
import { addressOf, type FindSeptuagintBook, textsOf } from './parallels.ts';
import type { PassageLink } from './passages-source.ts';
import type { VerseLinks } from './references-source.ts';

/** Collects what the pack has no place for, and binds it to the pack's present texts. */
export function buildEditionRows(
  pack: TextPack,
  books: readonly CompiledBook[],
  comparisons: readonly SourceComparison[],
  findBook: FindSeptuagintBook,
): EditionRows {
  const rowsOf = <Row>(list: (verse: Verse, book: CompiledBook) => Row[]) =>
    books.flatMap((book) =>
      book.chapters.flatMap((chapter) => chapter.verses.flatMap((verse) => list(verse, book))),
    );
  return {
    captions: rowsOf((verse, book) => captionRows(verse, book.references.get(verse.id), pack)),
    passages: rowsOf((verse, book) =>
      (book.passages.get(verse.id) ?? []).map(
        (link) => [passageKey(verse, link), passageRow(verse, link, pack, findBook)] as const,
      ),
    ),
    citedPassages: [...new Map(books.flatMap((book) => [...book.citedPassages]))],
    comparisons: comparisonRows(pack, comparisons),
    edgeParagraphs: books.flatMap((book) =>
      [...book.notes.values()]
        .flat()
        .flatMap(({ note, edgeParagraph }) =>
          edgeParagraph ? [[digestOfText(note.text), edgeParagraph] as const] : [],
        ),
    ),
  };
}

function captionRows(
  verse: Verse,
  links: VerseLinks | undefined,
  pack: TextPack,
): [string, CaptionRow][] {
  if (!links?.captions.size) return [];
  return groupReferenceRanges(links.references).flatMap((range) => {
    const key = referenceRangeKey(range);
    const text = links.captions.get(key);
    if (text === undefined || text === unwritten) return [];
    const { targets } = findRange(range, pack);
    return [[`${verse.id} ${key}`, { text, boundTo: digestOfVerses([verse, ...targets]) }]];
  });
}

function passageKey(verse: Verse, link: PassageLink): string {
  return `${verse.id} ${normalizeLxxReference(addressOf(link))}`;
}

function passageRow(
  verse: Verse,
  link: PassageLink,
  pack: TextPack,
  findBook: FindSeptuagintBook,
): PassageRow {
  const { kind, heading, hint, sideBySide, sharedBy, shownAt } = link;
  const sharing = sharedBy.flatMap((number) => {
    const { bookId, chapter } = verse;
    return verseAt(pack, { bookId, chapter, verse: number }) ?? [];
  });
  const lacking = link.versions
    .map((version) => findBook(link.book, version))
    .filter((book) => !textsOf(link, book).german)
    .map((book) => book.version);
  return {
    kind,
    ...(heading && { heading }),
    ...(hint && hint !== unwritten && { hint }),
    ...(sideBySide && { sideBySide }),
    ...(lacking.length > 0 && { lacking }),
    ...(sharedBy.length > 1 && {
      shared: {
        verses: sharedBy,
        shownAt: Number(shownAt.split(':')[1]),
        boundTo: digestOfVerses(sharing),
      },
    }),
  };
}
