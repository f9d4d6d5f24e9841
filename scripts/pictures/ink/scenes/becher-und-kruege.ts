import { floor, type Scene } from '../scene.ts';
import { copperKettle, copperPan, cup, handledJug } from '../things/tableware.ts';

const copper = '#bd6a42';

export default {
  title: 'Drei Gruppen von Gefäßen: Becher, Krüge und Gefäße aus Kupfer',
  camera: { eye: [0.05, 1.05, 2.7], at: [0, 0.185, 0.05], width: 1.3 },
  light: { nearness: 0.05 },
  pen: { parting: 0.025 },
  parts: [
    floor,
    cup([-0.5, 0, -0.04], '#d9b98f'),
    cup([-0.335, 0, 0.02], '#cfa678'),
    cup([-0.445, 0, 0.2], '#dcc3a0'),
    handledJug([-0.1, 0, -0.05], 0.4, 175, '#cf9d6b'),
    handledJug([0.08, 0, 0.12], 0.31, -15, '#dab78a'),
    ...copperKettle([0.4, 0, -0.04], 12, copper),
    copperPan([0.31, 0, 0.27], -8, copper),
  ],
  words: [
    { text: 'Becher', at: [240, 425], centred: true },
    { text: 'Krüge', at: [640, 145], centred: true },
    { text: 'Kupfergefäße', at: [1235, 185], centred: true },
  ],
} satisfies Scene;
