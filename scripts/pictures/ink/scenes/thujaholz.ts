import { floor, type Scene } from '../scene.ts';
import { citrusTable } from '../things/citrus-table.ts';

export default {
  title: 'Ein runder Tisch, dessen Holz wie viele kleine Augen gemasert ist',
  camera: { eye: [0.2, 2.1, 4.1], at: [0.1, 0.38, 0], width: 1.95 },
  light: { sun: [-0.25, 1, 0.35], fill: 0.42, sharpness: 30 },
  pen: { hatching: { from: 0.27 } },
  parts: [floor, ...citrusTable()],
} satisfies Scene;
