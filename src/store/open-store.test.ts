import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { expect, test, vi } from 'vitest';
import { openStore, reopenStore } from './open-store.ts';
import { commitReaderStore, loadReaderStore } from './saved-store.ts';
import { dataWithNotes, testNote, testPack } from './test-data.ts';

const older = testPack();
const newer = testPack({ revision: 75 });

vi.mock('./built-in-edition.ts', () => ({
  builtInEdition: { id: 'ebrin-john', revision: 75, load: async () => newer },
}));
vi.stubGlobal('localStorage', { getItem: () => null, setItem() {} });

test('a window that outlives its database goes on with its text, and the next one has the new edition', async () => {
  const edition = { id: older.id, revision: older.revision, load: async () => older };
  const state = dataWithNotes(testNote());
  const known = await commitReaderStore(await loadReaderStore(() => null, edition), () => ({
    state,
  }));
  globalThis.indexedDB = new IDBFactory();

  const reopened = await reopenStore(known);
  expect(reopened.library).toBe(known.library);
  const next = await openStore({ found: [], isComplete: false }, () => {});
  expect(next).toMatchObject({ state, library: { current: newer, previous: older } });
});
