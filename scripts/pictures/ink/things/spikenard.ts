import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { oneThing } from '../scene.ts';
import { egg, every, join, limb, melt, moved, rod, rough, type Solid, spun } from '../solids.ts';

/** A whole plant pulled out of the ground and laid down, its root to the left; half a metre long. */
export function spikenard(): Part[] {
  const rootstock = rod(
    [
      [-0.33, 0.012, 0.035],
      [-0.25, 0.022, 0.01],
      [-0.15, 0.03, 0],
      [-0.05, 0.024, 0],
    ],
    0.012,
    0.028,
  );
  const rootlet = (x: number, side: 1 | -1, long: number) => {
    const middle = Math.max(0, -0.2 - x) * 0.27;
    return rod(
      [
        [x, 0.015, middle + side * 0.005],
        [x - long * 0.35, 0.01, middle + side * long * 0.5],
        [x - long * 0.9, 0.006, middle + side * long * 0.75],
      ],
      0.006,
      0.0022,
    );
  };
  const rootlets = join(
    rootlet(-0.28, 1, 0.1),
    rootlet(-0.22, -1, 0.12),
    rootlet(-0.18, 1, 0.13),
    rootlet(-0.13, -1, 0.09),
    rootlet(-0.31, -1, 0.07),
    rootlet(-0.1, 1, 0.08),
  );
  const fibres: Solid = (x, _y, z) => every(0.008, z + 0.006 * noise(x * 30, z * 30));
  const leaf = (turn: number, rise: number, long: number): Part => {
    const laid = (solid: Solid) =>
      moved(spun(spun(moved(solid, [long, 0, 0]), 'z', rise), 'y', turn), [-0.035, 0.026, 0]);
    return {
      solid: laid(egg([0, 0, 0], [long, 0.005, long * 0.17])),
      colour: turn % 2 ? '#8d9a62' : '#7d8b57',
      marks: laid((_x, _y, z) => Math.abs(z)),
    };
  };
  const stalk = (turn: number, long: number): Part[] => {
    const laid = (solid: Solid) => moved(spun(solid, 'y', turn), [-0.03, 0.03, 0]);
    const blossoms = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((index) => {
      const [across, along] = [((index % 3) - 1) * 0.017, Math.floor(index / 3) * 0.017];
      return egg([long + along, 0.022 + (index % 2) * 0.008, across], [0.0125, 0.011, 0.0125]);
    });
    return [
      {
        solid: laid(limb([0, 0, 0], [long, 0.018, 0], 0.007, 0.0045)),
        colour: '#9aa26c',
      },
      { solid: laid(melt(0.003, ...(blossoms as [Solid]))), colour: '#c98a98', crease: 0.5 },
    ];
  };
  return oneThing([
    {
      solid: rough(melt(0.01, rootstock, rootlets), 0.002, 90),
      colour: '#8a6544',
      marks: fibres,
    },
    leaf(33, 6, 0.105),
    leaf(-34, 6, 0.11),
    leaf(17, 9, 0.125),
    leaf(-18, 8, 0.12),
    leaf(54, 4, 0.075),
    leaf(-55, 4, 0.08),
    ...stalk(5, 0.33),
    ...stalk(-9, 0.27),
  ]);
}
