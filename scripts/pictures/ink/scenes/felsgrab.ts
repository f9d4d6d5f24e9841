import type { Scene } from '../scene.ts';
import { rockTombCutOpen } from '../things/tombs.ts';

/** Numbered pins of the app point at entrance, chamber, bench and cut face: keep these in place. */
export default {
  title: 'Ein Felsgrab im Schnitt: links der offene Eingang mit dem Stein, rechts die Kammer',
  camera: { eye: [-3, 9, 20], at: [-0.5, 1.2, -0.6], width: 11.9 },
  light: { sun: [-0.12, 0.95, 0.5], nearness: 0.3, fill: 0.34 },
  pen: { parting: 0.2 },
  parts: rockTombCutOpen(),
} satisfies Scene;
