/*
 * Cuts bowl and cheek pieces from one thin shell, so that they share its curve, and trims them by
 * outlines drawn from the side. The neck guard is a sloping slice of a flat drum with the head
 * taken out of it. Details that come in pairs are built on the +z side and mirrored.
 */
import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  area,
  ball,
  both,
  cut,
  drum,
  egg,
  half,
  join,
  limb,
  type Solid,
  smooth,
} from '../solids.ts';
import { bronze } from './materials.ts';

const iron = '#b4b2a8';

const dome = egg([0, 0, 0], [1.1, 1.05, 0.92]);
/** The dome, going straight down below the brow. */
const head: Solid = (x, y, z) => dome(x, Math.max(y, 0), z);
/**
 * A shell 0.06 thick, half of it inside the head's surface and half outside.
 */
const sheet: Solid = (x, y, z) => Math.abs(head(x, y, z)) - 0.03;

/** Ribs at the nape. */
const ribs: Solid = (x, y) =>
  x > 0.3 ? Math.min(...[-0.1, -0.22, -0.34].map((at) => Math.abs(y - at))) : 1;

/** A soldier's helmet, its front to the left, two units wide; the brow is at height 0. */
export function helmet(): Part[] {
  // The outline leaves the front open below the brow, arches over the ear and goes down to -0.52
  // at the nape.
  const bowl = both(
    sheet,
    area([
      [-2, 0],
      ...smooth<Point>(
        [
          [-0.1, 0],
          [0.08, 0.1],
          [0.28, 0.06],
          [0.4, -0.12],
          [0.44, -0.52],
        ],
        3,
      ),
      [2, -0.52],
      [2, 2],
      [-2, 2],
    ]),
  );
  // Falls from -0.5 at x = 0.4 to -0.72 at x = 1.4.
  const slope: Solid = (x, y) =>
    Math.abs(y + 0.5 + 0.22 * Math.min(Math.max(x - 0.4, 0), 1.6)) - 0.03;
  const neckGuard = both(
    cut(both(drum([0.42, -0.6, 0], 1.2, 0.5), half([-1, 0, 0], -0.42)), head),
    slope,
  );
  // Lies on the head from its surface out to 0.14, further than the shell's 0.03, so it stands out
  // as a ridge.
  const brow = both(
    both(
      (x, y, z) => Math.abs(head(x, y, z) - 0.07) - 0.07,
      (_x, y) => Math.abs(y - 0.14) - 0.045,
    ),
    half([1, 0, 0], 0.02),
  );
  // The shift of z grows with depth and draws the plates together: at y = -1 each lies 0.16
  // further in. Holding y at -1.3 ends the shift there, and the last condition keeps the plates
  // apart, with nothing closer to the middle than 0.2.
  const cheeks = both(
    (x, y, z) => 0.9 * sheet(x, 0, Math.abs(z) - 0.16 * Math.min(Math.max(y, -1.3), 0)),
    both(
      area(
        smooth<Point>(
          [
            [-0.55, -0.05],
            [-0.56, -0.26],
            [-0.76, -0.46],
            [-0.62, -0.7],
            [-0.78, -0.94],
            [-0.5, -1.16],
            [-0.12, -0.9],
            [0.1, -0.5],
            [0.02, -0.05],
          ],
          4,
          true,
        ),
      ),
      (_x, _y, z) => 0.2 - Math.abs(z),
    ),
  );
  // Folding z makes one solid appear on both sides; anything built at negative z would be lost.
  const mirrored =
    (solid: Solid): Solid =>
    (x, y, z) =>
      solid(x, y, Math.abs(z));
  const hinge = mirrored(limb([-0.42, -0.01, 0.87], [-0.1, -0.01, 0.94], 0.045));
  const rivets = mirrored(join(ball([-0.3, -0.45, 0.87], 0.05), ball([-0.38, -0.85, 0.79], 0.05)));
  const knob = join(drum([0, 1.07, 0], 0.13, 0.03, 0.02), ball([0, 1.15, 0], 0.075));
  return oneThing([
    {
      solid: bowl,
      colour: iron,
      shiny: true,
      hatch: [0, 1, 0],
      marks: ribs,
    },
    { solid: neckGuard, colour: iron, shiny: true },
    { solid: cheeks, colour: iron, shiny: true },
    { solid: join(brow, hinge, rivets, knob), colour: bronze, shiny: true },
  ]);
}
