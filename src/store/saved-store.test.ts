import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { demoTextPack as demoSource } from '../core/demo-pack.ts';
import type { TextPack } from '../core/text-pack.ts';
import { packRules, validateTextPack } from '../core/validate.ts';
import { defaultPersonalData } from './personal-data.ts';
import { noteAt, positionIn, withNote, withPosition } from './personal-entries.ts';
import { runRecordsTransaction } from './records-database.ts';
import {
  type BuiltInEdition,
  commitReaderStore,
  keepLateEdition,
  loadReaderStore,
  readNewest,
  type StoreSnapshot,
} from './saved-store.ts';
import { dataWithNotes, testNote, testPack } from './test-data.ts';

const edition = testPack();
const demoTextPack = validateTextPack(demoSource);
const builtIn = (pack: TextPack = edition) => ({
  id: 'ebrin-john',
  revision: pack.revision,
  load: vi.fn<BuiltInEdition['load']>(async () => pack),
});
const start = (pack?: TextPack, legacyState: string | null = null) =>
  loadReaderStore(() => legacyState, builtIn(pack));

const names = [
  'identity',
  'revision',
  'state',
  'library',
  'library-revision',
  'bundled-seen',
  'bundled-baseline',
];

async function storedRecords(): Promise<Record<string, unknown>> {
  return runRecordsTransaction(async (records) => {
    const values = await Promise.all(names.map((name) => records.get(name)));
    return Object.fromEntries(names.map((name, index) => [name, values[index]]));
  });
}

/** Puts records in place of the stored ones; undefined removes one. */
async function store(changes: Record<string, unknown>): Promise<void> {
  await runRecordsTransaction(async (records) => {
    await Promise.all(
      Object.entries(changes).map(([name, value]) =>
        value === undefined ? records.delete(name) : records.put(value, name),
      ),
    );
  });
}

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory();
});

describe('start', () => {
  test('the first one installs the edition, the next one does without loading it', async () => {
    const library = { current: edition, previous: null };
    const expected = {
      state: defaultPersonalData(),
      library,
      identity: expect.stringMatching(/^[0-9a-f]{32}$/),
      revision: 1,
    };
    expect(await start()).toEqual(expected);
    expect(await storedRecords()).toEqual({
      ...expected,
      library: { ...library, rules: packRules },
      'library-revision': 1,
      'bundled-seen': 'ebrin-john',
      'bundled-baseline': edition,
    });

    const second = builtIn();
    expect(await loadReaderStore(() => null, second)).toEqual(expected);
    expect(second.load).not.toHaveBeenCalled();
  });

  test('a library that was read before another window changed it is read again', async () => {
    const first = await start();
    const { identity, revision } = first;
    const early = { ...edition, title: 'Früher gelesen' };
    const readEarly = () => {
      const records = { identity, revision, library: { current: early, previous: null } };
      const requests = Object.entries(records).map(([name, result]) => [name, { result }]);
      globalThis.earlyLibrary = Promise.resolve(Object.fromEntries(requests));
    };
    readEarly();
    expect((await start()).library.current.title).toBe('Früher gelesen');
    readEarly();
    await commitReaderStore(first, () => ({ state: defaultPersonalData() }));
    expect((await start()).library.current.title).toBe(edition.title);
  });

  test('an edition of another revision than the app expects is not installed', async () => {
    const wrong = { ...builtIn(), revision: 75 };
    await expect(loadReaderStore(() => null, wrong)).rejects.toThrow('passt nicht zur App-Version');
    expect((await storedRecords()).revision).toBeUndefined();
  });

  test.each([
    ['no library', { library: undefined }, 'Beschädigter Speicherstand.'],
    ['no count of commits', { revision: undefined }, 'Unvollständiger Speicherstand.'],
    [
      'nothing but a library',
      { identity: undefined, revision: undefined, state: undefined },
      'Unvollständiger Speicherstand.',
    ],
    ['a wrong count of commits', { revision: 0 }, 'Beschädigter Speicherstand.'],
    ['damaged personal data', { state: { version: 2 } }, 'Notizen, Lesezeichen'],
    ['no personal data', { state: undefined }, 'Unbekanntes Format für persönliche Daten.'],
    ['a damaged pack', { library: { current: { id: 'x' }, previous: null } }, 'Unbekanntes Text'],
  ])('with %s it says so and overwrites nothing', async (_, damage, message) => {
    await start();
    await store(damage);
    const before = await storedRecords();
    await expect(start()).rejects.toThrow(message);
    // A newer edition is no reason to write over damaged data either.
    await expect(start(testPack({ revision: 75 }))).rejects.toThrow(message);
    expect(await storedRecords()).toEqual(before);
  });
});

describe('a newer edition', () => {
  const newer = testPack({ revision: 75, title: 'Neu' });
  const ownEdit = testPack({ title: 'Eigene Bearbeitung' });
  const foreign = testPack({ id: 'mein-text' });
  const oldDemo = { ...demoTextPack, revision: 1 };
  const demo = { current: demoTextPack, previous: null };
  const firstChapter = { current: testPack({ chapters: edition.chapters.slice(0, 1) }) };

  test.each([
    ['replaces the untouched older one', {}, { current: newer, previous: edition }],
    ['leaves own edits alone', { library: { current: ownEdit, previous: null } }, null],
    ['leaves own packs alone', { library: { current: foreign, previous: edition } }, null],
    [
      'replaces a part of itself',
      { library: { ...firstChapter, previous: null }, 'bundled-baseline': undefined },
      { current: newer, previous: firstChapter.current },
    ],
    [
      'does not replace a part of itself at the cost of an own pack',
      { library: { ...firstChapter, previous: foreign }, 'bundled-baseline': undefined },
      null,
    ],
    [
      'replaces the demo when it is offered for the first time',
      { library: demo, 'bundled-seen': undefined },
      { current: newer, previous: demoTextPack },
    ],
    ['stays away from a reader who went back to the demo', { library: demo }, null],
    [
      'brings a newer demo along',
      { library: { current: foreign, previous: oldDemo } },
      { current: foreign, previous: demoTextPack },
    ],
  ])('%s', async (_, records, expected) => {
    await start();
    await store(records);
    const before = await storedRecords();
    const { library, revision } = await start(newer);
    expect(library).toMatchObject(expected ?? (before.library as object));
    expect(revision).toBe(expected ? 2 : 1);

    const after = await storedRecords();
    expect(after).toMatchObject({ library, revision, 'bundled-seen': 'ebrin-john' });
    if (expected?.current === newer) expect(after['bundled-baseline']).toEqual(newer);

    // What came of it stays so, and nobody fetches it again for that.
    const next = builtIn(newer);
    expect(await loadReaderStore(() => null, next)).toMatchObject({ library, revision });
    expect(next.load).not.toHaveBeenCalled();
  });

  const full = new DOMException('', 'QuotaExceededError');

  test.each([
    [
      'as the app has tried',
      () => {
        vi.stubGlobal('navigator', { storage: { getDirectory() {} } });
        class FullDisk {
          onmessage(_: unknown) {}
          postMessage({ id }: { id: number }) {
            this.onmessage({ data: { id, fault: full.name } });
          }
        }
        vi.stubGlobal('Worker', FullDisk);
      },
    ],
    [
      'as the browser says when it writes',
      () => {
        const open = indexedDB.open.bind(indexedDB);
        vi.spyOn(indexedDB, 'open')
          .mockImplementationOnce(open)
          .mockImplementationOnce(() => {
            throw full;
          });
      },
    ],
  ])('that has no room, %s, keeps nobody from reading, and comes later', async (_, fillDisk) => {
    await start();
    fillDisk();
    expect((await start(newer)).library.current).toEqual(edition);
    vi.unstubAllGlobals();
    expect((await start(newer)).library.current).toEqual(newer);
  });

  test('that was declined for own edits replaces the untouched text once it is back', async () => {
    const known = await start();
    const own = { current: ownEdit, previous: edition };
    await commitReaderStore(known, () => ({ library: own }));
    const edited = await start(newer);
    await commitReaderStore(edited, () => ({ library: { current: edition, previous: ownEdit } }));
    expect((await start(newer)).library).toEqual({ current: newer, previous: edition });
  });

  test.each([
    ['', {}],
    [
      ', also over the same one installed by hand',
      { library: { current: newer, previous: edition } },
    ],
  ])('that is long on its way is installed by the next start%s', async (_, meanwhile) => {
    await start();
    const slow = builtIn(newer);
    let arrive = (_: TextPack) => {};
    slow.load.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const starting = loadReaderStore(() => null, slow);
    await vi.waitFor(() => expect(slow.load).toHaveBeenCalled());
    vi.runAllTimers();
    vi.useRealTimers();
    const known = await starting;
    expect(known.library.current).toEqual(edition);

    await commitReaderStore(known, () => meanwhile);
    arrive(newer);
    await keepLateEdition();
    const next = builtIn(newer);
    const { library } = await loadReaderStore(() => null, next);
    expect(library).toEqual({ current: newer, previous: edition });
    expect((await storedRecords())['bundled-baseline']).toEqual(newer);
    expect(next.load).not.toHaveBeenCalled();
  });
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
