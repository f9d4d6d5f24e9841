import { useLayoutEffect, useRef } from 'react';

let handedOver = '';

/**
 * Stands where a view with a field is still being fetched, and takes what is typed meanwhile. The view
 * that replaces it calls `focusField` in a layout effect; there the words go on.
 */
export function EarlyField({ label }: { label: string }) {
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    const input = field.current;
    input?.focus({ preventScroll: true });
    return () => {
      handedOver = input?.value ?? '';
      // They are for the view of the same commit, not for a field that opens some time later.
      queueMicrotask(() => {
        handedOver = '';
      });
    };
  }, []);
  return <input ref={field} type="search" className="sr-only" aria-label={label} />;
}

/** What was typed into the field that has just gone. */
export const earlyWords = () => handedOver;
