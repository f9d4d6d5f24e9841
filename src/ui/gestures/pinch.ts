import { createFrameWriter } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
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

/** One pinch, from the second finger down to the first finger up. */
export interface Pinch {
  /** Shows the text for fingers this far apart; asked at most once a frame. */
  show(distance: number): void;
  /** A finger was lifted: the size shown last is the one the reader wants. */
  finish(): void;
  /** Something came between: back to the size from before. */
  abort(): void;
}

/** Recognises two fingers that pinch a text; what they change is up to the area. */
export function installPinch(pinched: PinchedArea): () => void {
  const { host } = pinched;
  const document = host.ownerDocument ?? (host as Document);
  const window = document.defaultView as Window;
  let running: { pinch: Pinch; area: HTMLElement; fingers: [number, number] } | null = null;
  /** The rest of a touch sequence whose pinch has ended means nothing. */
  let ignoring = false;
  let clicksCountFrom = 0;

  const frame = createFrameWriter<number>(window, (distance) => running?.pinch.show(distance));

  function end(how: 'finish' | 'abort') {
    if (!running) return;
    if (how === 'finish') frame.flush();
    frame.cancel();
    const { pinch } = running;
    running = null;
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
    if (pinched.isReady?.() === false || hasSelectedText(document)) return;
    const area = pinched.areaOf(first.target);
    if (!area || pinched.areaOf(second.target) !== area) return;
    const distance = touchDistance(first, second);
    if (distance < leastFingerDistance) return;
    const middle = {
      x: (first.clientX + second.clientX) / 2,
      y: (first.clientY + second.clientY) / 2,
    };
    running = {
      area,
      fingers: [first.identifier, second.identifier],
      pinch: pinched.begin(area, middle, distance),
    };
    keepPageStill(event);
  }

  function move(event: TouchEvent) {
    if (ignoring) keepPageStill(event);
    if (ignoring || !running) return;
    keepPageStill(event);
    const touches = [...event.touches];
    const [first, second] = running.fingers.map((id) =>
      touches.find((touch) => touch.identifier === id),
    );
    if (touches.length !== 2 || !first || !second || !running.area.isConnected) {
      abort();
      ignoring = true;
      return;
    }
    frame.queue(touchDistance(first, second));
  }

  function lift(event: TouchEvent) {
    if (!ignoring && !running) return;
    keepPageStill(event);
    end('finish');
    ignoring = event.touches.length > 0;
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
