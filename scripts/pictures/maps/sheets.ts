import type { Size } from '../geometry.ts';
import type { Drawing } from '../picture.ts';
import { escapeText, fontFamily, svgDocument } from '../svg.ts';
import { mapColours as colours } from './colours.ts';
import { drawMap, drawRim } from './draw-map.ts';
import type { MapPlan } from './plan.ts';

export interface SheetPlan {
  heading: string;
  height: number;
  map: Omit<MapPlan, 'title' | 'size'>;
}

const headingHeight = 118;

/** Several maps below each other, each with its heading. */
export async function drawSheets(
  title: string,
  width: number,
  sheets: SheetPlan[],
): Promise<Drawing> {
  let top = 0;
  const maps = await Promise.all(
    sheets.map(({ height, map }, index) => drawMap({ ...map, size: [width, height] }, `m${index}`)),
  );
  const drawn = sheets.map(({ heading, height }, index) => {
    const size: Size = [width, height];
    const { content = '', warnings = [] } = maps[index] ?? {};
    const group = `<text x="24" y="${top + 80}" font-size="50" font-weight="bold" fill="${colours.words}" ${fontFamily}>${escapeText(heading)}</text>
<svg y="${top + headingHeight}" width="${width}" height="${height}">${content}${drawRim(size)}</svg>`;
    top += headingHeight + height;
    return { group, warnings };
  });
  const paper = `<path d="M0 0H${width}V${top}H0z" fill="${colours.paper}"/>`;
  return {
    svg: svgDocument([width, top], title, paper + drawn.map(({ group }) => group).join('\n')),
    warnings: drawn.flatMap(({ warnings }) => warnings),
  };
}
