import { expect, test } from 'vitest';
import { testNote } from '../../store/test-data.ts';
import { afterSaving, draftOf, onStoredNote } from './note-draft.ts';

const range = { start: 0, end: 4 };
const word = {
  ...range,
  text: 'Wort',
  color: 'blue',
  updated: '2026-05-01T08:00:00.000Z',
} as const;

test.each([
  ['only what was written here', 'alt', 'hier', 'hier'],
  ['only what another window has stored', 'dort', 'alt', 'dort'],
  ['both, where both have written', 'dort', 'hier', 'dort\n\nhier'],
  ['once what both have written', 'gleich', 'gleich ', 'gleich'],
])('a draft on top of a newer note has %s', (_, stored, written, expected) => {
  const draft = { ...draftOf(testNote({ text: 'alt' }), null), text: written };
  const other = testNote({ text: stored, color: 'rose', wordNotes: [word] });
  const now = onStoredNote(draft, other);
  expect(now).toEqual({ note: other, text: expected, color: 'rose', wordRange: null });
});

test('words written for a marking that the newer text has no more join those of the verse', () => {
  const draft = { ...draftOf(testNote({ text: 'Vers' }), range), text: 'Zum Wort' };
  const other = testNote({ text: 'Vers', quote: 'Anderer Text', wordNotes: [word] });
  expect(onStoredNote(draft, other)).toMatchObject({ text: 'Vers\n\nZum Wort', wordRange: null });
});

test('words written for a marking go along with it into a newer text', () => {
  const marked = { ...word, end: 11 };
  const draft = { ...draftOf(testNote({ wordNotes: [marked] }), marked), text: 'Wort für Wort' };
  const now = { start: 6, end: 17 };
  const other = testNote({ quote: 'Neuer Platzhalter.', wordNotes: [{ ...marked, ...now }] });
  expect(onStoredNote(draft, other)).toMatchObject({ text: 'Wort für Wort', wordRange: now });
});

test('a note that was opened while another one was being saved stays open', () => {
  const saved = draftOf(testNote({ text: 'alt' }), null);
  const opened = { ...draftOf(testNote({ verseId: 'anderer' }), null), text: 'neu' };
  expect(afterSaving(saved, saved.note, opened, null)).toBe(opened);
});
