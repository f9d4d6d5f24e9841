/*
 * Finds where lines belong and how thick they are, and hands them to the sheet as fields that are
 * above zero inside a line. Outlines and folds come from comparing neighbouring pixels of the
 * view, drawn marks from the distance each part reports. Both swell with the darkness of the
 * blurred tone and waver with the same kind of sway.
 */
import { Field } from './field.ts';
import { clamp } from './noise.ts';
import { ink, type Sheet } from './sheet.ts';
import type { View } from './view.ts';

/** Lines that swell: thick in shadow, thin in light. Outlines are clearly heavier than inner ones. */
export function penLines(sheet: Sheet): string {
  const { scene, tone, scale, unsteady } = sheet;
  const { width = 1, ink: colour = ink } = scene.pen ?? {};
  const { outer, inner } = findEdges(sheet);
  // Without any marked pixel the distances stay huge, so no line appears.
  const [toOuter, toInner] = [outer.distanceToMarked(), inner.distanceToMarked()];
  const around = tone.blurred(5 / scale);
  const lines = Field.of(tone.size, (pixel, x, y) => {
    const dark = 1 - around.get(pixel);
    const sway = unsteady(x, y, 0.02, 0.35) + unsteady(x, y, 0.09, 0.12);
    const outline = ((1.35 + 1.5 * dark + 1.1 * sway) * width) / scale;
    const innerLine = ((0.35 + 1.35 * dark + 1.1 * sway) * width) / scale;
    return Math.max(outline - toOuter.get(pixel), innerLine - toInner.get(pixel));
  });
  return sheet.fill(lines.blurred(0.9 / scale), colour, 1, { smallest: 10, tolerance: 0.36 });
}

/** Planks, joints, seams and letters. They break off by themselves where light falls. */
export function drawnMarks(sheet: Sheet): string {
  const { scene, view, lens, tone, scale, partAt, unsteady } = sheet;
  const { width = 1, ink: colour = ink } = scene.pen ?? {};
  const around = tone.blurred(5 / scale);
  const lines = Field.of(tone.size, (pixel, x, y) => {
    const part = partAt(pixel);
    if (!part?.marks) return -1;
    const metres = part.marks(view.x.get(pixel), view.y.get(pixel), view.z.get(pixel));
    const distance = scene.camera.flat ? 1 : view.distance.get(pixel) / lens.distance;
    // Metres become pixels here. Without a flat camera a pixel covers more the farther away it
    // looks: at twice the lens distance, 0.004 metres with a `pixel` of 0.002 is 1 pixel, not 2.
    const away = metres / (lens.pixel * distance);
    if (away > 5) return -1;
    const sway = unsteady(x, y, 0.018, 0.6) + unsteady(x, y, 0.1, 0.2);
    const half = 0.62 + 0.55 * (1 - around.get(pixel)) + sway;
    return clamp((half * (part.markWidth ?? 1) * width) / scale - away, -1, 1);
  });
  return sheet.fill(lines, colour, 1, { smallest: 7, tolerance: 0.36 });
}

/** Marks the pixels where one thing ends before another, and where a thing bends or overlaps itself. */
function findEdges(sheet: Sheet) {
  const { width, height, size } = sheet.tone;
  const outer = new Field(size);
  const inner = new Field(size);
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      // Looking only right and down compares each pair once; the checks keep the last column from
      // being paired with the next row.
      if (x + 1 < width) mark(pixel, pixel + 1);
      if (y + 1 < height) mark(pixel, pixel + width);
    }
  }
  return { outer, inner };

  function mark(pixel: number, neighbour: number) {
    const edge = edgeBetween(sheet, pixel, neighbour);
    if (edge === 'outer') outer.values[pixel] = 1;
    if (edge === 'inner') inner.values[pixel] = 1;
  }
}

function edgeBetween(sheet: Sheet, a: number, b: number): 'outer' | 'inner' | null {
  const { scene, view, lens, partAt } = sheet;
  // Ground counts as nothing, so a body gets the same outline against it as against empty paper.
  const [one, other] = [partAt(a), partAt(b)].map((part) => (part?.ground ? undefined : part));
  if (!one && !other) return null;
  if (!one || !other) return one?.open || other?.open ? null : 'outer';

  const step = Math.abs(view.distance.get(a) - view.distance.get(b));
  if (one !== other) {
    // Parts that share a `thing` never get an outline between them, and parts without one count as
    // separate. Two separate parts 0.03 metres apart in depth stay below the default 0.05 and get
    // an inner line.
    const apart = one.thing === undefined || one.thing !== other.thing;
    if (apart && step > (scene.pen?.parting ?? 0.05)) return 'outer';
    // The nearer part decides: if it is seamless, the joint vanishes only while the depths nearly
    // agree.
    const front = view.distance.get(a) <= view.distance.get(b) ? one : other;
    return front.seamless && step <= 0.01 ? null : 'inner';
  }
  const { fold = 5, crease = 0.72 } = one;
  // Measured against the surface and not by depth, because a flat board seen at a slant also
  // changes depth from pixel to pixel. Both directions are tried, as the step may lie within the
  // plane of one side. The default crease of 0.72 is a bend of about 44 degrees.
  const jump = Math.max(offPlane(view, a, b), offPlane(view, b, a));
  return jump > lens.pixel * fold || facing(view, a, b) < crease ? 'inner' : null;
}

/** How far a place lies before or behind the surface at another one. */
function offPlane({ x, y, z, normalX, normalY, normalZ }: View, at: number, other: number) {
  return Math.abs(
    (x.get(at) - x.get(other)) * normalX.get(at) +
      (y.get(at) - y.get(other)) * normalY.get(at) +
      (z.get(at) - z.get(other)) * normalZ.get(at),
  );
}

/** 1 where both surfaces face the same way, 0 at a right angle. */
function facing({ normalX, normalY, normalZ }: View, a: number, b: number) {
  return (
    normalX.get(a) * normalX.get(b) +
    normalY.get(a) * normalY.get(b) +
    normalZ.get(a) * normalZ.get(b)
  );
}
