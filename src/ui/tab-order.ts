import type { KeyboardEvent } from 'react';
import { isOnPage } from './app-page.ts';

export const tabStops =
  'a[href], button:enabled, input:enabled, select:enabled, textarea:enabled, summary, [tabindex]';

/**
 * A popup lies at the end of the page but belongs behind its marker. The toolkit closes it when Tab
 * leads out. Study surfaces may stay open: then Tab goes on behind the marker, and Shift with Tab
 * leads back to it.
 */
export function leavePopupByTab(event: KeyboardEvent<HTMLElement>): void {
  const popup = event.currentTarget;
  const target = event.target as HTMLElement;
  if (event.key !== 'Tab' || event.defaultPrevented || !popup.contains(target)) return;
  if (!event.shiftKey && !staysOpen(popup)) return;
  const marker = document.querySelector<HTMLElement>(`[aria-controls="${CSS.escape(popup.id)}"]`);
  const inside = tabStopsIn(popup);
  const isEdge = event.shiftKey
    ? target === popup || target === inside[0]
    : target === (inside.at(-1) ?? popup);
  if (!marker || !isEdge) return;

  event.preventDefault();
  event.stopPropagation();
  const outside = tabStopsIn(document.body).filter((element) => !popup.contains(element));
  const next = event.shiftKey ? marker : outside[outside.indexOf(marker) + 1];
  (next ?? marker).focus();
}

function staysOpen(popup: HTMLElement): boolean {
  const { readerTablet } = document.documentElement.dataset;
  const study = popup.dataset.studyResizable !== undefined;
  return study && (readerTablet !== undefined || isOnPage('workspace'));
}

/** The keyboard, and who listens, go on at a text that the Tab key passes over. */
export function focusText(text: HTMLElement | null | undefined): void {
  if (!text) return;
  // A field stays one of its stops.
  if (text.tabIndex < 0) text.tabIndex = -1;
  text.focus({ preventScroll: true });
}

/** What the Tab key reaches inside the container, in its order. */
export function tabStopsIn(container: HTMLElement): HTMLElement[] {
  return shownIn(container, tabStops).filter(
    (element) =>
      element.tabIndex >= 0 &&
      // The toolkit's own, empty stops around a popup.
      !element.hasAttribute('data-base-ui-focus-guard'),
  );
}

export function shownIn(container: HTMLElement, selector: string): HTMLElement[] {
  return [...container.querySelectorAll<HTMLElement>(selector)].filter(
    (element) =>
      element.getClientRects().length > 0 &&
      // What is folded away has a place on the page all the same.
      !element.closest('[inert], details:not([open]) > :not(summary)'),
  );
}
