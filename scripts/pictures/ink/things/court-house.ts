import { oneThing, type Part } from '../scene.ts';
import { block, cut, every, join, limb, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { plaster, stairs, wornPlaster } from './houses.ts';
import { wood } from './materials.ts';

const [half, deep, high, wing] = [6.8, 9, 5.6, 2.7];
const upper = high / 2;
/** Where the rooms open onto the court: in the back row, and in both wings. */
const [back, side] = [wing - deep, half - wing];
const doors = [-3.1, -1.03, 1.03, 3.1];
const sideDoors = [-4.7, -2.3];
const balcony = 0.95;

/** A doorway in the back wall, from this depth in it to that one. */
const backDoor = (x: number, level: number, from: number, to: number) =>
  block([x - 0.5, level + 0.06, back - from], [x + 0.5, level + 1.95, back - to]);

/**
 * A house round a court, its gate open. All rooms are alike and open onto the court; one of those above
 * in the back row is lit, and its red curtain is drawn aside.
 */
export function courtHouse(lit: number): Part[] {
  const house = join(
    block([-half, 0, -deep], [half, high, back]),
    block([-half, 0, -deep], [-side, high, 0]),
    block([side, 0, -deep], [half, high, 0]),
    block([-half, 0, -0.4], [half, 2.2, 0]),
  );
  const onRoof = (from: Vector, to: Vector) =>
    block([from[0] + 0.25, high - 0.35, from[2] + 0.25], [to[0] - 0.25, high + 1, to[2] - 0.25]);
  const roofs = join(
    onRoof([-half, 0, -deep], [half, 0, back]),
    onRoof([-half, 0, -deep], [-side, 0, 0]),
    onRoof([side, 0, -deep], [half, 0, 0]),
  );
  const inWings = sideDoors.flatMap((z) =>
    [0, upper].flatMap((level) =>
      [-1, 1].map((sign) =>
        block(
          [sign * (side - 0.1), level + 0.06, z - 0.5],
          [sign * (side + 0.4), level + 1.95, z + 0.5],
        ),
      ),
    ),
  );
  const inBack = doors.flatMap((x) => [0, upper].map((level) => backDoor(x, level, 0.4, -0.1)));
  const dark = doors.flatMap((x, index) => [
    backDoor(x, 0, 0.45, 0.3),
    ...(index === lit ? [] : [backDoor(x, upper, 0.45, 0.3)]),
  ]);
  const place = doors[lit] ?? 0;
  const gate = block([-1.1, 0.04, -1], [1.1, 3, 1]);
  const edge = side - balcony;
  const gallery = join(
    block([-side, upper - 0.16, back], [side, upper, back + balcony]),
    block([-side, upper - 0.16, back], [-edge, upper, -0.9]),
    block([edge, upper - 0.16, back], [side, upper, -0.9]),
  );
  const corners: Vector[] = [
    [-edge, 0, -1],
    [-edge, 0, back + balcony],
    [edge, 0, back + balcony],
    [edge, 0, -1],
  ];
  const standing = [
    ...corners,
    ...[-1, 0, 1].map((share): Vector => [(share * edge) / 2, 0, back + balcony]),
    [-edge, 0, -3.1] as const,
    [edge, 0, -3.1] as const,
  ];
  const raised = ([x, , z]: Vector, height: number): Vector => [x, upper + height, z];
  const rails = join(
    ...corners
      .slice(1)
      .map((to, index) => limb(raised(corners[index] ?? to, 0.75), raised(to, 0.75), 0.035)),
    ...standing.map((foot) => limb(raised(foot, 0), raised(foot, 0.75), 0.035)),
  );
  const posts = join(...standing.map((foot) => limb(foot, raised(foot, -0.1), 0.085)));
  const leaf = (sign: 1 | -1): Solid => block([sign * 1.1, 0.04, 0], [sign * 1.2, 2.05, 1.05]);
  return [
    { solid: block([-half - 0.3, -0.25, -deep - 0.3], [half + 0.3, 0.03, 1.5]), colour: '#d9c9a8' },
    ...oneThing([
      {
        solid: cut(house, join(roofs, gate, ...inWings, ...inBack)),
        colour: plaster,
        marks: wornPlaster([high, high - 0.35, 2.2]),
        markWidth: 1.2,
      },
      { solid: join(...dark), colour: '#6d5a4b' },
      { solid: join(gallery, posts, rails), colour: wood },
      {
        solid: stairs({
          from: -0.9,
          to: edge + 0.1,
          height: upper,
          steps: 12,
          sides: [back + balcony, back + balcony + 0.9],
        }),
        colour: '#d3c3a6',
      },
    ]),
    { solid: backDoor(place, upper, 0.45, 0.3), colour: '#ffd98a', glows: true },
    {
      solid: block([place + 0.16, upper + 0.06, back - 0.2], [place + 0.5, upper + 1.95, back]),
      colour: '#b5523b',
      marks: (x) => every(0.11, x),
    },
    { solid: join(leaf(1), leaf(-1)), colour: '#9c744c', marks: (_x, _y, z) => every(0.26, z) },
  ];
}
