import { demoTextPack } from '../core/demo-pack.ts';
import type { TextPack } from '../core/text-pack.ts';
import { validateTextPack } from '../core/validate.ts';
import {
  defaultPersonalData,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
} from './personal-data.ts';

/** A small edition for tests: the demo's text under another name. */
export function testPack(changes: Partial<TextPack> = {}): TextPack {
  return validateTextPack({
    ...demoTextPack,
    id: 'ebrin-john',
    revision: 74,
    status: 'owner-provided',
    ...changes,
  });
}

export function testNote(changes: Partial<PersonalNote> = {}): PersonalNote {
  return {
    packId: 'nt-demo',
    verseId: 'demo-jhn-1-3',
    text: 'Ein Gedanke',
    quote: 'Platzhalter für Vers 3.',
    reference: 'Johannes 1,3',
    color: 'gold',
    updated: '2026-05-01T08:00:00.000Z',
    ...changes,
  };
}

export function dataWithNotes(...notes: PersonalNote[]): PersonalData {
  const entries = notes.map((note) => [personalEntryKey(note.packId, note.verseId), note]);
  return { ...defaultPersonalData(), notes: Object.fromEntries(entries) };
}
