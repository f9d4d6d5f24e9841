import { floor, type Scene } from '../scene.ts';
import { prizeTable, racetrack } from '../things/racetrack.ts';

export default {
  title: 'Eine gerade Laufbahn mit steinerner Startlinie, am Ende ein Siegeskranz auf einem Tisch',
  camera: { eye: [-1.6, 4.2, 11], at: [0, 0.62, -1.2], width: 7.9 },
  parts: [floor, ...racetrack(1.3, 2, -5), ...prizeTable([0, 0, -5.5])],
  words: [
    { text: 'Laufbahn', at: [90, 520], to: [-0.9, 0.04, -0.2] },
    { text: 'Siegeskranz', at: [1120, 190], to: [0.62, 1.8, -5.5] },
  ],
} satisfies Scene;
