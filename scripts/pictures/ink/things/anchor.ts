import { oneThing, type Part } from '../scene.ts';
import { box, every, join, limb, melt, moved, ring, rough, spun } from '../solids.ts';
import { wood } from './materials.ts';

/** A wooden anchor, 2.4 metres high, standing on its crown; the lead stock lies across the arms. */
export function anchor(): Part[] {
  const shank = melt(
    0.04,
    box([0, 1.2, 0], [0.1, 1.15, 0.085], 0.03),
    box([0, 0.2, 0], [0.16, 0.2, 0.1], 0.05),
  );
  const arm = (side: 1 | -1) =>
    join(
      melt(
        0.05,
        limb([0, 0.16, 0], [side * 0.42, 0.3, 0], 0.14, 0.115),
        limb([side * 0.42, 0.3, 0], [side * 0.78, 0.66, 0], 0.115, 0.05),
      ),
    );
  const tip = (side: 1 | -1) => limb([side * 0.7, 0.58, 0], [side * 0.92, 0.86, 0], 0.1, 0.03);
  const stock = melt(
    0.05,
    box([0, 1.98, 0], [0.17, 0.13, 0.2], 0.04),
    limb([0, 1.98, -0.15], [0, 1.98, -1], 0.125, 0.085),
    limb([0, 1.98, 0.15], [0, 1.98, 1], 0.125, 0.085),
  );
  const eye = moved(spun(ring([0, 0, 0], 0.13, 0.03), 'x', 90), [0, 2.42, 0]);
  return oneThing([
    {
      solid: join(shank, arm(1), arm(-1)),
      colour: wood,
      crease: 0.6,
      marks: (x, y) => (y > 0.5 ? every(0.07, x) + (y % 0.9 < 0.25 ? 0.02 : 0) : 9),
    },
    { solid: join(tip(1), tip(-1)), colour: '#a98445' },
    { solid: rough(stock, 0.008, 9), colour: '#94989c', hatch: [0, 1, 0.2] },
    { solid: eye, colour: '#6d5638' },
  ]);
}
