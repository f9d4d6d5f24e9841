import { floor, type Scene } from '../scene.ts';
import { wreath } from '../things/wreath.ts';

export default {
  title: 'Ein Kranz aus frischen Blättern, daneben derselbe Kranz vertrocknet',
  camera: { eye: [0, 1.5, 0.95], at: [0, 0, 0.012], width: 0.86 },
  light: { nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [floor, ...wreath([-0.205, 0, 0], 'fresh'), ...wreath([0.205, 0, 0], 'dry')],
} satisfies Scene;
