import compilation from 'virtual:edition/compilation';
import { expect, test } from 'vitest';
import { allVerses } from '../core/references.ts';
import { buildDisplayParts } from '../display/parts.ts';
import { displayVerseText } from '../display/reading-text.ts';
import { lxxEvidenceComparisons } from './about/comparisons.ts';
import { keyTermExamples } from './key-term-examples.ts';
import { manuscriptsLegend } from './signs-legend.ts';

const verses = new Map(allVerses(compilation.pack).map((verse) => [verse.id, verse]));

test('the examples of word help say what the edition says', () => {
  const wrong = keyTermExamples
    .flatMap(({ examples }) => examples)
    .filter(({ verseId, quote, alternative }) => {
      const verse = verses.get(verseId);
      if (!verse || !displayVerseText(verse).includes(quote)) return true;
      const marked = JSON.stringify(buildDisplayParts(verse));
      return alternative !== undefined && !marked.includes(`"${alternative}"`);
    });
  expect(keyTermExamples).toHaveLength(16);
  expect(wrong).toEqual([]);
});

test('the comparisons with the Septuagint name verses that exist', () => {
  const unknown = lxxEvidenceComparisons.flatMap(({ ntIds }) =>
    ntIds.filter((id) => !verses.has(id)),
  );
  expect(unknown).toEqual([]);
  expect(new Set(lxxEvidenceComparisons.map(({ id }) => id)).size).toBe(20);
});

test('the legend explains every manuscript that a note names', () => {
  const numbersIn = (text: string) =>
    [...text.matchAll(/(?:Papyrus|Minuskel) (\d+)|\b(0\d+)\b/g)].map(
      ([, modern, old]) => modern ?? old,
    );
  const explained = manuscriptsLegend.entries.flatMap(([label]) => label.match(/\d+/g) ?? []);
  const notes = [...verses.values()].flatMap((verse) => verse.studies);
  const named = new Set(notes.flatMap(({ text }) => numbersIn(text)));
  expect([...named].filter((number) => !explained.includes(`${number}`))).toEqual([]);
});
