import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, describe, expect, test } from 'vitest';
import { noteAt, positionIn, withNote, withPosition } from './personal-entries.ts';
import { runRecordsTransaction } from './records-database.ts';
import { commitReaderStore, readNewest, type StoreSnapshot } from './saved-store.ts';
import { dataWithNotes, testNote, testPack } from './test-data.ts';
import { start, store, storedRecords } from './test-store.ts';

const edition = testPack();

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory();
});

describe('commit', () => {
  const state = dataWithNotes(testNote());

  test('writes the parts it is given and counts', async () => {
    const library = { current: testPack({ id: 'neu' }), previous: edition };
    let snapshot = await start();
    for (const change of [{ state }, {}, { library }]) {
      snapshot = await commitReaderStore(snapshot, () => change);
    }
    expect(snapshot).toEqual({ state, library, identity: snapshot.identity, revision: 4 });
    expect(await start()).toEqual(snapshot);
  });

  test('a page that was only read does not write thousands of notes anew', async () => {
    const notes = Array.from({ length: 1000 }, (_, index) =>
      testNote({ verseId: `vers-${index}` }),
    );
    const turnTo = (chapterId: string) => (newest: StoreSnapshot) => ({
      state: withPosition(newest.state, edition.id, { chapterId }),
    });
    let snapshot = await start();
    const placeStored = async () => positionIn((await start()).state, edition.id)?.chapterId;
    snapshot = await commitReaderStore(snapshot, () => ({ state: dataWithNotes(...notes) }));
    const before = await storedRecords();
    snapshot = await commitReaderStore(snapshot, turnTo('demo-jhn-2'));
    expect((await storedRecords()).state).toEqual(before.state);
    expect(await start()).toEqual(snapshot);

    // Whatever else changes takes the place along, and no earlier one comes back.
    const another = testNote({ verseId: 'neu' });
    snapshot = await commitReaderStore(snapshot, (newest) => ({
      state: withNote(turnTo('demo-jhn-1')(newest).state, another),
    }));
    expect(await placeStored()).toBe('demo-jhn-1');
    snapshot = await commitReaderStore(snapshot, turnTo('demo-jhn-2'));
    await commitReaderStore(snapshot, ({ state }) => ({ state: { ...state, theme: 'night' } }));
    expect(await placeStored()).toBe('demo-jhn-2');
    expect((await start()).state).toMatchObject({ theme: 'night' });
    expect(noteAt((await start()).state, 'nt-demo', 'neu')).toEqual(another);

    snapshot = await commitReaderStore(await start(), turnTo('demo-jhn-1'));
    const library = { current: testPack({ title: 'Neu' }), previous: null };
    const { revision } = await commitReaderStore(snapshot, () => ({ library }));
    expect(await placeStored()).toBe('demo-jhn-1');
    // Earlier versions of the app know only one record for both.
    const state = withPosition(snapshot.state, edition.id, { chapterId: 'demo-jhn-2' });
    await store({ state, revision: revision + 1 });
    expect(await placeStored()).toBe('demo-jhn-2');
  });

  test('two windows keep what each of them has written, and their places', async () => {
    const [one, two] = [await start(), await start()];
    const write = (verseId: string, chapterId: string) => (newest: StoreSnapshot) => ({
      state: withPosition(withNote(newest.state, testNote({ verseId })), edition.id, { chapterId }),
    });
    const first = await commitReaderStore(one, write('eins', 'demo-jhn-2'));
    await commitReaderStore(two, write('zwei', 'demo-jhn-1'));
    const newest = await readNewest(first);
    expect(Object.values(newest.state.notes).map((note) => note.verseId)).toEqual(['eins', 'zwei']);
    expect(positionIn(newest.state, edition.id)).toEqual({ chapterId: 'demo-jhn-2' });
    expect(positionIn((await start()).state, edition.id)).toEqual({ chapterId: 'demo-jhn-1' });
    // Nothing is worked out again for what has not changed.
    expect(noteAt(newest.state, 'nt-demo', 'eins')).toBe(noteAt(first.state, 'nt-demo', 'eins'));
    expect(newest.library).toBe(first.library);
  });

  test('a text that another window has replaced comes along, and is not replaced unseen', async () => {
    const first = await start();
    const library = { current: testPack({ id: 'neu' }), previous: edition };
    await commitReaderStore(await start(), () => ({ library }));
    const swap = ({ library: { current } }: StoreSnapshot) => ({
      library: { current: edition, previous: current },
    });
    await expect(commitReaderStore(first, swap)).rejects.toThrow('in einem anderen Fenster');
    const newest = await readNewest(first);
    expect(newest.library).toEqual(library);
    expect((await commitReaderStore(newest, swap)).library.current).toEqual(edition);
  });

  test('a newer edition that another window has installed waits until this one starts anew', async () => {
    const newer = testPack({ revision: 75 });
    const note = (verseId: string) => (newest: StoreSnapshot) => ({
      state: withNote(newest.state, testNote({ verseId })),
    });
    const first = await start();
    const second = await commitReaderStore(await start(newer), note('zwei'));
    const next = await commitReaderStore(first, note('eins'));
    expect(next.library).toBe(first.library);
    expect(Object.keys((await readNewest(second)).state.notes)).toHaveLength(2);

    // Otherwise the new text would be lost.
    const swap = () => ({ library: { current: testPack({ id: 'neu' }), previous: edition } });
    await expect(commitReaderStore(next, swap)).rejects.toThrow('Lade neu');
    expect((await start(newer)).library.current).toEqual(newer);
  });

  test.each([
    ['is gone', async () => {}],
    ['has begun anew', async () => void (await start())],
  ])('leaves a window its data when the database %s behind it', async (_, meanwhile) => {
    const first = await start();
    globalThis.indexedDB = new IDBFactory();
    await meanwhile();
    const before = await storedRecords();
    await expect(commitReaderStore(first, () => ({ state }))).rejects.toThrow(
      'Sicherung deiner Notizen',
    );
    expect(await storedRecords()).toEqual(before);
  });

  test('refuses what the next start could not read', async () => {
    const first = await start();
    const invalid = dataWithNotes(testNote({ text: 'x'.repeat(5001) }));
    await expect(commitReaderStore(first, () => ({ state: invalid }))).rejects.toThrow(
      'Ungültige Notiz.',
    );
    expect((await start()).revision).toBe(1);
  });

  test('takes back everything when one part cannot be written', async () => {
    await start();
    const failing = runRecordsTransaction(async (records) => {
      await records.put(99, 'revision');
      throw new Error('Abbruch');
    });
    await expect(failing).rejects.toThrow('Abbruch');
    expect((await start()).revision).toBe(1);
  });
});
