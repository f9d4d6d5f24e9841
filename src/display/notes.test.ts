import { expect, test, vi } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import type { StudyNote } from '../core/text-pack.ts';
import { digestOfText, provideEditionRows } from '../review/edition-rows.ts';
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

test("on Android's edge sheets a long first paragraph ends where the edition says so", () => {
  const text = 'Zwei Handschriften lesen so. Der Haupttext folgt ihnen nicht.';
  const note: StudyNote = { id: 'long', kind: 'SN1', text };
  provideEditionRows({ edgeParagraphs: [[digestOfText(text), 28]] });
  const shownText = () => displayStudyNotes(makeVerse({ studies: [note] }))[0]?.text;
  expect(shownText()).toBe(text);
  vi.stubGlobal('document', { documentElement: { getAttribute: () => 'edge' } });
  expect(shownText()).toBe('Zwei Handschriften lesen so.\n\nDer Haupttext folgt ihnen nicht.');
  vi.unstubAllGlobals();
});
