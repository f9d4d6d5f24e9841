import type { Scene } from '../scene.ts';
import { villageLane } from '../things/village-lane.ts';

export default {
  title: 'Dieselbe Dorfstraße, ganz verschwommen: Die Menschen sehen aus wie Bäume',
  ...villageLane,
  blur: [20, 32],
} satisfies Scene;
