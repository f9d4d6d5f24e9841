import { describe, expect, it, vi } from 'vitest';
import { pinchPercent } from './comparison-zoom.ts';
import { createLongPress } from './long-press.ts';
import { magnifierLensBox } from './magnifier-lens.ts';
import { pinchFontSize, snapReaderFontSize, stepReaderFontSize } from './reader-pinch.ts';
import { pinchZoomPercent, stepWithin, swipeDirection } from './touch.ts';

describe('swipe', () => {
  it.each([
    [-50, 0, 900, 1],
    [50, 0, 0, -1],
    [-49, 0, 100, 0],
    [-60, 40, 100, 0],
    [-61, 40, 100, 1],
    [-80, 0, 901, 0],
    [-80, 0, -1, 0],
    [-80, Number.NaN, 100, 0],
  ])('%i px across and %i px down in %i ms turns by %i', (dx, dy, time, direction) => {
    expect(swipeDirection(dx, dy, time)).toBe(direction);
  });

  it('stays within the pages', () => {
    expect([stepWithin(0, -1, 5), stepWithin(4, 1, 5), stepWithin(2, 1, 5)]).toEqual([0, 4, 3]);
  });
});

describe('pinch', () => {
  it.each([
    [100, 100, 150, 100, 150],
    [100, 100, 250, 100, 200],
    [100, 100, 50, 75, 75],
    [140, 23, 100, 100, 140],
    [Number.NaN, 100, 100, 100, 100],
  ])('comparison text from %i %%, fingers from %i to %i px, at least %i: %i %%', (...numbers) => {
    const [base, start, distance, minimum, percent] = numbers;
    expect(pinchPercent(base, start, distance, minimum)).toBe(percent);
  });

  it.each([
    [100, 200, 400, 100, 200],
    [100, 200, 100, 100, 100],
    [100, 200, 20, 25, 25],
    [250, 100, 200, 25, 300],
    [150, 0, 120, 25, 150],
  ])('pictures from %i %%, fingers from %i to %i px, at least %i: %i %%', (...numbers) => {
    const [start, from, to, least, percent] = numbers;
    expect(pinchZoomPercent(start, from, to, least)).toBe(percent);
  });

  it('moves the Bible text freely and ends on an allowed size', () => {
    expect(pinchFontSize(21, 200, 100)).toBe(30);
    expect(pinchFontSize(21, 110, 100)).toBeCloseTo(23.1);
    expect(pinchFontSize(13, 100, 100)).toBe(21);
    expect([19.5, 22, 25.5, 40, Number.NaN].map(snapReaderFontSize)).toEqual([18, 21, 24, 30, 21]);
  });
});

it.each([
  [21, 'larger', 24],
  [30, 'larger', 30],
  [12, 'smaller', 12],
  [13, 'larger', 24],
  [12, 'large', 30],
  [30, 'standard', 21],
] as const)('from size %i "%s" leads to %i', (size, action, next) => {
  expect(stepReaderFontSize(size, action)).toBe(next);
});

describe('long press', () => {
  function held() {
    const events = { activate: vi.fn(), move: vi.fn(), end: vi.fn() };
    let ring = () => {};
    const press = createLongPress(events, {
      set: (run) => {
        ring = run;
      },
      clear: () => {
        ring = () => {};
      },
    });
    return { press, events, wait: () => ring() };
  }

  it('opens at the last place of a finger that trembled by 10 px', () => {
    const { press, events, wait } = held();
    press.start({ x: 0, y: 0 });
    press.move({ x: 6, y: 8 });
    wait();
    expect(events.activate).toHaveBeenCalledWith({ x: 6, y: 8 });
    press.move({ x: 90, y: 8 });
    expect(events.move).toHaveBeenCalledWith({ x: 90, y: 8 });
    expect(press.cancel()).toBe(true);
    expect(events.end).toHaveBeenCalledTimes(1);
  });

  it('leaves a finger that moved 11 px to scrolling', () => {
    const { press, events, wait } = held();
    press.start({ x: 0, y: 0 });
    press.move({ x: 0, y: 11 });
    wait();
    expect(events.activate).not.toHaveBeenCalled();
    expect(press.cancel()).toBe(false);
  });
});

describe('lens', () => {
  const phone = { width: 390, height: 844 };
  it.each([
    ['above the finger', { x: 200, y: 400 }, phone, { x: 50, y: 202 }],
    ['below it at the upper edge', { x: 200, y: 100 }, phone, { x: 50, y: 148 }],
    ['inside at the right edge', { x: 380, y: 400 }, phone, { x: 82, y: 202 }],
    ['at the top of a low window', { x: 200, y: 90 }, { width: 390, height: 166 }, { x: 50, y: 8 }],
  ])('stands %s', (_, point, viewport, place) => {
    expect(magnifierLensBox(point, viewport)).toMatchObject({ ...place, width: 300, height: 150 });
  });
});
