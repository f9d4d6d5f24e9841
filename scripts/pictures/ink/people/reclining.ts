import type { Part } from '../scene.ts';
import { add, minus, unit, type Vector } from '../vector.ts';
import type { Face } from './head.ts';
import { type Clothes, person } from './person.ts';
import type { Pose, Side } from './skeleton.ts';

interface Guest extends Omit<Pose, 'hip' | 'left' | 'right'>, Face, Clothes {
  /** From the hip: to the person's left, up, forward. */
  reach?: Vector;
  rightHand?: Side;
}

/** A guest at table: lies on the left elbow and looks to the table, the feet away from it. */
export function reclining(at: Vector, face: number, { reach, ...look }: Guest = {}): Part[] {
  const angle = (face * Math.PI) / 180;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const direction = (left: number, up: number, forward: number): Vector => [
    cos * left + sin * forward,
    up,
    cos * forward - sin * left,
  ];
  const place = (left: number, up: number, forward: number) =>
    add(at, direction(left, up, forward));
  const toes = unit(minus(place(-1, 0.1, 0), at));
  return person({
    lying: true,
    face,
    hip: place(0, 0.14, 0),
    aside: 44,
    lean: 14,
    twist: -8,
    barefoot: true,
    hem: 0.7,
    nod: 6,
    belt: null,
    ...look,
    left: {
      hand: place(0.66, 0.2, 0.2),
      elbow: [-0.4 * sin, -1, -0.4 * cos],
      curl: 0.5,
      foot: place(-0.8, 0.07, -0.1),
      knee: direction(-0.1, 0, 1),
      toes,
    },
    right: {
      hand: place(...(reach ?? [-0.02, 0.36, 0.3])),
      curl: 0.5,
      foot: place(-0.76, 0.14, 0.08),
      knee: direction(-0.1, 0.25, 1),
      toes,
    },
  });
}
