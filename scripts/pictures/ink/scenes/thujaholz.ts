import { floor, type Scene } from '../scene.ts';
import { citrusTable } from '../things/citrus-table.ts';

export default {
  title: 'Ein runder Tisch, dessen Holz wie viele kleine Augen gemasert ist',
  camera: { eye: [0.2, 2.5, 3.9], at: [0.04, 0.42, 0], width: 1.75 },
  light: { fill: 0.3, sharpness: 30 },
  pen: { hatching: { from: 0.27 } },
  parts: [floor, ...citrusTable()],
} satisfies Scene;
