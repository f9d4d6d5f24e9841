import { useCallback } from 'react';
import { isOnPage } from '../app-page.ts';
import { anchorAt, drift } from '../place/text-anchor.ts';
import { installPinch, leastFingerDistance, scrollerAround } from './pinch.ts';

export interface ComparisonZoomOptions {
  /** The committed size of the text in percent. */
  percent(): number;
  /** Default 100. */
  minimum?: number;
  onChange?(percent: number): void;
  /** The texts that can be pinched; by default all that is there, with its margins. */
  contentSelector?: string;
  /** Where nothing inside scrolls, scroll the page to keep the text under the fingers. */
  pageScrollAnchor?: boolean;
}

export const maximumPercent = 200;
const scaleVariable = '--comparison-text-scale';
const zoomRoot = 'comparison-text-zoom';
/** Screens that set their own class names may drop ours; the mark of an attached zoom stays. */
const zoomRoots = `.${zoomRoot}, [data-comparison-pinch-enabled]`;

export function pinchPercent(
  base: number,
  startDistance: number,
  distance: number,
  minimum = 100,
): number {
  const within = (percent: number) => Math.max(minimum, Math.min(percent, maximumPercent));
  const start = within(Number.isFinite(base) ? base : 100);
  if (!(startDistance >= leastFingerDistance) || !(distance > 0)) return start;
  return within(Math.round((start * distance) / startDistance));
}

/** The rows of a list are text, though one can tap them; a picture answers to two fingers itself. */
const controls =
  ':not(li) > button, a, input, textarea, select, summary, [contenteditable="true"], [data-slot="popover-content"], [data-zoom-pinch]';

/**
 * Lets two fingers scale the texts inside `root`, which carries the class `comparison-text-zoom`.
 * Only the innermost such element answers.
 */
export function attachComparisonPinchZoom(
  root: HTMLElement,
  options: ComparisonZoomOptions,
): () => void {
  const { minimum = 100, contentSelector } = options;

  function areaOf(target: EventTarget | null): HTMLElement | null {
    if (!(target instanceof Element) || !root.contains(target)) return null;
    if (target.closest(zoomRoots) !== root) return null;
    const control = target.closest(controls);
    if (control && control !== root && root.contains(control)) return null;
    return !contentSelector || target.closest(contentSelector) ? root : null;
  }

  const show = (percent: number) => root.style.setProperty(scaleVariable, String(percent / 100));

  const detach = installPinch({
    host: root,
    areaOf,
    begin(_area, middle, startDistance) {
      const base = options.percent();
      let percent = base;
      holdSheetHeight(root);
      const place = placeUnder(middle);
      root.dataset.comparisonPinching = 'true';
      const scaleTo = (next: number) => {
        show(next);
        place?.keep();
      };
      return {
        show(distance) {
          percent = pinchPercent(base, startDistance, distance, minimum);
          scaleTo(percent);
        },
        finish() {
          delete root.dataset.comparisonPinching;
          if (percent !== base) options.onChange?.(percent);
        },
        abort() {
          delete root.dataset.comparisonPinching;
          scaleTo(options.percent());
        },
      };
    },
  });

  function placeUnder(point: { x: number; y: number }): { keep(): void } | null {
    const element = document.elementFromPoint(point.x, point.y);
    if (!element || !areaOf(element)) return null;
    const scroller =
      scrollerAround(element, root) ??
      (options.pageScrollAnchor ? document.scrollingElement : null);
    const anchor = anchorAt(root, point, element.closest('p, blockquote') ?? element);
    if (!scroller || !anchor) return null;
    return {
      keep() {
        const moved = root.isConnected ? drift(anchor) : 0;
        if (Math.abs(moved) >= 0.5) scroller.scrollTop += moved;
      },
    };
  }

  root.dataset.comparisonPinchEnabled = 'true';
  return () => {
    detach();
    delete root.dataset.comparisonPinchEnabled;
  };
}

/** A sheet that fits its content would otherwise grow under the fingers. */
function holdSheetHeight(root: HTMLElement): void {
  const height = '--study-sheet-height';
  if (
    isOnPage('reader') &&
    root.dataset.studySheet === 'true' &&
    !root.style.getPropertyValue(height)
  ) {
    root.style.setProperty(height, `${root.getBoundingClientRect().height}px`);
  }
}

/**
 * A ref callback inside a study surface that gives the surface its text zoom, from 100 percent each time
 * it opens.
 */
export function useStudyTextZoom(): (element: HTMLElement | null) => (() => void) | undefined {
  return useCallback((element) => {
    const root = element?.closest<HTMLElement>('[data-study-resizable]');
    if (!root || root.closest(zoomRoots)) return;
    let percent = 100;
    root.classList.add(zoomRoot);
    root.dataset.studyTextZoom = 'true';
    const detach = attachComparisonPinchZoom(root, {
      percent: () => percent,
      onChange: (next) => {
        percent = next;
      },
    });
    return () => {
      detach();
      root.classList.remove(zoomRoot);
      delete root.dataset.studyTextZoom;
      root.style.removeProperty(scaleVariable);
    };
  }, []);
}
