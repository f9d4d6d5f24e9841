import { floor, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { deskLight, fibres, script, writingSheet } from '../things/writing.ts';

const small = script({ column: [-1.2, -1.25, 1.2, 0.3], line: 0.13, size: 0.5, seed: 2 });
const large = script({
  column: [-1.2, 0.38, 1.25, 1.17],
  line: 0.4,
  size: 0.66,
  uneven: 0.22,
  seed: 9,
});

const sheet = writingSheet(2.9, 2.8, {
  drawn: (across, down) =>
    Math.min(small(across, down), large(across, down) - 0.008, fibres(across, down)),
});

export default {
  title:
    'Ein Blatt mit vielen kleinen, gleichmäßigen Zeilen; die letzten sind groß und ungleichmäßig',
  camera: { eye: [0.1, 8.4, 4.6], at: [0, 0, 0.05], width: 4.5 },
  light: deskLight,
  parts: [floor, ...reshaped([sheet], (solid) => spun(solid, 'y', 4))],
} satisfies Scene;
