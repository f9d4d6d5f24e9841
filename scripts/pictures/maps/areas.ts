import type { Size } from '../geometry.ts';
import { short, smoothPath } from '../svg.ts';
import { mapColours as colours } from './colours.ts';
import type { Projection } from './earth.ts';
import type { AreaPlan } from './plan.ts';

/** Coloured or hatched regions that fade out: a border would claim what nobody knows. */
export function drawAreas(areas: AreaPlan[], projection: Projection, size: Size, id: string) {
  const [width, height] = size;
  const unit = width / 36;
  return areas
    .map(({ around, look }, index) => {
      const name = `${id}-area${index}`;
      const shape = smoothPath(around.map((place) => projection.toPoint(place)));
      const hatching = `<pattern id="${name}-lines" width="${short(unit / 1.5)}" height="9" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><path d="M${short(unit / 3)} 0v9" stroke="${colours.accent}" stroke-width="${short(unit / 7)}"/></pattern>`;
      const fill =
        look === 'hatched'
          ? `fill="url(#${name}-lines)" fill-opacity=".5"`
          : `fill="${look}" fill-opacity=".34"`;
      return `${look === 'hatched' ? hatching : ''}<filter id="${name}-soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="${short(unit / 1.6)}"/></filter><mask id="${name}"><path d="${shape}" fill="#fff" filter="url(#${name}-soft)"/></mask><path d="M0 0H${width}V${height}H0z" mask="url(#${name})" ${fill}/>`;
    })
    .join('');
}
