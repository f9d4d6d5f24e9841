import { floor, type Scene } from '../scene.ts';
import { bareTree, fruitTree } from '../things/fruit-tree.ts';

const night = '#2f2f45';
/** Darkness lies over the right half; its edge is where the morning light ends. */
const dusk = `<path d="M905 0C850 180 800 420 812 640S790 900 760 1024H1536V0Z" fill="${night}" opacity="0.45"/><path d="M1010 0C960 200 900 430 915 650S890 900 860 1024H1536V0Z" fill="${night}" opacity="0.35"/>`;
const sunrise =
  '<circle cx="130" cy="150" r="72" fill="#eebb42"/><path d="M0 500Q190 410 420 470T900 450T1536 480V1024H0Z" fill="#e6d9b8"/><path d="M0 640Q400 610 800 632T1536 625V1024H0Z" fill="#d9d3a4"/>';

export default {
  title: 'Ein Obstgarten: links im Morgenlicht mit reifen Früchten, rechts im Dunkeln und kahl',
  camera: { eye: [0, 2.6, 10], at: [0, 1.1, 0], width: 5.1 },
  light: { nearness: 0.08 },
  pen: { parting: 0.1 },
  parts: [
    floor,
    ...fruitTree([-1.4, 0, 0.35]),
    ...fruitTree([-0.42, 0.05, -1.6]),
    bareTree([1.58, 0, 0.35]),
    bareTree([0.95, 0.05, -1.6]),
  ],
  behind: sunrise,
  front: dusk,
} satisfies Scene;
