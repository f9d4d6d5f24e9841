import { type PersonalData, validatePersonalData } from '../personal-data.ts';
import { mergePersonalBackup } from '../personal-entries.ts';
import { replaceStored, type StoreSnapshot, type StoreVersion } from '../saved-store.ts';
import type { KeptValue, KeptVersion } from './kept-file.ts';
import { canKeepValues, keepValue, readKeptValue } from './kept-values.ts';

/**
 * Second copies of what the reader wrote, for the day when the browser loses its database. On a full
 * disk some clear all databases and files of a page to get room, and spare the key-value store; or
 * they spare the files, and begin the key-value store anew. So there is a copy in each.
 */
export interface EntriesCopies {
  /** The newer of the two; null when there is none. */
  latest: KeptValue | null;
  /** The file could be looked at. Otherwise it may hold more, and nobody writes over it. */
  isComplete: boolean;
}

const fileName = 'entries';
const key = 'brevanto-nt:entries:v1';

/** The key-value store holds some five million characters, and others need it too. */
const maxStoredLength = 2_000_000;

let mayWriteFile = false;

/** Whose notes and bookmarks the copies have. */
let copied: PersonalData | null = null;

/** Reads the copies to the end: whoever opens the database on a full disk may lose the files. */
export async function findEntriesCopies(): Promise<EntriesCopies> {
  const stored = findStoredCopy();
  if (!canKeepValues()) return { latest: stored, isComplete: false };
  try {
    const file = await readKeptValue(fileName);
    const isBehind =
      !file || (stored?.identity === file.identity && stored.revision > file.revision);
    return { latest: isBehind ? stored : file, isComplete: true };
  } catch {
    return { latest: stored, isComplete: false };
  }
}

/** The snapshot with all that the database has lost and a copy still holds. */
export async function restoreFromCopies(
  snapshot: StoreSnapshot,
  { latest, isComplete }: EntriesCopies,
): Promise<StoreSnapshot> {
  let lost: PersonalData | null = null;
  try {
    if (latest && tellsOfLoss(latest, snapshot)) lost = validatePersonalData(latest.read());
  } catch {
    // A later version of the app may have written it.
    return snapshot;
  }
  const restored = latest && lost ? await takeIn(snapshot, latest, lost) : snapshot;
  mayWriteFile = isComplete;
  // Whoever has written nothing yet needs no copy.
  copied = latest || countEntries(restored.state) > 0 ? null : restored.state;
  return restored;
}

/** Brings the copies up to date; done once the file is on the disk. */
export async function keepEntriesCopies(snapshot: StoreSnapshot): Promise<void> {
  const { identity, revision, state } = snapshot;
  if (isCopied(state)) return;
  storeCopy({ identity, revision }, state);
  if (!mayWriteFile) return;
  await keepValue(fileName, { identity, revision }, state);
  copied = state;
}

/** What cleared the database may have cleared them, too. */
export function distrustCopies(): void {
  copied = null;
}

/** Whether a copy is there and has every note and bookmark of the snapshot. */
export async function isInEntriesCopies({ identity, state }: StoreSnapshot): Promise<boolean> {
  return isCopied(state) && (await findEntriesCopies()).latest?.identity === identity;
}

function isCopied({ notes, bookmarks }: PersonalData): boolean {
  return copied?.notes === notes && copied.bookmarks === bookmarks;
}

/** Copies follow the database, so that one of a later state, or of another database, is ahead. */
function tellsOfLoss(copy: KeptVersion, { identity, revision }: StoreVersion): boolean {
  return copy.identity !== identity || copy.revision > revision;
}

function takeIn(
  snapshot: StoreSnapshot,
  copy: KeptVersion,
  entries: PersonalData,
): Promise<StoreSnapshot> {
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

function findStoredCopy(): KeptValue | null {
  try {
    const { identity, revision, state } = JSON.parse(localStorage.getItem(key) ?? '');
    return { identity, revision, read: () => state };
  } catch {
    return null;
  }
}

function storeCopy(version: KeptVersion, state: PersonalData): void {
  try {
    const text = JSON.stringify({ ...version, state });
    if (text.length <= maxStoredLength) localStorage.setItem(key, text);
  } catch {
    // The file has it.
  }
}
