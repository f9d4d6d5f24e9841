import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { ReadingPanel, useReadingPanel } from '../ui/reading-panel.tsx';
import { StudyResizeHandle } from '../ui/StudySheet.tsx';
import './cross-reference-sheet.css';

interface CrossReferenceSheetProps {
  /** The accessible name. */
  label: string;
  heading: ReactNode;
  onClose: () => void;
  /** Turns to the next passage or the one before. */
  onSwipe?: (step: 1 | -1) => void;
  children: ReactNode;
}

/** Lays a passage beside the chapter. The verses inside have the class `q1-preview-verses`. */
export function CrossReferenceSheet(props: CrossReferenceSheetProps) {
  const { label, heading, onClose, onSwipe, children } = props;
  const reading = useReadingPanel({ label: 'Querverweis', onClose });
  const swipe = useSwipe((step) => onSwipe?.(step), !onSwipe);
  const progress = useReadingProgress(reading.panel);
  // Like every study surface it opens with the focus in its text: a keyboard reads on at once.
  useLayoutEffect(() => {
    const text = reading.panel.current?.querySelector<HTMLElement>(':scope > .study-sheet-content');
    text?.focus({ preventScroll: true });
  }, [reading.panel]);
  return (
    <ReadingPanel
      {...{ ...swipe, reading, heading }}
      className="q1-preview"
      data-study-resizable="q1"
      data-study-kind="Q1"
      data-study-text
      aria-label={label}
      handle={<StudyResizeHandle label="Q1" onDismiss={onClose} />}
      headingClassName="q1-preview-header"
    >
      {children}
      <footer className="q1-reading-footer" data-more={progress === 'more'}>
        {progressTexts[progress]}
      </footer>
    </ReadingPanel>
  );
}

const progressTexts = {
  fits: 'Vergleich vollständig angezeigt',
  more: 'Weiterlesen · im Text nach oben wischen',
  end: 'Ende des Vergleichs',
};

/** Whether the text goes on below what the panel shows. */
function useReadingProgress(panel: RefObject<HTMLElement | null>): keyof typeof progressTexts {
  const [progress, setProgress] = useState<keyof typeof progressTexts>('fits');
  // After every change of the panel, which may hold other elements now.
  useLayoutEffect(() => {
    const scroller = panel.current?.querySelector(':scope > .study-sheet-content');
    if (!scroller) return;
    const measure = () => {
      const hidden = scroller.scrollHeight - scroller.clientHeight;
      setProgress(hidden <= 2 ? 'fits' : hidden - scroller.scrollTop > 3 ? 'more' : 'end');
    };
    const sizes = new ResizeObserver(measure);
    for (const element of [scroller, ...scroller.children]) sizes.observe(element);
    scroller.addEventListener('scroll', measure, { passive: true });
    return () => {
      sizes.disconnect();
      scroller.removeEventListener('scroll', measure);
    };
  });
  return progress;
}
