import { createTeardown } from '../listeners.ts';
import { type OwnedValues, ownStyles } from '../owned-values.ts';
import { findReadingAnchor, stickyChromeHeight } from './reading-anchor.ts';
import { drift, type TextAnchor } from './text-anchor.ts';
import './reading-place.css';

/**
 * Keeps the reader looking at the same word while something above or around the text changes. Call
 * `capture` before the change and `settle` after it. There is one place for the page, whoever changes
 * the layout.
 */
export const readingPlace = { current, stay, home, moveTo, capture, settle, reset };

let held: TextAnchor | null = null;
/** The last place held. While its word has not moved, it is the reader's place. */
let last: TextAnchor | null = null;
/** Where `stay` was called, and how far down the page stands as long as only the app moves it. */
let left: { place: TextAnchor; scrollTop: number } | null = null;
/** How long to wait for the change announced by `capture`; saving may come before it. */
let changeDue = 0;
/** How long to go on after the change, while the page comes to rest. */
let restDue = 0;
let frame = 0;
let bodyStyles: OwnedValues | null = null;
const input = createTeardown();

/** The word at the top of the text, as an anchor. */
function current(): TextAnchor | null {
  // Looking for the top line's first word anew after every change of width would wander upwards.
  if (last?.box()?.height && Math.abs(drift(last)) <= 1) return last;
  return findReadingAnchor();
}

/** Makes the place the one to come back to, unless the page is away from such a one already. */
function stay(): void {
  last = home() ?? current();
  left = last && { place: last, scrollTop: window.scrollY };
}

/** The place to come back to; `null` for good once the reader has scrolled. */
function home(): TextAnchor | null {
  if (left && Math.abs(window.scrollY - left.scrollTop) > 1) left = null;
  return left?.place ?? null;
}

/** Scrolls for the app; the place to come back to stays. */
function moveTo(top: number): void {
  const place = home();
  scrollPageTo(top);
  if (place) left = { place, scrollTop: window.scrollY };
}

/**
 * Holds the reader's place, or the one given, through the change that follows. A page at its very top
 * stays there by itself, and its heading in sight.
 */
function capture(anchor: TextAnchor | null = window.scrollY > 0 ? current() : null): void {
  release();
  if (!anchor) return;
  held = anchor;
  last = anchor;
  document.documentElement.classList.add('reader-position-lock');
  // However the text shrinks, the page stays long enough to be scrolled to the place.
  keepPageLongEnough(window.scrollY);
  // The reader's own next move ends it at once.
  input.listen(window, 'pointerdown touchstart wheel keydown', release, {
    capture: true,
    passive: true,
  });
  changeDue = window.performance.now() + 1000;
  restDue = 0;
  frame = window.requestAnimationFrame(follow);
}

/** The change has come: puts the word back now and on every frame until `milliseconds` have gone. */
function settle(milliseconds = 250): void {
  if (!held) return;
  // A long chapter may draw its first verses before the one with the word.
  if (held.box()) changeDue = 0;
  restDue = Math.max(restDue, window.performance.now() + milliseconds);
  restore();
}

/** For another chapter or screen: forgets the place and gives the page its own height back. */
function reset(): void {
  release();
  last = null;
  left = null;
  bodyStyles?.restore();
  bodyStyles = null;
}

function release(): void {
  window.cancelAnimationFrame(frame);
  input.end();
  held = null;
  document.documentElement.classList.remove('reader-position-lock');
}

function follow(): void {
  restore();
  if (window.performance.now() < Math.max(changeDue, restDue))
    frame = window.requestAnimationFrame(follow);
  else release();
}

function restore(): void {
  if (!held?.box()) return;
  // Bars at the top may have grown over the word.
  const line = stickyChromeHeight() + 4;
  held.top = Math.max(held.top, line);
  if (left) left.place.top = Math.max(left.place.top, line);
  const target = Math.max(0, window.scrollY + drift(held));
  keepPageLongEnough(target);
  moveTo(target);
}

function keepPageLongEnough(scrollTop: number): void {
  bodyStyles ??= ownStyles(document.body);
  bodyStyles.set('min-height', `${Math.ceil(scrollTop + window.innerHeight)}px`);
}

/** Scrolls at once, and only when there is something to scroll. */
export function scrollPageTo(top: number): void {
  if (Math.abs(window.scrollY - top) <= 0.5) return;
  window.scrollTo({ left: window.scrollX, top, behavior: 'instant' });
}
