import {
  type Box,
  between,
  curveThrough,
  distance,
  isInside,
  type Point,
  type Size,
} from '../geometry.ts';
import { type LetterStyle, spacedWord, writeText } from '../lettering.ts';
import { noise } from '../noise.ts';
import type { Drawing } from '../picture.ts';
import { fontFamily, linePath, ringPath, short, svgDocument } from '../svg.ts';
import { mapColours as colours } from './colours.ts';
import { drawRim } from './draw-map.ts';
import { type Coordinates, readLine } from './earth.ts';
import { groundHeight, kidron, pixelsPerKm, surveyGround, toPoint } from './jerusalem-ground.ts';
import { drawLegend, drawMark } from './marks.ts';
import { shadeRelief } from './relief.ts';

const size: Size = [1440, 1080];
const [width, height] = size;
/** Above this line the map, below it the cut through city, valley and mountain. */
const mapHeight = 764;
const letterSize = 45;

/** The wall as far as it is known, from the north-west corner of the temple precinct round the city. */
const cityWall = readLine(`
  31.7808,35.2334 31.7818,35.2306 31.7797,35.2299 31.7772,35.2296 31.7771,35.2278 31.7742,35.2273
  31.7713,35.2279 31.7701,35.2300 31.7699,35.2333 31.7699,35.2357 31.7722,35.2366 31.7747,35.2371
  31.7760,35.2373`).map(toPoint);
const precinct = readLine('31.7808,35.2334 31.7811,35.2367 31.7760,35.2373 31.7757,35.2344').map(
  toPoint,
);
const city = [...cityWall, ...precinct.slice(3), ...precinct.slice(0, 1)];

const sanctuary = toPoint([31.7781, 35.2354]);
const mountOfOlives = toPoint([31.7782, 35.2446]);
const gethsemane = toPoint([31.7794, 35.2399]);
const bethphage = toPoint([31.7783, 35.2505]);
const bethany = toPoint([31.7714, 35.2567]);

/** City, Kidron valley and Mount of Olives from above, with the heights below at the same x. */
export function drawJerusalem(): Drawing {
  const svg = svgDocument(
    size,
    'Jerusalem, Kidrontal und Ölberg',
    `<defs><clipPath id="map"><path d="M0 0H${width}V${mapHeight}H0z"/></clipPath><filter id="soft" x="0" y="0" width="100%" height="100%"><feGaussianBlur stdDeviation="4"/></filter><filter id="softer" x="0" y="0" width="100%" height="100%"><feGaussianBlur stdDeviation="12"/></filter></defs>
<path d="M0 0H${width}V${height}H0z" fill="${colours.paper}"/>
<g clip-path="url(#map)">${drawGround()}
<path d="${linePath(curveThrough(kidron.map(toPoint)))}" fill="none" stroke="${colours.river}" stroke-width="6" stroke-dasharray="22 9"/>
${drawTrees(oliveTrees())}${drawCity()}${drawPrecinct()}</g>
${drawCut()}${drawMarks()}
<g ${fontFamily} stroke-linejoin="round">${drawNames()}</g>${drawRim(size)}`,
  );
  return { svg, warnings: [] };
}

function drawGround(): string {
  const levels = [6.3, 6.6, 6.9, 7.2, 7.5, 7.8, 8.05];
  const relief = shadeRelief(surveyGround([width, mapHeight]), levels);
  const tones = (paths: string[], colour: string, opacity: number) =>
    `<g fill="${colour}" fill-opacity="${opacity}">${paths.map((path) => `<path d="${path}"/>`).join('')}</g>`;
  return `<path d="M0 0H${width}V${mapHeight}H0z" fill="#e4dfbd"/><g filter="url(#softer)">${tones(relief.heights, '#f3dfb4', 0.24)}</g><g filter="url(#soft)">${tones(relief.lightSlopes, colours.light, 0.26)}${tones(relief.darkSlopes, colours.shade, 0.085)}</g>`;
}

/** Houses stand askew and close together; all roofs of a colour share one path, so do all shadows. */
function drawCity(): string {
  const roofs = ['', ''];
  let shadows = '';
  for (let y = 110; y < mapHeight; y += 21) {
    for (let x = 60; x < 560; x += 23) {
      const middle: Point = [x + 4 * noise(x / 40, y / 37), y + 4 * noise(x / 37 + 40, y / 40)];
      const angle = 0.12 + 0.5 * noise(x / 160, y / 160);
      const half: Size = [9 + 2.2 * noise(x / 3, y / 5), 8 + 2.2 * noise(x / 5, y / 3)];
      const isInCity = block(middle, half, angle, 1.5).every(
        (corner) => isInside(corner, city) && !isInside(corner, precinct),
      );
      if (!isInCity) continue;
      const colour = (x * 7 + y * 3) % 5 < 2 ? 1 : 0;
      roofs[colour] += ringPath(block(middle, half, angle), 1);
      shadows += ringPath(block([middle[0] + 3.5, middle[1] + 3.5], half, angle), 1);
    }
  }
  return `<path d="${ringPath(city, 1)}" fill="#eedcb6" fill-opacity=".75"/><path d="${shadows}" fill="${colours.shade}" fill-opacity=".38"/><path d="${roofs[0]}" fill="#f4e6c8"/><path d="${roofs[1]}" fill="#e2c596"/>
<path d="${linePath(cityWall, 1)}" fill="none" stroke="${colours.shade}" stroke-width="7" stroke-linejoin="round" stroke-dasharray="20 7"/>`;
}

function block([x, y]: Point, [halfWidth, halfDepth]: Size, angle: number, scale = 1): Point[] {
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  const corners: Point[] = [
    [-halfWidth, -halfDepth],
    [halfWidth, -halfDepth],
    [halfWidth, halfDepth],
    [-halfWidth, halfDepth],
  ];
  return corners.map(([u, v]) => [x + u * cos - v * sin, y + u * sin + v * cos]);
}

function drawPrecinct(): string {
  const centre = precinct.reduce<Point>((sum, [x, y]) => [sum[0] + x / 4, sum[1] + y / 4], [0, 0]);
  const court = precinct.map((corner) => between(corner, centre, 0.13));
  const outline = ringPath(precinct, 1);
  const part = (dx: number, dy: number, w: number, h: number) =>
    `M${short(sanctuary[0] + dx, 1)} ${short(sanctuary[1] + dy, 1)}h${w}v${h}h${-w}z`;
  return `<path d="${outline}" transform="translate(9 9)" fill="${colours.shade}" fill-opacity=".4"/><path d="${outline}" fill="#e9d3a8" stroke="${colours.accent}" stroke-width="5" stroke-linejoin="round"/><path d="${ringPath(court, 1)}" fill="#f6e9cc" stroke="#b98f5c" stroke-width="2"/>
<path d="${part(-34, -21, 72, 42)}" fill="#e3c694" stroke="#b98f5c" stroke-width="2"/><path d="${part(-24, -7, 36, 26)}" fill="${colours.shade}" fill-opacity=".45"/><path d="${part(-28, -12, 36, 24)}" fill="${colours.accent}"/><path d="${part(-28, -12, 36, 9)}" fill="#c25a3e"/>`;
}

/** Olive trees on the slopes above 700 m, closest together in the garden, none below a word. */
function oliveTrees(): Point[] {
  const words: Box[] = [
    [gethsemane[0] + 4, gethsemane[1] - 112, gethsemane[0] + 434, gethsemane[1] + 4],
    [mountOfOlives[0] - 34, mountOfOlives[1] - 28, mountOfOlives[0] + 210, mountOfOlives[1] + 78],
    [bethphage[0] - 24, mountOfOlives[1] - 30, bethphage[0] + 210, mountOfOlives[1] + 34],
    [500, 400, 574, 700],
  ];
  const trees: Point[] = [];
  for (let y = 24; y < mapHeight - 12; y += 17) {
    for (let x = 540; x < 1000; x += 19) {
      const tree: Point = [x + 11 * noise(x / 11, y / 13), y + 11 * noise(x / 13 + 5, y / 11)];
      const isBelowWord = words.some(
        ([left, top, right, bottom]) =>
          tree[0] > left && tree[0] < right && tree[1] > top && tree[1] < bottom,
      );
      const isInGarden = distance(tree, gethsemane) < 56;
      const isInGrove = groundHeight(tree) > 700 && noise(x / 75, y / 62) > 0.2;
      if (!isBelowWord && (isInGarden || isInGrove)) trees.push(tree);
    }
  }
  return trees;
}

/** A line without length but with round ends is a dot. */
function drawTrees(trees: readonly Point[]): string {
  const dots = trees.map(([x, y]) => `M${short(x, 1)} ${short(y, 1)}h0`).join('');
  return `<g fill="none" stroke-linecap="round"><path d="${dots}" transform="translate(3 3)" stroke="${colours.shade}" stroke-opacity=".3" stroke-width="12"/><path d="${dots}" stroke="#8b8f62" stroke-width="11.5"/><path d="${dots}" transform="translate(-1.6 -1.6)" stroke="#a3a578" stroke-width="6"/></g>`;
}

/** The cut follows this line through the city, over the mountain and down to Bethany. */
const cutLine = readLine(`
  31.7780,35.2232 31.7780,35.2446 31.7785,35.2505 31.7714,35.2567 31.7700,35.2670`).map(toPoint);

/** The ground in the cut at this x; heights are stretched. */
function cutPoint(x: number): Point {
  const next = Math.max(
    1,
    cutLine.findIndex((point) => point[0] > x),
  );
  const [from, to] = [cutLine[next - 1], cutLine[next]];
  if (!from || !to) return [x, height];
  const [, y] = between(from, to, (x - from[0]) / (to[0] - from[0]));
  return [x, height - 40 - (groundHeight([x, y]) - 600) * 0.86];
}

function drawCut(): string {
  const surface = Array.from({ length: width / 12 + 1 }, (_, index) => cutPoint(index * 12));
  const layer = (depth: number, waves: number) =>
    `${linePath(surface.map(([x, y]): Point => [x, y + depth + (depth && 7 * noise(x / 100, waves))]))}V${height}H0z`;
  const [x, y] = cutPoint(sanctuary[0]).map((value) => short(value, 1)) as [number, number];
  const trees = [-120, -96, -66, -40, 44, 78, 104, 150].map((away): Point => {
    const [treeX, ground] = cutPoint(mountOfOlives[0] + away);
    return [treeX, ground - 9];
  });
  const houses = [-30, -4, 22].map((away, index) => {
    const [houseX, ground] = cutPoint(bethany[0] + away);
    const tall = 20 + (index % 2) * 7;
    return `M${short(houseX, 1)} ${short(ground + 3, 1)}v${-tall}h22v${tall + 4}z`;
  });
  const outline = `stroke="${colours.shade}" stroke-width="3" stroke-linejoin="round"`;
  return `<path d="M18 ${mapHeight}H${width - 18}" stroke="${colours.lesserWords}" stroke-width="2"/>
<path d="${layer(0, 0)}" fill="#dcc193"/><path d="${layer(26, 2)}" fill="#cfae7c"/><path d="${layer(62, 5)}" fill="#c19c69"/><path d="${linePath(surface)}" fill="none" stroke="${colours.shade}" stroke-width="5"/>
<path d="M${x - 56} ${y + 12}v-24h112v30z" fill="#ecd8b0" ${outline}/><path d="M${x - 20} ${y - 13}v-40h34v40z" fill="${colours.accent}"/><path d="M${x + 3} ${y - 13}v-40h11v40z" fill="#7c2815"/>
${drawTrees(trees)}<path d="${houses.join('')}" fill="#f4e6c8" ${outline}/>`;
}

const drawMarks = () =>
  [
    drawMark(mountOfOlives, 'peak', 14),
    drawMark(gethsemane, 'open', 12),
    drawMark(bethphage, 'open', 12),
    drawMark(bethany, 'town', 12),
  ].join('');

function drawNames(): string {
  const write = (at: Point, text: string, style: Partial<LetterStyle> = {}, halo = colours.land) =>
    writeText(at, text, { size: letterSize, ...style }, halo);
  const besides = ([x, y]: Point, dx: number, dy: number): Point => [x + dx, y + dy];
  const onMap = (latitude: number, longitude: number) =>
    toPoint([latitude, longitude] as Coordinates);
  const middle = { anchor: 'middle' } as const;
  const valley = spacedWord([536, 548], 'Kidrontal', {
    size: letterSize,
    gap: 0.1,
    turn: -72,
    colour: colours.waterNames,
    italic: true,
  });
  const valleyFloor = cutPoint(onMap(0, 35.2389)[0]);
  const scale = { words: '500 m', length: pixelsPerKm / 2 };
  return [
    valley.draw(colours.land),
    write(onMap(31.7735, 35.2322), 'Jerusalem', { ...middle, bold: true }, '#f8eed7'),
    write(besides(sanctuary, -36, -158), 'Tempelbezirk', { ...middle, colour: colours.accent }),
    write(besides(mountOfOlives, 4, 62), 'Ölberg', { bold: true }),
    write(besides(gethsemane, 24, -60), 'Gethsemane'),
    write(besides(gethsemane, 24, -14), '(überlieferter Ort)', { colour: colours.lesserWords }),
    write(besides(bethphage, 26, 16), 'Betfage'),
    write(besides(bethany, 26, 16), 'Bethanien'),
    write(besides(cutPoint(sanctuary[0]), -6, -70), '740 m', middle, colours.paper),
    write(besides(valleyFloor, 8, 62), '690 m', middle, '#d6b985'),
    write(besides(cutPoint(mountOfOlives[0]), 0, -28), '810 m', middle, colours.paper),
    drawLegend(
      [width - 34 - scale.length, mapHeight - 90],
      { size: letterSize, rows: [], scale },
      colours.land,
    ),
  ].join('\n');
}
