import type { ComponentProps } from 'react';

interface StepButtonProps extends ComponentProps<'button'> {
  /** There is no further step. The button keeps the focus, which it would lose by being disabled. */
  atEnd: boolean;
}

/** One step up or down, forward or back; whoever steps to the end with the keyboard can turn round there. */
export function StepButton({ atEnd, onClick, ...button }: StepButtonProps) {
  return (
    <button
      type="button"
      aria-disabled={atEnd || undefined}
      onClick={atEnd ? undefined : onClick}
      {...button}
    />
  );
}
