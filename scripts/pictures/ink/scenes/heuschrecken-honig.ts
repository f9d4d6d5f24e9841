import { floor, type Part, type Scene } from '../scene.ts';
import { egg, melt, moved, rough, spun } from '../solids.ts';
import { honeycomb } from '../things/honeycomb.ts';
import { locust } from '../things/locust.ts';
import { stone } from '../things/materials.ts';

const slab: Part = {
  solid: rough(
    melt(0.1, egg([-0.9, 0, 0], [1.12, 0.17, 0.95]), egg([-0.6, 0, 0.2], [0.95, 0.16, 0.8])),
    0.02,
    2.2,
  ),
  colour: stone,
};
/** The comb leans against it. */
const rock: Part = {
  solid: rough(egg([1.3, 0.1, -0.42], [0.62, 0.75, 0.42]), 0.05, 2.6),
  colour: '#b8a98f',
};

export default {
  title: 'Heuschrecken auf einem flachen Stein, daneben eine Honigwabe',
  camera: { eye: [0, 3.9, 6.6], at: [0.02, 0.34, 0], width: 4.3 },
  light: { nearness: 0.08 },
  parts: [
    floor,
    slab,
    rock,
    ...locust([-1.12, 0.15, 0.52], { size: 0.95, turn: 6 }),
    ...locust([-1.4, 0.14, -0.42], { size: 0.82, turn: -14 }),
    ...locust([-0.22, 0.14, -0.1], { size: 0.78, turn: 164 }),
    ...honeycomb((solid) => moved(spun(spun(solid, 'x', -38), 'y', -8), [1.22, 0.42, 0.2])),
  ],
  words: [
    { text: 'Heuschrecken', at: [440, 965], centred: true },
    { text: 'wilder Honig', at: [1200, 965], centred: true },
  ],
} satisfies Scene;
