import { type Bounds, squaredDistance, throughBox } from './bounds.ts';
import type { Lens } from './camera.ts';
import { clamp } from './noise.ts';
import type { Part, Scene } from './scene.ts';
import type { Solid } from './solids.ts';
import { add, dot, length, minus, scaled, unit, type Vector } from './vector.ts';

/** What is seen at one pixel. */
export interface Sight {
  /** Index of the part, -1 for none. */
  part: number;
  distance: number;
  place: Vector;
  /** Away from the surface. */
  normal: Vector;
  /** Light that falls on the surface as it is turned. */
  light: number;
  /** 0 in full shadow, 1 without any. */
  sunlit: number;
  /** 1 in the open, less in corners. */
  openness: number;
}

interface Candidate {
  index: number;
  part: Part;
  /** None for endless parts. */
  bounds: Bounds | null;
}

/** Beyond this many metres there is only paper. */
export const horizon = 400;

/**
 * Finds out what each ray of light meets. A ray may always go as far as the distance to the nearest
 * body without touching anything; so it walks towards the surface in a few steps.
 */
export function createMarcher(scene: Scene, lens: Lens, bounds: (Bounds | null)[]) {
  const all = scene.parts.map((part, index) => ({ index, part, bounds: bounds[index] ?? null }));
  const solid = all.filter(({ part }) => !part.castsNoShadow);
  const bodies = solid.filter((candidate) => candidate.bounds);
  const { pixel } = lens;
  const { lamp, sharpness = 12, nearness = 0.06 } = scene.light ?? {};

  function look(from: Vector, towards: Vector): Sight {
    const path = along(all, from, towards, horizon);
    let travelled = path.enter;
    for (let step = 0; step < 260 && travelled <= path.leave; step++) {
      const distance = nearest(path.candidates, from, towards, travelled);
      const body = distance < pixel * 0.12 && all[nearestIndex];
      if (body) return lit(body, add(from, towards, travelled), travelled);
      travelled += distance * 0.8;
    }
    return { ...emptiness, place: from };
  }

  function lit({ index, part }: Candidate, place: Vector, distance: number): Sight {
    const normal = normalAt(part.solid, place, pixel * 0.8);
    const toLamp = lamp && minus(lamp.at, place);
    const source = toLamp ? unit(toLamp) : lens.sun;
    const reach = toLamp ? length(toLamp) - 0.03 : horizon;
    const strength = lamp && toLamp ? 1 / (1 + (length(toLamp) / lamp.reach) ** 2) : 1;
    const facing = Math.max(0, dot(normal, source));
    const sunlit = facing > 0 ? unshaded(add(place, normal, pixel * 3), source, reach) : 0;
    const openness = opennessAt(place, normal);
    return {
      part: index,
      distance,
      place,
      normal,
      light: facing * sunlit * strength,
      sunlit,
      openness,
    };
  }

  /** How much of a light gets through; rays that pass close to a body are half in its shadow. */
  function unshaded(from: Vector, towards: Vector, reach: number): number {
    const path = along(bodies, from, towards, reach);
    let light = 1;
    let travelled = Math.max(path.enter, pixel * 6);
    for (let step = 0; step < 90 && travelled <= path.leave; step++) {
      const distance = nearest(path.candidates, from, towards, travelled);
      light = Math.min(light, 0.5 + (sharpness * distance) / travelled);
      if (light <= 0) return 0;
      travelled += Math.max(distance * 0.8, pixel * 1.5);
    }
    return clamp(light);
  }

  function opennessAt(place: Vector, normal: Vector): number {
    let closed = 0;
    for (let step = 1; step <= 4; step++) {
      const away = (nearness * step) / 2;
      const distance = nearest(solid, place, normal, away, away);
      closed += (away - distance) / away / (step + 0.5);
    }
    return Math.max(0, 1 - closed * 0.85);
  }

  return look;
}

const emptiness: Sight = {
  part: -1,
  distance: horizon,
  place: [0, 0, 0],
  normal: [0, 0, 0],
  light: 1,
  sunlit: 1,
  openness: 1,
};

/** The bodies whose boxes a ray runs through, and the stretch on which it may meet them. */
function along(candidates: Candidate[], from: Vector, towards: Vector, reach: number) {
  const met: Candidate[] = [];
  let enter = Infinity;
  let leave = 0;
  for (const candidate of candidates) {
    const box = candidate.bounds
      ? throughBox(candidate.bounds, from, towards)
      : { enter: 0, leave: reach };
    if (!box) continue;
    met.push(candidate);
    enter = Math.min(enter, box.enter);
    leave = Math.max(leave, box.leave);
  }
  return { candidates: met, enter, leave: Math.min(leave, reach) };
}

/** Index of the body that `nearest` found; a pair made anew for each step would cost a third more. */
let nearestIndex = -1;

/**
 * Distance of the nearest body from a place on a ray. Where the place is well outside of a body's
 * box, the distance to the box is near enough.
 */
function nearest(
  candidates: Candidate[],
  from: Vector,
  towards: Vector,
  travelled: number,
  atMost = Infinity,
) {
  const x = from[0] + towards[0] * travelled;
  const y = from[1] + towards[1] * travelled;
  const z = from[2] + towards[2] * travelled;
  let distance = atMost;
  for (const { bounds, part, index } of candidates) {
    const squared = bounds ? squaredDistance(bounds, x, y, z) : 0;
    if (squared > 1e-3 && (distance < 0 || squared > distance * distance)) continue;
    const away = squared > 0.04 ? Math.sqrt(squared) + 0.01 : part.solid(x, y, z);
    if (away < distance) {
      distance = away;
      nearestIndex = index;
    }
  }
  return distance;
}

function normalAt(solid: Solid, [x, y, z]: Vector, step: number): Vector {
  return unit(
    scaled(
      [
        solid(x + step, y, z) - solid(x - step, y, z),
        solid(x, y + step, z) - solid(x, y - step, z),
        solid(x, y, z + step) - solid(x, y, z - step),
      ],
      1 / step,
    ),
  );
}
