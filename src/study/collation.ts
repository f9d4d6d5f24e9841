import { bookPosition } from '../core/books.ts';
import { config } from '../core/config.ts';
import type { Verse } from '../core/text-pack.ts';
import { isNativeApp, openCollation } from '../ui/native-bridge.ts';

/** The collation numbers the books of the whole Bible; Matthew is the fortieth. */
const booksBefore = 40;

/** The page with the manuscripts of a verse, or null where there is none. */
export function collationAddress(
  { bookId, chapter, number }: Pick<Verse, 'bookId' | 'chapter' | 'number'>,
  pages = config.outsideLinks.manuscriptCollation,
): string | null {
  const position = bookPosition(bookId);
  if (!pages || position < 0 || Math.max(chapter, number) > 999) return null;
  const digits = (value: number) => String(value).padStart(3, '0');
  return `${pages}${booksBefore + position}${digits(chapter)}${digits(number)}`;
}

/** Outside the app, whose page learns nothing about it. */
export async function openCollationPage(address: string): Promise<void> {
  if (isNativeApp()) await openCollation(address);
  else window.open(address, '_blank', 'noopener,noreferrer');
}
