import type { Point } from '../geometry.ts';

export interface SpotHeight {
  at: Point;
  height: number;
}

/**
 * Stretches a smooth sheet through single heights (a thin-plate spline) and answers how high it lies
 * anywhere. Points should be of the order of 1.
 */
export function stretchSheet(spots: readonly SpotHeight[]): (point: Point) => number {
  const plane = [() => 1, ({ at }: SpotHeight) => at[0], ({ at }: SpotHeight) => at[1]];
  // A little give on the diagonal lets the sheet pass single spots that lie too close together.
  const equations = [
    ...spots.map((spot, row) => [
      ...spots.map((other, column) => pull(spot.at, other.at) + (row === column ? 1e-3 : 0)),
      ...plane.map((part) => part(spot)),
      spot.height,
    ]),
    ...plane.map((part) => [...spots.map(part), 0, 0, 0, 0]),
  ];
  const weights = solve(equations);
  const [level = 0, east = 0, south = 0] = weights.slice(spots.length);
  return (point) =>
    spots.reduce(
      (height, { at }, index) => height + (weights[index] ?? 0) * pull(point, at),
      level + east * point[0] + south * point[1],
    );
}

function pull(a: Point, b: Point): number {
  const square = (a[0] - b[0]) ** 2 + (a[1] - b[1]) ** 2;
  return square && (square * Math.log(square)) / 2;
}

/** Solves linear equations, each with its result as the last number (Gauss and Jordan). */
function solve(equations: number[][]): number[] {
  const rows = equations.map((row) => [...row]);
  for (let column = 0; column < rows.length; column++) {
    const size = (row: number[]) => Math.abs(row[column] ?? 0);
    const rest = rows.slice(column);
    const pivot = rest.reduce((best, row) => (size(row) > size(best) ? row : best));
    const place = rows.indexOf(pivot);
    const lead = pivot.map((value) => value / (pivot[column] ?? 1));
    rows[place] = rows[column] ?? pivot;
    rows[column] = lead;
    for (const [index, row] of rows.entries()) {
      const factor = row[column] ?? 0;
      if (index === column || factor === 0) continue;
      rows[index] = row.map((value, at) => value - factor * (lead[at] ?? 0));
    }
  }
  return rows.map((row) => row.at(-1) ?? 0);
}
