import { createFrameWriter } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { stillness } from './long-press.ts';
import { clickAfterGesture, hasSelectedText, touchDistance } from './touch.ts';

/** Below this distance two fingers are too close together to measure by. */
export const leastFingerDistance = 24;

export interface PinchedArea {
  /** Listens for the fingers. */
  host: Document | HTMLElement;
  /** The text that a finger on `target` would pinch, if it may. */
  areaOf(target: EventTarget | null): HTMLElement | null;
  /** Whether a pinch may start now. */
  isReady?(): boolean;
  begin(area: HTMLElement, middle: { x: number; y: number }, distance: number): Pinch;
}

/** One pinch, from when both fingers have moved to the first finger up. */
interface Pinch {
  /** Shows the text for fingers this far apart; asked at most once a frame. */
  show(distance: number): void;
  /** A finger was lifted: the size shown last is the one the reader wants. */
  finish(): void;
  /** Something came between: a text goes back to its size from before, a picture stays as it is. */
  abort(): void;
}

interface Finger {
  identifier: number;
  clientX: number;
  clientY: number;
  target: EventTarget;
}

/** Two fingers on one area. Of those who hold the phone, one may rest at its edge. */
interface Fingers {
  area: HTMLElement;
  /** Where they came down. */
  start: [Finger, Finger];
  /** Once both have moved. */
  pinch: Pinch | null;
  /** The one that scrolls beside a resting one, where it was last. */
  scrolling: Finger | null;
}

/** Recognises two fingers that pinch a text; what they change is up to the area. */
export function installPinch(pinched: PinchedArea): () => void {
  const { host } = pinched;
  let running: Fingers | null = null;
  /** The rest of a touch sequence whose pinch has ended means nothing. */
  let ignoring = false;
  let clicksCountFrom = 0;

  const frame = createFrameWriter<number>((distance) => running?.pinch?.show(distance));

  function end(how: 'finish' | 'abort') {
    if (!running) return;
    if (how === 'finish') frame.flush();
    frame.cancel();
    const { pinch } = running;
    running = null;
    if (!pinch) return;
    clicksCountFrom = window.performance.now() + clickAfterGesture;
    pinch[how]();
  }

  function abort() {
    end('abort');
  }

  function abortSequence() {
    abort();
    ignoring = false;
  }

  function start(event: TouchEvent) {
    const { touches } = event;
    // The last finger's end is lost when the text it stood on was replaced meanwhile.
    if (touches.length === event.changedTouches.length) abortSequence();
    if (running) {
      keepPageStill(event);
      if (touches.length !== 2) {
        abort();
        ignoring = true;
      }
      return;
    }
    if (ignoring) return;
    if (touches.length === 1) clicksCountFrom = 0;
    const [first, second] = touches;
    if (touches.length !== 2 || !first || !second) return;
    if (pinched.isReady?.() === false || hasSelectedText()) return;
    const area = pinched.areaOf(first.target);
    if (!area || pinched.areaOf(second.target) !== area) return;
    if (touchDistance(first, second) < leastFingerDistance) return;
    running = { area, start: [placeOf(first), placeOf(second)], pinch: null, scrolling: null };
    keepPageStill(event);
  }

  function move(event: TouchEvent) {
    if (ignoring) keepPageStill(event);
    if (ignoring || !running) return;
    keepPageStill(event);
    const touches = [...event.touches];
    const [first, second] = running.start.map(({ identifier }) =>
      touches.find((touch) => touch.identifier === identifier),
    );
    if (touches.length !== 2 || !first || !second || !running.area.isConnected) {
      abort();
      ignoring = true;
      return;
    }
    if (running.scrolling) scrollWith(running, first, second);
    else if (!running.pinch) tellPinchFromScrolling(running, first, second);
    if (running.pinch) frame.queue(touchDistance(first, second));
  }

  function tellPinchFromScrolling(fingers: Fingers, first: Touch, second: Touch) {
    const { area, start } = fingers;
    const moved = [touchDistance(start[0], first), touchDistance(start[1], second)] as const;
    if (Math.min(...moved) > stillness) {
      const middle = {
        x: (first.clientX + second.clientX) / 2,
        y: (first.clientY + second.clientY) / 2,
      };
      fingers.pinch = pinched.begin(area, middle, touchDistance(...start));
    } else if (Math.max(...moved) > 3 * stillness) {
      fingers.scrolling = placeOf(moved[0] > moved[1] ? first : second);
    }
  }

  /** The browser, which sees two fingers, would enlarge the page. */
  function scrollWith(fingers: Fingers, first: Touch, second: Touch) {
    const before = fingers.scrolling as Finger;
    const now = placeOf(before.identifier === first.identifier ? first : second);
    fingers.scrolling = now;
    const scroller = scrollerAround(now.target as Element, fingers.area);
    (scroller ?? document.scrollingElement)?.scrollBy({
      left: before.clientX - now.clientX,
      top: before.clientY - now.clientY,
      behavior: 'instant',
    });
  }

  function lift(event: TouchEvent) {
    if (!ignoring && !running) return;
    keepPageStill(event);
    // After a pinch; a finger that has rested goes on doing so while the other scrolls again.
    if (running?.pinch) ignoring = true;
    end('finish');
    if (event.touches.length === 0) ignoring = false;
  }

  function swallowClick(event: MouseEvent) {
    if (event.detail === 0 || window.performance.now() > clicksCountFrom) return;
    if (!pinched.areaOf(event.target)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  const teardown = createTeardown();
  const first = { capture: true, passive: false };
  teardown.listen(host, 'touchstart', start, first);
  teardown.listen(host, 'touchmove', move, first);
  teardown.listen(host, 'touchend', lift, first);
  teardown.listen(host, 'touchcancel', abortSequence, first);
  teardown.listen(host, 'click', swallowClick, first);
  teardown.listen(window, 'blur resize', abort);
  teardown.listen(document, 'visibilitychange', () => {
    if (document.visibilityState === 'hidden') abortSequence();
  });
  return () => {
    teardown.end();
    abort();
  };
}

/** The page itself must neither scroll nor zoom; once it scrolls, the browser cannot be stopped. */
function keepPageStill(event: TouchEvent): void {
  if (event.cancelable) event.preventDefault();
}

/** A copy: some browsers go on changing the touch itself. */
function placeOf({ identifier, clientX, clientY, target }: Touch): Finger {
  return { identifier, clientX, clientY, target };
}

/** What scrolls around an element, up to `root`. */
export function scrollerAround(element: Element, root: HTMLElement): Element | null {
  for (let at: Element | null = element; at && root.contains(at); at = at.parentElement) {
    if (/^(auto|scroll)$/.test(getComputedStyle(at).overflowY)) return at;
  }
  return null;
}
