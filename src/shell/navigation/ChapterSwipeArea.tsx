import type { ReactNode } from 'react';
import { useSwipe } from '../../ui/gestures/swipe.ts';

interface ChapterSwipeAreaProps {
  children: ReactNode;
  /** 1 opens the next chapter, -1 the one before. */
  move: (step: 1 | -1) => void;
  disabled: boolean;
}

/** A page scrolled in a hurry must not become another chapter. */
const onlyLevelStrokes = { flatness: 2 };

/** Turns the chapter like a page. */
export function ChapterSwipeArea({ children, move, disabled }: ChapterSwipeAreaProps) {
  return <div {...useSwipe(move, disabled, onlyLevelStrokes)}>{children}</div>;
}
