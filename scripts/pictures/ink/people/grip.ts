import { add, dot, minus, unit, type Vector } from '../vector.ts';
import { type Pose, skeletonOf } from './skeleton.ts';

/** The middle of what this hand closes round: where a handle has to run through. */
export function gripOf(pose: Pose, side: 'left' | 'right'): Vector {
  const body = skeletonOf(pose);
  const { elbow, wrist } = body[side];
  const along = unit(minus(wrist, elbow));
  const relaxed = add([0, -1, 0], body.toLeft, side === 'left' ? -0.9 : 0.9);
  const faces = pose[side]?.palm ?? add(relaxed, body.forward, 0.1);
  const inward = unit(add(faces, along, -dot(faces, along)));
  return add(add(wrist, along, 0.085 * body.scale), inward, 0.03 * body.scale);
}
