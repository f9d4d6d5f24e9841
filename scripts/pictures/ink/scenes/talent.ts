import { lensOf } from '../camera.ts';
import { type Camera, floor, reshaped, type Scene } from '../scene.ts';
import { larger, moved } from '../solids.ts';
import { sack } from '../things/cargo.ts';
import { coinHeap, singleCoin } from '../things/money.ts';

const camera: Camera = { eye: [0.3, 5.4, 14], at: [0.1, 0.6, 0], width: 6.7 };
const amounts = [
  { x: -2.35, lines: ['1 Denar', 'etwa ein', 'Tageslohn'] },
  { x: -0.65, lines: ['1 Mine', '100 Denare'] },
  { x: 1.8, lines: ['1 Talent', '60 Minen', '6000 Denare'] },
] as const;
const [denarius, mina, talent] = amounts;

export default {
  title: 'Ein Denar, eine Mine und ein Talent Silber im Vergleich',
  camera,
  light: { nearness: 0.15 },
  parts: [
    floor,
    singleCoin([denarius.x, 0, 0.4]),
    ...coinHeap([mina.x, 0, 0.3]),
    ...reshaped(sack([0, 0, 0], -20, 2), (solid) => moved(larger(solid, 3.1), [talent.x, 0, -0.2])),
  ],
  words: amounts.flatMap(({ x, lines }) =>
    lines.map((text, line) => ({
      text,
      at: [Math.round(lensOf({ camera }).project([x, 0, 0.3])[0]), 860 + line * 56] as const,
      centred: true,
    })),
  ),
} satisfies Scene;
