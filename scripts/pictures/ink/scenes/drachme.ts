import { lensOf } from '../camera.ts';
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

/** Two rows of five; in the second, the place of the lost coin is empty. */
const missing: Vector = [-1.5 + 3 * 0.39, 0, 0.73];
const found: Vector = [1.02, 0, 0.8];
const places = [0, 1].flatMap((row) =>
  [0, 1, 2, 3, 4]
    .filter((column) => row === 0 || column !== 3)
    .map((column): Vector => [-1.5 + column * 0.39, 0, 0.3 + row * 0.43]),
);

const camera = { eye: [0, 4.6, 5.2], at: [0, 0, -0.05], width: 3.9 } satisfies Scene['camera'];
const room = darkRoom(camera, lamp, 190);

/** The found coin belongs to the empty place. */
const { project } = lensOf({ camera });
const [[gapX, gapY], [coinX, coinY]] = [project(missing), project(found)];
const [bendX, bendY] = [(gapX + coinX) / 2, coinY + 165];
const [tipX, tipY] = [gapX + 18, gapY + 66];
const heading = (Math.atan2(tipY - bendY, tipX - bendX) * 180) / Math.PI;
const way = `M${coinX - 70} ${coinY + 42}Q${bendX} ${bendY} ${tipX} ${tipY}`;
const head = `<path transform="translate(${tipX} ${tipY}) rotate(${heading.toFixed(1)})" d="M-32 -22L0 0l-32 22"/>`;
const back = `<g fill="none" stroke="#f0b070" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"><ellipse cx="${gapX}" cy="${gapY}" rx="64" ry="46" stroke-dasharray="15 15"/><path d="${way}"/>${head}</g>`;

export default {
  ...room,
  light: { ...room.light, lamp: { at: add(lamp.wick, [0, 0.9, 0.5]), reach: 3 } },
  title: 'Neun Silbermünzen in zwei Reihen, die zehnte liegt allein im Schein einer Lampe',
  parts: [floor, ...lamp.parts, ...places.flatMap(drachma), ...drachma(found, 7)],
  front: `${room.front}${back}`,
} satisfies Scene;
