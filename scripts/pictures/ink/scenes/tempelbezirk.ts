import type { Scene } from '../scene.ts';
import { templePrecinct } from '../things/temple.ts';

export default {
  title: 'Der Tempelbezirk mit Höfen, Hallen und Heiligtum',
  camera: { eye: [78, 84, 68], at: [1.2, -1.6, 1.2], width: 57 },
  light: { sun: [-0.6, 0.8, 0.2], nearness: 0.3 },
  pen: { width: 0.8, parting: 0.3 },
  parts: templePrecinct(),
  words: [
    { text: 'Heiligtum', at: [180, 110], to: [-7, 5.5, -1.6] },
    { text: 'äußerer Hof', at: [40, 250], to: [-8, 0.1, 10.5] },
    { text: 'Schranke', at: [1190, 110], to: [11.55, 0.3, -7.9] },
    { text: 'Tempelbezirk', at: [40, 880], to: [-3, -1.5, 19] },
    { text: 'innere Höfe', at: [920, 985], to: [7, 0.5, 1] },
    { text: 'Halle Salomos', at: [1110, 850], to: [14.1, 1.65, -5] },
  ],
} satisfies Scene;
