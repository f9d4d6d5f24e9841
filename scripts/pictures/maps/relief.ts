import type { Size } from '../geometry.ts';
import { noise } from '../noise.ts';
import { Cells } from './cells.ts';
import { type Coordinates, kmPerDegree, type Projection } from './earth.ts';
import type { Hill } from './plan.ts';
import { ridges } from './terrain.ts';

/** Stacked flat tones which, blurred a little, look like light on mountains. */
export interface Relief {
  /** The higher, the more of them lie over each other. */
  heights: string[];
  lightSlopes: string[];
  darkSlopes: string[];
}

export interface ReliefOptions {
  contrast?: number;
  /** Pixels by which the outlines of slopes may be off. */
  tolerance?: number;
  /** Heights from which on the ground is tinted a little more. */
  levels?: number[];
}

/** The mountains of a map, in km above the sea, from their crests alone. */
export function mountainHeights(projection: Projection, size: Size, hills: Hill[] = []): Cells {
  const { pixelsPerKm } = projection;
  // Crests that run dead straight look like sausages. The bend is one of pixels, not of kilometres:
  // on a close map mountains have to stay in their place.
  const bend = Math.min(1, 2.2 / pixelsPerKm);
  const breadth = Math.max(1, 1.25 / Math.sqrt(pixelsPerKm));
  const spurSize = Math.min(26, 150 / pixelsPerKm);

  return new Cells(size, (point) => {
    const place = projection.placeAt(point);
    const x = place[1] * 90;
    const y = place[0] * kmPerDegree;
    const east = bend * (7 * noise(x / 22, y / 22) + 3 * noise(x / 8 + 9, y / 8));
    const north = bend * (7 * noise(x / 22 + 50, y / 22) + 3 * noise(x / 8, y / 8 + 70));
    const height = hills.length
      ? hillHeight(place, hills)
      : crestHeight(place, [east, north], breadth);
    return height * spurs(x, y, spurSize, 9 / pixelsPerKm);
  });
}

const segments = ridges.flatMap((ridge) =>
  ridge.slice(1).map((end, index) => {
    const start = ridge[index] ?? end;
    return {
      latitude: start.at[0],
      longitude: start.at[1],
      height: start.height,
      toNorth: (end.at[0] - start.at[0]) * kmPerDegree,
      toEast: end.at[1] - start.at[1],
      rise: end.height - start.height,
    };
  }),
);

function crestHeight([latitude, longitude]: Coordinates, bent: [number, number], breadth: number) {
  const kmPerLongitude = Math.cos((latitude * Math.PI) / 180) * kmPerDegree;
  let sum = 0;
  for (const crest of segments) {
    const north = (crest.latitude - latitude) * kmPerDegree + bent[1];
    if (Math.abs(north) > 260) continue;
    const east = (crest.longitude - longitude) * kmPerLongitude + bent[0];
    const toEast = crest.toEast * kmPerLongitude;
    const length = toEast ** 2 + crest.toNorth ** 2 || 1;
    const along = -(east * toEast + north * crest.toNorth) / length;
    const share = Math.max(0, Math.min(1, along));
    const away = Math.hypot(east + share * toEast, north + share * crest.toNorth);
    const height = crest.height + crest.rise * share;
    const width = (5 + 6.5 * height) * breadth;
    if (away < 3 * width) sum += (height * Math.exp(-((away / width) ** 1.6))) ** 4;
  }
  return sum ** 0.25;
}

function hillHeight([latitude, longitude]: Coordinates, hills: Hill[]): number {
  const kmPerLongitude = Math.cos((latitude * Math.PI) / 180) * kmPerDegree;
  return hills.reduce((sum, { at, height, radius }) => {
    const east = (at[1] - longitude) * kmPerLongitude;
    const north = (at[0] - latitude) * kmPerDegree;
    return sum + height * Math.exp(-(east ** 2 + north ** 2) / radius ** 2);
  }, 0);
}

/** Spurs and valleys: waves that halve their length until they are too small to be seen. */
function spurs(x: number, y: number, longest: number, shortest: number): number {
  let sum = 0;
  let all = 0;
  let strength = 1;
  for (let length = longest; length > shortest && strength > 0.1; length /= 2) {
    sum += strength * (1 - Math.abs(noise(x / length + length, y / length)) * 2);
    all += strength;
    strength *= 0.62;
  }
  return all ? 0.5 + (0.75 * sum) / all : 1;
}

/** Light falls from the upper left. */
export function shadeRelief(heights: Cells, options: ReliefOptions = {}): Relief {
  const { contrast = 1, tolerance = 2.3, levels = [0.2, 0.4, 0.65, 1, 1.5, 2.1] } = options;
  const east = (x: number, y: number) => heights.get(x + 1, y) - heights.get(x - 1, y);
  const south = (x: number, y: number) => heights.get(x, y + 1) - heights.get(x, y - 1);
  // The same contrast on every map: otherwise Judea would be flat and Greece black.
  const steepness: number[] = [];
  for (let row = 1; row < heights.rows; row += 5) {
    for (let column = 1; column < heights.columns; column += 5) {
      const steep = Math.hypot(east(column, row), south(column, row));
      if (steep > 0.004) steepness.push(steep);
    }
  }
  const steepest = steepness.sort((a, b) => a - b)[Math.floor(steepness.length * 0.9)] ?? 1;
  const gain = (0.62 * contrast) / steepest;
  const slope = heights.map((x, y) => -gain * (0.8 * east(x, y) + 0.6 * south(x, y)));
  const slopes = { tolerance, smallest: 150 };
  return {
    heights: heights.bands(levels, { tolerance: 2, smallest: 300 }),
    darkSlopes: slope.bands([0.08, 0.17, 0.27, 0.38, 0.5, 0.64, 0.8], slopes),
    lightSlopes: slope.map((x, y) => -slope.get(x, y)).bands([0.1, 0.22, 0.36, 0.52], slopes),
  };
}
