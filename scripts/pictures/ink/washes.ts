import { Field } from './field.ts';
import { clamp } from './noise.ts';
import { ink, type Sheet } from './sheet.ts';

/**
 * Each colour as one flat wash, far ones first, so that seams lie under the next. On the lit side it
 * doesn't quite reach the line, and paper shows.
 */
export function colourWashes(sheet: Sheet): string {
  const { scene, view, tone, scale, partAt, unsteady } = sheet;
  const around = tone.blurred(4 / scale);
  const colours = new Set(scene.parts.flatMap(({ colour }) => colour ?? []));
  const washes = [...colours].map((colour) => {
    let [pixels, distance] = [0, 0];
    const covered = Field.of(tone.size, (pixel) => {
      if (partAt(pixel)?.colour !== colour) return 0;
      pixels++;
      distance += view.distance.get(pixel);
      return 1;
    });
    return { colour, covered, pixels, distance: distance / pixels };
  });
  return washes
    .filter(({ pixels }) => pixels > 0)
    .sort((a, b) => b.distance - a.distance)
    .map(({ colour, covered }) => {
      const soft = covered.blurred(2.2 / scale);
      const painted = Field.of(tone.size, (pixel, x, y) => {
        const lit = partAt(pixel)?.glows ? 0 : clamp((around.get(pixel) - 0.72) * 4);
        return soft.get(pixel) - 0.3 - 0.42 * lit * clamp(0.6 + unsteady(x, y, 0.02, 1.2));
      });
      return sheet.fill(painted, colour, 1);
    })
    .join('');
}

const usualTones: [light: number, opacity: number][] = [
  [0.76, 0.13],
  [0.5, 0.2],
  [0.24, 0.24],
];

/** Three flat tones of one shade for everything. More of them look like a computer model. */
export function shadeTones(sheet: Sheet): string {
  const { tones = usualTones, shade = '#4a3238' } = sheet.scene.pen ?? {};
  const soft = sheet.tone.blurred(1.6 / sheet.scale);
  const shades = tones.map(([light, opacity]) => {
    const dark = Field.of(soft.size, (pixel, x, y) => {
      const waves = sheet.unsteady(x, y, 0.012, 0.03) + sheet.unsteady(x, y, 0.05, 0.012);
      return light - soft.get(pixel) + waves;
    });
    return sheet.fill(dark, shade, opacity, { smallest: 40 });
  });
  const shine = Field.of(soft.size, (pixel) =>
    sheet.partAt(pixel)?.shiny ? soft.get(pixel) - 0.9 : -0.1,
  );
  return shades.join('') + sheet.fill(shine, '#fff6df', 0.4, { smallest: 60 });
}

/**
 * Hatching in the dark third only. It follows the form, as if the body were cut by slanting planes,
 * and swells with the darkness; on the ground it runs straight.
 */
export function hatching(sheet: Sheet): string {
  const { scene, view, lens, scale, partAt, unsteady } = sheet;
  if (scene.pen?.hatching === false) return '';
  const { from = 0.3, gap = 8, opacity = 0.55 } = scene.pen?.hatching ?? {};
  const soft = sheet.tone.blurred(1.6 / scale);
  const lines = Field.of(soft.size, (pixel, x, y) => {
    const part = partAt(pixel);
    const darkness = clamp((from - soft.get(pixel)) / from);
    if (!part || part.hatch === false) return -1;
    if (darkness === 0) return -0.3;
    const [hx, hy, hz] = part.hatch ?? [0.3, 0.8, 0.52];
    const distance = scene.camera.flat ? 1 : view.distance.get(pixel) / lens.distance;
    const metres = (lens.pixel / scale) * distance * gap;
    const across = part.ground
      ? ((x * 0.62 + y * 0.78) * scale) / gap
      : (view.x.get(pixel) * hx + view.y.get(pixel) * hy + view.z.get(pixel) * hz) / metres;
    const line = across + unsteady(x, y, 0.006, 0.5);
    const fromLine = Math.abs((line - Math.floor(line)) * 2 - 1);
    return ((darkness * 0.62 + 0.1 + unsteady(x, y, 0.03, 0.06) - fromLine) * gap) / 5;
  });
  return sheet.fill(lines.blurred(0.7 / scale), ink, opacity, { smallest: 16, tolerance: 0.5 });
}
