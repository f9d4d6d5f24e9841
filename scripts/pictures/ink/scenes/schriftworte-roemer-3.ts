import { oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { limb, moved, spun } from '../solids.ts';
import { type Pattern, script } from '../things/script.ts';
import { papyrus, roll, writingSheet } from '../things/writing.ts';

/** A hundred pixels are one unit; the desk is seen from straight above. */
const place = ([x, y]: readonly [number, number]) => [(x - 540) / 100, (y - 675) / 100] as const;

const [psalms, isaiah] = ['#5d7f93', '#b5523b'];

interface Chain {
  verses: string;
  /** Height on the sheet in pixels, and how many lines of writing stand there. */
  at: number;
  lines: number;
  /** How Paul's words begin. */
  text: string;
  sources: { text: string; at: number; book: string }[];
}

const chain: Chain[] = [
  {
    verses: '10–12',
    at: 255,
    lines: 3,
    text: 'ΟΥΚ ΕΣΤΙΝ ΔΙΚΑΙΟΣ ΟΥΔΕ ΕΙΣ',
    sources: [{ text: 'Psalm 13,1–3', at: 225, book: psalms }],
  },
  {
    verses: '13',
    at: 515,
    lines: 4,
    text: 'ΤΑΦΟΣ ΑΝΕΩΓΜΕΝΟΣ Ο ΛΑΡΥΓΞ ΑΥΤΩΝ',
    sources: [
      { text: 'Psalm 5,10', at: 425, book: psalms },
      { text: 'Psalm 139,4', at: 605, book: psalms },
    ],
  },
  {
    verses: '14',
    at: 765,
    lines: 3,
    text: 'ΩΝ ΤΟ ΣΤΟΜΑ ΑΡΑΣ ΚΑΙ ΠΙΚΡΙΑΣ ΓΕΜΕΙ',
    sources: [{ text: 'Psalm 9,28', at: 800, book: psalms }],
  },
  {
    verses: '15–17',
    at: 995,
    lines: 3,
    text: 'ΟΞΕΙΣ ΟΙ ΠΟΔΕΣ ΑΥΤΩΝ ΕΚΧΕΑΙ ΑΙΜΑ',
    sources: [{ text: 'Jesaja 59,7–8', at: 1005, book: isaiah }],
  },
  {
    verses: '18',
    at: 1215,
    lines: 2,
    text: 'ΟΥΚ ΕΣΤΙΝ ΦΟΒΟΣ ΘΕΟΥ',
    sources: [{ text: 'Psalm 35,2', at: 1205, book: psalms }],
  },
];

const lineHeight = 0.42;
const texts = chain.map(({ at, lines, text }) => {
  const [left, top] = place([235, at - (lines * lineHeight * 100) / 2]);
  return script({
    column: [left, top, left + 2.4, top + lines * lineHeight - 0.01],
    line: lineHeight,
    text,
  });
});
const drawn: Pattern = (across, down) => Math.min(...texts.map((text) => text(across, down)));
const [sheetAt] = place([275, 675]);
const sheet = reshaped(
  [writingSheet(4.6, 12.7, { curl: 0.2, drawn: (x, z) => drawn(x + sheetAt, z) })],
  (solid) => moved(solid, [sheetAt, 0, 0]),
);

const sources = chain.flatMap((link) =>
  link.sources.map((source) => ({ ...source, from: link.at })),
);

/** A closed roll on its stick; its loose edge shows as a line along it. */
const rolls = sources.flatMap(({ at, book }): Part[] => {
  const [x, z] = place([830, at]);
  const lying = roll([0, 0, 0], 0.56, 3.6, (across) => Math.abs(across - 0.5));
  const parts = [
    { ...lying, colour: book === isaiah ? '#e3b596' : papyrus, markWidth: 1.6 },
    { solid: limb([0, 0.5, -2.02], [0, 0.5, 2.02], 0.13), colour: '#94683f' },
  ];
  return reshaped(oneThing(parts), (solid) => moved(spun(solid, 'y', 90), [x, 0, z]));
});

const joined = sources
  .map(
    ({ from, at, book }) =>
      `<path d="M486 ${from}C570 ${from} 540 ${at} 612 ${at}" stroke="${book}"/><circle cx="486" cy="${from}" r="9" fill="${book}"/>`,
  )
  .join('');

export default {
  title: 'Römer 3,10–18 auf einem Blatt; Linien führen zu den Psalmen und zu Jesaja',
  size: [1080, 1350],
  camera: { eye: [0, 20, 0.001], at: [0, 0, 0], width: 10.8, flat: true },
  light: { sun: [-0.4, 1.05, -0.35] },
  parts: [{ ground: true, solid: (_x, y) => y }, ...sheet, ...rolls],
  front: `<g fill="none" stroke-width="7" stroke-linecap="round">${joined}</g>`,
  words: [
    { text: 'Römer 3', at: [275, 112], size: 50, centred: true },
    ...chain.map(({ verses, at }) => ({ text: verses, at: [72, at + 15] as const, size: 44 })),
    ...sources.map(({ text, at }) => ({
      text,
      at: [830, at + 13] as const,
      size: 44,
      centred: true,
    })),
  ],
} satisfies Scene;
