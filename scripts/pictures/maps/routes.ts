import { distance, type Point } from '../geometry.ts';
import type { Coordinates } from './earth.ts';
import { findPlace } from './gazetteer.ts';
import { type Landscape, surveyLandscape } from './landscape.ts';
import { type Arrow, bow, drawArrow } from './marks.ts';
import type { ArrowPlan, InsetPlan, MapPlan } from './plan.ts';

export type Located = string | Coordinates;

/** Where a place of the gazetteer, or any other, lies on the picture. */
export function locate(place: Located, { projection }: Landscape): Point {
  return projection.toPoint(typeof place === 'string' ? findPlace(place).at : place);
}

export function drawRoute(arrow: ArrowPlan, landscape: Landscape, letterSize: number): Arrow {
  const { from, to, via, bend = 0.14, head = true, dashed, headAt } = arrow;
  const [start, end] = [locate(from, landscape), locate(to, landscape)];
  const between = via?.map((place) => locate(place, landscape));
  const gapBeside = (place: Located, size: number) => (typeof place === 'string' ? size : 0);
  return drawArrow(between ? [start, ...between, end] : bow(start, end, bend), {
    width: letterSize * 0.17,
    gaps: [gapBeside(from, letterSize * 0.3), gapBeside(to, letterSize * (head ? 0.55 : 0.3))],
    dashed,
    head,
    headAt,
  });
}

type Geography = Pick<MapPlan, 'arrows' | 'frame' | 'places' | 'rivers' | 'seas' | 'size'> & {
  insets?: InsetPlan[];
};

/** Places in the sea and ships on land, also in the insets. */
export function findGeographicFaults(plan: Geography, landscape = surveyLandscape(plan)): string[] {
  return [
    ...findPlacesInWater(plan, landscape),
    ...findShipsOnLand(plan, landscape),
    ...(plan.insets ?? []).flatMap((inset) => findGeographicFaults(inset)),
  ];
}

/** Harbours may stand two kilometres off a coast that is drawn coarsely. */
const harbourReach = 2;

function findPlacesInWater({ places = [] }: Geography, landscape: Landscape): string[] {
  const { isLand, projection } = landscape;
  const reach = Math.max(6, harbourReach * projection.pixelsPerKm);
  return places.flatMap((entry) => {
    const place = typeof entry === 'string' ? { name: entry } : entry;
    const [x, y] = locate(place.at ?? place.name, landscape);
    const around = Array.from({ length: 16 }, (_, index): Point => {
      const angle = (index * Math.PI) / 8;
      return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
    });
    return [[x, y] as const, ...around].some((point) => isLand.at(point) === 1)
      ? []
      : [`${place.name} lies in the water.`];
  });
}

function findShipsOnLand({ arrows = [], size }: Geography, landscape: Landscape): string[] {
  const { isLand, projection } = landscape;
  const isInPicture = ([x, y]: Point) => x > 0 && y > 0 && x < size[0] && y < size[1];
  return arrows.flatMap((arrow) => {
    if (!arrow.bySea) return [];
    const { line } = drawRoute(arrow, landscape, 0);
    // Off the harbours, which lie a little inland of the drawn coast.
    const ends = [locate(arrow.from, landscape), locate(arrow.to, landscape)];
    const ashore = line
      .filter((point) => ends.every((end) => distance(point, end) > 40))
      .filter((point) => isInPicture(point) && isLand.at(point) === 1);
    const [first] = ashore;
    if (!first || ashore.length < 3) return [];
    const place = projection.placeAt(first).map((degrees) => degrees.toFixed(2));
    return [`The ship from ${arrow.from} to ${arrow.to} crosses land at ${place.join(',')}.`];
  });
}
