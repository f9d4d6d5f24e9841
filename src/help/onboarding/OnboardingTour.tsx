import { useEffect, useRef, useState } from 'react';
import { Dialog } from '../../ui/Dialog.tsx';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { pageStorage } from '../seen.ts';
import { onboardingGestureCards } from './gesture-cards.ts';
import { OnboardingHints } from './OnboardingHints.tsx';
import {
  advanceOnboarding,
  closeOnboarding,
  initialOnboardingState,
  type OnboardingState,
} from './onboarding-state.ts';
import { TourPages } from './TourPages.tsx';
import './onboarding.css';

interface OnboardingTourProps {
  /** Nothing is read or shown before. */
  ready: boolean;
  /** Four pages to turn instead of one with three hints. */
  nativeApp?: boolean;
  /** Hears false once the reader has left, or has nothing to see. */
  onActiveChange: (active: boolean) => void;
}

/**
 * What a new reader meets first: how to turn pages, to zoom and to handle the study windows. Who reads
 * already, because the start took long, meets it at the next one.
 */
export function OnboardingTour({ ready, nativeApp = false, onActiveChange }: OnboardingTourProps) {
  const [state, setState] = useState<OnboardingState | null>(null);
  const [card, setCard] = useState(0);
  const title = useRef<HTMLHeadingElement>(null);
  const isReading = useReadingBefore(ready);
  if (ready && !state) {
    const offered = initialOnboardingState(nativeApp, pageStorage(), !isNativeApp());
    setState(isReading ? { ...offered, step: 'closed' } : offered);
  }
  const step = state?.step ?? 'closed';
  const active = state === null || step !== 'closed';
  const open = ready && state !== null && step !== 'closed';
  useEffect(() => onActiveChange(active), [active, onActiveChange]);

  const page = step === 'controls' ? card + 1 : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its title
  useEffect(() => {
    title.current?.closest('.onboarding')?.scrollTo(0, 0);
    title.current?.focus({ preventScroll: true });
  }, [open, page]);

  if (!open) return null;

  function next() {
    if (nativeApp && step === 'controls' && card < onboardingGestureCards.length - 1) {
      setCard(card + 1);
    } else setState(state && advanceOnboarding(state, pageStorage()));
  }

  function previous() {
    if (card > 0) setCard(card - 1);
    else setState(state && { ...state, step: 'focus' });
  }

  function dismiss() {
    setState(state && closeOnboarding(state, pageStorage()));
  }

  return (
    <Dialog open onOpenChange={(wanted) => !wanted && dismiss()}>
      {nativeApp ? (
        <TourPages page={page} title={title} {...{ next, previous, dismiss }} />
      ) : (
        <OnboardingHints title={title} onDone={next} />
      )}
    </Dialog>
  );
}

/** Whether the reader has scrolled, tapped or typed while the app was still starting. */
function useReadingBefore(ready: boolean): boolean {
  const [isReading, setReading] = useState(false);
  useEffect(() => {
    if (ready || isReading) return;
    const signs = ['pointerdown', 'wheel', 'keydown'];
    const note = () => setReading(true);
    for (const sign of signs) addEventListener(sign, note, { passive: true });
    return () => {
      for (const sign of signs) removeEventListener(sign, note);
    };
  }, [ready, isReading]);
  return isReading;
}
