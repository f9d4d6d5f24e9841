import { curveThrough, type Point, type Size } from '../geometry.ts';
import { noise } from '../noise.ts';
import { Cells } from './cells.ts';
import { type Coordinates, readLine } from './earth.ts';
import { stretchSheet } from './spot-heights.ts';

/** Pixels a kilometre of the map of Jerusalem. */
export const pixelsPerKm = 350;
const west = 35.2232;
const north = 31.7862;

export const toPoint = ([latitude, longitude]: Coordinates): Point => [
  (longitude - west) * 94.55 * pixelsPerKm,
  (north - latitude) * 110.9 * pixelsPerKm,
];

/** Latitude, longitude, metres above the sea: by and large right, not surveyed. */
const spotHeights = `
  31.7780,35.2354,740 31.7808,35.2345,748 31.7760,35.2362,735 31.7845,35.2350,762 31.7785,35.2297,757
  31.7767,35.2275,774 31.7720,35.2290,768 31.7735,35.2305,760 31.7816,35.2305,748 31.7766,35.2338,722
  31.7747,35.2343,703 31.7706,35.2349,642 31.7745,35.2361,704 31.7722,35.2357,672 31.7870,35.2385,738
  31.7830,35.2393,708 31.7780,35.2389,688 31.7750,35.2380,660 31.7720,35.2370,632 31.7695,35.2362,612
  31.7670,35.2388,592 31.7650,35.2420,572 31.7765,35.2260,756 31.7730,35.2250,735 31.7697,35.2265,705
  31.7685,35.2305,662 31.7690,35.2345,618 31.7665,35.2300,700 31.7650,35.2350,680 31.7782,35.2446,812
  31.7840,35.2452,808 31.7900,35.2440,822 31.7745,35.2428,788 31.7705,35.2412,742 31.7665,35.2440,690
  31.7800,35.2418,752 31.7755,35.2408,728 31.7785,35.2505,748 31.7760,35.2530,700 31.7735,35.2490,742
  31.7714,35.2567,672 31.7690,35.2530,668 31.7690,35.2620,628 31.7750,35.2640,600 31.7820,35.2580,662
  31.7860,35.2630,600 31.7840,35.2520,725 31.7650,35.2560,620 31.7780,35.2200,790 31.7840,35.2220,798
  31.7700,35.2200,752 31.7865,35.2300,782 31.7650,35.2220,745`;

export const kidron = readLine(`
  31.7880,35.2386 31.7830,35.2393 31.7800,35.2392 31.7780,35.2389 31.7750,35.2380 31.7720,35.2370
  31.7695,35.2362 31.7670,35.2388 31.7640,35.2430`);

interface Valley {
  course: Coordinates[];
  /** Metres. */
  depth: number;
  /** Pixels. */
  width: number;
}

const valleys: Valley[] = [
  { course: kidron, depth: 24, width: 48 },
  // Hinnom
  {
    course: readLine(`
      31.7800,35.2250 31.7765,35.2259 31.7730,35.2251 31.7697,35.2262 31.7684,35.2305 31.7688,35.2345
      31.7694,35.2362`),
    depth: 20,
    width: 42,
  },
  // The valley in the city
  {
    course: readLine('31.7816,35.2308 31.7780,35.2328 31.7747,35.2342 31.7700,35.2351'),
    depth: 8,
    width: 26,
  },
  // East of the Mount of Olives, down to the desert
  {
    course: readLine(
      '31.7772,35.2475 31.7764,35.2520 31.7768,35.2570 31.7750,35.2620 31.7745,35.2690',
    ),
    depth: 16,
    width: 40,
  },
  {
    course: readLine(`
      31.7740,35.2450 31.7712,35.2490 31.7690,35.2520 31.7682,35.2580 31.7668,35.2690`),
    depth: 16,
    width: 40,
  },
  {
    course: readLine('31.7815,35.2470 31.7830,35.2520 31.7822,35.2580 31.7838,35.2690'),
    depth: 16,
    width: 40,
  },
  { course: readLine('31.7790,35.2530 31.7766,35.2575'), depth: 9, width: 28 },
  { course: readLine('31.7725,35.2580 31.7705,35.2620 31.7684,35.2640'), depth: 9, width: 28 },
  // Down from the Mount of Olives to the Kidron
  { course: readLine('31.7850,35.2420 31.7835,35.2394'), depth: 10, width: 26 },
  { course: readLine('31.7755,35.2418 31.7742,35.2379'), depth: 10, width: 24 },
  { course: readLine('31.7720,35.2410 31.7712,35.2368'), depth: 10, width: 24 },
];

const near = ([x, y]: Point): Point => [x / pixelsPerKm, y / pixelsPerKm];
const sheet = stretchSheet(
  [...spotHeights.matchAll(/(\S+,\S+),(\d+)/g)].map(([, at = '', metres]) => ({
    at: near(toPoint(readLine(at)[0] ?? [0, 0])),
    height: Number(metres),
  })),
);

/** Metres above the sea, without the valleys that are cut into the ground. */
export const groundHeight = (point: Point) => sheet(near(point));

/**
 * The ground in hundreds of metres. The sheet alone would give dunes; valleys cut in along their
 * courses make hills of them.
 */
export function surveyGround(size: Size): Cells {
  const cuts = valleys.map((valley) => ({ ...valley, line: wavering(valley.course.map(toPoint)) }));
  return new Cells(size, (point) => {
    const [x, y] = point;
    const cut = cuts.reduce((depth, valley) => {
      let nearest = Number.POSITIVE_INFINITY;
      for (const [u, v] of valley.line) nearest = Math.min(nearest, (u - x) ** 2 + (v - y) ** 2);
      return depth + valley.depth * Math.exp(-Math.sqrt(nearest) / valley.width);
    }, 0);
    return (groundHeight(point) + 4 * noise(x / 90, y / 80) - cut) / 100;
  });
}

const wavering = (course: Point[]) =>
  curveThrough(course).map(
    ([x, y]): Point => [x + 9 * noise(x / 40, y / 40), y + 9 * noise(x / 40 + 9, y / 40)],
  );
