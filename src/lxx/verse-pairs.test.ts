import { expect, test } from 'vitest';
import { pairLxxVerses } from './verse-pairs.ts';

test('pairs Greek and German verse by verse, or not at all', () => {
  const greek = 'Ps 2:1 — ἵνα τί\n\nPs 2:2 — παρέστησαν\nδιάψαλμα';
  const german = 'Ps 2:1 — Warum\n\nPs 2:2 — Sie traten\nZwischenspiel';
  expect(pairLxxVerses('Ps 2:1–2', greek, german)).toEqual([
    { reference: 'Ps 2:1', greek: 'ἵνα τί', german: 'Warum' },
    { reference: 'Ps 2:2', greek: 'παρέστησαν\nδιάψαλμα', german: 'Sie traten\nZwischenspiel' },
  ]);
  // A verse in the middle may lack its text.
  expect(pairLxxVerses('Ps 2:1–3', greek, german)).toHaveLength(2);
  expect(pairLxxVerses('Ps 2:1', 'ἵνα τί', 'Warum')).toHaveLength(1);
  expect(pairLxxVerses('Ps 2:2–3', greek, german)).toBeNull();
  expect(pairLxxVerses('Ps 2:1–2', greek, 'Warum …')).toBeNull();
  expect(pairLxxVerses('Ps 2:1–2', 'ἵνα τί', 'Warum')).toBeNull();
});
