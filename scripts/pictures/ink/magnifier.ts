import type { Point } from '../geometry.ts';

interface Magnifier {
  /** Where the small thing is. */
  from: Point;
  /** Where it is shown larger. */
  at: Point;
  radius: number;
  /** Radius round the small thing. */
  small?: number;
}

/** A circle round something small, joined to a large one in which it is seen from near. */
export function magnifier({ from, at, radius, small = 26 }: Magnifier): string {
  const [dx, dy] = [at[0] - from[0], at[1] - from[1]];
  const distance = Math.hypot(dx, dy);
  const turn = Math.atan2(dy, dx);
  /** Both lines touch both circles. */
  const lean = Math.acos((small - radius) / distance);
  const touching = [lean, -lean].map((angle) => {
    const [cos, sin] = [Math.cos(turn + angle), Math.sin(turn + angle)];
    const point = ([x, y]: Point, reach: number) =>
      `${Math.round(x + cos * reach)} ${Math.round(y + sin * reach)}`;
    return `M${point(from, small)}L${point(at, radius)}`;
  });
  const circle = ([x, y]: Point, r: number, width: number) =>
    `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${r}" stroke-width="${width}"/>`;
  return `<g fill="none" stroke="#3d3022" stroke-width="2.5"><path d="${touching.join('')}" stroke-opacity=".6"/>${circle(from, small, 3)}${circle(at, radius, 5)}</g>`;
}
