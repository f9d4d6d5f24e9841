import { ArrowLeft, ArrowRight, Focus } from 'lucide-react';
import { type KeyboardEvent, type PointerEvent, type RefObject, useRef } from 'react';
import { DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { onboardingGestureCards } from './gesture-cards.ts';
import { pageStep } from './onboarding-state.ts';

const focusPage = {
  title: 'Bereit zum ungestörten Lesen?',
  Icon: Focus,
  text: 'Schalte, wenn es für dich passt, den Flugmodus oder „Nicht stören“ ein. So kannst du dich ganz auf das Lesen konzentrieren.',
};

const pages = [focusPage, ...onboardingGestureCards];

interface TourPagesProps {
  /** Counted from 0. */
  page: number;
  title: RefObject<HTMLHeadingElement | null>;
  next: () => void;
  previous: () => void;
  dismiss: () => void;
}

/** One page of the tour; a stroke of the finger and the arrow keys turn it like its buttons. */
export function TourPages({ page, title, next, previous, dismiss }: TourPagesProps) {
  const isLast = page === pages.length - 1;
  const isTouched = document.documentElement.dataset.readerInput === 'touch';
  const turning = usePageTurning((step) => {
    if (step > 0 && !isLast) next();
    if (step < 0 && page > 0) previous();
  });
  const { title: heading, Icon, text } = pages[page] ?? focusPage;
  return (
    <DialogContent className="onboarding tour" initialFocus={title} {...turning}>
      <div className="dialog-scroll">
        <span className="tour-badge">
          <Icon aria-hidden size={32} />
        </span>
        <DialogTitle ref={title} tabIndex={-1}>
          {heading}
        </DialogTitle>
        <DialogDescription>{text}</DialogDescription>
        {page === 0 && (
          <p className="tour-note">
            Die enthaltenen Texte und Dokumente sind in der installierten App auch ohne Internet
            lesbar.
          </p>
        )}
      </div>
      <div className="tour-controls">
        {/* biome-ignore lint/a11y/useSemanticElements: no form fields */}
        <div className="tour-position" role="group" aria-label={`Schritt ${page + 1} von 4`}>
          {pages.map(({ title }, index) => (
            <i key={title} data-current={index === page || undefined} />
          ))}
          <span>{page + 1} von 4</span>
        </div>
        {/* New ones on each page: a trembling second tap must not skip the next (`second-tap.ts`).
            A mouse may click quickly. */}
        <div key={isTouched ? page : ''} className="tour-buttons">
          <button
            type="button"
            className="button"
            aria-label="Vorheriger Hinweis"
            disabled={page === 0}
            onClick={previous}
          >
            <ArrowLeft aria-hidden size={20} />
          </button>
          <button type="button" className="button button-primary" onClick={next}>
            {page === 0 ? 'Bedienung' : isLast ? 'App öffnen' : 'Weiter'}
            <ArrowRight aria-hidden size={20} />
          </button>
        </div>
        {!isLast && (
          <button type="button" className="button button-quiet" onClick={dismiss}>
            Direkt lesen
          </button>
        )}
      </div>
    </DialogContent>
  );
}

const controls = 'button, a, input, textarea, select';

function usePageTurning(turn: (step: -1 | 0 | 1) => void) {
  const start = useRef<{ id: number; x: number; y: number }>(null);
  const isOnControl = (target: EventTarget) => (target as Element).closest(controls) !== null;
  return {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      // A second finger means to zoom.
      if (!event.isPrimary) start.current = null;
      else if (!isOnControl(event.target)) {
        start.current = { id: event.pointerId, x: event.clientX, y: event.clientY };
        event.currentTarget.setPointerCapture(event.pointerId);
      }
    },
    onPointerCancel() {
      start.current = null;
    },
    onPointerUp(event: PointerEvent<HTMLElement>) {
      const from = start.current;
      start.current = null;
      if (from?.id === event.pointerId) {
        turn(pageStep(event.clientX - from.x, event.clientY - from.y));
      }
    },
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = event.key === 'ArrowRight' ? 1 : event.key === 'ArrowLeft' ? -1 : 0;
      if (step === 0 || isOnControl(event.target)) return;
      event.preventDefault();
      turn(step);
    },
  };
}
