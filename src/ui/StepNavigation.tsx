import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import { StepButton } from './StepButton.tsx';
import './step-navigation.css';

interface Step {
  /** The accessible name, the same wherever the step leads. */
  label: string;
  /** Stands beside the arrow. */
  word?: string;
  /** Where it leads, or why it leads nowhere. */
  title: string;
  /** Null at the end of the list. */
  go: (() => void) | null;
}

interface StepNavigationProps {
  ref?: Ref<HTMLElement>;
  className: string;
  label: string;
  previous: Step;
  next: Step;
  /** What stands between the arrows: usually the choice of any other place. */
  children: ReactNode;
}

/** Arrows to the passage before and after the one shown. */
export function StepNavigation(props: StepNavigationProps) {
  return (
    <nav ref={props.ref} className={`step-navigation ${props.className}`} aria-label={props.label}>
      <NavigationStep step={props.previous}>
        <ChevronLeft aria-hidden size={22} />
        {props.previous.word}
      </NavigationStep>
      {props.children}
      <NavigationStep step={props.next}>
        {props.next.word}
        <ChevronRight aria-hidden size={22} />
      </NavigationStep>
    </nav>
  );
}

function NavigationStep({ step, children }: { step: Step; children: ReactNode }) {
  return (
    <StepButton
      className={step.word ? 'button button-quiet' : 'icon-button'}
      aria-label={step.label}
      title={step.title}
      atEnd={!step.go}
      onClick={() => step.go?.()}
    >
      {children}
    </StepButton>
  );
}
