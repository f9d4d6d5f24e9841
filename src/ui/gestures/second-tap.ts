import { createTeardown } from '../listeners.ts';

/** How long after the first tap's outcome can be seen; nobody reads and answers it faster. */
const moment = 700;
/** Two taps this near to each other, in pixels, are meant for the same place. */
const reach = 32;

/** What a finger meets, and whether it has been opened, chosen or selected. */
interface Spot {
  element: Element;
  state: string;
}

interface Tap extends Spot {
  x: number;
  y: number;
}

/** The last tap that counted. */
let first: Tap | null = null;
let firstSeen = 0;
/** The finger, pen or mouse button that is down, or has just been lifted. */
let press: (Tap & { isMouse: boolean; stray: boolean }) | null = null;

/**
 * Trembling hands tap twice. The second tap was meant for what lay there before the first, so for a
 * moment it doesn't count where it meets something else: what has come up after something was deleted,
 * opened, closed or moved. Tapping the same control again, such as "A+" or an arrow, always counts.
 * A mouse hits what it means, so of its clicks only the second one of a double-click may not count.
 */
export function ignoreStrayTaps(): () => void {
  const teardown = createTeardown();
  // Before all others, who may listen on the document.
  const early = { capture: true };
  teardown.listen(window, 'pointerdown', begin, { ...early, passive: true });
  // It would move the focus, and popups close when they lose it.
  teardown.listen(
    window,
    'mousedown',
    (event: MouseEvent) => press?.stray && swallow(event),
    early,
  );
  teardown.listen(window, 'click', finish, early);
  return () => teardown.end();
}

/** Whether the press under way is such a second tap; surfaces close before the click comes. */
export function isStrayTap(): boolean {
  return press?.stray === true;
}

function begin(event: PointerEvent): void {
  press = null;
  if (!(event.target instanceof Element)) return;
  const isMouse = event.pointerType === 'mouse';
  const tap = { x: event.clientX, y: event.clientY, ...spotAt(event.target, isMouse) };
  // A mouse may begin to select words.
  press = { ...tap, isMouse, stray: !isMouse && isStray(tap, event.timeStamp) };
}

function finish(event: MouseEvent): void {
  const tap = press;
  press = null;
  // Keys, programs and screen readers click without a finger.
  if (!tap || !event.isTrusted || event.detail === 0 || !(event.target instanceof Element)) return;
  // What the first tap has asked for may have come while the finger was down.
  const met = { ...tap, ...spotAt(event.target, tap.isMouse) };
  const mayBeStray = !tap.isMouse || event.detail > 1;
  if (tap.stray || (mayBeStray && isStray(met, event.timeStamp))) {
    swallow(event);
    return;
  }
  first = tap;
  firstSeen = Number.POSITIVE_INFINITY;
  requestAnimationFrame(() => {
    firstSeen = performance.now();
  });
}

function isStray(tap: Tap, time: number): boolean {
  if (!first || time - firstSeen > moment) return false;
  if (Math.hypot(tap.x - first.x, tap.y - first.y) > reach) return false;
  return tap.element !== first.element || tap.state !== first.state;
}

const controls =
  'label, button, a, input, select, textarea, summary, [role="link"], [role="option"], .verse';
const openSurfaces =
  ':is([role="dialog"], [role="alertdialog"], [data-slot="popover-content"]):not([data-closed])';

function spotAt(target: Element, isMouse: boolean): Spot {
  const element = target.closest('label') ?? target.closest(controls) ?? target;
  const states = ['aria-expanded', 'aria-pressed', 'aria-current'].map((name) =>
    element.getAttribute(name),
  );
  // Beside an open menu, arrows take quick clicks as well.
  const surfaces = isMouse ? 0 : document.querySelectorAll(openSurfaces).length;
  return { element, state: [...states, surfaces].join() };
}

function swallow(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}
