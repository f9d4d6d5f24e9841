import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { block, every, join, limb, type Solid } from '../solids.ts';
import { manyPieces, type Piece } from '../strewn-pieces.ts';
import { add, type Vector } from '../vector.ts';
import { wheat } from './materials.ts';

interface Field {
  /** Left and right end, far and near end. */
  x: readonly [number, number];
  z: readonly [number, number];
  height: number;
}

/** A stand of ripe corn, each ear single; the stalks can be told apart at its near edge and its left one. */
export function standingCorn({ x, z, height }: Field): Part[] {
  const gap = 0.085;
  const [columns, rows] = [Math.round((x[1] - x[0]) / gap), Math.round((z[1] - z[0]) / gap)];
  const ears: Piece[] = [];
  const stalks: Solid[] = [];
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const chance = (seed: number) => noise(column * 3.7 + seed, row * 5.3 + seed * 2);
      const low = row === 0 || column === 0 ? 0.8 : 0.87;
      const foot: Vector = [
        x[0] + (column + 0.5 + chance(1) * 0.5) * gap,
        height * (low + 0.08 * chance(4)),
        z[1] - (row + 0.3 + chance(2) * 0.4) * gap,
      ];
      const lean: Vector = [0.05 + 0.06 * chance(7), 0.2, 0.03 * chance(9)];
      const [middle, tip] = [add(foot, lean, 0.45), add(foot, lean)];
      ears.push({
        solid: join(limb(foot, middle, 0.012, 0.025), limb(middle, tip, 0.025, 0.005)),
        middle,
        reach: 0.14,
      });
      if (row === 0 || column === 0)
        stalks.push(limb([foot[0] - 0.03 * chance(5), 0, foot[2]], foot, 0.014, 0.01));
    }
  const within = block([x[0] + gap, -0.05, z[0]], [x[1], height * 0.8, z[1] - gap]);
  const closeStalks: Solid = (px, py, pz) => {
    const side = px < x[0] + gap + 0.01;
    return every(0.036, (side ? pz : px) + 0.008 * noise(px * 6, py * 4, pz * 6));
  };
  return oneThing([
    { solid: within, colour: '#c19a4f', marks: closeStalks, markWidth: 1.4, crease: -1 },
    { solid: join(...stalks), colour: '#d9b364' },
    { solid: manyPieces(ears).solid, colour: wheat, fold: 3 },
  ]);
}
