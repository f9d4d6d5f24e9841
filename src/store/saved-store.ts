import { bytesToHex } from '@noble/hashes/utils.js';
import type { JsonObject } from '../core/checks.ts';
import { demoTextPack } from '../core/demo-pack.ts';
import { checkLibrary, copyLibrary, putLibrary } from './library-record.ts';
import { defaultPersonalData, type PersonalData, validatePersonalData } from './personal-data.ts';
import { wholeNumber } from './records.ts';
import { type Records, runRecordsTransaction } from './records-database.ts';
import { reuse } from './reuse.ts';
import { checkState, putState, readState } from './state-record.ts';
import type { TextLibrary } from './text-library.ts';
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

/** Stands in until the database has answered, and when it doesn't. */
export const emptyStore: StoreSnapshot = {
  state: defaultPersonalData(),
  library: { current: demoTextPack, previous: null },
  identity: '',
  revision: 0,
};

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

/** Whether the database still has all that the window knows. Fails when it can't be read. */
export async function isStored(known: StoreVersion): Promise<boolean> {
  return holds(await runRecordsTransaction(readVersion), known);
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

/** The reader's entries as they lie on the disk, even if the app can't start with them. */
export function readStoredEntries(): Promise<unknown> {
  return runRecordsTransaction(readState);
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

/** A start of another window has installed a newer text, which this one shows once it is loaded again. */
async function isOutdated(records: Records, { current }: TextLibrary): Promise<boolean> {
  const stored = (await records.get('library')) as TextLibrary | undefined;
  return stored !== undefined && stored.current.revision !== current.revision;
}

type FoundVersion = Record<keyof StoreVersion, unknown>;

async function readVersion(records: Records): Promise<FoundVersion> {
  const [identity, revision] = await Promise.all([
    records.get('identity'),
    records.get('revision'),
  ]);
  return { identity, revision };
}

function holds(stored: FoundVersion, { identity, revision }: StoreVersion): stored is StoreVersion {
  return (
    stored.identity === identity &&
    typeof stored.revision === 'number' &&
    stored.revision >= revision
  );
}

export function newIdentity(): string {
  return bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
}

export const isRevision = wholeNumber(1);
