import { demoTextPack } from '../../src/core/demo-pack.ts';
import { createNote, type PersonalNote } from '../../src/store/personal-data.ts';
import { runRecordsTransaction } from '../../src/store/records-database.ts';
import { commitReaderStore, emptyStore } from '../../src/store/saved-store.ts';

/** What a commit has left behind: the count of commits as written into every part of it. */
export interface Traces {
  revision: number;
  traces: string[];
}

const page = {
  async fill(): Promise<void> {
    await runRecordsTransaction((records) => records.put(1, 'revision'));
    await write(1);
  },

  /** Commits without end and tells of each one that is done. */
  async writeForever(): Promise<void> {
    for (let { revision } = await page.read(); ; revision += 1) {
      await write(revision);
      console.log(revision + 1);
    }
  },

  async read(): Promise<Traces> {
    return runRecordsTransaction(async (records) => {
      const [revision, state, library] = await Promise.all([
        records.get('revision') as Promise<number>,
        records.get('state') as Promise<typeof emptyStore.state>,
        records.get('library') as Promise<typeof emptyStore.library>,
      ]);
      const texts = Object.values(state.notes).map((note) => note.text);
      return { revision, traces: [...new Set([...texts, library.current.title])] };
    });
  },
};

export type StorePage = typeof page;

Object.assign(window, { store: page });

/** A change of every part of the store, with as many notes as a diligent reader has. */
function write(revision: number): Promise<number> {
  const trace = String(revision + 1);
  const verse = demoTextPack.chapters[0]?.verses[0];
  if (!verse) throw new Error('The demo has verses.');
  const notes: Record<string, PersonalNote> = {};
  for (let number = 0; number < 500; number += 1) {
    const note = createNote(demoTextPack, { ...verse, id: `verse-${number}` }, trace, 'gold');
    notes[`${note.packId}::${note.verseId}`] = note;
  }
  return commitReaderStore(revision, {
    state: { ...emptyStore.state, notes },
    library: { current: { ...demoTextPack, title: trace }, previous: demoTextPack },
  });
}
