import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, cut, egg, half, join, limb, melt, rough, type Solid, thicker } from '../solids.ts';
import { flames } from './fire.ts';

/** A dome of clay with an opening in front, embers on its floor. */
export function clayOven(): Part[] {
  const dome = egg([0, 0, 0], [0.62, 0.66, 0.58]);
  const hollow = thicker(dome, -0.075);
  const mouth = limb([0, 0.08, 0], [0, 0.08, 1], 0.235);
  const smokeHole = limb([0, 0.4, -0.05], [0, 1, -0.05], 0.1);
  const lip = both(both(thicker(mouth, 0.05), thicker(dome, 0.03)), (_x, _y, z) => 0.3 - z);
  const clay = cut(cut(melt(0.04, dome, lip), hollow), join(mouth, smokeHole), 0.02);
  const above: Solid = half([0, -1, 0], 0);
  const daubed: Solid = (x, y, z) => Math.abs(noise(x * 5 + 2, y * 11, z * 5)) * 0.12 + 0.004;
  const coals = Array.from({ length: 48 }, (_, index): Solid => {
    const [column, row] = [index % 8, Math.floor(index / 8)];
    const x = (column - 3.5 + (row % 2) * 0.5) * 0.078 + 0.012 * noise(index * 2.9, 1);
    const z = 0.4 - row * 0.085 + 0.014 * noise(index * 1.9, 5);
    const size = 0.029 + 0.007 * noise(index * 4.3, 2);
    return egg([x, 0.035 + row * 0.012, z], [size * 1.1, size, size]);
  });
  return [
    ...oneThing([
      {
        solid: both(rough(clay, 0.012, 7), above),
        colour: '#c39a72',
        hatch: [0, 1, 0],
        marks: daubed,
        crease: 0.4,
      },
    ]),
    {
      solid: rough(egg([0, 0, 0.08], [0.44, 0.055, 0.4]), 0.01, 20),
      colour: '#cf5a2c',
      glows: true,
      crease: -1,
    },
    { solid: rough(join(...coals), 0.008, 30), colour: '#85452f', glows: true, crease: 0 },
    ...flames(
      [
        [-0.16, 0.08, 0.1],
        [-0.04, 0.08, 0.02],
        [0.07, 0.08, 0.12],
        [0.18, 0.08, 0.04],
      ],
      0.2,
    ),
  ];
}
