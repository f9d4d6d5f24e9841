import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, expect, test, vi } from 'vitest';
import type { PersonalData } from '../personal-data.ts';
import { withPosition } from '../personal-entries.ts';
import { runRecordsTransaction } from '../records-database.ts';
import { commitReaderStore, type StoreSnapshot } from '../saved-store.ts';
import { dataWithNotes, testNote, testPack } from '../test-data.ts';
import { start } from '../test-store.ts';
import { checkEntriesCopies, restoreFromCopies, secureCopies } from './entries-copy.ts';
import type { KeptVersion } from './kept-file.ts';

const edition = testPack();
const notes = (...verseIds: string[]) =>
  dataWithNotes(...verseIds.map((verseId) => testNote({ verseId })));
const copy = (version: KeptVersion, ...texts: string[]) => ({
  found: texts.map((text) => ({ ...version, read: () => JSON.parse(text) })),
  isComplete: true,
});

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory();
});

test.each<[string, PersonalData | null, (stored: StoreSnapshot) => KeptVersion, PersonalData]>([
  [
    'all of it into a database that has begun anew',
    null,
    () => ({ identity: 'lost', revision: 9 }),
    { ...notes('a', 'b'), size: 30 },
  ],
  [
    'the last state, deletions too, into a database that fell back',
    notes('a', 'deleted'),
    ({ identity }) => ({ identity, revision: 9 }),
    { ...notes('a', 'b'), size: 30 },
  ],
  [
    'what is missing into another database with notes of its own',
    notes('own'),
    () => ({ identity: 'lost', revision: 9 }),
    notes('a', 'b', 'own'),
  ],
  [
    'nothing when the database is ahead',
    notes('own'),
    ({ identity, revision }) => ({ identity, revision }),
    notes('own'),
  ],
])('a copy brings back %s', async (_, written, version, expected) => {
  let stored = await start();
  if (written) {
    await commitReaderStore(stored, () => ({ state: written }));
    stored = await start();
  }
  const found = copy(version(stored), JSON.stringify({ ...notes('a', 'b'), size: 30 }));
  const restored = await restoreFromCopies(stored, found);
  expect(restored.state).toEqual(expected);
  expect(await start()).toEqual(restored);

  // Another window that started at the same time finds the work done.
  expect(await restoreFromCopies(stored, found)).toEqual(restored);
});

test('a damaged copy does not hide a whole one', async () => {
  const whole = JSON.stringify(notes('a'));
  const damaged = [whole.slice(9), 'null', '{}', '{"version":2}'];
  const found = copy({ identity: 'lost', revision: 9 }, ...damaged, whole);
  expect((await restoreFromCopies(await start(), found)).state).toEqual(notes('a'));

  // Nor does it replace a whole one where both are written once more.
  const store = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, text: string) => store.set(key, text),
  });
  await secureCopies(found);
  expect([...store.values()]).toEqual([expect.stringContaining(whole)]);
});

test('a copy of a later version of the app stays as it is, and so do those behind it', async () => {
  const stored = await start();
  const older = JSON.stringify(notes('a'));
  const found = copy({ identity: 'later', revision: 9 }, '{"version":3}', older);
  expect(await restoreFromCopies(stored, found)).toBe(stored);
});

test.each([
  ['is behind', 1, true, 0],
  ['has all notes, though not the page read since', 2, false, 0],
  ['may lack what an earlier version of the app wrote', 2, true, 1],
])('after a start a copy that %s is written anew: %s', async (_, copied, isWritten, unknown) => {
  const many = notes(...Array.from({ length: 300 }, (_, index) => `verse-${index}`));
  const noted = await commitReaderStore(await start(), () => ({ state: many }));
  await commitReaderStore(noted, ({ state }) => ({
    state: withPosition(state, edition.id, { chapterId: 'read' }),
  }));
  await runRecordsTransaction((records) => records.put(3 + unknown, 'revision'));
  // The reader may turn a page before the app looks at its copies.
  const stored = await commitReaderStore(await start(), ({ state }) => ({
    state: withPosition(state, edition.id, { chapterId: 'next' }),
  }));
  const setItem = vi.fn();
  const text = `${JSON.stringify({ ...stored, revision: copied })}\n`;
  vi.stubGlobal('localStorage', { getItem: () => text, setItem });
  const found = copy({ ...stored, revision: copied }, JSON.stringify(many));
  await checkEntriesCopies(await restoreFromCopies(stored, { ...found, isComplete: false }));
  expect(setItem).toHaveBeenCalledTimes(isWritten ? 1 : 0);
});
