import { floor, type Part, reshaped, type Scene } from '../scene.ts';
import { moved, type Solid, spun } from '../solids.ts';
import { sandal } from '../things/sandals.ts';

/** The other foot is the same one in a mirror. */
const mirrored = (parts: Part[]) =>
  reshaped(
    parts,
    (solid): Solid =>
      (x, y, z) =>
        solid(x, y, -z),
  );
const far = reshaped(mirrored(sandal()), (solid) =>
  moved(spun(solid, 'y', 24), [0.08, 0.05, -0.36]),
);
const near = reshaped(sandal(true), (solid) => moved(spun(solid, 'y', 14), [-0.08, 0.05, 0.14]));

export default {
  title: 'Ein Paar Sandalen aus Leder, ein Riemen ist gelöst',
  camera: { eye: [0.1, 2.2, 2.7], at: [0, 0.08, 0], width: 1.62 },
  parts: [floor, ...far, ...near],
  words: [
    { text: 'Sohle', at: [1270, 620], to: [0.327, 0.075, 0.04] },
    { text: 'Riemen', at: [1190, 950], to: [0.286, 0.03, 0.37] },
  ],
} satisfies Scene;
