import type { Size } from '../geometry.ts';
import { colours, fontFamily, svgDocument } from '../svg.ts';
import { lensOf } from './camera.ts';
import { drawnMarks, penLines } from './pen-lines.ts';
import { type Scene, sizeOf } from './scene.ts';
import { createSheet } from './sheet.ts';
import { lookAt } from './view.ts';
import { colourWashes, hatching, shadeTones } from './washes.ts';
import { writeWords } from './words.ts';

/** Draws a scene in ink and wash. A draft takes a `detail` below 1. */
export function drawScene(scene: Scene, detail = 1): string {
  const [width, height] = sizeOf(scene);
  const size: Size = [Math.round(width * detail), Math.round(height * detail)];
  const lens = lensOf(scene, size);
  const sheet = createSheet(scene, lens, lookAt(scene, lens, size));
  const steps = [colourWashes, shadeTones, hatching, penLines, drawnMarks];
  const drawing = steps.map((step) => step(sheet)).join('');
  const paper = `<rect width="${width}" height="${height}" fill="${colours.paper}"/>`;
  const words = `<g ${fontFamily}>${scene.front ?? ''}${writeWords(scene, lens)}</g>`;
  return svgDocument(
    [width, height],
    scene.title,
    `${paper}${scene.behind ?? ''}\n${drawing}${words}`,
  );
}
