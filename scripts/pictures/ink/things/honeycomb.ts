/*
 * Carves six-sided cells into a ragged slab and puts honey into the full ones. Hollows and honey
 * both ask for the nearest cell and decide by its middle whether it is full, so a cell is never
 * half one and half the other. The two parts are shaped facing +z and then placed together.
 */
import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { both, cut, type Solid } from '../solids.ts';

/**
 * Width of a cell between opposite walls; rows are 0.866 of it apart.
 */
const cell = 0.13;

/** The nearest cell of a comb, and how far its wall is away. */
function cellAt(x: number, y: number) {
  const row = Math.round(y / (cell * 0.866));
  // The nearest middle may belong to the row above or below, so three rows are tried. Odd rows are
  // shifted by half a cell, also below 0, where the remainder is -1.
  const candidates = [row - 1, row, row + 1].map((at) => {
    const shift = at % 2 === 0 ? 0 : cell / 2;
    const middle = [Math.round((x - shift) / cell) * cell + shift, at * cell * 0.866] as const;
    return { middle, away: Math.hypot(x - middle[0], y - middle[1]) };
  });
  const { middle } = candidates.reduce((a, b) => (b.away < a.away ? b : a));
  const [dx, dy] = [x - middle[0], y - middle[1]];
  const reach = Math.max(
    ...[0, 60, 120].map((turn) => {
      const angle = (turn * Math.PI) / 180;
      return Math.abs(dx * Math.cos(angle) + dy * Math.sin(angle));
    }),
  );
  // 0.065 in the middle of a cell, 0 on the border and never measured to another cell.
  return { middle, wall: cell / 2 - reach };
}

/** A piece of wild comb, broken out; it faces the viewer until it is laid down. Most cells hold honey. */
export function honeycomb(place: (solid: Solid) => Solid): Part[] {
  const outline: Solid = (x, y, z) => {
    const wide = Math.hypot(x / 0.74, y / 0.5);
    const edge = (wide - 1 + 0.1 * noise(x * 3.1, y * 3.1, 4)) * 0.42;
    return Math.max(edge, Math.abs(z) - 0.1) * 0.9;
  };
  const filled = ([x, y]: readonly [number, number]) => noise(x * 2.4 + 3, y * 2.4) > -0.28;
  const holes: Solid = (x, y, z) => {
    const { middle, wall } = cellAt(x, y);
    // Neighbouring hollows leave 0.022 of wax between them. A full cell is open only above 0.085,
    // an empty one from 0 on.
    return Math.max(0.011 - wall, (filled(middle) ? 0.085 : 0) - z);
  };
  const honey: Solid = (x, y, z) => {
    const { middle, wall } = cellAt(x, y);
    // Always above 0, so there is no honey in this cell.
    if (!filled(middle)) return Math.max(0.02, Math.abs(z) - 0.1);
    // The honey ends at 0.09, just above the bottom of the shallow hollow and below the comb's
    // face at 0.1.
    return Math.max(0.008 - wall, Math.abs(z - 0.045) - 0.045) * 0.8;
  };
  return oneThing(
    reshaped(
      [
        { solid: cut(outline, holes), colour: '#e2b765', crease: 0.5 },
        { solid: both(honey, outline), colour: '#c97f22', crease: -1, shiny: true },
      ],
      place,
    ),
  );
}
