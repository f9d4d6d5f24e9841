import compilation from 'virtual:edition/compilation';
import { expect, test } from 'vitest';
import frozen from '../../edition/bindings.json';
import { currentBindings } from '../../scripts/edition/bindings.ts';
import { allVerses } from '../core/references.ts';
import { serializeTextPack } from '../core/serialize.ts';
import { parseTextPack, validateTextPack } from '../core/validate.ts';
import { displayVerseText } from '../display/reading-text.ts';

const edition = validateTextPack(compilation.pack);

test('every correction still fits the edition', () => {
  const { bindings, misfits } = currentBindings(edition);
  expect(misfits, 'find nothing to correct').toEqual([]);
  // A difference names a text that changed: look at it, then run `npm run edition:freeze`.
  expect(bindings, 'texts changed since their corrections were reviewed').toEqual(frozen);
});

test('a name has one form on the screen', () => {
  const texts = allVerses(edition).flatMap((verse) => [
    `${verse.id} ${displayVerseText(verse)}`,
    ...verse.studies.map((note) => `${note.id} ${note.text}`),
  ]);
  expect(texts.filter((text) => /Asien|Sarah|Bethphage/.test(text))).toEqual([]);
});

test('the app can read the file it writes of the edition', () => {
  expect(parseTextPack(serializeTextPack(edition))).toEqual(edition);
});
