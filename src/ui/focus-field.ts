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
