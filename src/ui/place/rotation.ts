import { isZoomed } from '../dock/viewport.ts';
import { createFrameRefresh } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { stickyChromeHeight } from './reading-anchor.ts';
import { readingPlace } from './reading-place.ts';
import type { TextAnchor } from './text-anchor.ts';

/** How long a tablet or phone lays out its page anew after it was turned. */
const turningTime = 700;

/**
 * Keeps the reader's place when the window gets another width, above all when a device is turned.
 * By the time we hear of it the text has moved, so the place is noted beforehand.
 */
export function keepPlaceOnRotation(): () => void {
  let width = window.innerWidth;
  let place: TextAnchor | null = null;
  let turning = 0;

  const note = createFrameRefresh(() => {
    if (!turning && Math.abs(window.innerWidth - width) < 2) place = readingPlace.current();
  });

  function stopTurning() {
    window.clearTimeout(turning);
    turning = 0;
    note.queue();
  }

  function turn() {
    if (Math.abs(window.innerWidth - width) < 2) return;
    if (window.visualViewport && isZoomed(window.visualViewport)) return;
    width = window.innerWidth;
    note.cancel();
    window.clearTimeout(turning);
    turning = window.setTimeout(stopTurning, turningTime + 60);
    readingPlace.capture(place);
    readingPlace.settle(turningTime);
    // Then sheets and docked notes have found their new place.
    window.requestAnimationFrame(() => window.requestAnimationFrame(showOpenedMarker));
  }

  const teardown = createTeardown();
  teardown.listen(window, 'scroll', () => note.queue(), { passive: true });
  teardown.listen(window, 'resize', turn);
  teardown.listen(window, 'pointerdown touchstart wheel keydown', stopTurning, {
    capture: true,
    passive: true,
  });
  note.queue();
  return () => {
    teardown.end();
    note.cancel();
    window.clearTimeout(turning);
  };
}

/** Whoever reads a note, a word help or a menu goes on seeing the verse that it belongs to. */
function showOpenedMarker(): void {
  const marker = document.querySelector(
    '.reader-card [data-slot="popover-trigger"][aria-expanded="true"]',
  );
  if (!marker) return;
  const covers = [...document.querySelectorAll('[data-study-sheet="true"], .bottom-nav')];
  const tops = covers.map((cover) => cover.getBoundingClientRect().top).filter((top) => top > 0);
  const bottom = Math.min(window.innerHeight, ...tops);
  const top = stickyChromeHeight();
  const box = marker.getBoundingClientRect();
  if (box.top >= top && box.bottom <= bottom) return;
  readingPlace.capture({
    box: () => (marker.isConnected ? marker.getBoundingClientRect() : null),
    top: top + (bottom - top) / 3,
  });
  readingPlace.settle(turningTime);
}
