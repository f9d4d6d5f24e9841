import type { Picture } from '../picture.ts';
import { svgDocument } from '../svg.ts';
import { aegean } from './atlas/aegean.ts';
import { dispersion, east } from './atlas/east.ts';
import { holyLand } from './atlas/holy-land.ts';
import { mediterranean } from './atlas/mediterranean.ts';
import { drawMap, drawRim } from './draw-map.ts';
import { drawJerusalem } from './jerusalem.ts';
import { drawSheets } from './sheets.ts';

export const plans = { ...holyLand, ...mediterranean, ...aegean, ...east };

export const maps: Picture[] = [
  ...Object.entries(plans).map(([name, plan]) => ({
    file: `karten/${name}.svg`,
    origin: { code: ['maps/draw-map.ts drawMap', 'maps/draw-map.ts drawRim'], data: plan },
    async draw() {
      const { content, warnings } = await drawMap(plan);
      return { svg: svgDocument(plan.size, plan.title, content + drawRim(plan.size)), warnings };
    },
  })),
  {
    file: 'karten/karte-jerusalem-oelberg.svg',
    origin: { code: ['maps/jerusalem.ts drawJerusalem'] },
    draw: drawJerusalem,
  },
  {
    file: 'karten/karte-zerstreuung.svg',
    origin: { code: ['maps/sheets.ts drawSheets'], data: dispersion },
    draw: () => drawSheets('Gegenden, in denen Zerstreute wohnten', 1080, dispersion),
  },
];
