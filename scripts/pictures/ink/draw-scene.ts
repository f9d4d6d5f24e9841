/*
 * Turns a scene into a finished SVG document. The lens and the view are made for the size of the
 * drawing, the sheet gathers them, and each step turns that sheet into markup. Later markup covers
 * earlier: paper, background, washes, lines, then the front and the words.
 */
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
  // Only the computed fields shrink with `detail`; the document, the paper and the projected
  // places keep the full size.
  const size: Size = [Math.round(width * detail), Math.round(height * detail)];
  const lens = lensOf(scene, size);
  const sheet = createSheet(scene, lens, lookAt(scene, lens, size));
  const washes = [colourWashes, shadeTones];
  // A blurred scene gets washes alone, without hatching or any pen line.
  const steps = scene.blur ? washes : [...washes, hatching, penLines, drawnMarks];
  const drawing = steps.map((step) => step(sheet)).join('');
  const paper = `<rect width="${width}" height="${height}" fill="${colours.paper}"/>`;
  // Kept apart from the picture so that a blur leaves the front and the words sharp.
  const words = `<g ${fontFamily}>${scene.front ?? ''}${writeWords(scene, lens)}</g>`;
  const picture = `${paper}${scene.behind ?? ''}\n${drawing}`;
  return svgDocument(
    [width, height],
    scene.title,
    (scene.blur ? blurred(picture, scene.blur, width, height) : picture) + words,
  );
}

/** A little larger than the picture, because the paper beyond its edge would run in. */
function blurred(picture: string, blur: readonly number[], width: number, height: number): string {
  const grown = 1.08;
  // Half of the growth goes to each side: a width of 1536 gives -61 and a height of 1024 gives
  // -41, which keeps the middle in place.
  const [left, top] = [width, height].map((side) => Math.round((side * (1 - grown)) / 2));
  return `<filter id="blur"><feGaussianBlur stdDeviation="${blur.join(' ')}"/></filter><g transform="translate(${left} ${top}) scale(${grown})"><g filter="url(#blur)">${picture}</g></g>`;
}
