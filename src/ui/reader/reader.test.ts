import { describe, expect, it } from 'vitest';
import { readerSplitGeometry, splitRatioForKey, validSplitRatio } from './split-geometry.ts';
import { scrollTabs, tabsShownAt } from './tabs-visibility.ts';

describe('split layout', () => {
  it('has two columns from 733 px on', () => {
    expect(readerSplitGeometry(732, 0.6).enabled).toBe(false);
    const narrowest = readerSplitGeometry(733, 0.6);
    expect(narrowest.left).toBeCloseTo(400);
    expect(narrowest.min).toBeCloseTo(narrowest.max);
  });

  it('keeps a ratio from another width within the limits', () => {
    expect(readerSplitGeometry(1018, 0.6).left).toBe(600);
    expect(readerSplitGeometry(1018, 0.8).ratio).toBe(0.685);
    expect([0.8, 1, 0, Number.NaN, '0.5', null].map(validSplitRatio)).toEqual([
      0.8, 0.6, 0.6, 0.6, 0.6, 0.6,
    ]);
  });

  it.each([
    ['ArrowRight', false, 0.625],
    ['ArrowRight', true, 0.685],
    ['ArrowLeft', true, 0.5],
    ['Home', false, 0.4],
    ['End', false, 0.685],
    ['Enter', false, 0.6],
    ['Tab', false, null],
  ])('%s (Shift: %s) leads from 0.6 to %s', (key, shift, ratio) => {
    const next = splitRatioForKey(key, 0.6, 0.4, 0.685, shift);
    if (ratio === null) expect(next).toBeNull();
    else expect(next).toBeCloseTo(ratio);
  });
});

describe('mode tabs', () => {
  const scrollThrough = (...positions: number[]) =>
    positions.reduce(scrollTabs, tabsShownAt(500)).hidden;

  it.each([
    ['31 px down', [531], false],
    ['32 px down in small steps', [510, 520, 532], true],
    ['11 px back up', [560, 549], true],
    ['12 px back up', [560, 548], false],
    ['trembling by half a pixel', [560, 559.5, 560, 559.5], true],
  ])('%s: hidden %s', (_, positions, hidden) => {
    expect(scrollThrough(...positions)).toBe(hidden);
  });
});
