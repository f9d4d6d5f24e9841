import { isOnPage } from '../app-page.ts';
import { createFrameRefresh } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { ownAttributes, ownStyles } from '../owned-values.ts';
import { wideWindowWidth } from '../wide-window.ts';

/** The part of the window that a reader sees, without an on-screen keyboard. */
export interface ViewportMetrics {
  /** From the top of the window to the top of the visible part. */
  top: number;
  height: number;
  /** What is hidden below the visible part. */
  bottom: number;
}

export type TabletLayout = 'landscape' | 'portrait';

/** `null` while the page itself is zoomed: everything measured then would be wrong. */
export function readerViewportMetrics(
  innerHeight: number,
  visual?: Pick<VisualViewport, 'scale' | 'height' | 'offsetTop'> | null,
): ViewportMetrics | null {
  if (!Number.isFinite(innerHeight) || innerHeight <= 0) return null;
  if (visual && isZoomed(visual)) return null;
  const visibleHeight = visual ? visual.height : innerHeight;
  const offset = visual ? visual.offsetTop : 0;
  if (!Number.isFinite(visibleHeight) || visibleHeight <= 0 || !Number.isFinite(offset))
    return null;
  const top = Math.min(Math.max(offset, 0), innerHeight - 1);
  const height = Math.min(visibleHeight, innerHeight - top);
  return { top, height, bottom: Math.max(0, innerHeight - top - height) };
}

/** Whether the reader has enlarged the whole page with two fingers. */
export function isZoomed(visual: Pick<VisualViewport, 'scale'>): boolean {
  return !(Math.abs(visual.scale - 1) <= 0.02);
}

export function classifyTabletLayout(page: {
  width: number;
  height: number;
  touch: boolean;
  native: boolean;
  /** The on-screen keyboard is open; it makes the window flat without turning the tablet. */
  keyboard: boolean;
  previous: TabletLayout | null;
}): TabletLayout | null {
  const { width, height } = page;
  if (!Number.isFinite(width) || !Number.isFinite(height)) return null;
  if (!page.native && !page.touch) return null;
  if (page.keyboard && page.previous) return page.previous;
  if (width < 600 || Math.min(width, height) < 540) return null;
  return width > height ? 'landscape' : 'portrait';
}

/** Whether text and study area fit side by side. */
export function isWideReaderLayout(): boolean {
  const tablet = document.documentElement.dataset.readerTablet;
  return tablet === 'landscape' || (tablet !== 'portrait' && window.innerWidth >= wideWindowWidth);
}

/** Calls back when text and study area may fit side by side, or no longer. Returns the end of it. */
export function watchReaderLayout(onChange: () => void): () => void {
  const tablet = new MutationObserver(onChange);
  tablet.observe(document.documentElement, { attributeFilter: ['data-reader-tablet'] });
  window.addEventListener('resize', onChange);
  return () => {
    tablet.disconnect();
    window.removeEventListener('resize', onChange);
  };
}

/**
 * Tells the styles, on the page's root element, how much of the window is visible, whether a
 * keyboard is open, how a tablet is held and what the reader's hands are using.
 */
export function observeReaderViewport(): () => void {
  const root = document.documentElement;
  const attributes = ownAttributes(root);
  const variables = ownStyles(root);
  let withoutKeyboard = { width: window.innerWidth, height: window.innerHeight };
  let tablet: TabletLayout | null = null;

  function keyboardOpen(visibleHeight: number): boolean {
    const { innerWidth, innerHeight } = window;
    if (!isTextField(document.activeElement)) return false;
    if (innerHeight - visibleHeight > 100) return true;
    // Some web views shrink the whole window for the keyboard.
    return (
      Math.abs(innerWidth - withoutKeyboard.width) <= 2 &&
      withoutKeyboard.height - innerHeight > 100
    );
  }

  function measure() {
    const { innerWidth, innerHeight, visualViewport } = window;
    const metrics = readerViewportMetrics(innerHeight, visualViewport);
    if (!metrics) return;
    const keyboard = keyboardOpen(metrics.height);
    tablet = classifyTabletLayout({
      width: innerWidth,
      height: innerHeight,
      native: isOnPage('reader'),
      touch: window.matchMedia('(any-pointer: coarse)').matches,
      keyboard,
      previous: tablet,
    });
    variables.set('--reader-viewport-height', `${metrics.height}px`);
    variables.set('--reader-viewport-top', `${metrics.top}px`);
    variables.set('--reader-viewport-bottom', `${metrics.bottom}px`);
    attributes.set('data-reader-short-viewport', metrics.height < 480 ? 'true' : null);
    attributes.set('data-reader-keyboard', keyboard ? 'true' : null);
    attributes.set('data-reader-tablet', tablet);
    if (!keyboard) withoutKeyboard = { width: innerWidth, height: innerHeight };
  }

  const refresh = createFrameRefresh(measure);
  const queue = () => refresh.queue();
  const teardown = createTeardown();
  teardown.listen(window.visualViewport, 'resize scroll', queue);
  teardown.listen(window, 'resize pageshow', queue);
  teardown.listen(document, 'focusin focusout visibilitychange', queue);
  const platform = new MutationObserver(queue);
  platform.observe(root, { attributeFilter: ['data-reader-platform'] });
  teardown.add(() => platform.disconnect());
  teardown.listen(
    document,
    'pointerdown',
    (event: PointerEvent) =>
      attributes.set('data-reader-input', event.pointerType === 'mouse' ? 'mouse' : 'touch'),
    { capture: true, passive: true },
  );
  teardown.listen(
    document,
    'keydown',
    (event: KeyboardEvent) => {
      if (/^(Tab|Escape|Arrow\w+)$/.test(event.key)) {
        attributes.set('data-reader-input', 'keyboard');
      }
    },
    { capture: true },
  );

  measure();
  return () => {
    refresh.cancel();
    teardown.end();
    attributes.restore();
    variables.restore();
  };
}

const inputsWithoutKeyboard = new Set(['checkbox', 'radio', 'button', 'submit', 'range']);

function isTextField(element: Element | null): boolean {
  if (element instanceof HTMLTextAreaElement) return !element.readOnly;
  if (element instanceof HTMLInputElement) {
    return !element.readOnly && !inputsWithoutKeyboard.has(element.type);
  }
  return element?.getAttribute('contenteditable') === 'true';
}
