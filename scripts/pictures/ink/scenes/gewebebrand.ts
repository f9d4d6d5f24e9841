import { floor, type Scene } from '../scene.ts';
import { skinPatch } from '../things/skin-patch.ts';

const arrow = (x: number) => `M${x} 480h86m-30 -24l32 24 -32 24`;

export default {
  title: 'Ein Stück Haut in drei Schritten: eine dunkle Stelle wird immer größer',
  camera: { eye: [0, 5.2, 6], at: [0, 0.1, 0.1], width: 5 },
  light: { sun: [-0.5, 0.95, 0.5] },
  parts: [
    floor,
    ...skinPatch([-1.65, 0, 0], 0.56, 0.1),
    ...skinPatch([0, 0, 0], 0.56, 0.26),
    ...skinPatch([1.65, 0, 0], 0.56, 0.46),
  ],
  front: `<path d="${arrow(468)}${arrow(976)}" fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
  words: [
    { text: 'gesund', at: [90, 880], to: [-1.95, 0.34, 0.35] },
    { text: 'befallen', at: [1200, 880], to: [1.65, 0.34, 0.2] },
  ],
} satisfies Scene;
