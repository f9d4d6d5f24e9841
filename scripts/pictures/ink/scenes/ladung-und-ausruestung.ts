import { floor, type Scene } from '../scene.ts';
import { openSack, pulley, ropeCoil, sack } from '../things/cargo.ts';

export default {
  title: 'Links Säcke mit Weizen, rechts Taue und Rollen',
  camera: { eye: [0.3, 1.9, 5.6], at: [0, 0.34, 0], width: 3.15 },
  parts: [
    floor,
    ...sack([-1.2, 0, -0.3], 20, 3),
    ...sack([-0.55, 0, -0.38], -35, -4),
    ...openSack([-0.82, 0, 0.3]),
    ...ropeCoil([0.5, 0, -0.2]),
    ...pulley([1.16, 0, 0.3], 40),
  ],
  words: [
    { text: 'Ladung', at: [400, 985], centred: true },
    { text: 'Ausrüstung', at: [1150, 985], centred: true },
  ],
} satisfies Scene;
