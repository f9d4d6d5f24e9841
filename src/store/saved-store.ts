import { bytesToHex } from '@noble/hashes/utils.js';
import { isPlainObject, type JsonObject } from '../core/checks.ts';
import { demoTextPack } from '../core/demo-pack.ts';
import type { TextPack } from '../core/text-pack.ts';
import { packRules, validateTextPack, validateTextPackObject } from '../core/validate.ts';
import { takeEarlyLibrary } from './early-library.ts';
import { canFit, canKeepValues } from './kept/kept-values.ts';
import { readLegacyState } from './legacy-state.ts';
import { defaultPersonalData, type PersonalData, validatePersonalData } from './personal-data.ts';
import { failureSentence, wholeNumber } from './records.ts';
import {
  LaterVersionError,
  type Records,
  runRecordsTransaction,
  StorageFullError,
} from './records-database.ts';
import { reuse } from './reuse.ts';
import { putState, readState } from './state-record.ts';
import { knownRevision, type TextLibrary, upgradeLibrary } from './text-library.ts';
import { atPlaceOf } from './window-place.ts';

/** What the app keeps between two starts. */
export interface StoreSnapshot {
  state: PersonalData;
  library: TextLibrary;
  /** Names this database: after a deletion the next one may reach the same count of commits. */
  identity: string;
  /** Counts the commits, so that a window notices the writes of another; 0: nothing is loaded. */
  revision: number;
}

/** The state of the database that a window knows. */
export type StoreVersion = Pick<StoreSnapshot, 'identity' | 'revision'>;

/** What to write; a part that is left out stays as it is. */
export interface StoreChange {
  state?: PersonalData;
  library?: TextLibrary;
}

/** The edition that ships with the app; its text is loaded when the database lacks it. */
export interface BuiltInEdition {
  id: string;
  revision: number;
  /** One that is optional fails when the connection breaks off; else that is waited for. */
  load(isOptional: boolean): Promise<TextPack>;
}

/**
 * How long a reader who has a text waits for a newer one. Where the app's files lie on the device, and over
 * a fast connection, it is here by then; over a slow one it would keep the notes away for a minute.
 */
const editionPatience = 2000;

/**
 * Where a new edition doesn't fit on the disk, Chromium clears the whole database. It is written with the
 * text before it and the baseline, which took 8.5 MB.
 */
const editionRoom = 10 * 1024 * 1024;

/** The edition that the last start has not waited for. */
let late: Promise<TextPack> | null = null;

/** What starts have found that a newer edition was to replace. Once it was declined, it isn't any more. */
export const outdatedLibraries = new WeakSet<TextLibrary>();

/**
 * Reads the stored data and, on a first start, creates them. The edition is loaded only when the database
 * lacks it, and then between two transactions: none would wait that long.
 */
export async function loadReaderStore(
  getLegacyState: () => string | null,
  edition: BuiltInEdition,
): Promise<StoreSnapshot> {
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
  if (loaded && !isWanted) return loaded;
  if (loaded) outdatedLibraries.add(loaded.library);

  const loading = loaded
    ? needRoom(editionRoom).then(() => fetched ?? loadEdition(edition, true))
    : loadEdition(edition, false);
  if (loaded && (await isLate(loading))) {
    late = loading;
    return loaded;
  }
  const pack = await loading;
  try {
    return await runRecordsTransaction(async (records) => {
      const stored = await readRecords(records);
      return stored.revision === undefined
        ? createStore(records, stored, pack, getLegacyState())
        : restoreStore(records, stored, pack);
    });
  } catch (error) {
    if (loaded && error instanceof StorageFullError && (await isStored(loaded))) return loaded;
    throw error;
  }
}

/** Fails on a full disk. Browsers without private files can't tell beforehand. */
async function needRoom(bytes: number): Promise<void> {
  const hasRoom = !canKeepValues() || (await canFit(bytes).catch(() => true));
  if (!hasRoom) throw new Error('A new edition needs more room.');
}

/** Also true when the connection breaks off or the disk is full; then a later start tries again. */
function isLate(loading: Promise<TextPack>): Promise<boolean> {
  const isHere = loading.then(
    () => false,
    () => true,
  );
  const end = new Promise<true>((resolve) => setTimeout(resolve, editionPatience, true));
  return Promise.race([isHere, end]);
}

/** Keeps that edition, and the next start installs it. Fails when it doesn't come. */
export async function keepLateEdition(): Promise<void> {
  const pack = await late;
  late = null;
  if (!pack) return;
  const fetched: FetchedEdition = { pack, rules: packRules };
  await runRecordsTransaction((records) => records.put(fetched, 'bundled-next'));
}

/** The reader's entries as they lie on the disk, even if the app can't start with them. */
export function readStoredEntries(): Promise<unknown> {
  return runRecordsTransaction(readState);
}

/** Writes what `change` makes of the newest data; gives all that is stored then. */
export function commitReaderStore(
  known: StoreSnapshot,
  change: (newest: StoreSnapshot) => StoreChange,
): Promise<StoreSnapshot> {
  return runRecordsTransaction(async (records) => {
    const newest = await catchUp(records, known);
    const { state = newest.state, library } = change(newest);
    if (library && newest.library !== known.library) {
      throw new ChangedElsewhereError(
        'Der Bibeltext wurde gerade in einem anderen Fenster gewechselt. Sieh ihn dir an, bevor du ihn noch einmal wechselst.',
      );
    }
    if (library && (await isOutdated(records, known.library))) {
      throw new Error(
        'In einem anderen Fenster ist schon ein neuerer Bibeltext da. Lade neu, bevor du ihn wechselst.',
      );
    }
    const revision = newest.revision + 1;
    await Promise.all([
      putState(records, state, newest.state, revision),
      library && putLibrary(records, copyLibrary(library), revision),
      records.put(revision, 'revision'),
    ]);
    return { ...newest, revision, state, library: library ?? newest.library };
  });
}

/** What the window knows, with all that others have saved since; the same snapshot when nothing was. */
export function readNewest(known: StoreSnapshot): Promise<StoreSnapshot> {
  return runRecordsTransaction((records) => catchUp(records, known));
}

/** A start of another window has installed a newer text, which this one shows once it is loaded again. */
async function isOutdated(records: Records, { current }: TextLibrary): Promise<boolean> {
  const stored = (await records.get('library')) as TextLibrary | undefined;
  return stored !== undefined && stored.current.revision !== current.revision;
}

async function catchUp(records: Records, known: StoreSnapshot): Promise<StoreSnapshot> {
  const version = await readVersion(records);
  if (!holds(version, known)) throw new DataGoneError();
  if (version.revision === known.revision) return known;
  const [state, libraryRevision] = await Promise.all([
    readState(records),
    records.get('library-revision'),
  ]);
  const hasNewLibrary = isRevision(libraryRevision) && libraryRevision > known.revision;
  const library = hasNewLibrary ? await records.get('library') : null;
  return {
    state: checkChanges(known.state, atPlaceOf(known, state as PersonalData)),
    library: library ? checkLibrary(library as JsonObject) : known.library,
    ...version,
  };
}

/** What is known needs no check, and most of it is. */
function checkChanges(known: PersonalData, stored: PersonalData): PersonalData {
  const found = reuse(known, stored);
  return found === known ? known : reuse(known, checkState(found));
}

/** Entries as they were stored. Fails with a `LaterVersionError` where this app is too old for them. */
export function checkState(stored: unknown): PersonalData {
  const isLater = isPlainObject(stored) && Number(stored.version) > defaultPersonalData().version;
  if (isLater) throw new LaterVersionError();
  return validatePersonalData(stored);
}

/** Another window has changed the same entry, and the reader should see that first. */
export class ChangedElsewhereError extends Error {}

/** This window holds the last copy of what the reader wrote, and a reload would end it. */
export class DataGoneError extends Error {
  constructor() {
    super(
      'Die Daten dieser App wurden vom Gerät gelöscht. Lade eine Sicherung deiner Notizen herunter, bevor du neu lädst.',
    );
  }
}

/** Whether the database still has all that the window knows. Fails when it can't be read. */
export async function isStored(known: StoreVersion): Promise<boolean> {
  return holds(await runRecordsTransaction(readVersion), known);
}

function holds(stored: FoundVersion, { identity, revision }: StoreVersion): stored is StoreVersion {
  return (
    stored.identity === identity &&
    typeof stored.revision === 'number' &&
    stored.revision >= revision
  );
}

/**
 * Writes what was found outside the database; without a change nothing is written. The database goes
 * on under another identity, because windows may be open that know a later state than the one left.
 */
export function replaceStored(
  snapshot: StoreSnapshot,
  change: (stored: PersonalData) => StoreChange,
): Promise<StoreSnapshot> {
  return runRecordsTransaction(async (records) => {
    const [version, entries] = await Promise.all([readVersion(records), readState(records)]);
    const stored = validatePersonalData(entries);
    const { state, library } = version.identity === snapshot.identity ? change(stored) : {};
    if (!state && !library) return { ...snapshot, ...(version as StoreVersion), state: stored };
    const next = { identity: newIdentity(), revision: snapshot.revision + 1 };
    await Promise.all([
      putState(records, state ?? stored, stored, next.revision),
      library && putLibrary(records, library, next.revision),
      records.put(next.identity, 'identity'),
      records.put(next.revision, 'revision'),
    ]);
    return { state: state ?? stored, library: library ?? snapshot.library, ...next };
  });
}

type FoundVersion = Record<keyof StoreVersion, unknown>;

async function readVersion(records: Records): Promise<FoundVersion> {
  const [identity, revision] = await Promise.all([
    records.get('identity'),
    records.get('revision'),
  ]);
  return { identity, revision };
}

function newIdentity(): string {
  return bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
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

const isRevision = wholeNumber(1);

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

/**
 * All packs pass the gate before they are stored, and the record says under which rules. Windows that know
 * only commits before `revision` take the text over.
 */
function putLibrary(
  records: Records,
  { current, previous }: TextLibrary,
  revision?: number,
): Promise<unknown> {
  return Promise.all([
    records.put({ current, previous, rules: packRules }, 'library'),
    revision && records.put(revision, 'library-revision'),
    records.delete('bundled-declined'),
  ]);
}

/** Looking through a whole library again would delay every start. */
function checkLibrary({ current, previous, rules }: JsonObject): TextLibrary {
  const isChecked =
    rules === packRules && isPlainObject(current) && Array.isArray(current.chapters);
  if (isChecked) return { current, previous } as unknown as TextLibrary;
  return {
    current: validateTextPack(current),
    previous: previous === null ? null : validateTextPack(previous),
  };
}

export function isSameText(pack: TextPack, other: TextPack): boolean {
  return pack.revision === other.revision && JSON.stringify(pack) === JSON.stringify(other);
}

/** A copy through the gate that files pass, so that no pack is stored that a start would refuse. */
function copyLibrary({ current, previous }: TextLibrary): TextLibrary {
  return {
    current: validateTextPackObject(current),
    previous: previous && validateTextPackObject(previous),
  };
}

/** Stands in until the database has answered, and when it doesn't. */
export const emptyStore: StoreSnapshot = {
  state: defaultPersonalData(),
  library: { current: demoTextPack, previous: null },
  identity: '',
  revision: 0,
};
