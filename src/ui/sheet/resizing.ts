import type { StudyDockRect } from '../dock/dock-rect.ts';
import { createFrameRefresh, createFrameWriter } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { chooseSheetHeight, keepChosenHeightInLimits, layOutStudySurface } from './layout.ts';
import { studySheetLimits, visibleArea } from './measure.ts';
import { trackStudySheetPlacement } from './placement.ts';

interface Drag {
  pointer: number;
  startY: number;
  startHeight: number;
  /** The lowest part of the surface that a finger can reach. */
  bottom: number;
  moved: boolean;
  /** The finger is where letting go closes the surface. */
  dismiss: boolean;
  height: ReturnType<typeof createFrameWriter<number>>;
}

export interface ResizingOptions {
  dock: StudyDockRect | null;
  canDismiss(): boolean;
  onDismiss(): void;
  /** Whether letting go now would close the surface. */
  onDismissReady(ready: boolean): void;
}

/** Whether a finger that has gone from `startY` to `y` pulls the surface off the window. */
function pullsOff(startY: number, y: number, bottom: number): boolean {
  return y - startY >= 120 && y >= bottom - 44;
}

/** Lets the reader change the height of the study surface around `handle` by finger and by key. */
export function installStudySheetResizing(
  handle: HTMLElement,
  options: ResizingOptions,
): () => void {
  const surface = handle.closest<HTMLElement>('[data-study-resizable]');
  if (!surface) return () => {};
  let drag: Drag | null = null;
  /** A drag ends with a click that looks like one from the keyboard. */
  let swallowClick = false;

  const sizes = new ResizeObserver(() => refresh.queue());
  let observed = new Set<Element>();

  function layOut() {
    if (drag || !surface) return;
    const next = new Set<Element>([surface, ...layOutStudySurface(surface, options.dock)]);
    for (const element of observed) if (!next.has(element)) sizes.unobserve(element);
    for (const element of next) if (!observed.has(element)) sizes.observe(element);
    observed = next;
  }

  const refresh = createFrameRefresh((force) => {
    layOut();
    if (force && !drag) keepChosenHeightInLimits(surface);
  });

  function endDrag() {
    if (!drag) return;
    drag.height.cancel();
    drag = null;
    delete surface?.dataset.studyDragging;
    options.onDismissReady(false);
  }

  function interruptDrag() {
    if (!drag) return;
    endDrag();
    swallowClick = true;
  }

  function press(event: PointerEvent) {
    if (!event.isPrimary || event.button !== 0 || !surface) return;
    endDrag();
    swallowClick = false;
    const box = surface.getBoundingClientRect();
    // Limits stay those of the start, so that the sheet does not jump while its text reflows.
    const limits = studySheetLimits(surface);
    drag = {
      pointer: event.pointerId,
      startY: event.clientY,
      startHeight: box.height,
      bottom: Math.min(box.bottom, visibleArea().bottom),
      moved: false,
      dismiss: false,
      height: createFrameWriter((height) => chooseSheetHeight(surface, height, limits)),
    };
    surface.dataset.studyDragging = 'true';
    handle.setPointerCapture(event.pointerId);
  }

  function follow(event: PointerEvent) {
    if (!drag || event.pointerId !== drag.pointer) return;
    const up = drag.startY - event.clientY;
    drag.moved ||= Math.abs(up) > 4;
    if (!drag.moved) return;
    drag.height.queue(drag.startHeight + up);
    const dismiss = options.canDismiss() && pullsOff(drag.startY, event.clientY, drag.bottom);
    if (dismiss !== drag.dismiss) options.onDismissReady(dismiss);
    drag.dismiss = dismiss;
  }

  function release(event: PointerEvent) {
    if (!drag || event.pointerId !== drag.pointer) return;
    follow(event);
    const { moved, dismiss, height } = drag;
    height.flush();
    endDrag();
    swallowClick = moved;
    refresh.queue();
    if (!dismiss) return;
    event.preventDefault();
    event.stopPropagation();
    window.requestAnimationFrame(() => options.onDismiss());
  }

  function loseDrag(event: PointerEvent) {
    if (!drag || event.pointerId !== drag.pointer) return;
    if (event.type === 'pointercancel') swallowClick = true;
    endDrag();
    refresh.queue();
  }

  function activate(event: MouseEvent) {
    if (event.detail > 0 || !surface) return;
    if (swallowClick) {
      swallowClick = false;
      return;
    }
    const visibleHeight = visibleArea().height;
    const tall = surface.getBoundingClientRect().height > 0.72 * visibleHeight;
    chooseSheetHeight(surface, tall ? null : 0.84 * visibleHeight);
  }

  function pressKey(event: KeyboardEvent) {
    const step = { ArrowUp: 48, ArrowDown: -48 }[event.key];
    if (!surface || (!step && event.key !== 'Home')) return;
    event.preventDefault();
    chooseSheetHeight(surface, step ? surface.getBoundingClientRect().height + step : null);
  }

  const changeWindow = () => {
    interruptDrag();
    refresh.queue(true);
  };
  const teardown = createTeardown();
  teardown.listen(handle, 'pointerdown', press);
  // Otherwise the browser takes the drag for a scroll with momentum, and the next tap for its end.
  teardown.listen(handle, 'touchstart', (event: TouchEvent) => event.preventDefault(), {
    passive: false,
  });
  teardown.listen(handle, 'pointermove', follow);
  teardown.listen(handle, 'pointerup', release);
  teardown.listen(handle, 'pointercancel lostpointercapture', loseDrag);
  teardown.listen(handle, 'click', activate);
  teardown.listen(handle, 'keydown', pressKey);
  teardown.listen(
    window,
    'pointerdown',
    (event: PointerEvent) => {
      if (!drag || event.pointerType !== 'touch' || event.pointerId === drag.pointer) return;
      interruptDrag();
      refresh.queue();
    },
    { capture: true },
  );
  teardown.listen(window, 'resize', changeWindow);
  teardown.listen(window.visualViewport, 'resize scroll', changeWindow);

  const root = new MutationObserver(changeWindow);
  root.observe(document.documentElement, {
    attributeFilter: ['data-reader-tablet', 'data-reader-platform'],
  });
  const content = new MutationObserver(() => refresh.queue());
  content.observe(surface, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['data-study-initial-size', 'data-study-kind'],
  });

  const endPlacement = trackStudySheetPlacement(surface);
  layOut();
  return () => {
    endDrag();
    teardown.end();
    for (const observer of [sizes, root, content]) observer.disconnect();
    refresh.cancel();
    endPlacement();
  };
}
