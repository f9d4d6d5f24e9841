import type { Scene } from '../scene.ts';
import { villageLane } from '../things/village-lane.ts';

export default {
  title: 'Menschen gehen auf einer Dorfstraße, deutlich zu sehen',
  ...villageLane,
} satisfies Scene;
