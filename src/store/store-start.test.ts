import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { demoTextPack as demoSource } from '../core/demo-pack.ts';
import type { TextPack } from '../core/text-pack.ts';
import { packRules, validateTextPack } from '../core/validate.ts';
import { defaultPersonalData } from './personal-data.ts';
import { commitReaderStore } from './saved-store.ts';
import { type BuiltInEdition, keepLateEdition, loadReaderStore } from './store-start.ts';
import { testPack } from './test-data.ts';
import { start, store, storedRecords } from './test-store.ts';

const edition = testPack();
const demoTextPack = validateTextPack(demoSource);
const builtIn = (pack: TextPack = edition) => ({
  id: 'ebrin-john',
  revision: pack.revision,
  load: vi.fn<BuiltInEdition['load']>(async () => pack),
});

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
    expect(await loadReaderStore(() => null, second)).toEqual({ snapshot: expected });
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
    expect(await loadReaderStore(() => null, next)).toMatchObject({
      snapshot: { library, revision },
    });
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
    const { snapshot: known, late } = await starting;
    expect(known.library.current).toEqual(edition);

    await commitReaderStore(known, () => meanwhile);
    arrive(newer);
    if (late) await keepLateEdition(late);
    const next = builtIn(newer);
    const { snapshot } = await loadReaderStore(() => null, next);
    expect(snapshot.library).toEqual({ current: newer, previous: edition });
    expect((await storedRecords())['bundled-baseline']).toEqual(newer);
    expect(next.load).not.toHaveBeenCalled();
  });

  const newest = testPack({ revision: 76 });
  test.each([
    ['an older one', newer, packRules],
    ['one checked under older rules', { ...newest, title: 'Ungeprüft' }, packRules - 1],
  ])('is fetched where an earlier start has left %s', async (_, pack, rules) => {
    await start();
    await store({ 'bundled-next': { pack, rules } });
    expect((await start(newest)).library.current).toEqual(newest);
    expect((await storedRecords())['bundled-next']).toBeUndefined();
  });
});
