import type { Scene } from '../scene.ts';
import { rockTombCutOpen } from '../things/tombs.ts';

/** Numbered pins of the app point at entrance, chamber, bench and cut face: keep these in place. */
export default {
  title: 'Ein aufgeschnittenes Felsgrab: rechts der offene Eingang mit dem Stein, links die Kammer',
  camera: { eye: [4.4, 8, 17], at: [-0.3, 1.3, -1.2], width: 10.2 },
  light: { sun: [0.12, 0.8, 0.75], nearness: 0.2, fill: 0.5 },
  pen: { parting: 0.2 },
  parts: rockTombCutOpen(),
} satisfies Scene;
