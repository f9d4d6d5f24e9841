import { type Box, boundingBox, convexHull, type Point, type Size } from '../geometry.ts';
import { fontFamily, ringPath, short } from '../svg.ts';
import { drawAreas } from './areas.ts';
import { CellSums, type Cells } from './cells.ts';
import { mapColours as colours } from './colours.ts';
import { findPlace } from './gazetteer.ts';
import { type Landscape, surveyLandscape } from './landscape.ts';
import { drawMark } from './marks.ts';
import { areaLabel, distantLabel, legendLabel, placeLabel } from './names.ts';
import { type Obstacle, settleLabels } from './placement.ts';
import type { InsetPlan, MapPlan } from './plan.ts';
import { drawRoute, findGeographicFaults, type Located, locate } from './routes.ts';
import { drawRelief } from './shaded-relief.ts';

export interface DrawnMap {
  content: string;
  landscape: Landscape;
  /** What its author should look at: a word without room, a ship on land. */
  warnings: string[];
}

/** The frame's thin line inside a rim of paper. */
export function drawRim([width, height]: Size): string {
  return `<path d="M9 9H${width - 9}V${height - 9}H9z" fill="none" stroke="${colours.paper}" stroke-width="20"/><path d="M18 18H${width - 18}V${height - 18}H18z" fill="none" stroke="${colours.lesserWords}" stroke-width="2"/>`;
}

/** Draws a map without its rim. `id` keeps the names inside the file apart where it holds several maps. */
export async function drawMap(plan: Omit<MapPlan, 'title'>, id = 'm'): Promise<DrawnMap> {
  const { size } = plan;
  const landscape = surveyLandscape(plan);
  const { projection, isLand } = landscape;
  const letterSize = plan.letterSize ?? usualLetterSize(size);
  const radius = letterSize * 0.25;
  const pointOf = (place: Located) => locate(place, landscape);

  const insets = await Promise.all(
    (plan.insets ?? []).map((inset, index) =>
      drawInset({ letterSize, scaleBar: false, ...inset }, landscape, size, `${id}${index}`),
    ),
  );
  const routes = (plan.arrows ?? []).map((arrow) => drawRoute(arrow, landscape, letterSize));
  const places = (plan.places ?? []).map((entry) => {
    const place = typeof entry === 'string' ? { name: entry } : entry;
    const known = findPlace(place.name);
    const at = pointOf(place.at ?? place.name);
    const kind = place.kind ?? (known.uncertain ? 'open' : 'town');
    const colour = place.accent ? colours.accent : colours.words;
    return { place, at, mark: drawMark(at, kind, radius, colour) };
  });

  const obstacles: Obstacle[] = [
    ...insets.flatMap((inset) => inset.obstacles),
    ...routes.flatMap(({ line }) => line.filter(isThird).map((at) => pointObstacle(at, 5, 0.25))),
    // On a map of half the world rivers are hair-thin, and words may cross them.
    ...(projection.pixelsPerKm > 0.5 ? landscape.riverLines : []).flatMap((line) =>
      line.filter(isThird).map((at) => ({ ...pointObstacle(at, 3, 0.5), distance: 12 })),
    ),
    ...places.map(({ place, at }) => ({
      ...pointObstacle(at, radius, 1),
      owner: place.unnamed ? undefined : place.name,
    })),
  ];
  const scale = plan.scaleBar === false ? null : chooseScale(size[0], projection.pixelsPerKm);
  const legend = {
    size: Math.max(letterSize * 0.92, smallestLetters(size)),
    rows: plan.legend ?? [],
    scale,
  };
  const labels = [
    ...places
      .filter(({ place }) => !place.unnamed)
      .map(({ place, at }) =>
        place.apart
          ? distantLabel(pointOf(place.apart), at, place, letterSize, radius)
          : placeLabel(at, place, letterSize, radius),
      ),
    ...(plan.regions ?? []).map((it) => {
      const pointsTo = it.pointsTo && pointOf(it.pointsTo);
      return areaLabel(pointOf(it.near), it, letterSize, 'region', pointsTo);
    }),
    ...(plan.waters ?? []).map((it) => areaLabel(pointOf(it.near), it, letterSize, 'water')),
    ...(scale || plan.legend ? [legendLabel(size, legend, plan.scaleBar || undefined)] : []),
  ];
  const coast = new CellSums(isLand.map((x, y) => (isCoast(isLand, x, y) ? 1 : 0)));
  const land = new CellSums(isLand);
  const ground = { size, obstacles, coastIn: (box: Box) => coast.within(box) };
  const { spots, warnings } = settleLabels(labels, ground);
  const words = spots.map(({ boxes, draw }) => {
    const share = boxes.reduce((sum, box) => sum + land.share(box), 0) / boxes.length;
    return draw(share < 0.45 ? colours.seaHalo : colours.land);
  });

  return {
    landscape,
    warnings: [
      ...warnings,
      ...insets.flatMap((inset) => inset.warnings),
      ...findGeographicFaults({ ...plan, insets: [] }, landscape),
    ],
    content: `${await drawGround(
      plan,
      landscape,
      id,
      spots.flatMap(({ boxes }) => boxes),
    )}
${insets.map((inset) => inset.cone).join('')}
<g fill="none" stroke="${colours.paper}" stroke-opacity=".75" stroke-linejoin="round" stroke-linecap="round">${routes.map((route) => route.ground).join('')}</g>${routes.map((route) => route.ink).join('')}
${insets.map((inset) => inset.content).join('')}${places.map(({ mark }) => mark).join('')}
<g ${fontFamily} stroke-linejoin="round">${words.join('\n')}</g>`,
  };
}

const usualLetterSize = ([width]: Size) =>
  Math.round(width < 1300 ? (width / 1080) * 38 : (width / 1536) * 47);
/** On a phone a picture is 360 pixels wide; smaller letters can't be read there. */
const smallestLetters = ([width]: Size) => (width < 1300 ? 34 : 46);

const isThird = (_: unknown, index: number) => index % 3 === 0;

function pointObstacle([x, y]: Point, radius: number, weight: number): Obstacle {
  return { box: [x - radius, y - radius, x + radius, y + radius], weight };
}

function isCoast(isLand: Cells, x: number, y: number): boolean {
  const here = isLand.get(x, y);
  return here !== isLand.get(x - 1, y) || here !== isLand.get(x, y - 1);
}

/** The longest round distance that fills no more than a quarter of the map's width. */
function chooseScale(width: number, pixelsPerKm: number) {
  const lengths = [0.5, 1, 2, 5, 10, 20, 25, 50, 100, 200, 250, 500, 1000];
  const km = lengths.findLast((length) => length * pixelsPerKm <= width * 0.24) ?? 0.5;
  const words = km < 1 ? `${km * 1000} m` : `${km} km`;
  return { words, length: km * pixelsPerKm };
}

/** Sea, land, mountains, coasts, rivers and lakes. */
async function drawGround(
  plan: Omit<MapPlan, 'title'>,
  landscape: Landscape,
  id: string,
  words: readonly Box[],
): Promise<string> {
  const { size, areas = [] } = plan;
  const { projection, lakes } = landscape;
  const relief = await drawRelief(plan, landscape, words);
  const coast = (width: number, colour: string, opacity: number) =>
    `<use href="#${id}-land" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"/>`;

  return `<defs><path id="${id}-land" d="${landscape.land}"/><clipPath id="${id}-on-land"><use href="#${id}-land"/></clipPath><filter id="${id}-soft" x="0" y="0" width="100%" height="100%"><feGaussianBlur stdDeviation="2.2"/></filter></defs>
<path d="M0 0H${size[0]}V${size[1]}H0z" fill="${colours.sea}"/>
<g fill="none" stroke-linejoin="round">${[92, 72, 54, 38, 24, 12].map((width) => coast(width, '#fff', 0.1)).join('')}</g>
<g fill="${colours.land}"><use href="#${id}-land"/><path d="${landscape.islets}"/></g>
<g clip-path="url(#${id}-on-land)">${relief}${drawAreas(areas, projection, size, id)}<g fill="none" stroke-linejoin="round">${coast(9, colours.shade, 0.12)}</g></g>
<g fill="none" stroke="${colours.shore}" stroke-width="2.6" stroke-linejoin="round"><use href="#${id}-land"/><path d="${landscape.islets}"/></g>
<path d="${landscape.rivers}" fill="${colours.river}"/>
${lakes && drawLakes(lakes, id)}`;
}

function drawLakes(shores: string, id: string): string {
  const shallows = [30, 20, 10].map((width) => `<path d="${shores}" stroke-width="${width}"/>`);
  return `<clipPath id="${id}-lakes"><path d="${shores}"/></clipPath><path d="${shores}" fill="${colours.sea}"/><g clip-path="url(#${id}-lakes)" fill="none" stroke="#fff" stroke-opacity=".16">${shallows.join('')}</g><path d="${shores}" fill="none" stroke="${colours.shore}" stroke-width="2.6"/>`;
}

interface DrawnInset {
  content: string;
  /** The light that leads from a detail to its enlargement. */
  cone: string;
  obstacles: Obstacle[];
  warnings: string[];
}

async function drawInset(
  inset: InsetPlan,
  { projection }: Landscape,
  size: Size,
  id: string,
): Promise<DrawnInset> {
  const { at, size: insetSize, round, overview } = inset;
  const drawn = await drawMap(inset, id);
  const outline = round ? circle(insetSize[0] / 2) : rectangle(insetSize);
  const placed = outline.map(([x, y]): Point => [x + at[0], y + at[1]]);
  const within = drawn.landscape.projection;
  const line = (ring: Point[]) =>
    `<path d="${ringPath(ring)}" fill="none" stroke="${colours.lesserWords}" stroke-width="3"/>`;
  const frame = `<path d="${ringPath(outline)}" fill="none" stroke="${colours.paper}" stroke-width="12"/>${line(outline)}`;
  const obstacles: Obstacle[] = [{ box: boundingBox(placed), weight: 1, distance: 16 }];

  // An overview shows where the map lies, an enlargement where on the map it lies.
  const onOverview = rectangle(size).map((point) => within.toPoint(projection.placeAt(point)));
  const onMap = outline.map((point) => projection.toPoint(within.placeAt(point)));
  if (!overview) obstacles.push({ box: boundingBox(onMap), weight: 0.2 });
  return {
    cone: overview
      ? ''
      : `<path d="${ringPath(convexHull([...onMap, ...placed]))}" fill="${colours.paper}" fill-opacity=".3"/>`,
    content: `${overview ? '' : line(onMap)}<clipPath id="${id}-inset"><path d="${ringPath(outline)}"/></clipPath><g transform="translate(${short(at[0])} ${short(at[1])})"><g clip-path="url(#${id}-inset)">${drawn.content}${overview ? line(onOverview) : ''}</g>${frame}</g>`,
    obstacles,
    warnings: drawn.warnings,
  };
}

const rectangle = ([width, height]: Size): Point[] => [
  [0, 0],
  [width, 0],
  [width, height],
  [0, height],
];

function circle(radius: number): Point[] {
  return Array.from({ length: 96 }, (_, index): Point => {
    const angle = (index * Math.PI) / 48;
    return [radius + radius * Math.cos(angle), radius + radius * Math.sin(angle)];
  });
}
