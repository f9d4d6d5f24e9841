import { expect, test } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import type { StudyNote } from '../core/text-pack.ts';
import { displayStudyNotes } from './notes.ts';

test('notes stand in the order of their groups and in the house wording', () => {
  const study: StudyNote = { id: 'study', kind: 'SN2', text: 'study' };
  const question: StudyNote = { ...study, id: 'question', emphasis: 'major-text-question' };
  const wording: StudyNote = {
    id: 'wording',
    kind: 'SN1',
    // An inflected word isn't the phrase that has a replacement.
    text: 'Ein theologischer Vergleich der theologischen Aussagen.',
  };
  const shown = displayStudyNotes(makeVerse({ studies: [question, study, wording] }));
  const neutral = 'Ein inhaltlicher Vergleich der theologischen Aussagen.';
  expect(shown).toEqual([{ ...wording, text: neutral }, study, question]);
  expect(shown[1]).toBe(study);
});
