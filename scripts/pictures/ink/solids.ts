import type { Point } from '../geometry.ts';
import { clamp, noise } from './noise.ts';
import type { Vector } from './vector.ts';

/** A body as the distance of each place from its surface: negative inside. */
export type Solid = (x: number, y: number, z: number) => number;
type Shape = (x: number, y: number) => number;

const { abs, hypot, max, min, sqrt } = Math;

export const ball =
  ([cx, cy, cz]: Vector, radius: number): Solid =>
  (x, y, z) =>
    sqrt((x - cx) ** 2 + (y - cy) ** 2 + (z - cz) ** 2) - radius;

/** A ball with three radii of its own. */
export const egg =
  ([cx, cy, cz]: Vector, [rx, ry, rz]: Vector): Solid =>
  (x, y, z) => {
    const a = (x - cx) / rx;
    const b = (y - cy) / ry;
    const c = (z - cz) / rz;
    const reach = sqrt(a * a + b * b + c * c);
    const slope = sqrt((a / rx) ** 2 + (b / ry) ** 2 + (c / rz) ** 2);
    return slope < 1e-9 ? -min(rx, ry, rz) : (reach * (reach - 1)) / slope;
  };

/** A round rod between two places, each end with its own radius: arms, beams, ropes. */
export function limb(from: Vector, to: Vector, start: number, end = start): Solid {
  const [ax, ay, az] = from;
  const [bx, by, bz] = [to[0] - ax, to[1] - ay, to[2] - az];
  const long = bx * bx + by * by + bz * bz || 1e-9;
  const taper = start - end;
  const side = long - taper * taper;
  const lean = Math.sign(taper) * taper * taper;
  return (x, y, z) => {
    const px = x - ax;
    const py = y - ay;
    const pz = z - az;
    const along = px * bx + py * by + pz * bz;
    const beyond = along - long;
    const away =
      (px * long - bx * along) ** 2 + (py * long - by * along) ** 2 + (pz * long - bz * along) ** 2;
    if (Math.sign(beyond) * side * beyond * beyond * long > lean * away)
      return sqrt(away + beyond * beyond * long) / long - end;
    if (Math.sign(along) * side * along * along * long < lean * away)
      return sqrt(away + along * along * long) / long - start;
    return (sqrt((away * side) / long) + along * taper) / long - start;
  };
}

/** Distance from a body known by how far a place lies outside of it in two directions. */
const corner = (a: number, b: number) => sqrt(max(a, 0) ** 2 + max(b, 0) ** 2) + min(max(a, b), 0);

export const box =
  ([cx, cy, cz]: Vector, [hx, hy, hz]: Vector, round = 0): Solid =>
  (x, y, z) => {
    const a = abs(x - cx) - hx + round;
    const b = abs(y - cy) - hy + round;
    const c = abs(z - cz) - hz + round;
    const outside = sqrt(max(a, 0) ** 2 + max(b, 0) ** 2 + max(c, 0) ** 2);
    return outside + min(max(a, b, c), 0) - round;
  };

/** A box from one corner to the opposite one. */
export const block = (a: Vector, b: Vector): Solid =>
  box(
    [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2, (a[2] + b[2]) / 2],
    [abs(b[0] - a[0]) / 2, abs(b[1] - a[1]) / 2, abs(b[2] - a[2]) / 2],
  );

/** A standing cylinder. */
export const drum =
  ([cx, cy, cz]: Vector, radius: number, halfHeight: number, round = 0): Solid =>
  (x, y, z) =>
    corner(sqrt((x - cx) ** 2 + (z - cz) ** 2) - radius + round, abs(y - cy) - halfHeight + round) -
    round;

/** A lying ring. */
export const ring =
  ([cx, cy, cz]: Vector, radius: number, thickness: number): Solid =>
  (x, y, z) =>
    sqrt((sqrt((x - cx) ** 2 + (z - cz) ** 2) - radius) ** 2 + (y - cy) ** 2) - thickness;

/** The area within a closed line. */
export function area(line: readonly Point[]): Shape {
  const sides = line.map(([ax, ay], index) => {
    const [bx, by] = line[(index + 1) % line.length] ?? [ax, ay];
    return { ax, ay, dx: bx - ax, dy: by - ay, long: (bx - ax) ** 2 + (by - ay) ** 2 || 1e-12 };
  });
  return (x, y) => {
    let nearest = Infinity;
    let inside = false;
    for (const { ax, ay, dx, dy, long } of sides) {
      const px = x - ax;
      const py = y - ay;
      const share = clamp((px * dx + py * dy) / long);
      nearest = min(nearest, (px - dx * share) ** 2 + (py - dy * share) ** 2);
      if (py < 0 !== py < dy && px < (py * dx) / dy) inside = !inside;
    }
    return inside ? -sqrt(nearest) : sqrt(nearest);
  };
}

/** A soft line through all points, in a plane or in space. */
export function smooth<P extends readonly number[]>(
  points: readonly P[],
  pieces = 4,
  closed = false,
): P[] {
  const count = points.length;
  const last = points[count - 1];
  if (!last) return [];
  const point = (index: number) =>
    points[closed ? (index + count) % count : clamp(index, 0, count - 1)] ?? last;
  const line = Array.from({ length: (closed ? count : count - 1) * pieces }, (_, step) => {
    const index = Math.floor(step / pieces);
    const t = (step % pieces) / pieces;
    const [a, b, c, d] = [point(index - 1), point(index), point(index + 1), point(index + 2)];
    const along = (axis: number) => {
      const [p, q, r, s] = [a[axis] ?? 0, b[axis] ?? 0, c[axis] ?? 0, d[axis] ?? 0];
      const bend = (2 * p - 5 * q + 4 * r - s) * t * t + (3 * q - p - 3 * r + s) * t ** 3;
      return (2 * q + (r - p) * t + bend) / 2;
    };
    return b.map((_, axis) => along(axis)) as unknown as P;
  });
  return closed ? line : [...line, last];
}

/**
 * Turned on the wheel: the outline goes from the foot outside up and inside down again. Where it
 * begins and ends on the axis, it goes on beyond, so that the axis itself is no surface.
 */
export function turned(outline: readonly Point[], round = 0): Solid {
  const [first, last] = [outline[0], outline.at(-1)];
  const solidCore = first?.[0] === 0 && last?.[0] === 0;
  const beyond: Point[] = solidCore
    ? [
        [-99, last[1]],
        [-99, first[1]],
      ]
    : [];
  const shape = area([...outline, ...beyond]);
  return (x, y, z) => shape(sqrt(x * x + z * z), y) - round;
}

/** A board standing in the plane of the picture. */
export function board(outline: readonly Point[], halfThickness: number): Solid {
  const shape = area(outline);
  return (x, y, z) => corner(shape(x, y), abs(z) - halfThickness);
}

export const nothing: Solid = () => Infinity;

export const join =
  (...solids: Solid[]): Solid =>
  (x, y, z) => {
    let nearest = Infinity;
    for (const solid of solids) nearest = min(nearest, solid(x, y, z));
    return nearest;
  };

/** A rod through all these places, getting thicker or thinner on its way: branches, ropes, necks. */
export function rod(places: readonly Vector[], start: number, end = start): Solid {
  const line = smooth(places, 4);
  const radius = (index: number) => start + ((end - start) * index) / line.length;
  const pieces = line
    .slice(1)
    .map((place, index) => limb(line[index] ?? place, place, radius(index), radius(index + 1)));
  return join(...pieces);
}

/** Joined like wax: the seam is rounded over the given width. */
export function melt(width: number, first: Solid, ...others: Solid[]): Solid {
  return (x, y, z) => {
    let nearest = first(x, y, z);
    for (const solid of others) {
      const distance = solid(x, y, z);
      const blend = max(width - abs(nearest - distance), 0) / width;
      nearest = min(nearest, distance) - (blend * blend * width) / 4;
    }
    return nearest;
  };
}

/** What lies in both. */
export const both =
  (one: Solid, other: Solid, round = 0): Solid =>
  (x, y, z) => {
    const a = one(x, y, z);
    const b = other(x, y, z);
    if (!round) return max(a, b);
    const blend = max(round - abs(a - b), 0) / round;
    return max(a, b) + (blend * blend * round) / 4;
  };

export const cut = (solid: Solid, away: Solid, round = 0): Solid =>
  both(solid, (x, y, z) => -away(x, y, z), round);

/** All that lies on the near side of a plane with this direction and distance from the middle. */
export function half([nx, ny, nz]: Vector, distance: number): Solid {
  const long = hypot(nx, ny, nz);
  return (x, y, z) => (x * nx + y * ny + z * nz) / long - distance;
}

export const thicker =
  (solid: Solid, by: number): Solid =>
  (x, y, z) =>
    solid(x, y, z) - by;

export const moved =
  (solid: Solid, [dx, dy, dz]: Vector): Solid =>
  (x, y, z) =>
    solid(x - dx, y - dy, z - dz);

export const larger =
  (solid: Solid, times: number): Solid =>
  (x, y, z) =>
    solid(x / times, y / times, z / times) * times;

export function spun(solid: Solid, axis: 'x' | 'y' | 'z', degrees: number): Solid {
  const angle = (degrees * Math.PI) / 180;
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  if (axis === 'y') return (x, y, z) => solid(c * x - s * z, y, s * x + c * z);
  if (axis === 'x') return (x, y, z) => solid(x, c * y + s * z, -s * y + c * z);
  return (x, y, z) => solid(c * x + s * y, -s * x + c * y, z);
}

/** As in a mirror that stands in the middle and faces along the axis. */
export function mirrored(solid: Solid, axis: 'x' | 'y' | 'z'): Solid {
  if (axis === 'x') return (x, y, z) => solid(-x, y, z);
  if (axis === 'y') return (x, y, z) => solid(x, -y, z);
  return (x, y, z) => solid(x, y, -z);
}

/** With bumps of this height; the higher the frequency, the finer they are. */
export const rough =
  (solid: Solid, height: number, frequency: number): Solid =>
  (x, y, z) => {
    const distance = solid(x, y, z);
    if (distance > height * 4) return distance - height;
    return distance + height * noise(x * frequency, y * frequency, z * frequency);
  };

/** Distance to the nearest of evenly spaced lines: joints, planks, courses of stone. */
export const every = (gap: number, at: number) => abs(at / gap - Math.round(at / gap)) * gap;
