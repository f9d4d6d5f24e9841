import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { block, cut, every, join, type Solid } from '../solids.ts';
import { masonry } from './masonry.ts';
import { stone, water } from './materials.ts';

const ripples: Solid = (x, _y, z) => {
  const gap = every(0.42, z + 0.08 * noise(x * 0.7, z * 0.8));
  return noise(x * 0.55 + 4, z * 2.4) > -0.05 ? gap : 1;
};

/** Broad steps between two walls, going down towards the viewer into still water. */
export function stepsToPool(): Part[] {
  const steps: Solid[] = [];
  let front = 2.6;
  for (let index = 0; index < 13; index++) {
    steps.push(block([-4.6, -0.6, -6], [4.6, index * 0.2 - 0.1, front]));
    front -= index === 4 || index === 8 ? 1.15 : 0.4;
  }
  const joints: Solid = (x, y) => every(1.35, x + Math.round(y / 0.2) * 0.57);
  const side = (from: number, to: number) =>
    join(block([from, -0.6, -6], [to, 2.75, -1.9]), block([from, -0.6, -2], [to, 1.45, 2.9]));
  return [
    ...oneThing([
      { solid: join(...steps), colour: '#d8ccb5', marks: joints, crease: 0.6 },
      {
        solid: join(side(-5.3, -4.55), side(4.55, 5.3)),
        colour: '#c6b89f',
        marks: masonry(0.37, 0.9),
      },
    ]),
    {
      solid: block([-5.3, -0.5, -1], [5.3, 0.02, 9]),
      colour: water,
      open: true,
      edge: (x, _y, z) => Math.min(5.4 - Math.abs(x), 7.4 - z),
      marks: ripples,
    },
  ];
}

/** Two basins with halls of columns on all four sides and one between them. */
export function twinPools(): Part[] {
  const top = 0.9;
  const hall = 1.3;
  const basins = join(block([-4.1, 0.1, -2], [-0.65, 3, 2]), block([0.65, 0.1, -2], [4.1, 3, 2]));
  const terrace = cut(block([-5.5, 0, -3.4], [5.5, top, 3.4]), basins);
  /** Columns in a row from one place to another, as many as fit. */
  const row = (along: 'x' | 'z', at: number, reach: number): Solid => {
    const gap = 0.56;
    const last = Math.floor(reach / gap);
    return (x, y, z) => {
      const [way, across] = along === 'x' ? [x, z] : [z, x];
      const nearest = Math.max(-last, Math.min(last, Math.round(way / gap))) * gap;
      const away = Math.hypot(way - nearest, across - at) - 0.085;
      return Math.max(away, Math.abs(y - top - hall / 2) - hall / 2);
    };
  };
  const columns = join(
    row('x', -2.3, 4.5),
    row('x', 2.3, 4.5),
    row('z', -4.4, 2.3),
    row('z', 4.4, 2.3),
    row('z', -0.4, 2),
    row('z', 0.4, 2),
  );
  const walls = cut(
    block([-5.4, top, -3.3], [5.4, top + hall, 3.3]),
    block([-5.25, 0, -3.15], [5.25, 4, 3.15]),
  );
  const roofs = join(
    cut(
      block([-5.5, top + hall, -3.4], [5.5, top + hall + 0.15, 3.4]),
      block([-4.25, 0, -2.15], [4.25, 4, 2.15]),
    ),
    block([-0.55, top + hall, -2.3], [0.55, top + hall + 0.15, 2.3]),
  );
  const tiles: Solid = (x, _y, z) => {
    const alongSide = Math.abs(z) > 2.15;
    return every(0.3, alongSide ? x : z);
  };
  return [
    ...oneThing([
      { solid: terrace, colour: '#d8ccb5', marks: masonry(0.35, 0.8) },
      { solid: walls, colour: stone },
      { solid: columns, colour: '#ebe1cd', crease: 0 },
      { solid: roofs, colour: '#bf8463', marks: tiles },
    ]),
    {
      solid: join(
        block([-4.2, 0.05, -2.1], [-0.6, 0.68, 2.1]),
        block([0.6, 0.05, -2.1], [4.2, 0.68, 2.1]),
      ),
      colour: water,
      marks: ripples,
    },
  ];
}
