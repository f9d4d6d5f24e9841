import { expect, test } from 'vitest';
import { findExcerpt } from './excerpt.ts';

test.each([
  [
    'Zuvor ein Satz. In 1. Mose 25,23 stammen zwei Völker ab. Danach.',
    'In 1. Mose 25,23 stammen zwei Völker ab.',
  ],
  [
    'Eine Zeile\nVgl. das 2. Jh. n. Chr. und die Völker! Danach.',
    'Vgl. das 2. Jh. n. Chr. und die Völker!',
  ],
  [
    'Den Turm nennt Vers 4. Ebenso steht es in 16,3. Völker toben wie in Psalm 2. Danach.',
    'Völker toben wie in Psalm 2.',
  ],
])('a hit beside a verse is shown with its whole sentence: %j', (text, sentence) => {
  const note = { label: 'Studiennotiz', text };
  expect(findExcerpt('Völker', 'Ein Vers', [note])).toEqual({ ...note, text: sentence });
});
