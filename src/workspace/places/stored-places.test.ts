import 'fake-indexeddb/auto';
import { expect, test, vi } from 'vitest';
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
const whole = serializeStudyPlaces([place]);
const damaged = whole.slice(0, 90);

test.each([
  ['record', damaged, whole],
  ['copy', whole, damaged],
])('a damaged %s takes no place away, and places can be saved on', async (_, record, copy) => {
  const store = new Map([['brevanto.web.studies.v1', copy]]);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, text: string) => store.set(key, text),
  });
  await runRecordsTransaction((records) => records.put(record, 'study-places'));
  const places = await readStudyPlaces();
  expect(places).toEqual([place]);

  const more = [{ ...place, id: 'b' }, place];
  await saveStudyPlaces(more, places);
  expect(await readStudyPlaces()).toEqual(more);
});
