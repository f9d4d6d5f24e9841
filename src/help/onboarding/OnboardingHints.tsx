import type { RefObject } from 'react';
import { DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { InfoSign } from '../InfoSign.tsx';
import { onboardingGestureCards } from './gesture-cards.ts';

interface OnboardingHintsProps {
  title: RefObject<HTMLHeadingElement | null>;
  onDone: () => void;
}

/** All three gestures on one page, for the layout of wide windows. */
export function OnboardingHints({ title, onDone }: OnboardingHintsProps) {
  return (
    <DialogContent className="onboarding" initialFocus={title}>
      <DialogTitle ref={title} tabIndex={-1}>
        So bedienst du Brevanto NT
      </DialogTitle>
      <DialogDescription>Drei kurze Hinweise zum Lesen und Studieren.</DialogDescription>
      <ul className="onboarding-hints">
        {onboardingGestureCards.map(({ title, Icon, text }) => (
          <li key={title}>
            <Icon aria-hidden size={24} />
            <span>
              <b>{title}</b> {text.replace(zoomedPictures, '')}
            </span>
          </li>
        ))}
      </ul>
      <p className="onboarding-more">
        {zoomedPictures.trim()} Weitere Hinweise findest du unter Bibel → <InfoSign /> → Bedienung.
      </p>
      <button type="button" className="button button-primary" onClick={onDone}>
        Verstanden · App öffnen
      </button>
    </DialogContent>
  );
}

const zoomedPictures = ' Bei vergrößerten Bildern verschiebt Wischen den Ausschnitt.';
