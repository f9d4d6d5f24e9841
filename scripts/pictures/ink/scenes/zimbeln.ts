import { floor, type Scene } from '../scene.ts';
import { cymbal } from '../things/cymbals.ts';

export default {
  title: 'Ein Paar Zimbeln aus Bronze mit Schlaufen für die Hände',
  camera: { eye: [0, 0.95, 0.95], at: [0.01, 0.01, 0.0], width: 0.56 },
  light: { nearness: 0.03 },
  pen: { parting: 0.008 },
  parts: [
    floor,
    ...cymbal([-0.105, 0.005, -0.035], [0, 0, 0], 200),
    ...cymbal([0.1, 0.022, 0.035], [4, 0, -9], -20),
  ],
} satisfies Scene;
