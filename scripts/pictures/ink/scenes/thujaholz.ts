import { floor, type Scene } from '../scene.ts';
import { citrusTable } from '../things/citrus-table.ts';

export default {
  title: 'Ein runder Tisch, dessen Holz wie viele kleine Augen gemasert ist',
  camera: { eye: [0.2, 2.1, 4.1], at: [0.26, 0.4, 0], width: 1.95 },
  light: { fill: 0.3, sharpness: 30 },
  pen: { hatching: { from: 0.27 } },
  parts: [floor, ...citrusTable()],
} satisfies Scene;
