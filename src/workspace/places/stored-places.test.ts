import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, expect, test, vi } from 'vitest';
import { runRecordsTransaction } from '../../store/records-database.ts';
import { type StudyPlace, serializeStudyPlaces } from './places-file.ts';
import { readStudyPlaces, saveStudyPlaces } from './stored-places.ts';

const place: StudyPlace = {
  id: 'a',
  name: 'Licht',
  updatedAt: '2026-12-31T10:00:00.000Z',
  packId: 'ebrin-john',
  revision: 74,
  position: { verseId: 'john-1-1', mode: 'studium' },
  tabs: [],
  active: null,
  pinned: null,
};
const key = 'brevanto.web.studies.v1';
const stored = new Map<string, string>();
vi.stubGlobal('localStorage', {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, text: string) => stored.set(key, text),
});

const files = new Map<string, unknown>();
const keepAlone = vi.fn(async (name: string, value: unknown) => void files.set(name, value));
vi.mock('../../store/kept/kept-values.ts', () => ({
  canKeepValues: () => true,
  keepAlone: (name: string, value: unknown) => keepAlone(name, value),
  readAlone: async (name: string) => files.get(name),
}));

beforeEach(() => {
  files.clear();
  globalThis.indexedDB = new IDBFactory();
  stored.clear();
});

const whole = serializeStudyPlaces([place]);
const damaged = whole.slice(0, 90);

test.each([
  ['record', damaged, whole],
  ['copy', whole, damaged],
])('a damaged %s takes no place away, and places can be saved on', async (_, record, copy) => {
  stored.set(key, copy);
  await runRecordsTransaction((records) => records.put(record, 'study-places'));
  const places = await readStudyPlaces();
  expect(places).toEqual([place]);

  const more = [{ ...place, id: 'b' }, place];
  await saveStudyPlaces(more, places);
  expect(await readStudyPlaces()).toEqual(more);
});

test('a copy from before a crash brings nothing back, and one of an earlier version of the app counts', async () => {
  const both = [place, { ...place, id: 'b' }];
  await saveStudyPlaces(both, []);
  const renamed = [{ ...place, name: 'Leben' }];
  await saveStudyPlaces(renamed, both);
  stored.set(key, serializeStudyPlaces(both));
  expect(await readStudyPlaces()).toEqual(renamed);

  const there = { ...place, id: 'c' };
  stored.set(key, serializeStudyPlaces([there]));
  const joined = await readStudyPlaces();
  expect(joined).toEqual([there, ...renamed]);
  await saveStudyPlaces(renamed, joined);
  stored.set(key, serializeStudyPlaces([there]));
  expect(await readStudyPlaces()).toEqual(renamed);
});

test.each([
  ['the app was closed before it had written the file', () => {}],
  [
    'the browser had cleared all but the key-value store',
    () => {
      files.clear();
      globalThis.indexedDB = new IDBFactory();
    },
  ],
])('a start writes the copies anew when %s', async (_, lose) => {
  await saveStudyPlaces([], []);
  keepAlone.mockRejectedValueOnce(new Error());
  await saveStudyPlaces([place], []);
  lose();
  await readStudyPlaces();
  globalThis.indexedDB = new IDBFactory();
  stored.clear();
  expect(await readStudyPlaces()).toEqual([place]);
});
