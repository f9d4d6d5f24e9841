import type { Scene } from '../scene.ts';
import { sawnOff, templeColours, templePrecinct } from '../things/temple.ts';

const calm = {
  ...templeColours,
  stone: '#d8cdb8',
  columns: '#c9bb9f',
  outerCourt: '#efe4cb',
  innerCourts: '#e3d8c2',
  roofs: '#c9bb9f',
  sanctuary: templeColours.sanctuaryRoof,
};

export default {
  title: 'Grundriss des Tempelbezirks, das Heiligtum hervorgehoben',
  size: [1000, 1150],
  camera: { eye: [0, 30, 0.004], at: [0, 0, 0], width: 36, flat: true },
  light: { sun: [-0.55, 1, -0.5], nearness: 0.3 },
  pen: { width: 0.9, hatching: false },
  parts: sawnOff(templePrecinct(calm), 1.05),
  words: [
    { text: 'Tempelbezirk', at: [368, 255], size: 42 },
    { text: 'innere', at: [610, 490], size: 36 },
    { text: 'Höfe', at: [622, 535], size: 36 },
    { text: 'Heiligtum', at: [245, 880], size: 36, to: [-6.5, 1, -0.9] },
    { text: 'Altar', at: [560, 880], size: 36, to: [0.4, 1, -0.7] },
  ],
} satisfies Scene;
