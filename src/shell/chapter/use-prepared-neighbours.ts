import { useEffect } from 'react';
import type { OpenChapter } from '../navigation/open-chapter.ts';
import { chapterView, markedTermsOf } from './chapter-view.ts';

/** While a chapter is read, the ones beside it are made ready, so that turning the page takes no time. */
export function usePreparedNeighbours({ pack, index }: OpenChapter): void {
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const neighbour of [pack.chapters[index + 1], pack.chapters[index - 1]]) {
        if (!neighbour) continue;
        chapterView(neighbour, pack.chapters);
        markedTermsOf(neighbour.bookId, pack.chapters);
      }
    }, 400);
    return () => clearTimeout(timer);
  }, [pack, index]);
}
