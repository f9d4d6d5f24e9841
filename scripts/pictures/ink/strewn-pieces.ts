import { clamp } from './noise.ts';
import type { Solid } from './solids.ts';
import { add, cross, dot, length, minus, unit, type Vector } from './vector.ts';

/** One of very many small bodies: a leaf, a grain. */
export interface Piece {
  solid: Solid;
  middle: Vector;
  /** No part of it lies further from its middle. */
  reach: number;
  marks?: Solid;
}

/**
 * Hundreds of pieces as one body. Space is divided into cells that know the pieces near to them, so
 * that a ray asks only a few. Further away, distances are known at the corners of the cells.
 */
export function manyPieces(pieces: Piece[]): { solid: Solid; marks: Solid } {
  const cell = 1.2 * Math.max(...pieces.map(({ reach }) => reach));
  const edge = (axis: number, side: 1 | -1) =>
    side *
    Math.max(...pieces.map(({ middle, reach }) => side * (middle[axis] ?? 0) + reach + cell));
  const low: Vector = [edge(0, -1), edge(1, -1), edge(2, -1)];
  const sizes = [0, 1, 2].map((axis) => Math.ceil((edge(axis, 1) - (low[axis] ?? 0)) / cell));
  const [columns = 1, rows = 1, layers = 1] = sizes;
  const indexOf = (i: number, j: number, k: number) => (k * (rows + 1) + j) * (columns + 1) + i;
  const corners = new Float32Array((columns + 1) * (rows + 1) * (layers + 1));
  const near: Piece[][] = [];
  for (let k = 0; k <= layers; k++)
    for (let j = 0; j <= rows; j++)
      for (let i = 0; i <= columns; i++) {
        const corner = add(low, [i, j, k], cell);
        const centre = add(corner, [0.5, 0.5, 0.5], cell);
        const index = indexOf(i, j, k);
        corners[index] = Math.min(
          ...pieces.map(({ middle, reach }) => length(minus(middle, corner)) - reach),
        );
        near[index] = pieces.filter(
          ({ middle, reach }) => length(minus(middle, centre)) - reach < cell * 1.37,
        );
      }

  const solid: Solid = (x, y, z) => {
    const u = clamp((x - low[0]) / cell, 0, columns - 1e-6);
    const v = clamp((y - low[1]) / cell, 0, rows - 1e-6);
    const w = clamp((z - low[2]) / cell, 0, layers - 1e-6);
    const [i, j, k] = [Math.floor(u), Math.floor(v), Math.floor(w)];
    let nearest = cell / 2;
    for (const piece of near[indexOf(i, j, k)] ?? []) {
      const [a, b, c] = piece.middle;
      const far = nearest + piece.reach;
      if ((x - a) ** 2 + (y - b) ** 2 + (z - c) ** 2 < far * far)
        nearest = Math.min(nearest, piece.solid(x, y, z));
    }
    if (nearest < cell / 2) return nearest;
    let far = 0;
    for (let corner = 0; corner < 8; corner++) {
      const [a, b, c] = [corner & 1, (corner >> 1) & 1, corner >> 2];
      const share = (a ? u - i : 1 - u + i) * (b ? v - j : 1 - v + j) * (c ? w - k : 1 - w + k);
      far += share * (corners[indexOf(i + a, j + b, k + c)] ?? 0);
    }
    const outside = Math.hypot(x - low[0] - u * cell, y - low[1] - v * cell, z - low[2] - w * cell);
    return Math.max(cell / 2, Math.hypot(far, outside) - cell * 0.3);
  };
  const marks: Solid = (x, y, z) => {
    const [i, j, k] = [x - low[0], y - low[1], z - low[2]].map((at) => Math.floor(at / cell));
    let [nearest, line] = [Infinity, Infinity];
    for (const piece of near[indexOf(i ?? 0, j ?? 0, k ?? 0)] ?? []) {
      const distance = piece.solid(x, y, z);
      if (distance >= nearest) continue;
      nearest = distance;
      line = piece.marks?.(x, y, z) ?? Infinity;
    }
    return line;
  };
  return { solid, marks };
}

/** Laid at a place with its x axis along one direction and its y axis as near as can be to another. */
export function laid(solid: Solid, at: Vector, along: Vector, upward: Vector): Solid {
  const a = unit(along);
  const b = unit(add(upward, a, -dot(upward, a)));
  const c = cross(a, b);
  return (x, y, z) => {
    const [dx, dy, dz] = [x - at[0], y - at[1], z - at[2]];
    return solid(
      dx * a[0] + dy * a[1] + dz * a[2],
      dx * b[0] + dy * b[1] + dz * b[2],
      dx * c[0] + dy * c[1] + dz * c[2],
    );
  };
}
