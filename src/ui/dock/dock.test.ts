import { describe, expect, it } from 'vitest';
import { computeStudyDockRect } from './dock-rect.ts';
import { classifyTabletLayout, readerViewportMetrics } from './viewport.ts';

describe('the visible part of the window', () => {
  it.each([
    [
      'a keyboard below',
      { scale: 1, height: 500, offsetTop: 20 },
      { top: 20, height: 500, bottom: 280 },
    ],
    [
      'an offset beyond the window',
      { scale: 1, height: 300, offsetTop: 900 },
      { top: 799, height: 1, bottom: 0 },
    ],
    ['a page zoomed by two fingers', { scale: 1.03, height: 500, offsetTop: 0 }, null],
    ['no visual viewport', null, { top: 0, height: 800, bottom: 0 }],
  ])('with %s', (_, visual, metrics) => {
    expect(readerViewportMetrics(800, visual)).toEqual(metrics);
  });
});

describe('tablets', () => {
  const page = { touch: true, native: false, keyboard: false, previous: null };
  it.each([
    [599, 900, null],
    [900, 539, null],
    [1024, 768, 'landscape'],
    [820, 1180, 'portrait'],
  ])('a touch device of %i × %i is held %s', (width, height, layout) => {
    expect(classifyTabletLayout({ ...page, width, height })).toBe(layout);
  });

  it('are not turned by a keyboard, and a desktop without touch is none', () => {
    const flat = { ...page, width: 820, height: 600 };
    expect(classifyTabletLayout({ ...flat, keyboard: true, previous: 'portrait' })).toBe(
      'portrait',
    );
    expect(classifyTabletLayout({ ...flat, touch: false })).toBeNull();
  });
});

describe('the place beside the text', () => {
  const places = {
    web: true,
    tabletLandscape: false,
    viewportWidth: 1151,
    viewportHeight: 800,
    layout: { left: 20, right: 1140, top: 40 },
    reader: { right: 700 },
    toolbarBottom: 60,
    navigationTop: 740,
  };

  it('reaches from the text to the edge and from the search bar to the navigation', () => {
    expect(computeStudyDockRect(places)).toEqual({ left: 718, top: 72, width: 421, height: 668 });
    expect(computeStudyDockRect({ ...places, navigationTop: null })?.height).toBe(716);
  });

  it.each([
    ['a narrower window', { viewportWidth: 1150 }],
    ['299 px of width', { reader: { right: 822 } }],
    ['179 px of height', { navigationTop: 251 }],
  ])('is none with %s', (_, change) => {
    expect(computeStudyDockRect({ ...places, ...change })).toBeNull();
  });
});
