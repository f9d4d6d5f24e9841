import type { ReactNode } from 'react';
import { useSwipe } from '../gestures/swipe.ts';
import { useTextZoom } from '../gestures/text-zoom.tsx';
import './study-document.css';

interface StudyDocumentProps {
  /** Names the controls of the text size: "Querverweis". */
  label: string;
  heading: ReactNode;
  /** To the next passage or the one before; without it a swipe is left to what is inside. */
  onSwipe?: (step: 1 | -1) => void;
  children: ReactNode;
}

/** What a tab of the study workspace shows, with a text size of its own. */
export function StudyDocument({ label, heading, onSwipe, children }: StudyDocumentProps) {
  const zoom = useTextZoom(label, { touchCompact: true });
  const swipe = useSwipe((step) => onSwipe?.(step));
  return (
    <section
      className="web-study-document comparison-text-zoom"
      style={zoom.style}
      data-study-text
      {...(onSwipe && swipe)}
    >
      <header className="study-document-heading">
        <h2>{heading}</h2>
        {zoom.controls}
      </header>
      {children}
    </section>
  );
}
