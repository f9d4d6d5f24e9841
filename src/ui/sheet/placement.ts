import { isOnPage } from '../app-page.ts';
import { createSettlingRun } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { ownStyles } from '../owned-values.ts';
import { wideWindowWidth } from '../wide-window.ts';

/**
 * Keeps a study surface above the bottom navigation and, on a wide phone or tablet window, a side
 * panel beside the Bible text.
 */
export function trackStudySheetPlacement(surface: HTMLElement): () => void {
  const layout = surface.matches('.reading-panel') ? surface.closest('.reading-layout') : null;
  const reader = layout?.querySelector('.reader-card') ?? null;
  const variables = ownStyles(surface);

  function measure() {
    const navigation = document.querySelector('.app-body .bottom-nav');
    const box = navigation?.getBoundingClientRect();
    const bottom = box?.height ? Math.max(0, window.innerHeight - box.top) : 0;
    const wide = wideArea();
    variables.set('--study-navigation-bottom', `${bottom}px`);
    variables.set('--study-wide-left', wide && `${wide.left}px`);
    variables.set('--study-wide-width', wide && `${wide.width}px`);
  }

  function wideArea(): { left: number; width: number } | null {
    if (!layout || !reader || !isOnPage('reader') || window.innerWidth < wideWindowWidth)
      return null;
    const gap = Number.parseFloat(getComputedStyle(layout).columnGap);
    const left = reader.getBoundingClientRect().right + (Number.isNaN(gap) ? 18 : gap);
    const right = Math.min(layout.getBoundingClientRect().right, window.innerWidth - 12);
    return { left, width: Math.max(200, right - left) };
  }

  const settling = createSettlingRun(measure);
  const teardown = createTeardown();
  const sizes = new ResizeObserver(settling.start);
  for (const element of [layout, reader]) if (element) sizes.observe(element);
  teardown.listen(window, 'resize orientationchange', settling.start);
  teardown.listen(window.visualViewport, 'resize scroll', settling.start);
  measure();
  return () => {
    teardown.end();
    sizes.disconnect();
    settling.cancel();
    variables.restore();
  };
}
