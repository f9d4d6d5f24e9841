import type { Part } from '../scene.ts';
import { every, rod, type Solid, smooth } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { hypot, max, min } = Math;

/** Lines slanting across a lying cord, as its twisted strands do. */
function twist(places: readonly Vector[], gap: number): Solid {
  let way = 0;
  const pieces = smooth(places, 4).flatMap((to, index, line) => {
    const from = line[index - 1];
    if (!from) return [];
    const [dx, dz] = [to[0] - from[0], to[2] - from[2]];
    const long = hypot(dx, dz) || 1e-9;
    way += long;
    return [{ from, x: dx / long, z: dz / long, long, before: way - long }];
  });
  return (x, _y, z) => {
    let nearest = Infinity;
    let slant = 0;
    for (const piece of pieces) {
      const [px, pz] = [x - piece.from[0], z - piece.from[2]];
      const along = px * piece.x + pz * piece.z;
      const aside = pz * piece.x - px * piece.z;
      const away = hypot(aside, max(-along, 0, along - piece.long));
      if (away >= nearest) continue;
      nearest = away;
      slant = piece.before + min(max(along, 0), piece.long) + aside * 0.9;
    }
    return every(gap, slant) * 0.74;
  };
}

/** A twisted cord lying on the ground, with loose fibres at its last place. */
export function cord(places: readonly Vector[], radius: number, colour: string): Part[] {
  const [before, end] = [places.at(-2), places.at(-1)];
  if (!before || !end) return [];
  const long = hypot(end[0] - before[0], end[2] - before[2]);
  const [dx, dz] = [(end[0] - before[0]) / long, (end[2] - before[2]) / long];
  const fibre = (aside: number, index: number): Part => {
    const at = (ahead: number, spread: number): Vector => [
      end[0] + (dx * ahead - dz * spread) * radius,
      radius * 0.6,
      end[2] + (dz * ahead + dx * spread) * radius,
    ];
    const tip = at(2.7 + 0.5 * (index % 2), aside * 1.7);
    return {
      solid: rod([at(-0.2, aside * 0.8), at(1.3, aside), tip], radius * 0.3, radius * 0.12),
      colour,
    };
  };
  return [
    { solid: rod(places, radius), colour, marks: twist(places, radius * 1.9), markWidth: 1.9 },
    ...[-0.8, -0.4, 0, 0.4, 0.8].map(fibre),
  ];
}
