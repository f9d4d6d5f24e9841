import type { Scene } from '../scene.ts';
import { villageLane } from '../things/village-lane.ts';

export default {
  title: 'Drei Menschen tragen grüne Zweige auf dem Kopf durch ein Dorf, deutlich zu sehen',
  ...villageLane,
} satisfies Scene;
