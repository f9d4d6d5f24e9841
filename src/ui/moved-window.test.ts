import { expect, test } from 'vitest';
import { clampToViewport } from './moved-window.ts';

test.each([
  ['inside, it stays where it was put', [100, 500], [50, 40]],
  ['beyond the right edge, it comes back', [900, 1300], [-258, 40]],
  ['beyond the left edge, too', [-30, 370], [88, 40]],
  ['wider than the window, it shows its beginning', [-100, 1100], [158, 40]],
])('%s', (_name, [left = 0, right = 0], [x, y]) => {
  const box = { left, right, top: 100, bottom: 300 };
  const viewport = { width: 1000, height: 800 };
  expect(clampToViewport({ x: 50, y: 40 }, box, viewport)).toEqual({ x, y });
});
