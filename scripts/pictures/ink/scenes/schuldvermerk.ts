import { noise } from '../noise.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { area, type Solid, spun } from '../solids.ts';
import { clay } from '../things/materials.ts';
import { type Pattern, script, strokes } from '../things/script.ts';
import { deskLight, evenly } from '../things/writing.ts';

const { abs, max, min } = Math;

const outline = area([
  [-1.5, -0.75],
  [-0.9, -1.1],
  [0.35, -1.02],
  [1.05, -1.2],
  [1.6, -0.5],
  [1.42, 0.35],
  [1.62, 0.72],
  [0.7, 1.12],
  [-0.35, 0.98],
  [-1.2, 1.18],
  [-1.66, 0.3],
]);
/** A piece of a jar's belly: slightly vaulted. */
const shard: Solid = (x, y, z) => {
  const vault = 0.3 - 0.08 * z * z - 0.02 * x * x;
  const broken = outline(x, z) + 0.03 * noise(x * 5, z * 5, y * 4);
  return max(broken, abs(y - vault + 0.08) - 0.09) * 0.8;
};

/** Ordinary names; who has paid is struck out. */
const debtors = [
  { name: 'ΔΙΩΝ', sum: 6, hasPaid: false },
  { name: 'ΦΙΛΩΝ', sum: 3, hasPaid: true },
  { name: 'ΗΡΑΣ', sum: 7, hasPaid: false },
  { name: 'ΝΙΚΩΝ', sum: 4, hasPaid: true },
];
const rows = debtors.map(({ name, sum, hasPaid }, row): Pattern => {
  const top = -0.76 + row * 0.42;
  const written = script({
    column: [-1.25, top, 0.2, top + 0.42],
    line: 0.42,
    weight: 0.52,
    text: name,
  });
  const tally = Array.from({ length: sum }, (_, at) => {
    const left = 0.32 + at * 0.13;
    return [left, top + 0.05, left - 0.02, top + 0.26];
  });
  const struckOut = hasPaid ? [-1.32, top + 0.18, 0.3 + sum * 0.13, top + 0.14] : [];
  const drawn = strokes([...tally.flat(), ...struckOut], 0.0145);
  return (across, down) => min(written(across, down), drawn(across, down));
});

export default {
  title:
    'Eine Tonscherbe mit griechischen Namen und Strichen für Beträge; zwei sind durchgestrichen',
  camera: { eye: [0.1, 7, 5], at: [0, 0.15, 0.05], width: 4.5 },
  light: deskLight,
  parts: [
    floor,
    ...reshaped(
      [
        {
          solid: shard,
          colour: clay,
          marks: (x, y, z) => (y < 0.1 ? 1 : min(...rows.map((row) => row(x, z)))),
          markWidth: evenly,
          crease: 0.5,
        },
      ],
      (solid) => spun(solid, 'y', 5),
    ),
  ],
  words: [
    { text: 'Name', at: [90, 130], to: [-1.1, 0.25, -0.78] },
    { text: 'Betrag', at: [1290, 130], to: [0.72, 0.25, -0.84] },
  ],
} satisfies Scene;
