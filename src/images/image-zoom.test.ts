import { expect, test } from 'vitest';
import { stepImageZoom } from './StudyImageViewport.tsx';

test.each([
  [41, 1, 66],
  [91, 1, 100],
  [100, 1, 125],
  [290, 1, 300],
  [116, -1, 100],
  [100, -1, 75],
  [41, -1, 25],
] as const)('from %i percent a step of %i leads to %i', (zoom, step, next) => {
  expect(stepImageZoom(zoom, step)).toBe(next);
});
