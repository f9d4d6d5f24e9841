import type { PersonalData } from '../personal-data.ts';
import { mergePersonalBackup } from '../personal-entries.ts';
import { LaterVersionError, runRecordsTransaction } from '../records-database.ts';
import { replaceStored, type StoreSnapshot, type StoreVersion } from '../saved-store.ts';
import { checkState, readStateRevision } from '../state-record.ts';
import { type KeptValue, type KeptVersion, readFirst } from './kept-file.ts';
import { canKeepValues, keepValue, readKeptValues } from './kept-values.ts';
import { keepReserve } from './reserve.ts';

/**
 * Second copies of what the reader wrote, for the day when the browser loses its database. On a full
 * disk some clear all databases and files of a page to get room, and spare the key-value store; or
 * they spare the files, and begin the key-value store anew. So there is a copy in each.
 */
export interface EntriesCopies {
  /** Newest first: the one in the key-value store and two in files. */
  found: KeptValue[];
  /** The files could be looked at, too. */
  isComplete: boolean;
}

const fileName = 'entries';
const key = 'brevanto-nt:entries:v1';

/** The key-value store holds some five million characters, and others need it too. */
const maxStoredLength = 3_000_000;

/** Where a start has looked: nothing is written over a copy that may hold what the database lost. */
let mayWrite = { store: false, file: false };

/** What the copies hold as far as this window has written them. */
let copied: Pick<StoreSnapshot, 'state' | 'revision'> | null = null;

/** Reads the copies to the end: whoever opens the database on a full disk may lose the files. */
export async function findEntriesCopies(): Promise<EntriesCopies> {
  const stored = findStoredCopy();
  try {
    if (canKeepValues()) {
      return { found: byAge(await readKeptValues(fileName), stored), isComplete: true };
    }
  } catch {
    // The one in the key-value store is left.
  }
  return { found: byAge([], stored), isComplete: false };
}

/** Revisions tell the order within one database; of several, the files know which came last. */
function byAge(files: KeptValue[], stored: KeptValue | null): KeptValue[] {
  if (!stored) return files;
  const isSame = ({ identity }: KeptVersion) => identity === stored.identity;
  const behind = files.findIndex((file) => isSame(file) && file.revision < stored.revision);
  const place = behind >= 0 ? behind : files.findLastIndex(isSame) + 1 || files.length;
  return files.toSpliced(place, 0, stored);
}

/** For a reader whose database can't be opened: at least the notes can be read. */
export function readEntries({ found }: EntriesCopies): PersonalData | null {
  return readFirst(found, checkState) ?? null;
}

/** The snapshot with all that the database has lost and a copy still holds. */
export async function restoreFromCopies(
  snapshot: StoreSnapshot,
  { found, isComplete }: EntriesCopies,
): Promise<StoreSnapshot> {
  let loss: Loss | null;
  try {
    loss = findLoss(found, snapshot);
  } catch {
    mayWrite = { store: false, file: false };
    return snapshot;
  }
  const restored = loss ? await restoreLoss(snapshot, loss) : snapshot;
  mayWrite = { store: true, file: isComplete };
  // Whoever has written nothing yet needs no copy.
  copied = found.length > 0 || countEntries(restored.state) > 0 ? null : restored;
  return restored;
}

interface Loss {
  copy: KeptVersion;
  entries: PersonalData;
}

/**
 * The newest whole copy that is ahead of the database; null when nothing is lost. Fails when there are
 * only damaged ones, and when a later version of the app has written one: those must stay as they are.
 */
function findLoss(found: KeptValue[], snapshot: StoreSnapshot): Loss | null {
  let fault: unknown = null;
  for (const copy of found) {
    if (!tellsOfLoss(copy, snapshot)) break;
    try {
      return { copy, entries: checkState(copy.read()) };
    } catch (error) {
      if (error instanceof LaterVersionError) throw error;
      fault = error;
    }
  }
  if (fault) throw fault;
  return null;
}

/** Brings the copies up to date; done once the file is on the disk. */
export async function keepEntriesCopies(snapshot: StoreSnapshot): Promise<void> {
  const { identity, revision, state } = snapshot;
  if (isCopied(state)) return;
  let isInStore = false;
  try {
    if (mayWrite.file) await keepValue(fileName, { identity, revision }, state);
  } finally {
    // It holds up the page, and the note's editor has closed by now.
    isInStore = mayWrite.store && storeCopy({ identity, revision }, state);
  }
  if (isInStore || mayWrite.file) copied = { state, revision };
  if (mayWrite.file) await keepReserve();
}

/** The same after a start, when they usually have everything already. */
export async function checkEntriesCopies(snapshot: StoreSnapshot): Promise<void> {
  if (copied) return;
  const { identity, state } = snapshot;
  // No copy is late enough for a commit that isn't known.
  const known = await runRecordsTransaction(readStateRevision).catch(() => null);
  const revision = known ?? Number.POSITIVE_INFINITY;
  const stored = mayWrite.store ? findStoredCopy() : null;
  const [file] = mayWrite.file ? await readKeptValues(fileName) : [stored];
  const haveAll = [stored, file].every(
    (copy) => copy?.identity === identity && copy.revision >= revision,
  );
  if (!haveAll) return keepEntriesCopies(snapshot);
  copied = { state, revision };
  if (mayWrite.file) await keepReserve();
}

/**
 * Writes the newest whole copy once more, for a start that meets an empty database: the browser may have
 * cleared the copies too, and the reader may close the app before everything is back.
 */
export async function secureCopies({ found }: EntriesCopies): Promise<void> {
  for (const { read, ...version } of found) {
    try {
      const value = read();
      if (!isWhole(value)) continue;
      storeCopy(version, value);
      if (canKeepValues()) await keepValue(fileName, version, value);
      return;
    } catch {
      // The next one may be whole.
    }
  }
}

/** What a later version of the app has written is whole, too. */
function isWhole(value: unknown): boolean {
  try {
    checkState(value);
    return true;
  } catch (error) {
    return error instanceof LaterVersionError;
  }
}

/** What cleared the database may have cleared them, too. */
export function distrustCopies(): void {
  copied = null;
}

/** Whether a copy is there and has every note and bookmark of the snapshot. */
export async function isInEntriesCopies({ identity, state }: StoreSnapshot): Promise<boolean> {
  if (!copied || !isCopied(state)) return false;
  const [latest] = (await findEntriesCopies()).found;
  return latest?.identity === identity && latest.revision >= copied.revision;
}

function isCopied({ notes, bookmarks }: PersonalData): boolean {
  return copied?.state.notes === notes && copied.state.bookmarks === bookmarks;
}

/** Copies follow the database, so that one of a later state, or of another database, is ahead. */
function tellsOfLoss(copy: KeptVersion, { identity, revision }: StoreVersion): boolean {
  return copy.identity !== identity || copy.revision > revision;
}

function restoreLoss(snapshot: StoreSnapshot, { copy, entries }: Loss): Promise<StoreSnapshot> {
  return replaceStored(snapshot, (stored) => {
    if (copy.identity === snapshot.identity) return { state: entries };
    if (snapshot.revision === 1) return { state: mergePersonalBackup(entries, stored) };
    const merged = mergePersonalBackup(stored, entries);
    // Another window may have been faster.
    return countEntries(merged) > countEntries(stored) ? { state: merged } : {};
  });
}

function countEntries({ notes, bookmarks }: PersonalData): number {
  return Object.keys(notes).length + Object.keys(bookmarks).length;
}

/** The version stands on a line of its own, so that a usual start needn't read the rest. */
function findStoredCopy(): KeptValue | null {
  try {
    const text = localStorage.getItem(key) ?? '';
    const end = text.indexOf('\n');
    const { identity, revision }: KeptVersion = JSON.parse(text.slice(0, end));
    return { identity, revision, read: () => JSON.parse(text.slice(end)) };
  } catch {
    return null;
  }
}

/** Gives false where the store has no room for so much. An outdated copy doesn't stay behind. */
function storeCopy(version: KeptVersion, state: unknown): boolean {
  const stored = findStoredCopy();
  // Another window has saved since this one started.
  if (stored?.identity === version.identity && stored.revision > version.revision) return true;
  try {
    const text = `${JSON.stringify(version)}\n${JSON.stringify(state)}`;
    const fits = text.length <= maxStoredLength;
    if (fits) localStorage.setItem(key, text);
    else localStorage.removeItem(key);
    return fits;
  } catch {
    return false;
  }
}
