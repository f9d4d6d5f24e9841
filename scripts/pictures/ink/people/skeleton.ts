import { add, cross, dot, length, minus, scaled, unit, up, type Vector } from '../vector.ts';

/** Where one hand and foot are; elbow and knee follow. Left and right are the person's own. */
export interface Side {
  hand?: Vector;
  /** 0 is a flat hand, 1 a fist. */
  curl?: number;
  /** Where the palm faces. */
  palm?: Vector;
  /** Direction to which elbow and knee point. */
  elbow?: Vector;
  foot?: Vector;
  knee?: Vector;
  toes?: Vector;
}

export interface Pose {
  /** Height in metres. */
  size?: number;
  /** 0 looks at the viewer, 90 to the right. */
  face?: number;
  hip?: Vector;
  /** Degrees by which the body leans forward, to its left, and turns in the waist. */
  lean?: number;
  aside?: number;
  twist?: number;
  lying?: boolean;
  left?: Side;
  right?: Side;
}

export interface Limbs {
  shoulder: Vector;
  elbow: Vector;
  wrist: Vector;
  hip: Vector;
  knee: Vector;
  ankle: Vector;
}

export interface Skeleton {
  /** 1 for somebody of 1.68 metres. */
  scale: number;
  hip: Vector;
  neck: Vector;
  forward: Vector;
  /** Along the spine. */
  spine: Vector;
  chest: Vector;
  toLeft: Vector;
  left: Limbs;
  right: Limbs;
  /** A place counted from the hip along the leaning body: to its left, up, forward. */
  torso(left: number, up: number, forward: number): Vector;
}

const [upperArm, forearm, thigh] = [0.29, 0.26, 0.42];

export function skeletonOf(pose: Pose): Skeleton {
  const scale = (pose.size ?? 1.68) / 1.68;
  const radians = (degrees = 0) => (degrees * Math.PI) / 180;
  const face = radians(pose.face);
  const forward: Vector = [Math.sin(face), 0, Math.cos(face)];
  const toLeft: Vector = [Math.cos(face), 0, -Math.sin(face)];
  const hip = pose.hip ?? [0, 0.9 * scale, 0];

  const upright = Math.cos(radians(pose.lean)) * Math.cos(radians(pose.aside));
  const leaning = add(scaled(up, upright), forward, Math.sin(radians(pose.lean)));
  const spine = unit(add(leaning, toLeft, Math.sin(radians(pose.aside))));
  const straightChest = unit(add(forward, spine, -dot(forward, spine)));
  const straightLeft = cross(spine, straightChest);
  const [turn, keep] = [Math.sin(radians(pose.twist)), Math.cos(radians(pose.twist))];
  const chest = add(scaled(straightChest, keep), straightLeft, turn);
  const bodyLeft = add(scaled(straightLeft, keep), straightChest, -turn);
  const torso = (l: number, u: number, f: number) =>
    add(add(add(hip, bodyLeft, l * scale), spine, u * scale), chest, f * scale);

  const limbs = (side: Side, sign: 1 | -1): Limbs => {
    const ground: Vector = [hip[0], 0.07 * scale, hip[2]];
    const shoulder = torso(0.168 * sign, 0.435, 0);
    const socket = pose.lying
      ? add(hip, bodyLeft, 0.085 * sign * scale)
      : add(add(hip, toLeft, 0.09 * sign * scale), up, -0.02 * scale);
    const foot =
      side.foot ?? add(add(ground, toLeft, 0.1 * sign * scale), forward, 0.01 * (sign + 1));
    const hand = side.hand ?? torso(0.25 * sign, -0.09, 0.07);
    const back = add(add(scaled(forward, -1), up, -0.7), toLeft, 0.5 * sign);
    const front = add(add(forward, up, 0.2), toLeft, 0.12 * sign);
    const arm = bend(shoulder, hand, upperArm * scale, forearm * scale, side.elbow ?? back);
    const leg = bend(socket, foot, thigh * scale, thigh * scale, side.knee ?? front);
    return {
      shoulder,
      elbow: arm.joint,
      wrist: arm.end,
      hip: socket,
      knee: leg.joint,
      ankle: leg.end,
    };
  };

  return {
    scale,
    hip,
    neck: torso(0, 0.52, 0),
    forward,
    spine,
    chest,
    toLeft: bodyLeft,
    left: limbs(pose.left ?? {}, 1),
    right: limbs(pose.right ?? {}, -1),
    torso,
  };
}

/** Elbow or knee between two ends, on the side to which `towards` points. */
function bend(from: Vector, goal: Vector, upper: number, lower: number, towards: Vector) {
  const reach = (upper + lower) * 0.995;
  const missing = length(minus(goal, from)) - reach;
  if (missing > 0.04) {
    const place = goal.map((value) => value.toFixed(2)).join(', ');
    console.warn(`A hand or foot misses ${place} by ${Math.round(missing * 100)} cm.`);
  }
  const direction = unit(minus(goal, from));
  const end = missing > 0 ? add(from, direction, reach) : goal;
  const distance = length(minus(end, from));
  const along = (upper ** 2 + distance ** 2 - lower ** 2) / (2 * distance);
  const height = Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  const sideways = unit(add(towards, direction, -dot(towards, direction)));
  return { joint: add(add(from, direction, along), sideways, height), end };
}
