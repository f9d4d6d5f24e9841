import { clamp } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { block, both, cut, every, join, larger, limb, moved, type Solid } from '../solids.ts';

/**
 * The temple precinct; one unit is ten metres, x runs east and z south. Schematic: the inner courts
 * are drawn larger than they were, and no exact site or size is claimed.
 */

const { abs, hypot, max, min, round, sqrt } = Math;

export interface TempleColours {
  stone: string;
  columns: string;
  outerCourt: string;
  innerCourts: string;
  roofs: string;
  sanctuary: string;
  sanctuaryRoof: string;
}

export const templeColours: TempleColours = {
  stone: '#d9cbb0',
  columns: '#f3ead8',
  outerCourt: '#e2b976',
  innerCourts: '#dfd3bd',
  roofs: '#d8b795',
  sanctuary: '#e9a05f',
  sanctuaryRoof: '#b5523b',
};

/** Half the width from west to east and half the length from north to south. */
const [halfWidth, halfLength] = [15, 19];

export function templePrecinct(colours = templeColours): Part[] {
  return [
    ...platform(colours),
    ...halls(colours),
    ...royalHall(colours),
    ...reshaped(innerCourts(colours), (solid) => moved(larger(solid, 1.22), [-0.3, 0, -0.8])),
  ];
}

function platform({ stone, outerCourt }: TempleColours): Part[] {
  return oneThing([
    {
      solid: block([-halfWidth, -2.6, -halfLength], [halfWidth, -0.02, halfLength]),
      colour: stone,
      marks: masonry(0.6, 1.9),
      hatch: [0, 1, 0],
    },
    {
      solid: block(
        [0.4 - halfWidth, -0.1, 0.4 - halfLength],
        [halfWidth - 0.4, 0.02, halfLength - 0.4],
      ),
      colour: outerCourt,
      seamless: true,
      hatch: [0.5, 0, 1],
    },
  ]);
}

/** Open halls on the east, north and west: an outer wall, a flat roof, columns towards the court. */
function halls({ columns, roofs }: TempleColours): Part[] {
  const [depth, height] = [1.7, 1.35];
  const [east, north, south] = [halfWidth - depth, depth - halfLength, halfLength - 3.4];
  const roofAt = (from: [number, number], to: [number, number]) =>
    block([from[0], height, from[1]], [to[0], height + 0.3, to[1]]);
  const inner = depth + 0.2;
  return oneThing([
    {
      solid: join(
        rowOfColumns([east, north], [east, south], height),
        rowOfColumns([-east, north], [-east, south], height),
        rowOfColumns([-east, north], [east, north], height),
      ),
      colour: columns,
      crease: 0.2,
    },
    {
      solid: join(
        roofAt([halfWidth - inner, -halfLength], [halfWidth, south + 0.2]),
        roofAt([-halfWidth, -halfLength], [inner - halfWidth, south + 0.2]),
        roofAt([-halfWidth, -halfLength], [halfWidth, inner - halfLength]),
        enclosure([halfWidth, halfLength], 0.25, -0.05, height + 0.3),
      ),
      colour: roofs,
    },
  ]);
}

/** The hall on the south side is taller, with a raised nave in the middle. */
function royalHall({ columns, roofs }: TempleColours): Part[] {
  const [north, south] = [halfLength - 3.7, halfLength];
  const [ridge, reach] = [(north + south) / 2, 0.95];
  const gable: Solid = (x, y, z) => {
    const slope = y - 2.6 - 0.45 * (1 - abs(z - ridge) / reach);
    return max(slope * 0.9, 2.6 - y, abs(x) - halfWidth, abs(z - ridge) - reach);
  };
  return oneThing([
    {
      solid: rowOfColumns(
        [0.6 - halfWidth, north + 0.2],
        [halfWidth - 0.6, north + 0.2],
        1.7,
        0.12,
      ),
      colour: columns,
      crease: 0.2,
    },
    {
      solid: join(
        block([-halfWidth, 1.7, north], [halfWidth, 1.95, south]),
        block([-halfWidth, -0.05, south - 0.25], [halfWidth, 1.8, south]),
      ),
      colour: roofs,
    },
    {
      solid: block([0.1 - halfWidth, 1.9, ridge - 0.75], [halfWidth - 0.1, 2.6, ridge + 0.75]),
      colour: columns,
      marks: (x) => every(0.95, x),
    },
    { solid: gable, colour: roofs },
  ]);
}

/** Barrier, terrace, walls with gates, sanctuary and altar round their own middle. */
function innerCourts(colours: TempleColours): Part[] {
  const [reachX, reachZ] = [8.6, 4.8];
  const wide = (by: number): [number, number] => [reachX + by, reachZ + by];
  const openings = join(
    ...[-5.5, 0, 5.5].map((x) => block([x - 0.4, -1, -9], [x + 0.4, 1, 9])),
    block([-12, -1, -0.5], [12, 1, 0.5]),
  );
  const terrace = (by: number, low: number, high: number) =>
    block([-reachX - by, low, -reachZ - by], [reachX + by, high, reachZ + by]);
  return [
    ...oneThing([
      { solid: cut(enclosure(wide(1.2), 0.16, 0, 0.3), openings), colour: colours.columns },
    ]),
    ...oneThing([
      { solid: join(terrace(0.5, 0, 0.16), terrace(0.25, 0.1, 0.32)), colour: colours.stone },
      { solid: terrace(-0.1, 0.3, 0.34), colour: colours.innerCourts, seamless: true },
    ]),
    ...courtWalls(colours, reachX, reachZ),
    ...sanctuary(colours),
    ...altar(colours),
  ];
}

function courtWalls({ stone }: TempleColours, reachX: number, reachZ: number): Part[] {
  const parting = 2.9;
  const [eastWest, northSouth] = [
    [reachX, parting],
    [-5, -1.5, 5.4].flatMap((x) => [
      [x, reachZ],
      [x, -reachZ],
    ]),
  ] as const;
  const towers = [
    ...eastWest.map((x) => block([x - 0.35, 0.3, -0.85], [x + 0.35, 1.95, 0.85])),
    ...northSouth.map(([x = 0, z = 0]) =>
      block([x - 0.7, 0.3, z - 0.35], [x + 0.7, 1.95, z + 0.35]),
    ),
  ];
  const gates = [
    ...eastWest.map((x) => block([x - 0.9, 0.3, -0.38], [x + 0.9, 1.45, 0.38])),
    ...northSouth.map(([x = 0, z = 0]) =>
      block([x - 0.38, 0.3, z - 0.9], [x + 0.38, 1.45, z + 0.9]),
    ),
  ];
  const walls = join(
    enclosure([reachX, reachZ], 0.32, 0.3, 1.6),
    block([parting - 0.16, 0.3, -reachZ], [parting + 0.16, 1.25, reachZ]),
    ...towers,
  );
  return oneThing([
    { solid: cut(walls, join(...gates)), colour: stone, marks: masonry(0.36, 1), hatch: [0, 1, 0] },
  ]);
}

/** The building opens to the east; its front is taller and wider than the house behind it. */
function sanctuary(colours: TempleColours): Part[] {
  const front = -1.9;
  const door = block([front - 0.6, 0.5, -0.55], [front + 1, 2.9, 0.55]);
  const columns = [-2, -1.05, 1.05, 2].map((z) =>
    limb([front + 0.03, 0.4, z], [front + 0.03, 5.1, z], 0.13, 0.11),
  );
  const steps = [0.9, 0.7, 0.5].map((reach, step) =>
    block([front - 0.1, 0.3, -1 - reach / 2], [front + reach, 0.42 + step * 0.12, 1 + reach / 2]),
  );
  return oneThing([
    {
      solid: join(
        cut(block([front - 1.1, 0.3, -2.5], [front, 5.3, 2.5]), door),
        block([front - 5.6, 0.3, -1.75], [front - 1, 4.9, 1.75]),
        ...steps,
      ),
      colour: colours.sanctuary,
      marks: masonry(0.53, 1.3),
      hatch: [0, 1, 0],
    },
    {
      solid: join(
        block([front - 1.2, 5.1, -2.62], [front + 0.12, 5.42, 2.62]),
        block([front - 5.72, 4.7, -1.87], [front - 1, 4.98, 1.87]),
        ...columns,
      ),
      colour: colours.sanctuaryRoof,
    },
    { solid: block([front - 0.62, 0.4, -0.6], [front - 0.5, 2.95, 0.6]), colour: '#6b3a2c' },
  ]);
}

/** A hearth with four horns; a ramp leads up to it from the south. */
function altar({ stone }: TempleColours): Part[] {
  const ramp: Solid = (x, y, z) => {
    const slope = y - 0.3 - 0.7 * (1 - (z - 0.7) / 2.1);
    return max(abs(x - 0.7) - 0.4, slope * 0.9, 0.3 - y, 0.6 - z, z - 2.8);
  };
  const horns = [0.08, 1.32].flatMap((x) =>
    [-0.62, 0.62].map((z) => block([x - 0.13, 1.4, z - 0.13], [x + 0.13, 1.7, z + 0.13])),
  );
  return oneThing([
    {
      solid: join(
        block([-0.2, 0.3, -0.9], [1.6, 1, 0.9]),
        block([-0.05, 0.9, -0.75], [1.45, 1.45, 0.75]),
        ...horns,
        ramp,
      ),
      colour: stone,
      marks: masonry(0.3, 0.7),
    },
  ]);
}

/** Four walls round a rectangle about the middle. */
function enclosure([x, z]: [number, number], thickness: number, low: number, high: number): Solid {
  const [innerX, innerZ] = [x - thickness, z - thickness];
  return cut(
    block([-x, low, -z], [x, high, z]),
    block([-innerX, low - 1, -innerZ], [innerX, high + 1, innerZ]),
  );
}

/** Columns between two places of the ground, about a unit apart. */
function rowOfColumns(
  [fromX, fromZ]: [number, number],
  [toX, toZ]: [number, number],
  height: number,
  radius = 0.1,
): Solid {
  const length = hypot(toX - fromX, toZ - fromZ);
  const count = round(length / 0.95);
  const [towardsX, towardsZ] = [(toX - fromX) / length, (toZ - fromZ) / length];
  return (x, y, z) => {
    const along = (x - fromX) * towardsX + (z - fromZ) * towardsZ;
    const column = (clamp(round((along / length) * count), 0, count) * length) / count;
    const away =
      sqrt((x - fromX - column * towardsX) ** 2 + (z - fromZ - column * towardsZ) ** 2) - radius;
    return max(away, abs(y - height / 2) - height / 2);
  };
}

/** Courses of blocks, each with its joints over the middles of the one below. */
function masonry(height: number, width: number): Solid {
  return (x, y, z) => {
    const course = Math.floor(y / height);
    return min(every(height, y), every(width, x + z + (course * width) / 2));
  };
}

/** What a ground plan shows: everything sawn off at this height. */
export function sawnOff(parts: Part[], height: number): Part[] {
  return parts.map((part) => ({
    ...part,
    marks: undefined,
    solid: both(part.solid, (_x, y) => y - height),
  }));
}
