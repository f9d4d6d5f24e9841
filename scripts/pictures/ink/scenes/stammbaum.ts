import { noise } from '../noise.ts';
import { oneThing, type Part, type Scene } from '../scene.ts';
import { box, egg, join, limb, moved, rod, spun } from '../solids.ts';

const stations = ['Abraham', 'David', 'Wegführung nach Babylon', 'Christus'];
/** Height of a station in the model, where 200 pixels are one unit; the next lies 1.6 below. */
const heightOf = (station: number) => 2.4 - station * 1.6;
const branchAt = -1.25;
/** Matthew counts as many from each station to the next; each has a leaf. */
const generations = 14;
/** In pairs, as on an olive branch. */
const leafPlaces = Array.from(
  { length: generations },
  (_, leaf) => 0.36 + 0.125 * Math.floor(leaf / 2),
);

const tablet = (station: number): Part => ({
  solid: box([0, heightOf(station), 0], [2.05, 0.24, 0.14], 0.09),
  colour: station === 3 ? '#e2b976' : '#dfd3bd',
  hatch: [0, 1, 0],
});

/** A piece of branch with a leaf for each generation leads from each station to the next. */
function branch(station: number): Part[] {
  const top = heightOf(station) - 0.21;
  const sway = (share: number) => branchAt + 0.06 * noise(share * 3, station * 5);
  const stem = rod(
    [0, 0.39, 0.78, 1.18].map((share) => [sway(share), top - share, 0]),
    0.055,
    0.045,
  );
  const leaves = leafPlaces.map((share, index) => {
    const side = index % 2 ? 1 : -1;
    const leaf = spun(egg([0.23, 0, 0], [0.17, 0.045, 0.03]), 'z', side > 0 ? 38 : 142);
    return moved(leaf, [sway(share), top - share, 0.05]);
  });
  const stalks = leafPlaces.map((share, index) => {
    const reach = index % 2 ? 0.1 : -0.1;
    const [x, y] = [sway(share), top - share];
    return limb([x, y, 0.03], [x + reach * 0.8, y + 0.062, 0.05], 0.012);
  });
  return oneThing([
    { solid: join(stem, ...stalks), colour: '#94745a', hatch: [0.2, 1, 0] },
    { solid: join(...leaves), colour: '#8d8f5f' },
  ]);
}

export default {
  title: 'Vier Stationen des Stammbaums, dazwischen je vierzehn Generationen',
  size: [1000, 1200],
  camera: { eye: [0, 0, 10], at: [0, 0, 0], width: 5, flat: true },
  light: { sun: [-0.5, 0.55, 1.5] },
  parts: [
    { ground: true, solid: (_x, _y, z) => z + 0.14 },
    ...stations.map((_, station) => tablet(station)),
    ...[0, 1, 2].flatMap(branch),
  ],
  words: [
    ...stations.map((text, station) => ({
      text,
      at: [500, 616 - heightOf(station) * 200] as const,
      size: 48,
      centred: true,
    })),
    ...[0, 1, 2].map((station) => ({
      text: 'vierzehn Generationen',
      at: [370, 775 - heightOf(station) * 200] as const,
      size: 42,
    })),
  ],
} satisfies Scene;
