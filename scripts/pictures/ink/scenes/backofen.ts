import { floor, type Scene } from '../scene.ts';
import { flatLoaf } from '../things/dough.ts';
import { clayOven } from '../things/oven.ts';

export default {
  title: 'Ein gewölbter Backofen aus Lehm mit Feuer darin, daneben drei Fladenbrote',
  camera: { eye: [0.5, 1.5, 4.4], at: [0.3, 0.27, 0.1], width: 2.05 },
  light: { nearness: 0.12 },
  pen: { parting: 0.06 },
  parts: [
    floor,
    ...clayOven(),
    flatLoaf([0.92, 0, 0.42], 0.17),
    flatLoaf([1.0, 0.035, 0.33], 0.165, '#cf9f5f'),
    flatLoaf([0.66, 0, 0.74], 0.165, '#dbb074'),
  ],
  words: [
    { text: 'Backofen', at: [70, 150], to: [-0.3, 0.5, 0.2] },
    { text: 'Fladenbrote', at: [1130, 410], to: [1.02, 0.08, 0.3] },
  ],
} satisfies Scene;
