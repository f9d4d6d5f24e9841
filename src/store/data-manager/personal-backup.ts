import { canonicalJson } from '../../core/canonical-json.ts';
import { isPlainObject } from '../../core/checks.ts';
import { findEntriesCopies } from '../kept/entries-copy.ts';
import { readFirst } from '../kept/kept-file.ts';
import { type PersonalData, type PersonalNote, validatePersonalData } from '../personal-data.ts';
import type { ReaderStore } from '../reader-store.ts';
import { hasMembers, isTime, oneOf, ownMember, parseJson, recordReader } from '../records.ts';
import { readStoredEntries } from '../saved-store.ts';
import { notesFileName, readableJson, saveFile } from './save-file.ts';

/** The file that keeps a reader's entries safe outside the device. */
export interface PersonalBackup {
  format: 'vessil-personal-backup';
  version: 1;
  exportedAt: string;
  state: PersonalData;
}

/** Thirty thousand notes of full length, and so every backup that the app can write. */
export const maxBackupMegabytes = 500;

/** Nobody reads through a longer file, and the phone app has to hand it over in one piece. */
const maxReadableLength = 20_000_000;

/**
 * Hands all that the reader has written out as a file, also when the app could not start with it.
 * Returns what to tell the reader, or an empty text.
 */
export function saveBackup({
  ready,
  state,
}: Pick<ReaderStore, 'ready' | 'state'>): Promise<string> {
  return saveFile('backup', notesFileName('json'), async () => {
    const backup = ready ? createPersonalBackup(state) : await createRescueBackup();
    const compact = JSON.stringify(backup);
    return compact.length > maxReadableLength ? compact : readableJson(backup);
  });
}

export function createPersonalBackup(data: PersonalData): PersonalBackup {
  return backupOf(validatePersonalData(data));
}

/**
 * A backup for a reader whose stored data the app refuses. No entry in it is checked: damaged ones can be
 * mended in the file, and lost ones can't. A record without any entries gives way to its copies.
 */
async function createRescueBackup(): Promise<unknown> {
  const stored = await readStoredEntries().catch(() => undefined);
  const places = [{ read: () => stored }, ...(await findEntriesCopies()).found];
  const entries = readFirst(places, requireEntries) ?? stored;
  if (!isPlainObject(entries)) throw new Error(noEntries);
  return backupOf(entries);
}

const noEntries = 'Keine persönlichen Einträge gefunden.';

function requireEntries(value: unknown): unknown {
  if (hasMembers(value, { notes: isPlainObject, bookmarks: isPlainObject })) return value;
  throw new Error(noEntries);
}

function backupOf<T>(state: T) {
  const exportedAt = new Date().toISOString();
  return { format: 'vessil-personal-backup', version: 1, exportedAt, state } as const;
}

export function parsePersonalBackup(text: string): PersonalBackup {
  const refusal = 'Keine unterstützte Brevanto-NT-Sicherung.';
  const { state, ...backup } = readBackup(parseJson(text, refusal), refusal);
  return { ...backup, state: validatePersonalData(state) };
}

const readBackup = recordReader<Omit<PersonalBackup, 'state'> & { state: unknown }>({
  format: oneOf(['vessil-personal-backup']),
  version: oneOf([1]),
  exportedAt: isTime,
  state: (value): value is unknown => true,
});

/** Keys of the notes that read differently in the backup; a merge keeps those of the device. */
export function findBackupConflicts(device: PersonalData, backup: PersonalData): string[] {
  const differs = ([key, note]: [string, PersonalNote]) => {
    const own = ownMember(device.notes, key);
    return own !== undefined && canonicalJson(own) !== canonicalJson(note);
  };
  return Object.entries(backup.notes)
    .filter(differs)
    .map(([key]) => key);
}
