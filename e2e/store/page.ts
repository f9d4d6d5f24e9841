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

/** The store without the app around it, for tests and measurements in a browser. */
const store = {
  /** Starts with the marks of commit 1. */
  async fill(): Promise<void> {
    await runRecordsTransaction((records) => records.put(0, 'revision'));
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

  /** Saves one of `count` notes, as often as asked. */
  async changeNotes(count: number, times: number): Promise<void> {
    let { revision } = await readRecords();
    let state = validatePersonalData(dataWithNotes(count, 'Ein Gedanke'));
    const [note] = Object.values(state.notes);
    for (let turn = 0; note && turn < times; turn += 1) {
      state = withNote(state, { ...note, text: `Ein Gedanke ${turn}` });
      revision = await commitReaderStore(revision, { state });
    }
  },

  /** Writes the same amount as `changeNotes` without asking any question. */
  async writeBareNotes(count: number, times: number): Promise<void> {
    const state = validatePersonalData(dataWithNotes(count, 'Ein Gedanke'));
    for (let turn = 0; turn < times; turn += 1) {
      await runRecordsTransaction((records) => records.put(state, 'state'));
    }
  },
};

export type StorePage = typeof store;

Object.assign(window, { store });

/** A change of every part of the store, each with the number of the commit in it. */
function writeMarks(revision: number): Promise<number> {
  const mark = String(revision + 1);
  return commitReaderStore(revision, {
    state: dataWithNotes(500, mark),
    library: { current: { ...demoTextPack, title: mark }, previous: demoTextPack },
  });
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
    const [revision, state, library] = await Promise.all(
      ['revision', 'state', 'library'].map((name) => records.get(name)),
    );
    return { revision, state, library } as StoreSnapshot;
  });
}
