import type { Part } from '../scene.ts';
import { add, type Vector } from '../vector.ts';
import type { Face } from './head.ts';
import { type Clothes, person } from './person.ts';
import type { Pose, Side } from './skeleton.ts';

type Look = Pose & Face & Clothes;

/** Counts from a place on the ground: to the person's left, up, forward. */
function frameOf(at: Vector, face: number, size = 1.68) {
  const [sin, cos] = [Math.sin((face * Math.PI) / 180), Math.cos((face * Math.PI) / 180)];
  const direction = (left: number, up: number, forward: number): Vector => [
    cos * left + sin * forward,
    up,
    cos * forward - sin * left,
  ];
  const place = (left: number, up: number, forward: number) =>
    add(at, direction(left, up, forward), size / 1.68);
  return { direction, place };
}

/** A ready posture in which everything can still be said differently. */
function posed(posture: Look, { left, right, ...look }: Look): Part[] {
  const side = (own?: Side, given?: Side) => ({ ...own, ...given });
  return person({
    ...posture,
    ...look,
    left: side(posture.left, left),
    right: side(posture.right, right),
  });
}

export function kneeling(at: Vector, face: number, look: Look = {}): Part[] {
  const { place, direction } = frameOf(at, face, look.size);
  const side = (sign: 1 | -1): Side => ({
    hand: place(0.12 * sign, 0.34, 0.42),
    foot: place(0.11 * sign, 0.06, -0.1),
    toes: direction(0, 0, -1),
    knee: direction(0.25 * sign, -0.1, 1),
  });
  const posture = { face, hip: place(0, 0.27, 0), lean: 18, nod: 16, hem: 1, belt: null };
  return posed({ ...posture, left: side(1), right: side(-1) }, look);
}

export function sitting(at: Vector, face: number, seat = 0.42, look: Look = {}): Part[] {
  const { place, direction } = frameOf(at, face, look.size);
  const height = (seat * 1.68) / (look.size ?? 1.68);
  const side = (sign: 1 | -1): Side => ({
    hand: place(0.14 * sign, height + 0.2, 0.36),
    foot: place(0.12 * sign, 0.07, 0.395 + 0.035 * sign),
    knee: direction(0.12 * sign, 0.7, 1),
  });
  const posture = { face, hip: place(0, height + 0.09, 0), lean: 6, hem: 0.7 };
  return posed({ ...posture, left: side(1), right: side(-1) }, look);
}

export function walking(at: Vector, face: number, look: Look = {}, stride = 0.25): Part[] {
  const { place, direction } = frameOf(at, face, look.size);
  const left = { hand: place(0.24, 0.86, -0.16), foot: place(0.07, 0.07, stride) };
  const right = {
    hand: place(-0.25, 0.92, 0.2),
    foot: place(-0.07, 0.11, -stride),
    toes: direction(0, -0.35, 1),
  };
  return posed({ face, hip: place(0, 0.885, 0), lean: 5, hem: 0.35, left, right }, look);
}

export function stooping(at: Vector, face: number, look: Look = {}): Part[] {
  const { place } = frameOf(at, face, look.size);
  const left = { hand: place(0.14, 0.42, 0.55), foot: place(0.13, 0.07, 0.1) };
  const right = { hand: place(-0.14, 0.42, 0.55), foot: place(-0.13, 0.07, -0.08) };
  const posture = { face, hip: place(0, 0.8, -0.1), lean: 68, nod: -8, hem: 0.2 };
  return posed({ ...posture, left, right }, look);
}

/** Upright with both open hands raised, as people prayed. */
export function praying(at: Vector, face: number, look: Look = {}): Part[] {
  const { place, direction } = frameOf(at, face, look.size);
  const side = (sign: 1 | -1): Side => ({
    hand: place(0.46 * sign, 1.43, 0.14),
    curl: 0.06,
    palm: direction(-0.35 * sign, 0.5, 1),
    elbow: direction(0.7 * sign, -1, 0.2),
    foot: place(0.1 * sign, 0.07, 0.03 + 0.03 * sign),
  });
  const posture = { face, hip: place(0, 0.904, 0), nod: -12, sleeve: 0.8, hem: 0.6 };
  return posed({ ...posture, left: side(1), right: side(-1) }, look);
}
