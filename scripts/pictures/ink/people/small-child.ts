import { oneThing, type Part } from '../scene.ts';
import { ball, every, limb, melt, type Solid } from '../solids.ts';
import { add, dot, minus, unit, type Vector } from '../vector.ts';
import { type Face, head, headFrame } from './head.ts';

/** Rounder than the head of an adult. */
const roundHead = (middle: Vector, scale: number, face: Face, turn: number): Part[] => {
  const frame = headFrame(middle, scale, face, turn + (face.turn ?? 0));
  return head(
    (solid) => frame((x, y, z) => solid(x / 1.08, y / 0.9, z / 0.93) * 0.9),
    { young: true, ...face },
    false,
  );
};

/** A newborn wrapped in linen bands, as it lies in an arm: from its feet to its head, looking to `face`. */
export function newborn(feet: Vector, neck: Vector, face: number, look: Face): Part[] {
  const along = unit(minus(neck, feet));
  const at = (ahead: number) => add(neck, along, ahead);
  const wrapped = melt(0.03, limb(feet, at(-0.02), 0.05, 0.078), ball(at(-0.06), 0.082));
  const bands: Solid = (x, y, z) => {
    const ahead = dot(minus([x, y, z], neck), along);
    return every(0.055, ahead + 0.3 * (y - neck[1]));
  };
  const hood = roundHead(at(0.085), 0.68, look, face);
  return oneThing([...hood, { solid: wrapped, colour: '#efe6d2', marks: bands, hatch: along }]);
}
