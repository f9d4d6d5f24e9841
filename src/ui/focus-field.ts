/** The keyboard goes to the first such field, where typing replaces what it still holds. */
export function focusField(selector: string): void {
  const field = document.querySelector<HTMLInputElement>(selector);
  field?.focus({ preventScroll: true });
  field?.select();
}
