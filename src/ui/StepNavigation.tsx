import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import { StepButton } from './StepButton.tsx';
import './step-navigation.css';

interface Arrow {
  /** The accessible name, the same wherever the arrow leads. */
  label: string;
  /** Its title where it leads nowhere, such as "Erste Ansicht", or to something without a name. */
  end: string;
  /** Stands beside the arrow. */
  word?: string;
}

interface StepNavigationProps<Place> {
  ref?: Ref<HTMLElement>;
  className: string;
  label: string;
  previous: Arrow;
  next: Arrow;
  /** What comes before (-1) or after the place shown; nothing at the end of the list. */
  placeAt: (step: 1 | -1) => Place | null | undefined;
  nameOf?: (place: Place) => string;
  onStep: (step: 1 | -1, place: Place) => void;
  /** What stands between the arrows: usually the choice of any other place. */
  children: ReactNode;
}

/** Arrows to the passage before and after the one shown. */
export function StepNavigation<Place>(props: StepNavigationProps<Place>) {
  function arrow(step: 1 | -1, { label, end, word }: Arrow) {
    const place = props.placeAt(step) ?? null;
    const Icon = step < 0 ? ChevronLeft : ChevronRight;
    return (
      <StepButton
        className={word ? 'button button-quiet' : 'icon-button'}
        aria-label={label}
        title={place === null ? end : (props.nameOf?.(place) ?? end)}
        atEnd={place === null}
        onClick={() => place !== null && props.onStep(step, place)}
      >
        {step > 0 && word}
        <Icon aria-hidden size={22} />
        {step < 0 && word}
      </StepButton>
    );
  }
  return (
    <nav ref={props.ref} className={`step-navigation ${props.className}`} aria-label={props.label}>
      {arrow(-1, props.previous)}
      {props.children}
      {arrow(1, props.next)}
    </nav>
  );
}
