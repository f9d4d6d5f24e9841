import { expect, test, vi } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import type { Verse, VersePart } from '../core/text-pack.ts';
import { recordBindings } from './corrections.ts';
import { patchVerse, type VersePatch } from './verse-patches.ts';

const rows = vi.hoisted(
  (): Record<string, VersePatch[]> => ({
    words: [
      {
        at: 'exchanged',
        alternatives: [['Herr der Heerscharen', 'Herr der Heerscharen']],
        text: [['Herr der Heerscharen', 'Herr Sebaoth']],
      },
      { at: 'plain', alternatives: [['in ihnen', 'bei ihnen']], hint: 'wohnend' },
      { at: 'labelled', labels: ['das Obergewand'] },
    ],
    marks: [{ at: 'exchanged', text: [['Der Herr', '»Der Herr']] }],
  }),
);
vi.mock('../../edition/corrections/verses.ts', () => ({ versePatches: rows.words }));
vi.mock('../../edition/corrections/quotations.ts', () => ({ quotations: rows.marks }));

const marked = (text: string, alternative: string): VersePart => ({ id: text, text, alternative });

/** What the rows make of the verse, and why they don't fit. */
function patched(id: string, parts: VersePart[], members?: Partial<Verse>) {
  let result = {};
  const { bindings, misfits } = recordBindings(() => {
    result = patchVerse(makeVerse({ id, parts, ...members }));
  });
  const reason = misfits.find((misfit) => misfit.startsWith(`verses ${id}:`));
  return { ...result, digest: bindings.verses?.[id], reason };
}

const lord = marked('Herr der Heerscharen', 'Herr Sebaoth');
const cloak = [
  marked('das Untergewand', 'das Hemd'),
  ' und ',
  'das ',
  marked('Obergewand', 'den Mantel'),
];

test('the rows of several lists join at a verse', () => {
  expect(patched('exchanged', ['Der ', lord, ' kommt.'])).toMatchObject({
    parts: ['Der ', { ...(lord as object), alternative: 'Herr der Heerscharen' }, ' kommt.'],
    edits: [{ text: 'Sebaoth' }, { text: '»' }],
  });
});

test('words of the plain text get an alternative, and the verse a hint at its end', () => {
  expect(patched('plain', ['Ich werde in ihnen sein.'])).toMatchObject({
    parts: [
      'Ich werde ',
      { id: 'plain-approved-alt-1', text: 'in ihnen', alternative: 'bei ihnen' },
      ' sein.',
      ' [w. wohnend]',
    ],
  });
});

test('where one change of a verse no longer fits, none applies', () => {
  const parts = ['Dieser ', lord, ' kommt.'];
  expect(patched('exchanged', parts)).toMatchObject({
    parts,
    edits: [],
    reason: 'verses exchanged: „Der Herr“ steht nicht da.',
  });
});

test('a label belongs to the alternative at its end, however many stand before it', () => {
  expect(patched('labelled', cloak)).toMatchObject({ labels: new Map([[34, 20]]) });
  const moved = ['das ', marked('Untergewand', 'das Hemd'), ' und das Obergewand'];
  expect(patched('labelled', moved).reason).toMatch('Keine Übersetzungsalternative');
});

test('a correction hangs on the words it speaks of, not on what stands beside them', () => {
  const { digest } = patched('labelled', cloak);
  const help = { traditional: 'Gewand', explanation: 'Neu erklärt.' };
  const explained = cloak.map((part) =>
    typeof part === 'string' ? part : { ...part, keyTerm: help },
  );
  const elsewhere = cloak.with(0, marked('das Untergewand', 'die Tunika'));
  const references = [{ bookId: 'luk', chapter: 6, verse: 29 }];
  expect(patched('labelled', explained, { references }).digest).toBe(digest);
  expect(patched('labelled', elsewhere).digest).toBe(digest);
  expect(patched('labelled', cloak.with(3, marked('Obergewand', 'Mantel'))).digest).not.toBe(
    digest,
  );
});
