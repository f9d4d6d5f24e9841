import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { both, mirrored, moved, nothing, type Solid, spun, thicker } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { largeHand } from './large-hand.ts';

/** The back of a hand that points away from the viewer; a dark spot of this size spreads on it. */
export function ailingHand(at: Vector, spot: number, sleeve: string): Part[] {
  const parts = largeHand({
    fingers: [
      [6, 10, 8],
      [8, 12, 8],
      [10, 14, 10],
      [12, 16, 12],
    ],
    spread: 5,
    sleeve,
  });
  const skin = parts[0]?.solid ?? nothing;
  const reach =
    (wider: number): Solid =>
    (x, y, z) => {
      const [aside, along] = [z + 0.02, x - 0.52];
      const turn = Math.atan2(aside, along);
      const uneven = 1 + 0.3 * noise(Math.cos(turn) * 1.7, Math.sin(turn) * 1.7, 4);
      return Math.max(Math.hypot(aside, along) - spot * uneven - wider, y);
    };
  const stained = (wider: number, height: number, colour: string): Part => ({
    solid: both(thicker(skin, height), reach(wider)),
    colour,
    glows: true,
    crease: -1,
    seamless: true,
  });
  const whole = oneThing([
    ...parts,
    stained(0.045, 0.003, '#a5644f'),
    stained(0, 0.006, '#54363a'),
  ]);
  return reshaped(whole, (solid) => moved(spun(mirrored(solid, 'y'), 'y', 90), at));
}
