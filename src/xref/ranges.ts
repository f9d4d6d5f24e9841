import { bookName } from '../core/books.ts';
import type { VerseReference } from '../core/text-pack.ts';

/** Consecutive verses of one chapter, shown as one passage. */
export interface ReferenceRange {
  bookId: string;
  chapter: number;
  startVerse: number;
  endVerse: number;
  /** The references that the range covers, in the order given. */
  references: VerseReference[];
}

/** Runs of consecutive verses of one chapter, in the order given; nothing is sorted. */
export function groupReferenceRanges(references: readonly VerseReference[]): ReferenceRange[] {
  const ranges: ReferenceRange[] = [];
  for (const reference of references) {
    const last = ranges.at(-1);
    if (last && continues(last, reference)) {
      last.endVerse = reference.verse;
      last.references.push(reference);
    } else {
      ranges.push(startRange(reference));
    }
  }
  return ranges;
}

/** "Johannes 3,16" or "3. Johannes 1,5–8" */
export function formatReferenceRange(range: ReferenceRange): string {
  const { bookId, chapter, startVerse, endVerse } = range;
  const end = endVerse === startVerse ? '' : `–${endVerse}`;
  return `${bookName(bookId)} ${chapter},${startVerse}${end}`;
}

/** Names a range in tabs and tables; both verses are always written: `heb.10.38-38`. */
export function referenceRangeKey(range: Omit<ReferenceRange, 'references'>): string {
  return `${range.bookId}.${range.chapter}.${range.startVerse}-${range.endVerse}`;
}

function continues(range: ReferenceRange, reference: VerseReference): boolean {
  return (
    reference.bookId === range.bookId &&
    reference.chapter === range.chapter &&
    reference.verse === range.endVerse + 1
  );
}

function startRange(reference: VerseReference): ReferenceRange {
  const { bookId, chapter, verse } = reference;
  return { bookId, chapter, startVerse: verse, endVerse: verse, references: [reference] };
}
