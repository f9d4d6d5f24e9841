import { openSurface } from '../escape-layers.ts';
import { createSettlingRun } from '../frames.ts';
import { hasSelectedText } from '../gestures/touch.ts';
import { createTeardown } from '../listeners.ts';
import { coveringHeight } from './reading-anchor.ts';
import { readingPlace } from './reading-place.ts';
import { drift } from './text-anchor.ts';

/** In larger windows few verses are covered, and the page stands still. */
const phoneVerse = '[data-reader-platform="native"]:not([data-reader-tablet]) .verse-unit';
/** A double tap selects a word: as long as its second half may come, the page stands still. */
const doubleTapTime = 500;
const margin = 12;
const openSurfaces = `:is([data-study-sheet="true"], ${openSurface}):not([data-closed])`;

/**
 * What a tap opens may lie over its verse. Then the page is lifted just as far as the verse needs, and goes
 * back when that is closed, unless the reader has scrolled meanwhile.
 */
export function keepTappedVerseInSight(): () => void {
  const { listen, end } = createTeardown();
  const calm = window.matchMedia('(prefers-reduced-motion: reduce)');
  let timer = 0;
  const glide = createSettlingRun(() => {
    const way = Math.round(wayToGo());
    readingPlace.moveTo(
      window.scrollY + (calm.matches ? way : Math.trunc(way / 5) || Math.sign(way)),
    );
  });
  const wait = ({ type, target }: Event) => {
    window.clearTimeout(timer);
    glide.cancel();
    // Nothing moves under a finger.
    if (type !== 'pointerdown') timer = window.setTimeout(glide.start, doubleTapTime);
    if (type === 'click' && (target as Element).closest(phoneVerse)) readingPlace.stay();
  };
  listen(window, 'pointerdown touchend wheel keydown click', wait, { capture: true });
  return end;
}

/** How far the page must scroll from where it stands now. */
function wayToGo(): number {
  const home = readingPlace.home();
  if (!home || hasSelectedText()) return 0;
  const surface = document.querySelector<HTMLElement>(openSurfaces);
  const mark = surface ? ':has([aria-expanded="true"])' : ':has(+ .study-verse-actions)';
  const verse = document.querySelector(`.reader-card .verse-unit${mark}`);
  const back = Math.min(0, drift(home));
  if (!surface && !verse) return back;
  // Whatever is no sheet stands beside the words that were tapped.
  if (!verse || (surface && surface.dataset.studySheet !== 'true')) return 0;
  const { top, bottom } = verse.getBoundingClientRect();
  const edge = (surface ?? (verse.nextElementSibling as Element)).getBoundingClientRect().top;
  const room = top - margin - coveringHeight();
  const rest = document.documentElement.scrollHeight - window.innerHeight - window.scrollY;
  const way = Math.min(bottom + margin - edge, room, rest);
  // Neither for a few pixels nor behind a sheet that fills the window.
  return way - back > 2 * margin && top - way < edge - 3 * margin ? way : back;
}
