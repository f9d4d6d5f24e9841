import { useEffect } from 'react';
import { createFrameWriter } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { createLongPress, type Point } from './long-press.ts';
import { createMagnifierLens, magnifiable } from './magnifier-lens.ts';
import { clickAfterGesture } from './touch.ts';

/** What answers to a press itself; the tappable Bible text may be held as well. */
const controls =
  'button, a, input, textarea, select, summary, [contenteditable]:not([contenteditable="false"]), [role="button"]';

/** Opens a lens over the text while a finger or the mouse is held on it. */
function installFingerMagnifier(): () => void {
  const lens = createMagnifierLens();
  const frame = createFrameWriter<Point>(lens.show);
  const press = createLongPress({
    activate: frame.queue,
    move: frame.queue,
    end() {
      frame.cancel();
      lens.hide();
    },
  });
  /** The finger or pointer being held. */
  let touchId: number | null = null;
  let pointerId: number | null = null;
  let clicksCountFrom = 0;

  function cancel() {
    if (press.cancel()) clicksCountFrom = window.performance.now() + clickAfterGesture;
    touchId = null;
    pointerId = null;
  }

  function consume(event: Event) {
    if (event.cancelable) event.preventDefault();
    event.stopPropagation();
  }

  function startTouch(event: TouchEvent) {
    clicksCountFrom = 0;
    cancel();
    const touch = event.touches[0];
    if (event.touches.length !== 1 || !touch || !isHoldable(event.target)) return;
    touchId = touch.identifier;
    press.start(placeOf(touch));
  }

  function moveTouch(event: TouchEvent) {
    if (event.touches.length !== 1) cancel();
    const touch = [...event.touches].find(({ identifier }) => identifier === touchId);
    if (!touch) return;
    if (press.active) consume(event);
    press.move(placeOf(touch));
  }

  function endTouch(event: TouchEvent) {
    if (![...event.changedTouches].some(({ identifier }) => identifier === touchId)) return;
    if (press.active) consume(event);
    cancel();
  }

  function startPointer(event: PointerEvent) {
    if (event.pointerType === 'touch') return;
    clicksCountFrom = 0;
    cancel();
    if (!event.isPrimary || event.button !== 0 || !isHoldable(event.target)) return;
    pointerId = event.pointerId;
    press.start(placeOf(event));
  }

  function movePointer(event: PointerEvent) {
    if (event.pointerType === 'touch') {
      // The touch events lead; other gestures are not to see this finger.
      if (press.active) event.stopPropagation();
    } else if (event.pointerId === pointerId) {
      if (press.active) consume(event);
      if (event.type === 'pointerup') cancel();
      else press.move(placeOf(event));
    }
  }

  function swallowClick(event: MouseEvent) {
    if (event.detail === 0 || window.performance.now() > clicksCountFrom) return;
    if (!isMagnifiable(event.target)) return;
    clicksCountFrom = 0;
    consume(event);
  }

  const teardown = createTeardown();
  const first = { capture: true, passive: false };
  teardown.listen(document, 'touchstart', startTouch, { capture: true, passive: true });
  teardown.listen(document, 'touchmove', moveTouch, first);
  teardown.listen(document, 'touchend', endTouch, first);
  teardown.listen(document, 'touchcancel pointercancel', cancel, first);
  teardown.listen(document, 'pointerdown', startPointer, first);
  teardown.listen(document, 'pointermove pointerup', movePointer, first);
  teardown.listen(document, 'click', swallowClick, first);
  teardown.listen(
    document,
    'contextmenu',
    (event: MouseEvent) => {
      if (isHoldable(event.target)) consume(event);
    },
    first,
  );
  teardown.listen(document, 'scroll visibilitychange', cancel, { capture: true, passive: true });
  teardown.listen(document, 'keydown', (event: KeyboardEvent) => {
    if (event.key === 'Escape') cancel();
  });
  teardown.listen(window, 'blur resize', cancel);
  teardown.listen(window.visualViewport, 'resize', cancel);

  document.documentElement.dataset.fingerMagnifier = 'true';
  return () => {
    teardown.end();
    cancel();
    lens.remove();
    delete document.documentElement.dataset.fingerMagnifier;
  };
}

const placeOf = ({ clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: clientX,
  y: clientY,
});

function isMagnifiable(target: EventTarget | null): target is Element {
  return target instanceof Element && target.closest(magnifiable) !== null;
}

function isHoldable(target: EventTarget | null): boolean {
  return isMagnifiable(target) && target.closest(controls) === null;
}

/** Installs the magnifier while `enabled`; shows nothing itself. */
export function FingerMagnifier({ enabled }: { enabled: boolean }) {
  useEffect(() => {
    if (enabled) return installFingerMagnifier();
  }, [enabled]);
  return null;
}
