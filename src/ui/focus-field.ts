import type { KeyboardEvent } from 'react';
import { earlyWords } from './early-field.tsx';

/**
 * The keyboard goes to the first such field, where typing replaces what it still holds. What was typed
 * into an `EarlyField` in its place stands in it already.
 */
export function focusField(selector: string): void {
  const field = document.querySelector<HTMLInputElement>(selector);
  if (!field) return;
  field.focus({ preventScroll: true });
  field.select();
  const words = earlyWords();
  if (!words) return;
  field.setRangeText(words, 0, field.value.length, 'end');
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

/**
 * For a dialog that opens with the focus on itself or its title: who types there means this field. The
 * letter itself goes there, too, because the browser writes it only after this.
 */
export function typeInto(selector: string) {
  return (event: KeyboardEvent<HTMLElement>) => {
    const { key, ctrlKey, metaKey, altKey, currentTarget } = event;
    const target = event.target as Element;
    if (key.length !== 1 || key === ' ' || ctrlKey || metaKey || altKey) return;
    // Also heard is what happens in dialogs above this one.
    if (!currentTarget.contains(target) || target.closest('input, select, textarea')) return;
    currentTarget.querySelector<HTMLElement>(selector)?.focus();
  };
}
