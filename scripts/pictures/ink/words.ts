import type { Point } from '../geometry.ts';
import { textWidth } from '../lettering.ts';
import { escapeText } from '../svg.ts';
import type { Lens } from './camera.ts';
import type { Scene, Word } from './scene.ts';
import { ink } from './sheet.ts';

export function writeWords({ words = [], pen }: Scene, lens: Lens): string {
  const colour = pen?.words ?? ink;
  return words
    .map((word) => {
      const { text, at, size = 46, centred } = word;
      const anchor = centred ? ' text-anchor="middle"' : '';
      const pointer = word.to ? pointerTo(lens.project(word.to), word, colour) : '';
      return `${pointer}<text x="${at[0]}" y="${at[1]}" font-size="${size}"${anchor} fill="${colour}">${escapeText(text)}</text>\n`;
    })
    .join('');
}

/** A slightly bent line from the side of the word that looks at the thing. */
function pointerTo([x, y]: Point, { text, at, size = 46 }: Word, colour: string): string {
  const width = textWidth(text, size);
  const [left, baseline] = at;
  const beside = Math.abs(x - left - width / 2) > width * 0.62;
  const [startX, startY] = beside
    ? [x > left + width / 2 ? left + width + 14 : left - 14, baseline - size * 0.33]
    : [
        Math.min(left + width * 0.8, Math.max(left + width * 0.2, x)),
        y > baseline ? baseline + size * 0.34 : baseline - size * 0.95,
      ];
  const bendX = (startX + x) / 2 + (y - startY) * 0.07;
  const bendY = (startY + y) / 2 - (x - startX) * 0.07;
  const [sx, sy, bx, by, ex, ey] = [startX, startY, bendX, bendY, x, y].map(Math.round);
  return `<path d="M${sx} ${sy}Q${bx} ${by} ${ex} ${ey}" fill="none" stroke="${colour}" stroke-width="3"/><circle cx="${ex}" cy="${ey}" r="6" fill="${colour}"/>`;
}
