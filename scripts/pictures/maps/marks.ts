import { between, curveThrough, distance, type Point } from '../geometry.ts';
import { textWidth, writeText } from '../lettering.ts';
import { linePath, short } from '../svg.ts';
import { mapColours as colours } from './colours.ts';
import type { LegendRow, MarkKind } from './plan.ts';

export function drawMark([x, y]: Point, kind: MarkKind, radius: number, colour = colours.words) {
  const at = `cx="${short(x)}" cy="${short(y)}"`;
  const r = short(radius);
  const ground = `<circle ${at} r="${short(radius + 4)}" fill="${colours.paper}" fill-opacity=".9"/>`;
  switch (kind) {
    case 'open':
      return `${ground}<circle ${at} r="${short(radius - 1.5)}" fill="${colours.paper}" stroke="${colour}" stroke-width="4"/>`;
    case 'city':
      return `${ground}<circle ${at} r="${short(radius + 1)}" fill="${colours.paper}" stroke="${colour}" stroke-width="3.5"/><circle ${at} r="${short(radius - 4)}" fill="${colour}"/>`;
    case 'peak': {
      const [left, right] = [short(x - radius * 1.4), short(x + radius * 1.4)];
      return `<path d="M${left} ${short(y + radius)}L${short(x)} ${short(y - radius * 1.3)}L${right} ${short(y + radius)}z" fill="${colour}" stroke="${colours.paper}" stroke-width="4" stroke-linejoin="round" paint-order="stroke"/>`;
    }
    case 'town':
      return `${ground}<circle ${at} r="${r}" fill="${colour}"/>`;
  }
}

export interface Arrow {
  /** Points some pixels apart, for those who keep out of its way. */
  line: Point[];
  /** Paper below it, which lifts it off the map. */
  ground: string;
  ink: string;
}

export interface ArrowStyle {
  width: number;
  dashed?: boolean;
  head: boolean;
  headAt?: number;
  /** Pixels left free at both ends, for the marks. */
  gaps: [number, number];
}

export function drawArrow(route: readonly Point[], style: ArrowStyle): Arrow {
  const { width, dashed, head, headAt, gaps } = style;
  const headLength = width * 3.6;
  const line = leaveOut(leaveOut(curveThrough(route), gaps[0]).toReversed(), gaps[1]).toReversed();
  const body = head ? leaveOut(line.toReversed(), headLength * 0.8).toReversed() : line;

  const heads: string[] = [];
  if (headAt) {
    const index = Math.floor(line.length * headAt);
    const [tip, before] = [line[index], line[Math.max(0, index - 4)]];
    if (tip && before) heads.push(headPath(before, tip, headLength));
  }
  const [neck, tip] = [body.at(-1), line.at(-1)];
  if (head && neck && tip) heads.push(headPath(neck, tip, headLength));

  const [stroke, space] = [width * 2.6, width * 2.1];
  const dashes = dashed ? ` stroke-dasharray="${short(stroke)} ${short(space)}"` : '';
  const groundDashes = dashed
    ? ` stroke-dasharray="${short(stroke + 7)} ${short(space - 7)}" stroke-dashoffset="3.5" stroke-linecap="butt"`
    : '';
  const path = linePath(body);
  return {
    line,
    ground: `<path d="${path}" stroke-width="${short(width + 7)}"${groundDashes}/><path d="${heads.join('')}" stroke-width="7"/>`,
    ink: `<path d="${path}" fill="none" stroke="${colours.accent}" stroke-width="${short(width)}"${dashes} stroke-linecap="${dashed ? 'butt' : 'round'}"/><path d="${heads.join('')}" fill="${colours.accent}"/>`,
  };
}

function leaveOut(line: Point[], length: number): Point[] {
  const [start] = line;
  if (!start) return line;
  const index = line.findIndex((point) => distance(point, start) >= length);
  return index < 0 ? line.slice(-2) : line.slice(Math.min(index, line.length - 2));
}

/** A path of its own: not every viewer gives a `marker` the colour of its line. */
function headPath(from: Point, tip: Point, length: number): string {
  const away = distance(from, tip) || 1;
  const [dx, dy] = [((tip[0] - from[0]) / away) * length, ((tip[1] - from[1]) / away) * length];
  const corner = (back: number, aside: number) =>
    `${short(tip[0] - dx * back - dy * aside)} ${short(tip[1] - dy * back + dx * aside)}`;
  return `M${corner(0, 0)}L${corner(1.08, 0.46)}L${corner(0.8, 0)}L${corner(1.08, -0.46)}z`;
}

/** A line between two places that bends a little to the left. */
export function bow(from: Point, to: Point, bend: number): Point[] {
  const [x, y] = between(from, to, 0.5);
  return [from, [x + (to[1] - from[1]) * bend, y - (to[0] - from[0]) * bend], to];
}

export interface LegendStyle {
  size: number;
  rows: LegendRow[];
  /** What the bar stands for, such as "25 km", and its length in pixels; null without one. */
  scale: { words: string; length: number } | null;
}

const rowHeight = 1.4;
const rowsHeight = (rows: LegendRow[]) => rows.length && rows.length * rowHeight + 0.3;

export function legendSize({ size, rows, scale }: LegendStyle): [width: number, height: number] {
  const widths = rows.map(([, meaning]) => textWidth(meaning, size) + size * 1.9);
  return [
    Math.max(scale ? scale.length + 12 : 0, ...widths),
    size * (rowsHeight(rows) + (scale ? 1.5 : 0.1)),
  ];
}

export function drawLegend([x, y]: Point, { size, rows, scale }: LegendStyle, halo: string) {
  const words = { size, colour: colours.lesserWords };
  const lines = rows.map(([sign, meaning], index) => {
    const middle = y + size * (0.6 + index * rowHeight);
    const at: Point = [x + size * 1.85, middle + size * 0.34];
    return drawSign(sign, [x, middle], size) + writeText(at, meaning, words, halo);
  });
  if (!scale) return lines.join('');
  const top = short(y + size * (rowsHeight(rows) + 1.05));
  const [height, quarter] = [short(size * 0.24), short(scale.length / 4)];
  const left = short(x);
  const dark = (start: number) => `M${short(start)} ${top}h${quarter}v${height}h${-quarter}z`;
  return `${lines.join('')}<g stroke="${colours.lesserWords}" stroke-width="2.4"><path d="M${left} ${top}h${short(scale.length)}v${height}H${left}z" fill="${colours.paper}"/><path d="${dark(x)}${dark(x + scale.length / 2)}" fill="${colours.lesserWords}"/></g>${writeText([x, top - size * 0.38], scale.words, words, halo)}`;
}

function drawSign(sign: LegendRow[0], [x, y]: Point, size: number): string {
  if (sign === 'dashed')
    return `<path d="M${short(x)} ${short(y)}h${short(size * 1.5)}" stroke="${colours.accent}" stroke-width="7" stroke-dasharray="16 10"/>`;
  if (sign.startsWith('#'))
    return `<rect x="${short(x)}" y="${short(y - size * 0.38)}" width="${short(size * 1.4)}" height="${short(size * 0.76)}" rx="5" fill="${sign}" fill-opacity=".45" stroke="${sign}" stroke-width="2.5"/>`;
  return drawMark([x + size * 0.7, y], sign as MarkKind, size * 0.27);
}
