import { distance, edges, type Point, type Size, thinLine } from './geometry.ts';

/** Colours that all pictures share. */
export const colours = {
  paper: '#f7f1e6',
  words: '#3d3022',
  lesserWords: '#63574a',
  accent: '#a2361f',
};

/** Fonts that every device has one of; a picture can't bring its own. */
export const fontFamily = `font-family="Georgia,'DejaVu Serif',serif"`;

export function svgDocument([width, height]: Size, title: string, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><title>${escapeText(title)}</title>
${content}
</svg>
`;
}

export const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** A number as short as the picture allows; tenths of a pixel can't be told apart from it. */
export const short = (value: number, steps = 10) => Math.round(value * steps) / steps;

const writePoint = (point: Point, steps?: number) =>
  point.map((value) => short(value, steps)).join(' ');

/** Straight lines from point to point. */
export const linePath = (line: readonly Point[], steps?: number) =>
  `M${thinLine(line, 0.4)
    .map((point) => writePoint(point, steps))
    .join('L')}`;

export const ringPath = (ring: readonly Point[], steps?: number) =>
  `M${ring.map((point) => writePoint(point, steps)).join('L')}z`;

/**
 * A soft closed line round the corners of a ring. A curve after `t` mirrors the corner before it
 * exactly onto the next one, so that two numbers a corner are enough. Whole pixels (one step) do
 * for what is blurred anyway.
 */
export function smoothPath(ring: readonly Point[], steps = 10): string {
  if (ring.length < 3) return '';
  const middles = edges(ring).map(
    ([a, b]): Point => [short((a[0] + b[0]) / 2, steps), short((a[1] + b[1]) / 2, steps)],
  );
  let from = middles.at(-1) ?? [0, 0];
  let bend: Point | null = null;
  let path = `M${from.join(' ')}`;
  for (const [index, corner] of ring.entries()) {
    const to = middles[index] ?? from;
    const mirrored: Point | null = bend && [2 * from[0] - bend[0], 2 * from[1] - bend[1]];
    const step = offset(from, to, steps);
    // Rounding adds up: where the mirrored corner has wandered off, it is named again.
    if (mirrored && distance(mirrored, corner) < 1 / steps ** 0.6) {
      bend = mirrored;
      path += `t${step}`;
    } else {
      bend = [
        from[0] + short(corner[0] - from[0], steps),
        from[1] + short(corner[1] - from[1], steps),
      ];
      path += `q${offset(from, corner, steps)}${step.startsWith('-') ? '' : ' '}${step}`;
    }
    from = to;
  }
  return `${path}z`;
}

function offset(from: Point, to: Point, steps: number): string {
  const [dx, dy] = [short(to[0] - from[0], steps), short(to[1] - from[1], steps)];
  return `${dx}${dy < 0 ? '' : ' '}${dy}`;
}
