import { clamp, noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, join, limb, moved, ring, rod, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

const looks = {
  fresh: { leaves: ['#7d8f55', '#8f9f63', '#6f824e'], twig: '#7d6a45', width: 0.0125, curl: 2 },
  dry: { leaves: ['#b08a58', '#c09a66', '#a07a4e'], twig: '#7d5f40', width: 0.0095, curl: 9 },
};
const radius = 0.135;

/** A pointed leaf from the origin to the right, its tip bent down; `width` is half its width. */
export function pointedLeaf(long: number, width: number, curl: number): Solid {
  const half = long / 2;
  const bow = (half * half + width * width) / (2 * width);
  return (x, y, z) => {
    const side = Math.hypot(x - half, Math.abs(z) + bow - width) - bow;
    const along = clamp(x, 0, long);
    const across = clamp(z, -width, width);
    const sheet = Math.abs(y + curl * (along ** 2 - 2 * across ** 2)) - 0.0012;
    return Math.max(side, sheet * 0.7);
  };
}

/** A victor's wreath, lying: two twigs tied together below, their tips meeting above. */
export function wreath(at: Vector, state: keyof typeof looks): Part[] {
  const { leaves, twig, width, curl } = looks[state];
  const placed = (solid: Solid) => moved(solid, at);
  const parts: Part[] = [
    { solid: placed(ring([0, 0.012, 0], radius, 0.0045)), colour: twig },
    ...tie().map((part) => ({ ...part, solid: placed(part.solid) })),
  ];
  for (const side of [1, -1])
    for (let step = 0; step < 12; step++)
      for (const spread of [-1, 1, 0]) {
        const chance = noise(step * 3.7 + side * 11, spread * 5.3 + 2);
        const turn = -90 + side * (11 + step * 13.2 + spread * 2);
        const angle = (turn * Math.PI) / 180;
        const foot: Vector = [radius * Math.cos(angle), 0.014, -radius * Math.sin(angle)];
        const heading = turn + side * 90 + spread * 34 + chance * (state === 'dry' ? 24 : 8);
        const rise = spread === 0 ? 20 : 10;
        const laid = (solid: Solid) =>
          placed(moved(spun(spun(solid, 'z', rise), 'y', heading), foot));
        parts.push({
          solid: laid(pointedLeaf(0.064 + chance * 0.008, width, curl * 0.5)),
          colour: leaves[(step + spread + 1) % leaves.length],
          marks: laid((_x, _y, z) => Math.abs(z)),
        });
      }
  if (state === 'dry')
    for (const [x, z, turn] of [
      [0.088, 0.205, 24],
      [-0.055, 0, -35],
    ] as const) {
      const fallen = (solid: Solid) => placed(moved(spun(solid, 'y', turn), [x, 0.006, z]));
      parts.push({
        solid: fallen(pointedLeaf(0.066, width, curl * 0.2)),
        colour: leaves[0],
        marks: fallen((_x, _y, z) => Math.abs(z)),
      });
    }
  return oneThing(parts);
}

/** A red band wound round the feet of both twigs, its two ends hanging out. */
function tie(): Part[] {
  const end = (side: number) =>
    rod(
      [
        [side * 0.004, 0.02, radius + 0.008],
        [side * 0.016, 0.012, radius + 0.03],
        [side * 0.02, 0.006, radius + 0.05],
        [side * 0.036, 0.005, radius + 0.068],
      ],
      0.0045,
      0.0055,
    );
  const winding = limb([-0.013, 0.013, radius], [0.013, 0.013, radius], 0.0115);
  return [
    {
      solid: join(
        both(winding, (x) => Math.abs(x) - 0.015),
        end(1),
        end(-1),
      ),
      colour: '#b5523b',
    },
  ];
}
