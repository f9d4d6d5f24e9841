import { useLayoutEffect, useRef } from 'react';
import { readingPlace, scrollPageTo } from './reading-place.ts';
import type { TextAnchor } from './text-anchor.ts';

export type ReadingMode = 'lesen' | 'studium' | 'interlinear';

/**
 * Keeps the same word at the top when the reading mode changes. Returns the function to call, with
 * the next mode, just before. The place from before "interlinear", which has a text of its own,
 * is taken up again afterwards.
 */
export function useModeSwitchAnchor(
  native: boolean,
  mode: ReadingMode,
  /** Names the text shown; its places mean nothing in another one. */
  resetKey: string,
): (next: ReadingMode) => void {
  const place = useRef<TextAnchor | null>(null);
  const requested = useRef<ReadingMode | null>(null);

  useLayoutEffect(() => {
    if (requested.current !== mode) return;
    requested.current = null;
    if (mode === 'interlinear') showReaderTop();
    else {
      readingPlace.capture(place.current);
      readingPlace.settle();
    }
  }, [mode]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has other places
  useLayoutEffect(
    () => () => {
      place.current = null;
      requested.current = null;
      readingPlace.reset();
    },
    [native, resetKey],
  );

  return (next) => {
    if (!native || next === mode) return;
    if (mode !== 'interlinear') place.current = readingPlace.home() ?? readingPlace.current();
    requested.current = next;
  };
}

function showReaderTop(): void {
  readingPlace.reset();
  const reader = document.querySelector('.reader-card');
  const search = document.querySelector('.reader-search-sticky');
  if (!reader) return;
  const line = search?.getBoundingClientRect().bottom ?? 0;
  scrollPageTo(Math.max(0, window.scrollY + reader.getBoundingClientRect().top - line));
}
