import { darkRoom } from '../dark-room.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { coin } from '../things/coin.ts';
import { largeHead } from '../things/coin-head.ts';
import { clayLamp } from '../things/lamp.ts';
import { add, type Vector } from '../vector.ts';

/** One unit is ten centimetres. */
const lamp = clayLamp([1.0, 0, -0.75], 0.42, 205);

/** At this size, engraved lines would run together; the relief alone shows the head. */
const struck = { height: largeHead(1).height, lines: () => 9 };

const drachma = ([x, y, z]: Vector, seed: number) =>
  reshaped(coin({ at: [0, 0, 0], seed, relief: struck }), (solid) =>
    moved(spun(spun(larger(solid, 0.16), 'x', -90), 'y', (seed % 5) * 23 - 40), [x, y + 0.02, z]),
  ).map((part) => ({ ...part, hatch: [0.3, 0, 1] as Vector }));

/** Two rows of five; in the second, one place is empty. */
const places = [0, 1].flatMap((row) =>
  [0, 1, 2, 3, 4]
    .filter((column) => row === 0 || column !== 3)
    .map((column): Vector => [-1.5 + column * 0.39, 0, 0.3 + row * 0.43]),
);

const room = darkRoom({ eye: [0, 4.6, 5.2], at: [0, 0, -0.05], width: 3.9 }, lamp, 190);

export default {
  ...room,
  light: { ...room.light, lamp: { at: add(lamp.wick, [0, 0.9, 0.5]), reach: 3 } },
  title: 'Neun Silbermünzen in zwei Reihen, die zehnte liegt allein im Schein einer Lampe',
  parts: [floor, ...lamp.parts, ...places.flatMap(drachma), ...drachma([0.72, 0, 0.28], 7)],
} satisfies Scene;
