import { openSurface } from './escape-layers.ts';
import { createTeardown } from './listeners.ts';
import { tabStopsIn } from './tab-order.ts';

/**
 * Makes a panel of the page modal: the keyboard stays inside, the rest of the page neither scrolls
 * nor answers, and Escape calls `close`. A dialog above the panel goes first. Returns the release.
 */
export function holdFocus(
  container: HTMLElement,
  target: HTMLElement,
  close: () => void,
): () => void {
  const { listen, add, end } = createTeardown();
  add(lockPageScroll());
  add(disableAround(container));

  const isBelowDialog = () =>
    [...document.querySelectorAll(openSurface)].some(
      (surface) =>
        surface !== container && !surface.closest('[inert]') && surface.getClientRects().length > 0,
    );
  listen(document, 'keydown', (event: KeyboardEvent) => {
    if (event.defaultPrevented || event.isComposing || isBelowDialog()) return;
    if (event.key === 'Escape') {
      event.preventDefault();
      event.stopPropagation();
      // Not only with the release: React gives the focus back to what had it before a change.
      target.focus({ preventScroll: true });
      close();
    } else if (event.key === 'Tab') {
      const next = nextInside(container, event.shiftKey);
      if (!next) return;
      event.preventDefault();
      next.focus({ preventScroll: true });
    }
  });
  listen(document, 'focusin', (event: FocusEvent) => {
    const isOutside = event.target instanceof Node && !container.contains(event.target);
    if (isOutside && !isBelowDialog()) target.focus({ preventScroll: true });
  });
  target.focus({ preventScroll: true });

  return () => {
    end();
    if (target.isConnected) target.focus({ preventScroll: true });
  };
}

/** The control that Tab must go to because it would leave the container otherwise. */
function nextInside(container: HTMLElement, backwards: boolean): HTMLElement | null {
  const inside = tabStopsIn(container);
  const edge = backwards ? inside[0] : inside.at(-1);
  const active = document.activeElement;
  if (active !== edge && container.contains(active)) return null;
  return (backwards ? inside.at(-1) : inside[0]) ?? null;
}

/** The page keeps its width when the scroll bar goes. */
function lockPageScroll(): () => void {
  const root = document.documentElement;
  const { overflowY, paddingRight } = root.style;
  const width = root.clientWidth;
  root.style.overflowY = 'hidden';
  const grown = root.clientWidth - width;
  if (grown > 0) {
    const padding = Number.parseFloat(getComputedStyle(root).paddingRight) || 0;
    root.style.paddingRight = `${padding + grown}px`;
  }
  return () => Object.assign(root.style, { overflowY, paddingRight });
}

/** Everything beside the container and its ancestors stops answering. */
function disableAround(container: HTMLElement): () => void {
  const disabled: HTMLElement[] = [];
  for (let at = container; at.parentElement && at !== document.body; at = at.parentElement) {
    for (const sibling of at.parentElement.children) {
      if (!(sibling instanceof HTMLElement) || sibling === at || sibling.inert) continue;
      sibling.inert = true;
      disabled.push(sibling);
    }
  }
  return () => {
    for (const element of disabled) element.inert = false;
  };
}
