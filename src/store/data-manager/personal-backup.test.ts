import { expect, test } from 'vitest';
import { defaultPersonalData, type PersonalData, personalEntryKey } from '../personal-data.ts';
import { mergePersonalBackup } from '../personal-entries.ts';
import { dataWithNotes, testNote } from '../test-data.ts';
import {
  createPersonalBackup,
  findBackupConflicts,
  parsePersonalBackup,
} from './personal-backup.ts';

const bookmarks = (...verseIds: string[]) =>
  Object.fromEntries(
    verseIds.map((verseId) => [
      personalEntryKey('nt-demo', verseId),
      { packId: 'nt-demo', verseId, reference: 'Johannes' },
    ]),
  );

test('a merge adds what the device lacks and changes nothing that is there', () => {
  const shared = testNote();
  const own = testNote({ verseId: 'own' });
  const device: PersonalData = {
    ...dataWithNotes(own, shared),
    bookmarks: bookmarks('a'),
    positions: { 'nt-demo': { chapterId: 'demo-jhn-1' } },
  };
  const backup: PersonalData = {
    ...dataWithNotes({ ...shared, updated: '2020-01-01T00:00:00.000Z' }, own),
    bookmarks: bookmarks('b', 'a'),
    positions: { 'nt-demo': { chapterId: 'demo-jhn-2' }, other: { chapterId: 'x' } },
    documentPositions: { henoch: { revision: 'ab'.repeat(32), page: 3 } },
    size: 30,
    theme: 'night',
  };
  const merged = mergePersonalBackup(device, backup);
  expect(merged).toEqual({
    ...device,
    bookmarks: bookmarks('a', 'b'),
    positions: { ...backup.positions, ...device.positions },
    documentPositions: backup.documentPositions,
  });
  expect(Object.keys(merged.bookmarks)).toEqual(Object.keys(backup.bookmarks));
  expect(findBackupConflicts(device, backup)).toEqual(['nt-demo::demo-jhn-1-3']);
});

test('a backup reads back as it was written', () => {
  const data = dataWithNotes(testNote({ text: 'Grüße „an dich“ 🙂' }));
  const backup = createPersonalBackup(data);
  expect(parsePersonalBackup(JSON.stringify({ ...backup, extra: true }))).toEqual(backup);
  expect(findBackupConflicts(data, backup.state)).toEqual([]);
  expect(mergePersonalBackup(data, backup.state)).toEqual(data);
});

test.each([
  ['{', 'Keine unterstützte Brevanto-NT-Sicherung.'],
  ['[]', 'Keine unterstützte Brevanto-NT-Sicherung.'],
  [{ version: 2 }, 'Keine unterstützte Brevanto-NT-Sicherung.'],
  [{ exportedAt: 'gestern' }, 'Keine unterstützte Brevanto-NT-Sicherung.'],
  [{ state: { version: 1 } }, 'Unbekanntes Format für persönliche Daten.'],
])('refuses a file that is no backup', (file, message) => {
  const backup = createPersonalBackup(defaultPersonalData());
  const text = typeof file === 'string' ? file : JSON.stringify({ ...backup, ...file });
  expect(() => parsePersonalBackup(text)).toThrow(new Error(message));
});
