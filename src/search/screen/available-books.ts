import { useMemo } from 'react';
import { ntBooks } from '../../core/books.ts';
import type { TextPack } from '../../core/text-pack.ts';

/** The books that have a text, in canonical order. */
export function useAvailableBooks({ chapters }: TextPack): readonly string[] {
  return useMemo(() => {
    const present = new Set(chapters.map((chapter) => chapter.bookId));
    return ntBooks.map(([id]) => id).filter((id) => present.has(id));
  }, [chapters]);
}
