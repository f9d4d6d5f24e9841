import type { Box, Point } from './geometry.ts';
import { colours, escapeText, short } from './svg.ts';

export interface LetterStyle {
  size: number;
  colour?: string;
  italic?: boolean;
  bold?: boolean;
  /** The side of the word that stays in place when a device's font is wider. */
  anchor?: 'start' | 'middle' | 'end';
}

/** Advance widths of DejaVu Serif in hundredths of the size: the widest font a device may take. */
const letters = ' ABCDEFGHIJKLMNOPQRSTUVWXYZÄÖÜabcdefghijklmnopqrstuvwxyzäöüß0123456789().,-–';
const widths =
  '32 72 73 77 80 73 69 80 87 40 40 75 66 102 88 82 67 82 75 69 67 84 72 103 71 66 69 72 82 84 60 64 56 64 59 37 64 64 32 31 61 32 95 64 60 64 64 48 51 40 64 56 86 56 56 53 60 60 64 67 64 64 64 64 64 64 64 64 64 64 39 39 32 32 34 50';
const widthOf = new Map([...letters].map((letter, i) => [letter, Number(widths.split(' ')[i])]));

export function textWidth(text: string, size: number, bold = false): number {
  const hundredths = [...text].reduce((sum, letter) => sum + (widthOf.get(letter) ?? 64), 0);
  return (hundredths * size * (bold ? 1.17 : 1)) / 100;
}

/**
 * A word on the map. Two halos in the colour of the ground, a wide faint one and a narrow firm one,
 * let it melt into the map; a single firm one looks like a sticker.
 */
export function writeText(at: Point, text: string, style: LetterStyle, halo: string): string {
  const { size, colour = colours.words } = style;
  const place = `x="${short(at[0])}" y="${short(at[1])}"`;
  return `<g ${fontAttributes(style)}><text ${place} fill="none" stroke="${halo}" stroke-width="${short(size * 0.36)}" stroke-opacity=".5">${escapeText(text)}</text><text ${place} fill="${colour}" stroke="${halo}" stroke-width="${short(size * 0.15)}" paint-order="stroke">${escapeText(text)}</text></g>`;
}

function fontAttributes({ size, anchor = 'start', italic, bold }: LetterStyle): string {
  return [
    `font-size="${size}"`,
    anchor !== 'start' && `text-anchor="${anchor}"`,
    italic && 'font-style="italic"',
    bold && 'font-weight="bold"',
  ]
    .filter(Boolean)
    .join(' ');
}

export interface SpacedStyle extends LetterStyle {
  /** Free space between two letters, as a share of the size. */
  gap: number;
  /** Degrees by which the whole word is turned. */
  turn?: number;
  /** Angle in radians of the arc on which the letters stand. */
  bend?: number;
}

export interface SpacedWord {
  /** A box round each letter. */
  boxes: Box[];
  draw(halo: string): string;
}

/** The name of a region or a water, one or more lines round their middle. */
export function spacedWord(middle: Point, text: string, style: SpacedStyle): SpacedWord {
  const lines = text.split('\n');
  const words = lines.map((line, index) => {
    const down = (index - (lines.length - 1) / 2) * style.size * 1.08;
    return spacedLine([middle[0], middle[1] + down], line, style);
  });
  return {
    boxes: words.flatMap((word) => word.boxes),
    draw: (halo) => words.map((word) => word.draw(halo)).join(''),
  };
}

/** Each letter is centred on its own place, so that the word is equally long in every font. */
function spacedLine([x, y]: Point, text: string, style: SpacedStyle): SpacedWord {
  const { size, gap, turn = 0, bend = 0, colour = colours.words } = style;
  const widths = [...text].map((letter) => textWidth(letter, size) * 0.93 + gap * size);
  const length = widths.reduce((sum, width) => sum + width, 0) - gap * size;
  const radius = bend ? length / bend : 0;
  let start = -length / 2;
  const places = widths.map((width) => {
    const along = start + (width - gap * size) / 2;
    start += width;
    const angle = radius ? along / radius : 0;
    return {
      dx: radius ? radius * Math.sin(angle) : along,
      dy: radius ? radius * (1 - Math.cos(angle)) : 0,
      degrees: (angle * 180) / Math.PI,
      half: width / 2,
    };
  });

  const xs = places.map((place) => short(x + place.dx)).join(' ');
  const ys = places.map((place) => short(y + place.dy + size * 0.35));
  const rotation = bend ? ` rotate="${places.map((place) => short(place.degrees)).join(' ')}"` : '';
  const at = `x="${xs}" y="${bend ? ys.join(' ') : short(y + size * 0.35)}"${rotation}`;
  // A steep word is turned as a whole: "rotate" would turn each letter about its left foot.
  const turned = turn ? ` transform="rotate(${turn} ${short(x)} ${short(y)})"` : '';
  const radians = (turn * Math.PI) / 180;
  return {
    boxes: places
      .filter((_, index) => text[index] !== ' ')
      .map(({ dx, dy, half }) => {
        const cx = x + dx * Math.cos(radians) - dy * Math.sin(radians);
        const cy = y + dx * Math.sin(radians) + dy * Math.cos(radians);
        return [cx - half, cy - size * 0.42, cx + half, cy + size * 0.42];
      }),
    draw: (halo) =>
      `<g ${fontAttributes({ ...style, anchor: 'middle' })}${turned}><text ${at} fill="none" stroke="${halo}" stroke-width="${short(size * 0.3)}" stroke-opacity=".55">${escapeText(text)}</text><text ${at} fill="${colour}">${escapeText(text)}</text></g>`,
  };
}
