import type { ComponentType, JSX } from 'react';

/** A part of the toolkit that carries a slot name for the styles and for code that looks for it. */
export function slotted<Props extends object>(
  Part: ComponentType<Props>,
  slot: string,
): (props: Props) => JSX.Element {
  return function Slotted(props) {
    return <Part {...props} data-slot={slot} />;
  };
}
