import { join, limb, melt, type Solid } from '../solids.ts';
import { add, cross, dot, minus, unit, type Vector } from '../vector.ts';
import type { Side, Skeleton } from './skeleton.ts';

const fingers = [
  { length: 0.036, radius: 0.0098, root: 0.088 },
  { length: 0.042, radius: 0.0102, root: 0.088 },
  { length: 0.04, radius: 0.01, root: 0.088 },
  { length: 0.03, radius: 0.009, root: 0.08 },
];

/** A hand with four fingers and a thumb, more or less closed. */
export function hand(body: Skeleton, side: 'left' | 'right', { palm, curl = 0.35 }: Side): Solid {
  const { scale, toLeft, forward } = body;
  const { elbow, wrist } = body[side];
  const sign = side === 'left' ? 1 : -1;
  const along = unit(minus(wrist, elbow));
  const relaxed: Vector = add([0, -1, 0], toLeft, -0.9 * sign);
  const faces = palm ?? add(relaxed, forward, 0.1);
  const inward = unit(add(faces, along, -dot(faces, along)));
  const across = cross(along, inward);
  /** From the wrist: towards the fingers, out of the palm, away from the thumb. */
  const at = (a: number, b: number, c: number) =>
    add(add(add(wrist, along, a * scale), inward, b * scale), across, c * sign * scale);

  const closed = fingers.map(({ length, radius, root }, index) => {
    const place = 0.018 * index - 0.027;
    const [first, second] = [curl * 1.5, curl * 3.1];
    const middle = [root + length * Math.cos(first), length * Math.sin(first)] as const;
    const tip = [
      middle[0] + length * 0.9 * Math.cos(second),
      middle[1] + length * 0.9 * Math.sin(second),
    ] as const;
    const knuckle = at(...middle, place * 0.95);
    return melt(
      0.004,
      limb(at(root, 0, place), knuckle, radius * scale),
      limb(knuckle, at(...tip, place * 0.88), radius * scale, radius * 0.85 * scale),
    );
  });
  const thumbJoint = at(0.062, 0.024, -0.052);
  const thumbTip = at(0.09, 0.03 + curl * 0.02, -0.048 + curl * 0.03);
  const back = melt(
    0.01,
    limb(at(0.018, 0, -0.014), at(0.082, 0, -0.02), 0.019 * scale, 0.0155 * scale),
    limb(at(0.018, 0, 0.012), at(0.078, 0, 0.02), 0.018 * scale, 0.014 * scale),
    limb(at(0.02, 0, 0), at(0.084, 0, 0), 0.018 * scale, 0.015 * scale),
  );
  return melt(
    0.012,
    back,
    join(...closed),
    limb(at(0.03, 0.008, -0.03), thumbJoint, 0.0135 * scale, 0.012 * scale),
    limb(thumbJoint, thumbTip, 0.012 * scale, 0.0095 * scale),
    limb(at(-0.02, 0, 0), at(0.02, 0, 0), 0.025 * scale, 0.021 * scale),
  );
}
