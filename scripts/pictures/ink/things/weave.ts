import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, drum, join, rod, type Solid } from '../solids.ts';

const { hypot, PI, sin } = Math;

/** Threads of plain cloth seen from near, each over one and under the next; a round piece of it. */
export function weave(radius: number, gap: number, colours: readonly [string, string]): Part[] {
  const thick = gap * 0.42;
  const uneven = (index: number, along: number) =>
    1 + 0.16 * noise(index * 3.7, (along / gap) * 0.6, 2);
  const threads =
    (across: 'x' | 'z'): Solid =>
    (x, y, z) => {
      const [aside, along] = across === 'x' ? [x, z] : [z, x];
      const index = Math.round(aside / gap);
      const turn = across === 'x' ? 0 : 1;
      const level = thick * 0.62 * sin(PI * (along / gap + 0.5 + index + turn));
      const off = aside - index * gap - gap * 0.09 * noise(index * 2.3, (along / gap) * 0.4);
      return (hypot(off * 1.02, y - thick * 1.6 - level) - thick * uneven(index, along)) * 0.7;
    };
  const piece = drum([0, 0, 0], radius, 9);
  const strands =
    (solid: Solid, across: 'x' | 'z'): Solid =>
    (x, y, z) => {
      const [aside, along] = across === 'x' ? [x, z] : [z, x];
      return solid(x, y, z) < gap
        ? Math.abs(sin((aside / gap) * 9 + (along / gap) * 2.6)) * gap * 0.12
        : 1;
    };
  const hairs = Array.from({ length: 16 }, (_, index) => {
    const turn = index * 2.4;
    const out = radius * 0.8 * Math.sqrt((index + 0.5) / 16);
    const [x, z] = [out * Math.cos(turn), out * sin(turn)];
    const [dx, dz] = [gap * 1.3 * Math.cos(index * 5), gap * 1.3 * sin(index * 5)];
    return rod(
      [
        [x, thick * 2.4, z],
        [x + dx * 0.5, thick * 3.9, z + dz * 0.6],
        [x + dx, thick * 3.5, z + dz * 0.8],
      ],
      gap * 0.035,
      gap * 0.015,
    );
  });
  const [warp, weft] = [threads('x'), threads('z')];
  return oneThing([
    { solid: both(warp, piece), colour: colours[0], marks: strands(warp, 'x'), hatch: [0, 0, 1] },
    { solid: both(weft, piece), colour: colours[1], marks: strands(weft, 'z'), hatch: [1, 0, 0] },
    { solid: join(...hairs), colour: '#6b4a30', glows: true, castsNoShadow: true },
  ]);
}
