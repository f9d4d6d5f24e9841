import { darkRoom } from '../dark-room.ts';
import { floor, type Scene } from '../scene.ts';
import { grainMeasure } from '../things/grain-measure.ts';
import { clayLamp, lampStand } from '../things/lamp.ts';

const lamp = clayLamp([-0.26, 0.84, 0], 0.1, -20);

export default {
  title: 'Eine brennende Öllampe auf einem Leuchter, daneben ein Getreidemaß',
  ...darkRoom({ eye: [0.35, 1.32, 4.6], at: [0.06, 0.53, 0], width: 1.94 }, lamp),
  parts: [floor, lampStand([-0.26, 0, 0], 0.84), ...lamp.parts, ...grainMeasure([0.5, 0, 0.1])],
  words: [
    { text: 'Öllampe', at: [90, 250], to: [-0.3, 0.9, 0.08] },
    { text: 'Leuchter', at: [90, 640], to: [-0.265, 0.45, 0.02] },
    { text: 'Getreidemaß', at: [1010, 440], to: [0.5, 0.29, 0.2] },
  ],
} satisfies Scene;
