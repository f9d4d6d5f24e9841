import { type Box, between, boundingBox, distance, type Point } from '../geometry.ts';
import { type SpacedStyle, spacedWord, textWidth, writeText } from '../lettering.ts';
import { short } from '../svg.ts';
import { mapColours as colours } from './colours.ts';
import { drawLegend, type LegendStyle, legendSize } from './marks.ts';
import type { Label, Spot } from './placement.ts';
import type { Corner, NameOnMap, PlaceOnMap, Side } from './plan.ts';

/** In the order of preference: how far right and down of its mark a name stands. */
const sides: [Side, number, number][] = [
  ['E', 1, 0],
  ['W', -1, 0],
  ['N', 0, -1],
  ['S', 0, 1],
  ['NE', 0.75, -0.8],
  ['SE', 0.75, 0.8],
  ['NW', -0.75, -0.8],
  ['SW', -0.75, 0.8],
];
const mustNot = 500;

/** The name of a place, on any side of its mark. */
export function placeLabel([x, y]: Point, place: PlaceOnMap, size: number, radius: number): Label {
  const bold = place.bold ?? place.accent;
  const width = textWidth(place.name, size, bold);
  const spots = sides.flatMap(([side, right, down], rank) =>
    [0, 0.4].map((farther): Spot => {
      const reach = radius + size * (0.22 + farther);
      const left = x + reach * right - (right > 0 ? 0 : right < 0 ? width : width / 2);
      const foot =
        down === 0
          ? y + size * 0.34
          : down < 0
            ? y - reach * (right ? 0.75 : 1)
            : y + (reach + size * 0.64) * (right ? 0.92 : 1);
      // A wider font grows away from the mark.
      const anchor = right > 0 ? 'start' : right < 0 ? 'end' : 'middle';
      const style = {
        size,
        bold,
        anchor,
        colour: place.accent ? colours.accent : colours.words,
      } as const;
      return {
        cost: rank * 0.9 + farther * 14 + (place.side && place.side !== side ? mustNot : 0),
        boxes: [[left, foot - size * 0.76, left + width, foot + size * 0.22]],
        margin: 26,
        draw: (halo) => writeText([x + reach * right, foot], place.name, style, halo),
      };
    }),
  );
  return { name: place.name, spots, coast: 1 };
}

/** A name that stands apart from its place, with a line to the mark. */
export function distantLabel(
  at: Point,
  mark: Point,
  place: PlaceOnMap,
  size: number,
  radius: number,
): Label {
  const bold = place.bold ?? place.accent;
  const width = textWidth(place.name, size, bold);
  const colour = place.accent ? colours.accent : colours.words;
  const spots = nearby.flatMap((right) =>
    nearby.map((down): Spot => {
      const [x, y] = [at[0] + right * size * 0.4, at[1] + down * size * 0.4];
      const box: Box = [x - width / 2, y - size * 0.45, x + width / 2, y + size * 0.45];
      const style = { size, bold, anchor: 'middle', colour } as const;
      return {
        cost: right ** 2 + down ** 2,
        boxes: [box],
        margin: 30,
        draw: (halo) =>
          leader(box, mark, colour, radius + 4) +
          writeText([x, y + size * 0.34], place.name, style, halo),
      };
    }),
  );
  return { name: place.name, spots, coast: 2 };
}

const nearby = [-4, -3, -2, -1, 0, 1, 2, 3, 4];

/** A thin line from the side of a word that faces the place it names. */
function leader(box: Box, target: Point, colour: string, gap = 0): string {
  const [left, top, right, bottom] = box;
  const middle = (top + bottom) / 2;
  const from: Point =
    target[0] > right + 8
      ? [right + 8, middle]
      : target[0] < left - 8
        ? [left - 8, middle]
        : [Math.min(right, Math.max(left, target[0])), target[1] > middle ? bottom + 4 : top - 4];
  const to = between(target, from, gap / distance(target, from));
  const line = `M${from.map((value) => short(value)).join(' ')}L${to.map((value) => short(value)).join(' ')}`;
  return `<path d="${line}" stroke="${colours.paper}" stroke-width="7" stroke-opacity=".7"/><path d="${line}" stroke="${colour}" stroke-width="2.6"/>`;
}

/** Spaced capitals for regions, italics for waters; they may stand anywhere near their place. */
export function areaLabel(
  at: Point,
  name: NameOnMap,
  size: number,
  kind: 'region' | 'water',
  pointsTo?: Point,
): Label {
  const isRegion = kind === 'region';
  const capitals = isRegion && name.capitals !== false;
  const usual = isRegion ? colours.regionNames : colours.waterNames;
  const colour = name.accent ? colours.accent : usual;
  const style: SpacedStyle = {
    size: name.size ?? Math.round(isRegion ? size * 1.05 : size),
    gap: name.gap ?? (capitals ? 0.5 : 0.08),
    colour,
    italic: !isRegion,
    turn: name.turn,
    bend: name.bend,
  };
  const text = capitals ? name.name.toUpperCase() : name.name;
  const step = size * 0.5 * (name.freedom ?? 1);
  const spots = nearby.flatMap((right) =>
    nearby.flatMap((down) =>
      (capitals ? [0, 0.15, 0.3] : [0]).map((tighter): Spot => {
        const gap = Math.max(Math.min(0.12, style.gap), style.gap - tighter);
        const middle: Point = [at[0] + right * step, at[1] + down * step];
        const word = spacedWord(middle, text, { ...style, gap });
        const line = pointsTo ? leader(boundingBox(corners(word.boxes)), pointsTo, colour) : '';
        return {
          cost: (right ** 2 + down ** 2) * 0.6 + tighter * 20,
          boxes: word.boxes,
          margin: 30,
          draw: (halo) => line + word.draw(halo),
        };
      }),
    ),
  );
  return { name: name.name, spots, coast: name.coast ?? (isRegion ? 1.3 : 1) };
}

const corners = (boxes: Box[]) =>
  boxes.flatMap(([left, top, right, bottom]): Point[] => [
    [left, top],
    [right, bottom],
  ]);

/** Scale bar and legend, in the emptiest corner. */
export function legendLabel([width, height]: Point, style: LegendStyle, only?: Corner): Label {
  const [boxWidth, boxHeight] = legendSize(style);
  const edge = 36;
  const choices: Corner[] = ['SW', 'SE', 'NW', 'NE'];
  const spots = choices.flatMap((corner) =>
    [0, 60, 120].map((farther): Spot => {
      const x = corner.endsWith('E') ? width - boxWidth - edge : edge;
      const y = corner.startsWith('N') ? edge + farther : height - boxHeight - edge - farther;
      const box: Box = [x, y, x + boxWidth, y + boxHeight];
      return {
        cost: farther / 20 + (only && only !== corner ? mustNot : 0),
        boxes: [box],
        margin: 30,
        draw: (halo) => drawLegend([x, y], style, halo),
      };
    }),
  );
  return { name: 'legend', spots, coast: 0.8 };
}
