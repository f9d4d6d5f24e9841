import { floor, type Scene } from '../scene.ts';
import { bowl } from '../things/bowl.ts';
import { oldDough, risenDough } from '../things/dough.ts';

export default {
  title: 'Ein kleines Stück Sauerteig neben einer großen Schüssel mit Teig voller Blasen',
  camera: { eye: [0.1, 1.05, 2], at: [0.02, 0.1, 0.02], width: 0.98 },
  light: { nearness: 0.05 },
  pen: { parting: 0.03 },
  parts: [
    floor,
    oldDough([-0.31, 0, 0.1], 0.048),
    ...bowl([0.12, 0, 0], { radius: 0.26, height: 0.15 }),
    ...risenDough([0.12, 0.13, 0], 0.242),
  ],
  words: [
    { text: 'Sauerteig', at: [130, 330], to: [-0.31, 0.05, 0.1] },
    { text: 'durchsäuerter Teig', at: [750, 130], to: [0.1, 0.26, -0.02] },
  ],
} satisfies Scene;
