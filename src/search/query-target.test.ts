import { expect, it } from 'vitest';
import { packOf } from './engine/fixtures.ts';
import {
  findOfferedPlace,
  findReferenceTarget,
  type SubmitMode,
  versesOfRange,
} from './query-target.ts';

const pack = packOf({
  'Mt 5,4': 'Selig die Trauernden',
  'Mt 5,5': 'Selig die Sanftmütigen',
  'Heb 1,1': 'Vielfach und auf viele Weise',
});

it.each<[string, SubmitMode, string | null]>([
  ['Mt 5,5', 'auto', 'mat-5-5'],
  ['Mt 5:4–5', 'auto', 'mat-5-4'],
  ['Mt 5:4–6', 'auto', null],
  ['Mt 5', 'auto', 'mat-5-4'],
  ['Röm 8', 'auto', null],
  ['Heb', 'auto', null],
  ['Heb', 'book', 'heb-1-1'],
  ['Mt 5', 'book', null],
  ['Mt 5,5', 'keyword', null],
])('"%s" as %s leads to %s', (query, mode, id) => {
  expect(findReferenceTarget(pack, query, mode)?.id ?? null).toBe(id);
});

it('gives the verses of a range only when all are there', () => {
  expect(versesOfRange(pack, 'Mt 5,4-5')).toHaveLength(2);
  expect(versesOfRange(pack, 'Mt 5,4-6')).toEqual([]);
  expect(versesOfRange(pack, 'Mt 5,4')).toEqual([]);
});

it.each([
  ['Heb', 'Hebräer'],
  ['Matheus fünf', 'Matthäus 5'],
  ['Mt 5 Seligpreisungen', 'Matthäus 5'],
  ['Mt 5', undefined],
  ['Matheus 5,4', undefined],
  ['Selig', undefined],
])('offers a place beside the words of "%s": %s', (query, name) => {
  expect(findOfferedPlace(pack, query)?.name).toBe(name);
});
