import { expect, test } from 'vitest';
import { Field } from './field.ts';
import { limb, turned } from './solids.ts';
import { trace } from './trace.ts';

test('a traced area keeps its hole, and a long side costs no points', () => {
  const frame = Field.of([30, 24], (_, x, y) => {
    const inside = x > 3 && x < 25 && y > 3 && y < 20;
    const hole = x > 6 && x < 19 && y > 5 && y < 18;
    return inside && !hole ? 1 : -1;
  });
  const [outer, inner, ...others] = trace(frame, { scale: 2, smallest: 0 }).split('z');
  expect(outer).toMatch(/^M8 9l1-1 40 0 /);
  expect(inner).toMatch(/^M15 12/);
  expect(others).toEqual(['']);
});

test('solids know how deep a place lies inside of them', () => {
  const bowl = turned([
    [0, 0],
    [3, 0],
    [3, 4],
    [0, 4],
  ]);
  expect(bowl(0, 2, 0)).toBeCloseTo(-2);
  expect(bowl(0, 2, 5)).toBeCloseTo(2);
  const rod = limb([0, 0, 0], [0, 10, 0], 1, 2);
  expect(rod(0, -3, 0)).toBeCloseTo(2);
  expect(rod(0, 13, 0)).toBeCloseTo(1);
  expect(rod(1.5, 5, 0)).toBeCloseTo(0, 1);
});
