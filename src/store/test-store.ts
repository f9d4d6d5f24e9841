import type { TextPack } from '../core/text-pack.ts';
import { runRecordsTransaction } from './records-database.ts';
import type { StoreSnapshot } from './saved-store.ts';
import { loadReaderStore } from './store-start.ts';
import { testPack } from './test-data.ts';

/** What a start finds while `edition` ships with the app. */
export async function start(edition: TextPack = testPack()): Promise<StoreSnapshot> {
  const { id, revision } = edition;
  const builtIn = { id, revision, load: async () => edition };
  return (await loadReaderStore(() => null, builtIn)).snapshot;
}

const names = [
  'identity',
  'revision',
  'state',
  'library',
  'library-revision',
  'bundled-seen',
  'bundled-baseline',
  'bundled-next',
];

export async function storedRecords(): Promise<Record<string, unknown>> {
  return runRecordsTransaction(async (records) => {
    const values = await Promise.all(names.map((name) => records.get(name)));
    return Object.fromEntries(names.map((name, index) => [name, values[index]]));
  });
}

/** Puts records in place of the stored ones; undefined removes one. */
export async function store(changes: Record<string, unknown>): Promise<void> {
  await runRecordsTransaction(async (records) => {
    await Promise.all(
      Object.entries(changes).map(([name, value]) =>
        value === undefined ? records.delete(name) : records.put(value, name),
      ),
    );
  });
}
