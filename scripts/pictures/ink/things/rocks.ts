import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { join, moved, type Solid } from '../solids.ts';
import { dot, unit, type Vector } from '../vector.ts';
import { basalt } from './materials.ts';

interface Crag {
  /** The middle of its foot. */
  at: Vector;
  height: number;
  /** Half the width at the foot. */
  reach: number;
  /** Where the tip leans, as a share of the reach. */
  lean?: number;
  seed?: number;
}

/** A piece of rock with flat broken faces that run up to a tip. */
function crag({ at, height, reach, lean = 0, seed = 1 }: Crag): Solid {
  const faces = Array.from({ length: 9 }, (_, index) => {
    const angle = index * 2.4 + seed;
    const steep = 0.34 + 0.3 * noise(index * 1.9, seed * 3.7);
    const normal = unit([Math.cos(angle), steep * (reach / height) * 2, Math.sin(angle)]);
    const away = reach * (0.82 + 0.35 * noise(index * 3.1, seed * 1.3));
    return { normal, away: away * Math.hypot(normal[0], normal[2]) };
  });
  const top = unit([0.35 * Math.sin(seed * 5), 1, 0.4]);
  const solid: Solid = (x, y, z) => {
    const place: Vector = [x - (lean * reach * y) / height, y, z];
    let outside = Math.max(dot(top, place) - height * 0.86, -y);
    for (const { normal, away } of faces) outside = Math.max(outside, dot(normal, place) - away);
    return outside * 0.85;
  };
  return moved(solid, at);
}

export const rocks = (crags: Crag[], colour = basalt): Part => ({
  solid: join(...crags.map(crag)),
  colour,
  crease: 0.93,
  fold: 6,
});
