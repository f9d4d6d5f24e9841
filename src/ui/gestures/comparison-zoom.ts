import { useCallback } from 'react';
import { anchorAt, drift } from '../place/text-anchor.ts';
import { installPinch, leastFingerDistance, scrollerAround } from './pinch.ts';

export interface ComparisonZoomOptions {
  /** The committed size of the text in percent. */
  percent(): number;
  /** Default 100. */
  minimum?: number;
  onChange?(percent: number): void;
  /** The texts that can be pinched. */
  contentSelector?: string;
  /** Buttons that are text themselves and can be pinched as well. */
  textButtonSelector?: string;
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

const controls =
  'button, a, input, textarea, select, summary, [contenteditable="true"], [data-slot="popover-content"], .study-image-viewport';

/**
 * Lets two fingers scale the texts inside `root`, which carries the class `comparison-text-zoom`.
 * Only the innermost such element answers.
 */
export function attachComparisonPinchZoom(
  root: HTMLElement,
  options: ComparisonZoomOptions,
): () => void {
  const {
    minimum = 100,
    contentSelector = '.lxx-verse-pairs, .q1-preview-verses, .reader-quick-search-results, .reader-quick-search-preview',
    textButtonSelector = '.q1-preview-verse-link, .reader-quick-search-results > button',
  } = options;

  function areaOf(target: EventTarget | null): HTMLElement | null {
    if (!(target instanceof Element) || !root.contains(target)) return null;
    if (target.closest(zoomRoots) !== root) return null;
    const control = target.closest(controls);
    const inside = control && control !== root && root.contains(control);
    if (inside && !control.matches(textButtonSelector)) return null;
    return target.closest(contentSelector) ? root : null;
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
    const element = root.ownerDocument.elementFromPoint(point.x, point.y);
    if (!element || !areaOf(element)) return null;
    const scroller =
      scrollerAround(element, root) ??
      (options.pageScrollAnchor ? root.ownerDocument.scrollingElement : null);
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
  const native = root.ownerDocument.documentElement.dataset.readerPlatform === 'native';
  const height = '--study-sheet-height';
  if (native && root.dataset.studySheet === 'true' && !root.style.getPropertyValue(height)) {
    root.style.setProperty(height, `${root.getBoundingClientRect().height}px`);
  }
}

const studyTexts = [
  // Its margins, too: beside the text two fingers would enlarge the whole page.
  '.study-sheet-content',
  '.note-page-body',
  '.text-question-context',
  '.note-reference',
  '.q1-reference-list',
  '.overview-list',
  '.overview-note',
  '.overview-passage',
  '.overview-image > p',
  '.overview-image-labels',
  '.h1-scroll',
  '.word-study-scroll',
  '.verse-comparison-scroll',
  '.study-image-text-description > p',
  '.study-image-view-caption',
  '.study-image-view-limit',
  '.study-image-credit',
  '.study-image-learning',
  '.study-image-legend',
  '.study-image-explanation > :not(summary)',
  '.study-image-sources > :not(summary)',
  '.barnabas-comparison',
].join(', ');

/**
 * A ref callback that gives a study surface its text zoom, from 100 percent each time it opens.
 * With `wholeSurface` the zoom belongs to the study surface around the element.
 */
export function useStudyTextZoom(
  wholeSurface = false,
): (element: HTMLElement | null) => (() => void) | undefined {
  return useCallback(
    (element) => {
      const root = wholeSurface ? element?.closest<HTMLElement>('[data-study-resizable]') : element;
      if (!root || root.closest(zoomRoots)) return;
      let percent = 100;
      root.classList.add(zoomRoot);
      root.dataset.studyTextZoom = 'true';
      const detach = attachComparisonPinchZoom(root, {
        percent: () => percent,
        onChange: (next) => {
          percent = next;
        },
        contentSelector: studyTexts,
        textButtonSelector: '.q1-reference-list button, .overview-list button',
      });
      return () => {
        detach();
        root.classList.remove(zoomRoot);
        delete root.dataset.studyTextZoom;
        root.style.removeProperty(scaleVariable);
      };
    },
    [wholeSurface],
  );
}
