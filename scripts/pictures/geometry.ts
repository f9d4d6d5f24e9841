/** A point of a picture in pixels, counted from the upper left corner. */
export type Point = readonly [x: number, y: number];
export type Size = readonly [width: number, height: number];
export type Box = readonly [left: number, top: number, right: number, bottom: number];

export const distance = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);

/** The point between both; 0 is the first, 1 the second. */
export const between = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

/** Every corner of a closed line with the one after it. */
export function edges(ring: readonly Point[]): [Point, Point][] {
  return ring.map((corner, index) => [corner, ring[(index + 1) % ring.length] ?? corner]);
}

export const ringArea = (ring: readonly Point[]) => Math.abs(signedArea(ring));
export const runsClockwise = (ring: readonly Point[]) => signedArea(ring) > 0;

function signedArea(ring: readonly Point[]): number {
  return edges(ring).reduce((sum, [a, b]) => sum + a[0] * b[1] - b[0] * a[1], 0) / 2;
}

export function isInside([x, y]: Point, ring: readonly Point[]): boolean {
  const crossed = edges(ring).filter(
    ([a, b]) => a[1] > y !== b[1] > y && x < a[0] + ((y - a[1]) * (b[0] - a[0])) / (b[1] - a[1]),
  );
  return crossed.length % 2 === 1;
}

export function boundingBox(points: readonly Point[]): Box {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/** The smallest outline without dents round all points. */
export function convexHull(points: readonly Point[]): Point[] {
  const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (side: readonly Point[]) => {
    const hull: Point[] = [];
    for (const point of side) {
      while (hull.length > 1 && !turnsLeft(hull.at(-2), hull.at(-1), point)) hull.pop();
      hull.push(point);
    }
    return hull.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.toReversed())];
}

function turnsLeft(a: Point = [0, 0], b: Point = [0, 0], c: Point): boolean {
  return (b[0] - a[0]) * (c[1] - a[1]) > (b[1] - a[1]) * (c[0] - a[0]);
}

/** Leaves out the points of a line that move it by less than the tolerance (Douglas and Peucker). */
export function thinLine(line: readonly Point[], tolerance: number): Point[] {
  const [first, last] = [line[0], line.at(-1)];
  if (!first || !last || line.length < 3) return [...line];
  let farthest = 0;
  let split = 0;
  for (const [index, point] of line.entries()) {
    const away = distanceToChord(point, first, last);
    if (away > farthest) [farthest, split] = [away, index];
  }
  if (farthest <= tolerance) return [first, last];
  return [
    ...thinLine(line.slice(0, split + 1), tolerance).slice(0, -1),
    ...thinLine(line.slice(split), tolerance),
  ];
}

/** From the chord itself, not the endless line: a closed line may turn back beyond its ends. */
function distanceToChord(point: Point, from: Point, to: Point): number {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const along = (point[0] - from[0]) * dx + (point[1] - from[1]) * dy;
  const share = Math.min(1, Math.max(0, along / (dx * dx + dy * dy || 1)));
  return distance(point, between(from, to, share));
}

export function thinRing(ring: readonly Point[], tolerance: number): Point[] {
  const half = ring.length >> 1;
  const back = [...ring.slice(half), ...ring.slice(0, 1)];
  return [
    ...thinLine(ring.slice(0, half + 1), tolerance).slice(0, -1),
    ...thinLine(back, tolerance).slice(0, -1),
  ];
}

/** A smooth line through all points (Catmull and Rom), as points some pixels apart. */
export function curveThrough(points: readonly Point[], step = 4, closed = false): Point[] {
  const count = points.length;
  const corner = (index: number): Point => {
    const place = closed ? (index + count) % count : Math.min(count - 1, Math.max(0, index));
    return points[place] ?? [0, 0];
  };
  const curve: Point[] = [];
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [a, b, c, d] = [corner(index - 1), corner(index), corner(index + 1), corner(index + 2)];
    const pieces = Math.max(2, Math.ceil(distance(b, c) / step));
    for (let piece = 0; piece < pieces; piece++) {
      const t = piece / pieces;
      const along = (axis: 0 | 1) =>
        0.5 *
        (2 * b[axis] +
          (c[axis] - a[axis]) * t +
          (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
          (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3);
      curve.push([along(0), along(1)]);
    }
  }
  return closed ? curve : [...curve, corner(count - 1)];
}
