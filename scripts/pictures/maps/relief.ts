import type { Cells } from './cells.ts';

/** Stacked flat tones which, blurred a little, look like light on mountains. */
export interface Relief {
  /** The higher, the more of them lie over each other. */
  heights: string[];
  lightSlopes: string[];
  darkSlopes: string[];
}

/** Light falls from the upper left; from each of the `levels` on the ground is tinted a little more. */
export function shadeRelief(heights: Cells, levels: number[]): Relief {
  const east = (x: number, y: number) => heights.get(x + 1, y) - heights.get(x - 1, y);
  const south = (x: number, y: number) => heights.get(x, y + 1) - heights.get(x, y - 1);
  const steepness: number[] = [];
  for (let row = 1; row < heights.rows; row += 5) {
    for (let column = 1; column < heights.columns; column += 5) {
      const steep = Math.hypot(east(column, row), south(column, row));
      if (steep > 0.004) steepness.push(steep);
    }
  }
  const steepest = steepness.sort((a, b) => a - b)[Math.floor(steepness.length * 0.9)] ?? 1;
  const gain = 0.45 / steepest;
  const slope = heights.map((x, y) => -gain * (0.8 * east(x, y) + 0.6 * south(x, y)));
  const slopes = { tolerance: 1.3, smallest: 150 };
  return {
    heights: heights.bands(levels, { tolerance: 2, smallest: 300 }),
    darkSlopes: slope.bands([0.08, 0.17, 0.27, 0.38, 0.5, 0.64, 0.8], slopes),
    lightSlopes: slope.map((x, y) => -slope.get(x, y)).bands([0.1, 0.22, 0.36, 0.52], slopes),
  };
}
