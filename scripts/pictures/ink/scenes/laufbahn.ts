import { floor, type Part, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { footprints, prizeTable, racetrack } from '../things/racetrack.ts';

/** Runs from the lower left into the picture. */
const slanting = (parts: Part[]) => reshaped(parts, (solid) => spun(solid, 'y', -58));

export default {
  title: 'Eine gerade Laufbahn mit steinerner Startlinie, am Ende ein Siegeskranz auf einem Tisch',
  camera: { eye: [-1.2, 6.2, 13.4], at: [-0.12, 0.5, 0], width: 9.5 },
  parts: [
    floor,
    ...slanting([...racetrack(1.3, 3.6, -3.4), footprints(3.3, -3.3)]),
    ...prizeTable([3.5, 0, -2.1]),
  ],
  words: [
    { text: 'Laufbahn', at: [330, 330], to: [-0.5, 0.04, -0.5] },
    { text: 'Siegeskranz', at: [760, 130], to: [2.9, 1.8, -2.1] },
  ],
} satisfies Scene;
