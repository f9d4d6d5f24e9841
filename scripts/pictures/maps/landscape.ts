import {
  between,
  boundingBox,
  curveThrough,
  distance,
  edges,
  type Point,
  ringArea,
  runsClockwise,
  type Size,
  thinRing,
} from '../geometry.ts';
import { noise } from '../noise.ts';
import { smoothPath } from '../svg.ts';
import { Cells } from './cells.ts';
import type { Coordinates } from './earth.ts';
import { Projection } from './earth.ts';
import type { MapPlan } from './plan.ts';
import { lakes, rivers } from './terrain.ts';

/** What nature put on a map: coasts, lakes and rivers, as paths and as cells to ask. */
export interface Landscape {
  projection: Projection;
  land: string;
  /** Too small for shallow water round them: it would make targets of them. */
  islets: string;
  lakes: string;
  rivers: string;
  riverLines: Point[][];
  /** 1 on land, 0 on water. */
  isLand: Cells;
}

const isletArea = 350;
/** Pixels outside the picture that are drawn, so that no line ends in it. */
const beyond = 50;

type Shown = Pick<MapPlan, 'frame' | 'size' | 'rivers' | 'seas'>;

export function surveyLandscape({ frame, size, rivers: more = [], seas }: Shown): Landscape {
  const projection = new Projection(frame, size);
  const { pixelsPerKm } = projection;
  const project = (line: readonly Coordinates[]) => line.map((place) => projection.toPoint(place));
  const isSeen = ([x, y]: Point) =>
    x > -beyond && y > -beyond && x < size[0] + beyond && y < size[1] + beyond;
  const comesNear = (line: readonly Point[]) => {
    const [left, top, right, bottom] = boundingBox(line);
    return left < size[0] && top < size[1] && right > 0 && bottom > 0;
  };

  const rings = seas ? cutSeas(seas.map(project), size) : projection.landRings();
  const coasts = rings.filter((ring) => ringArea(ring) > 30);
  // Where the coast has few points, its corners may be rounder.
  const straight = pixelsPerKm > 12 ? 32 : 9;
  const outline = (rings: Point[][]) =>
    rings.map((ring) => smoothPath(guardLongEdges(thinRing(ring, 0.7), straight))).join('');

  const shores = lakes
    .map(project)
    .filter((corners) => ringArea(corners) > 60 && comesNear(corners))
    .map((corners) => curveThrough(corners, 9, true));
  const streams = rivers
    .filter(({ fromScale }) => pixelsPerKm > fromScale)
    .concat(more.map((course) => ({ course, fromScale: 0, rises: true })))
    .map(({ course, rises }) => ({ corners: project(course), rises }))
    .filter(({ corners }) => comesNear(corners))
    .flatMap(({ corners, rises }) => {
      const line = curveThrough(corners);
      const start = line.findIndex(isSeen);
      const seen = line.slice(start, line.findLastIndex(isSeen) + 1);
      return start < 0 ? [] : [{ line: seen, rises: rises && start === 0 }];
    });

  const isLand = new Cells(size);
  isLand.fill(coasts, 1);
  isLand.fill(shores, 0);
  return {
    projection,
    land: outline(coasts.filter((ring) => ringArea(ring) > isletArea)),
    islets: outline(coasts.filter((ring) => ringArea(ring) <= isletArea)),
    lakes: shores.map((ring) => smoothPath(ring)).join(''),
    rivers: streams.map(({ line, rises }) => riverPath(line, pixelsPerKm, rises)).join(''),
    riverLines: streams.map(({ line }) => line),
    isLand,
  };
}

/** Land all over the picture, with the seas as holes in it. */
function cutSeas(seas: Point[][], [width, height]: Size): Point[][] {
  const far = 200;
  const land: Point[] = [
    [-far, -far],
    [width + far, -far],
    [width + far, height + far],
    [-far, height + far],
  ];
  // A hole has to run the other way round than what it is cut from.
  const holes = seas.map((shore) => (runsClockwise(shore) ? shore.toReversed() : shore));
  return [land, ...holes.map((shore) => curveThrough(shore, 8, true))];
}

/** A soft outline rounds a corner by a quarter of its edges; more points keep long ones straight. */
function guardLongEdges(ring: readonly Point[], straight: number): Point[] {
  return edges(ring).flatMap(([a, b]) => {
    const length = distance(a, b);
    if (length <= 3 * straight) return [a];
    return [a, between(a, b, straight / length), between(a, b, 1 - straight / length)];
  });
}

/** A river grows on its way and wavers a little; an even line would look like a road. */
function riverPath(line: readonly Point[], pixelsPerKm: number, rises = false): string {
  const last = line.length - 1;
  const source = rises ? 1.4 : Math.min(4, 1 + pixelsPerKm / 2);
  const mouth = Math.min(6.5, 2 + pixelsPerKm) + pixelsPerKm / 15;
  const bank = (side: 1 | -1) =>
    line.map((point, index): Point => {
      const before = line[Math.max(0, index - 1)] ?? point;
      const after = line[Math.min(last, index + 1)] ?? point;
      const length = distance(before, after) || 1;
      const width = source + ((mouth - source) * index) / last;
      const waver = 5 * noise(index / 5.3, 3) * Math.min(1, index / 8, (last - index) / 8);
      const aside = (width / 2) * side + waver;
      return [
        point[0] - ((after[1] - before[1]) / length) * aside,
        point[1] + ((after[0] - before[0]) / length) * aside,
      ];
    });
  return smoothPath(thinRing([...bank(1), ...bank(-1).toReversed()], 0.3));
}
