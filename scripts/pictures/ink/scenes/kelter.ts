import { floor, type Scene } from '../scene.ts';
import { vineyard, winepress } from '../things/winepress.ts';

export default {
  title:
    'Vorn eine Kelter im Fels mit Tretfläche, Rinne und Auffangbecken, dahinter Turm und Reben',
  camera: { eye: [1, 8.8, 13], at: [0.1, 0.8, -0.75], width: 8.5 },
  light: { nearness: 0.3 },
  pen: { parting: 0.2 },
  parts: [floor, ...vineyard(), ...winepress()],
  words: [
    { text: 'Turm', at: [620, 110], to: [-1.6, 1.9, -1.8] },
    { text: 'Tretfläche', at: [90, 975], to: [-0.1, 0.56, 0.55] },
    { text: 'Rinne', at: [650, 975], to: [0.42, 0.575, 0.28] },
    { text: 'Auffangbecken', at: [1060, 975], to: [1.4, 0.24, 0.5] },
  ],
} satisfies Scene;
