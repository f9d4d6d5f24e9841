import { darkRoom } from '../dark-room.ts';
import type { Scene } from '../scene.ts';
import { clayLamp, lampStand } from '../things/lamp.ts';

const lamp = clayLamp([-0.04, 0.84, 0], 0.14, -20);

export default {
  title: 'Eine brennende Öllampe auf einem Leuchter',
  ...darkRoom({ eye: [0.35, 1.5, 4.2], at: [0.02, 0.78, 0], width: 1.3 }, lamp, 175),
  parts: [lampStand([-0.04, 0, 0], 0.84), ...lamp.parts],
} satisfies Scene;
