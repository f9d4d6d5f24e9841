import { markSeen, wasSeen } from '../seen.ts';

export interface OnboardingState {
  /** The page about reading in peace, the gestures, or nothing any more. */
  step: 'focus' | 'controls' | 'closed';
  /** Whether the gestures follow the first page. */
  showControls: boolean;
  /** Leaving it anywhere is remembered, so that a reload doesn't bring it back. */
  once: boolean;
}

export const onboardingKey = 'zaf.app-onboarding.gestures.v2';

/** The phone app offers the tour at each start; in a browser a reload is no new start. */
export function initialOnboardingState(
  focusRequested: boolean,
  storage: Storage | null,
  once: boolean,
): OnboardingState {
  if (once && wasSeen(storage, onboardingKey)) {
    return { step: 'closed', showControls: false, once };
  }
  return { step: focusRequested ? 'focus' : 'controls', showControls: true, once };
}

export function advanceOnboarding(
  state: OnboardingState,
  storage: Storage | null,
): OnboardingState {
  return state.step === 'focus' && state.showControls
    ? { ...state, step: 'controls' }
    : closeOnboarding(state, storage);
}

export function closeOnboarding(state: OnboardingState, storage: Storage | null): OnboardingState {
  if (state.step === 'controls' || state.once) markSeen(storage, onboardingKey);
  return { ...state, step: 'closed' };
}

/** Which way a finger's stroke turns the page; 0 where it was short or went rather up or down. */
export function pageStep(across: number, down: number): -1 | 0 | 1 {
  if (Math.abs(across) < 48 || Math.abs(across) < 1.5 * Math.abs(down)) return 0;
  return across < 0 ? 1 : -1;
}
