import { floor, type Scene } from '../scene.ts';
import { basket } from '../things/basket.ts';
import { grainShovel, pouredGrain } from '../things/poured-grain.ts';

export default {
  title: 'Haufen von Korn, davor leere Körbe; ein voller Korb steht schon für sich',
  camera: { eye: [0.1, 2.5, 6.6], at: [0.08, 0.46, 0], width: 3.3 },
  parts: [
    floor,
    pouredGrain([0.42, 0, -0.5], 0.72, 0.8),
    pouredGrain([1.16, 0, -0.35], 0.5, 0.5),
    ...basket([-0.95, 0, 0.3], { radius: 0.32, height: 0.38, full: true, band: '#b5523b' }),
    ...basket([0.42, 0, 0.6]),
    ...basket([1.08, 0, 0.55]),
    ...grainShovel([0.12, 0.44, -0.1], 24, 12),
  ],
  words: [{ text: 'Anteil des Bauern', at: [70, 150], to: [-0.95, 0.5, 0.38] }],
} satisfies Scene;
