import { demoTextPack } from '../../src/core/demo-pack.ts';
import {
  createNote,
  type PersonalData,
  personalEntryKey,
  validatePersonalData,
} from '../../src/store/personal-data.ts';
import { withNote } from '../../src/store/personal-entries.ts';
import { runRecordsTransaction } from '../../src/store/records-database.ts';
import { commitReaderStore, emptyStore, type StoreSnapshot } from '../../src/store/saved-store.ts';

let held: StoreSnapshot = emptyStore;

/** The store without the app around it, for tests and measurements in a browser. */
const store = {
  /** Starts with the marks of commit 1. */
  async fill(): Promise<void> {
    await runRecordsTransaction((records) =>
      Promise.all([records.put('test', 'identity'), records.put(0, 'revision')]),
    );
    await writeMarks(0);
  },

  /** Commits without end and tells of each commit that is done. */
  async writeForever(): Promise<void> {
    for (let { revision } = await store.readMarks(); ; revision += 1) {
      console.log(await writeMarks(revision));
    }
  },

  /** The count of commits, and what the last commit has written into all parts of the store. */
  async readMarks(): Promise<{ revision: number; marks: string[] }> {
    const { revision, state, library } = await readRecords();
    const texts = Object.values(state.notes).map((note) => note.text);
    return { revision, marks: [...new Set([...texts, library.current.title])] };
  },

  /** Holds as many notes as asked, as a start finds them. */
  async prepareNotes(count: number): Promise<void> {
    held = {
      ...(await readRecords()),
      state: validatePersonalData(dataWithNotes(count, 'Ein Gedanke')),
    };
  },

  /** Saves a change of one of the prepared notes, as often as asked. */
  async changeNotes(times: number): Promise<void> {
    const [note] = Object.values(held.state.notes);
    for (let turn = 0; note && turn < times; turn += 1) {
      const state = withNote(held.state, { ...note, text: `Ein Gedanke ${turn}` });
      held = await commitReaderStore(held, () => ({ state }));
    }
  },

  /** Writes as much as `changeNotes`, without a question or a check. */
  async writeBareNotes(times: number): Promise<void> {
    for (let turn = 0; turn < times; turn += 1) {
      await runRecordsTransaction((records) => records.put(held.state, 'state'));
    }
  },
};

export type StorePage = typeof store;

Object.assign(window, { store });

/** A change of every part of the store, each with the number of the commit in it. */
async function writeMarks(revision: number): Promise<number> {
  const mark = String(revision + 1);
  const stored = await commitReaderStore({ ...emptyStore, identity: 'test', revision }, () => ({
    state: dataWithNotes(500, mark),
    library: { current: { ...demoTextPack, title: mark }, previous: demoTextPack },
  }));
  return stored.revision;
}

function dataWithNotes(count: number, text: string): PersonalData {
  const [verse] = demoTextPack.chapters[0]?.verses ?? [];
  if (!verse) throw new Error('The demo has verses.');
  const notes = Array.from({ length: count }, (_, number) =>
    createNote(demoTextPack, { ...verse, id: `verse-${number}` }, text, 'gold'),
  );
  return {
    ...emptyStore.state,
    notes: Object.fromEntries(
      notes.map((note) => [personalEntryKey(note.packId, note.verseId), note]),
    ),
  };
}

function readRecords(): Promise<StoreSnapshot> {
  return runRecordsTransaction(async (records) => {
    const [identity, revision, state, library] = await Promise.all(
      ['identity', 'revision', 'state', 'library'].map((name) => records.get(name)),
    );
    return { identity, revision, state, library } as StoreSnapshot;
  });
}
