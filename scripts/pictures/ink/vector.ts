/** A place or direction in a model: x to the right, y up, z towards the viewer. */
export type Vector = readonly [x: number, y: number, z: number];

export const up: Vector = [0, 1, 0];

export const add = (a: Vector, b: Vector, times = 1): Vector => [
  a[0] + b[0] * times,
  a[1] + b[1] * times,
  a[2] + b[2] * times,
];
export const minus = (a: Vector, b: Vector) => add(a, b, -1);
export const scaled = (a: Vector, times: number): Vector => [
  a[0] * times,
  a[1] * times,
  a[2] * times,
];
export const between = (a: Vector, b: Vector, share: number) => add(a, minus(b, a), share);
export const dot = (a: Vector, b: Vector) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const length = (a: Vector) => Math.hypot(...a);
export const unit = (a: Vector) => scaled(a, 1 / (length(a) || 1));
export const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
