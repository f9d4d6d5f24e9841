import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, expect, test, vi } from 'vitest';
import { openStore, reopenStore } from './open-store.ts';
import { commitReaderStore } from './saved-store.ts';
import { dataWithNotes, testNote, testPack } from './test-data.ts';
import { start } from './test-store.ts';

const older = testPack();
const own = testPack({ revision: 75 });
const newer = testPack({ revision: 76 });
const load = vi.fn(async () => newer);

vi.mock('./built-in-edition.ts', () => ({
  builtInEdition: { id: 'ebrin-john', revision: 76, load: () => load() },
}));
vi.stubGlobal('localStorage', { getItem: () => null, setItem() {} });

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory();
});

const open = () => openStore({ found: [], isComplete: false }, () => {});

test.each([
  [
    'the new edition',
    { current: older, previous: null },
    () => load.mockRejectedValueOnce(new Error()),
    { current: newer, previous: older },
  ],
  [
    "the reader's own text",
    { current: own, previous: older },
    open,
    { current: own, previous: older },
  ],
])(
  'a window that outlives its database goes on with its text, and the next one has %s',
  async (_, library, begin, expected) => {
    const state = dataWithNotes(testNote());
    await commitReaderStore(await start(older), () => ({ state, library }));
    await begin();
    const { snapshot: known } = await open();
    expect(known.library).toMatchObject(library);
    globalThis.indexedDB = new IDBFactory();

    expect((await reopenStore(known)).library).toBe(known.library);
    expect((await open()).snapshot).toMatchObject({ state, library: expected });
  },
);
