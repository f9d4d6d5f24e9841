/*
 * Covers a solid core with single grains, so that the heap looks full without being filled with
 * pieces. Core and grains take their height from the same function, which leaves the grains half
 * sunk in the surface. Loose grains are made by the same helper and lie on the ground round the
 * foot.
 */
import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, drum, egg, type Solid } from '../solids.ts';
import { laid, manyPieces, type Piece } from '../strewn-pieces.ts';
import { add, type Vector } from '../vector.ts';
import { wheat } from './materials.ts';

/**
 * `grain` must not be 0, since the number of grains is found by dividing by its square.
 */
interface Heap {
  radius: number;
  height: number;
  /** Length of a grain. */
  grain: number;
  colour?: string;
  /** Slim grains are barley, plump ones wheat. */
  slim?: boolean;
  /** Single grains that have rolled away. */
  loose?: number;
}

/** A heap of grain in which single grains can be seen. */
export function grainHeap(at: Vector, { radius, height, grain, ...look }: Heap): Part[] {
  const { colour = wheat, slim, loose = 0 } = look;
  const [long, thick] = [grain / 2, grain * (slim ? 0.19 : 0.27)];
  /** A flat cone, rounded at its top. */
  const levelAt = (share: number) => height * (1 - share ** 1.5);
  // Area of the heap over area of a grain: radius 0.3 with plump grains of 0.05 gives 274. Half
  // the grain length means four times the pieces.
  const count = Math.round((3.2 * radius * radius) / (grain * grain * (slim ? 0.34 : 0.42)));
  const piece = (place: Vector, index: number): Piece => {
    const turn = noise(index * 3.7, 1.3) * 7;
    const along: Vector = [Math.cos(turn), 0.35 * noise(index * 2.3, 7), Math.sin(turn)];
    const middle = add(at, place);
    const body = laid(egg([0, 0, 0], [long, thick, thick]), middle, along, [0, 1, 0]);
    // No point of the egg is further from its middle than its longest half axis.
    return { solid: body, middle, reach: long };
  };
  const heaped = Array.from({ length: count }, (_, index) => {
    // The root gives each grain an equal share of the area; without it they would crowd in the
    // middle. The turn by the golden angle below keeps them from forming spokes.
    const share = Math.sqrt((index + 0.5) / count);
    const turn = index * 2.39996;
    const out = radius * share;
    return piece([out * Math.cos(turn), levelAt(share), out * Math.sin(turn)], index);
  });
  const rolled = Array.from({ length: loose }, (_, index) => {
    const turn = index * 2.39996 + 0.7;
    const out = radius * (1.12 + 0.22 * Math.abs(noise(index * 5.1, 3)));
    // The shifted index gives the first loose grains other directions than the first ones on the
    // heap.
    return piece([out * Math.cos(turn), thick, out * Math.sin(turn)], index + 900);
  });
  const core: Solid = (x, y, z) => {
    const share = Math.min(1, Math.hypot(x - at[0], z - at[2]) / radius);
    return (y - at[1] - levelAt(share)) * 0.6;
  };
  // The core has no underside or outer edge of its own; this ends it at the radius and a little
  // below the ground.
  const within = both(drum(at, radius, height + thick), (_x, y) => at[1] - thick - y);
  const { solid } = manyPieces([...heaped, ...rolled]);
  return oneThing([
    { solid: both(core, within), colour, crease: -1 },
    { solid, colour, fold: 3 },
  ]);
}
