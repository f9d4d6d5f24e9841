import { expect, test } from 'vitest';
import type { VersePart } from '../core/text-pack.ts';
import { changeParts, changeWordHelp } from './part-changes.ts';

const term = { greek: 'λόγος', traditional: 'Wort', explanation: 'Rede oder Wort.' };
const parts: VersePart[] = [
  'Ich werde in ihnen wohnen; das ',
  {
    id: 'v-term-1',
    text: 'Wort',
    alternative: 'Rede',
    keyTerm: term,
    keyTerms: [{ ...term, offset: 1 }],
  },
  ' gilt.',
];

test('gives words of the plain text an alternative', () => {
  const mark = { phrase: 'in ihnen', id: 'v-alt-2', alternative: 'in ihrer Mitte' };
  expect(changeParts(parts, [mark])).toEqual([
    'Ich werde ',
    { id: 'v-alt-2', text: 'in ihnen', alternative: 'in ihrer Mitte' },
    ' wohnen; das ',
    ...parts.slice(1),
  ]);
});

test('changes one after the other', () => {
  const changed = changeParts(parts, [
    { part: 'v-term-1', alternative: 'Ausspruch' },
    { hint: 'gilt wahrlich' },
  ]);
  expect(changed?.[1]).toMatchObject({ alternative: 'Ausspruch', keyTerm: term });
  expect(changed?.[2]).toBe(' gilt. [w. gilt wahrlich]');
});

test('corrects word help on a part and inside it, and leaves the stored part alone', () => {
  const changed = changeWordHelp(parts, [
    { part: 'v-term-1', help: { lemma: 'λόγος' } },
    { part: 'v-term-1', marker: 0, help: { traditional: 'Rede' } },
  ]);
  expect(changed?.[1]).toMatchObject({
    keyTerm: { ...term, lemma: 'λόγος' },
    keyTerms: [{ ...term, traditional: 'Rede', offset: 1 }],
  });
  expect(parts[1]).toHaveProperty('keyTerm', term);
});

test('gives word help to a part that has none, if it is whole', () => {
  const plain = [{ id: 'v-alt-1', text: 'Wort', alternative: 'Rede' }];
  expect(changeWordHelp(plain, [{ part: 'v-alt-1', help: term }])?.[0]).toHaveProperty(
    'keyTerm',
    term,
  );
  expect(changeWordHelp(plain, [{ part: 'v-alt-1', help: { lemma: 'λόγος' } }])).toBeNull();
});

test('one change that finds nothing to change undoes them all', () => {
  const known = { part: 'v-term-1', alternative: 'Ausspruch' };
  expect(changeParts(parts, [known, { part: 'v-term-9', alternative: 'x' }])).toBeNull();
  expect(changeParts(parts, [{ phrase: 'fehlt', id: 'v-alt-3', alternative: 'x' }])).toBeNull();
  expect(changeParts(parts.slice(0, 2), [{ hint: 'x' }])).toBeNull();
  expect(changeWordHelp(parts, [{ part: 'v-term-1', marker: 1, help: {} }])).toBeNull();
});
