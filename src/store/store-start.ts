import { isPlainObject } from '../core/checks.ts';
import type { TextPack } from '../core/text-pack.ts';
import { packRules } from '../core/validate.ts';
import { takeEarlyLibrary } from './early-library.ts';
import { canFit, canKeepValues } from './kept/kept-values.ts';
import { readLegacyState } from './legacy-state.ts';
import { checkLibrary, putLibrary } from './library-record.ts';
import { defaultPersonalData } from './personal-data.ts';
import { failureSentence } from './records.ts';
import { type Records, runRecordsTransaction, StorageFullError } from './records-database.ts';
import { isRevision, isStored, newIdentity, type StoreSnapshot } from './saved-store.ts';
import { checkState, putState, readState } from './state-record.ts';
import { isSameText, knownRevision, type TextLibrary, upgradeLibrary } from './text-library.ts';

/** The edition that ships with the app; its text is loaded when the database lacks it. */
export interface BuiltInEdition {
  id: string;
  revision: number;
  /** One that is optional fails when the connection breaks off; else that is waited for. */
  load(isOptional: boolean): Promise<TextPack>;
}

export interface StoreStart {
  snapshot: StoreSnapshot;
  /** An edition that the start has not waited for. */
  late?: Promise<TextPack>;
}

/**
 * Reads the stored data and, on a first start, creates them. The edition is loaded only when the database
 * lacks it, and then between two transactions: none would wait that long.
 */
export async function loadReaderStore(
  getLegacyState: () => string | null,
  edition: BuiltInEdition,
): Promise<StoreStart> {
  const early = await takeEarlyLibrary();
  const { loaded, fetched, isWanted } = await runRecordsTransaction(async (records) => {
    const stored = await readRecords(records, early);
    const isThere = isRevision(stored.revision) && isPlainObject(stored.library);
    if (!isThere) return { loaded: null, fetched: null, isWanted: true };
    const loaded = await restoreStore(records, stored, null);
    const fetched = await takeFetched(records, edition);
    const isWanted = fetched !== null || (await wantsEdition(records, loaded.library, edition));
    return { loaded, fetched, isWanted };
  });
  if (loaded && !isWanted) return { snapshot: loaded };

  const older = loaded && { ...loaded, library: { ...loaded.library, awaitsEdition: true } };
  const loading = older
    ? needRoom(editionRoom).then(() => fetched ?? loadEdition(edition, true))
    : loadEdition(edition, false);
  if (older && (await isLate(loading))) return { snapshot: older, late: loading };
  const pack = await loading;
  try {
    const snapshot = await runRecordsTransaction(async (records) => {
      const stored = await readRecords(records);
      return stored.revision === undefined
        ? createStore(records, stored, pack, getLegacyState())
        : restoreStore(records, stored, pack);
    });
    return { snapshot };
  } catch (error) {
    const isFull = error instanceof StorageFullError;
    if (older && isFull && (await isStored(older))) return { snapshot: older };
    throw error;
  }
}

/** Keeps an edition that comes late, and the next start installs it. Fails when it doesn't come. */
export async function keepLateEdition(late: Promise<TextPack>): Promise<void> {
  const fetched: FetchedEdition = { pack: await late, rules: packRules };
  await runRecordsTransaction((records) => records.put(fetched, 'bundled-next'));
}

/** Whether `restoreStore` may do anything with the edition. */
async function wantsEdition(
  records: Records,
  library: TextLibrary,
  { id, revision }: BuiltInEdition,
): Promise<boolean> {
  const [seen, baselines, declined] = await Promise.all([
    records.get('bundled-seen'),
    records.count('bundled-baseline'),
    records.get('bundled-declined'),
  ]);
  const isOutdated = knownRevision(library) < revision || baselines === 0;
  return seen !== id || (library.current.id === id && isOutdated && declined !== revision);
}

interface FetchedEdition {
  pack: TextPack;
  /** Those under which it was checked. */
  rules: number;
}

/** The edition, if an earlier start has fetched it. */
async function takeFetched(
  records: Records,
  { id, revision }: BuiltInEdition,
): Promise<TextPack | null> {
  const fetched = (await records.get('bundled-next')) as FetchedEdition | undefined;
  if (!fetched) return null;
  await records.delete('bundled-next');
  const { pack, rules } = fetched;
  return rules === packRules && pack.id === id && pack.revision === revision ? pack : null;
}

/**
 * Where a new edition doesn't fit on the disk, Chromium clears the whole database. It is written with the
 * text before it and the baseline, which took 8.5 MB.
 */
const editionRoom = 10 * 1024 * 1024;

/** Fails on a full disk. Browsers without private files can't tell beforehand. */
async function needRoom(bytes: number): Promise<void> {
  const hasRoom = !canKeepValues() || (await canFit(bytes).catch(() => true));
  if (!hasRoom) throw new Error('A new edition needs more room.');
}

/**
 * How long a reader who has a text waits for a newer one. Where the app's files lie on the device, and over
 * a fast connection, it is here by then; over a slow one it would keep the notes away for a minute.
 */
const editionPatience = 2000;

/** Also true when the connection breaks off or the disk is full; then a later start tries again. */
function isLate(loading: Promise<TextPack>): Promise<boolean> {
  const isHere = loading.then(
    () => false,
    () => true,
  );
  const end = new Promise<true>((resolve) => setTimeout(resolve, editionPatience, true));
  return Promise.race([isHere, end]);
}

async function loadEdition(edition: BuiltInEdition, isOptional: boolean): Promise<TextPack> {
  const pack = await edition.load(isOptional).catch((error) => {
    const fallback = 'Der mitgelieferte Bibeltext konnte nicht geladen werden. Bitte neu laden.';
    throw new Error(failureSentence(error, fallback), { cause: error });
  });
  if (pack.id !== edition.id || pack.revision !== edition.revision) {
    throw new Error(
      'Der mitgelieferte Textstand passt nicht zur App-Version. Bitte das App-Update vollständig laden.',
    );
  }
  return pack;
}

interface StoredRecords {
  identity: unknown;
  revision: unknown;
  state: unknown;
  library: unknown;
  /** Id of the built-in edition that an earlier start has offered. */
  seen: unknown;
}

/** The library may have been read before, and is taken from there unless a window has written since. */
async function readRecords(
  records: Records,
  early: Awaited<ReturnType<typeof takeEarlyLibrary>> = null,
): Promise<StoredRecords> {
  const [identity, revision, state, seen] = await Promise.all([
    records.get('identity'),
    records.get('revision'),
    readState(records),
    records.get('bundled-seen'),
  ]);
  const isNewest =
    early !== null && early.identity.result === identity && early.revision.result === revision;
  const library = isNewest ? early.library.result : await records.get('library');
  return { identity, revision, state, seen, library };
}

async function createStore(
  records: Records,
  stored: StoredRecords,
  edition: TextPack,
  legacyState: string | null,
): Promise<StoreSnapshot> {
  if (stored.state !== undefined || stored.library !== undefined) {
    throw new Error('Unvollständiger Speicherstand. Es wird nichts überschrieben.');
  }
  const state = readLegacyState(legacyState) ?? defaultPersonalData();
  const library: TextLibrary = { current: edition, previous: null };
  const identity = newIdentity();
  await Promise.all([
    records.put(identity, 'identity'),
    records.put(1, 'revision'),
    records.put(state, 'state'),
    putLibrary(records, library, 1),
    records.put(edition.id, 'bundled-seen'),
    records.put(edition, 'bundled-baseline'),
  ]);
  return { state, library, identity, revision: 1 };
}

/** Checks all that is stored before it writes anything, so that damaged data stay as they are. */
async function restoreStore(
  records: Records,
  stored: StoredRecords,
  edition: TextPack | null,
): Promise<StoreSnapshot> {
  if (!isRevision(stored.revision) || !isPlainObject(stored.library)) {
    throw new Error(
      'Beschädigter Speicherstand. Vorhandene Daten werden nicht überschrieben. Bitte Browserdaten und Sicherungsdateien aufbewahren und den Speicher prüfen lassen.',
    );
  }
  const state = checkState(stored.state);
  const library = checkLibrary(stored.library);

  const isOlderEdition =
    library.current.id === edition?.id && library.current.revision < edition.revision;
  const baseline = isOlderEdition ? await records.get('bundled-baseline') : undefined;
  const upgraded = upgradeLibrary(library, { edition, seen: stored.seen, baseline });
  const changed = upgraded !== library;
  const revision = changed ? stored.revision + 1 : stored.revision;

  const writes: Promise<unknown>[] = [];
  const identity = typeof stored.identity === 'string' ? stored.identity : newIdentity();
  if (identity !== stored.identity) writes.push(records.put(identity, 'identity'));
  if (changed) {
    writes.push(
      putState(records, state, state, revision),
      // Open windows go on with the text that they show.
      putLibrary(records, upgraded),
      records.put(revision, 'revision'),
    );
  }
  if (edition) {
    if (stored.seen !== edition.id) writes.push(records.put(edition.id, 'bundled-seen'));
    // The reader may have installed it by hand.
    const isInstalled = upgraded.current === edition || isSameText(upgraded.current, edition);
    writes.push(
      isInstalled
        ? records.put(edition, 'bundled-baseline')
        : records.put(edition.revision, 'bundled-declined'),
    );
  }
  await Promise.all(writes);
  return { state, library: upgraded, identity, revision };
}
