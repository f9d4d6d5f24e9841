import { canonicalJson } from '../../core/canonical-json.ts';
import { type PersonalData, type PersonalNote, validatePersonalData } from '../personal-data.ts';
import { isTime, oneOf, ownMember, parseJson, recordReader } from '../records.ts';
import { readStoredEntries } from '../saved-store.ts';

/** The file that keeps a reader's entries safe outside the device. */
export interface PersonalBackup {
  format: 'vessil-personal-backup';
  version: 1;
  exportedAt: string;
  state: PersonalData;
}

export const maxFileBytes = 20 * 1024 * 1024;

export function createPersonalBackup(data: PersonalData): PersonalBackup {
  return backupOf(validatePersonalData(data));
}

/**
 * A backup for a reader whose stored data the app refuses. Nothing in it is checked: damaged entries
 * can be mended in the file, and lost ones can't.
 */
export async function createRescueBackup(): Promise<unknown> {
  const entries = await readStoredEntries();
  if (entries === undefined) throw new Error('Keine persönlichen Einträge gefunden.');
  return backupOf(entries);
}

function backupOf<T>(state: T) {
  const exportedAt = new Date().toISOString();
  return { format: 'vessil-personal-backup', version: 1, exportedAt, state } as const;
}

export function parsePersonalBackup(text: string): PersonalBackup {
  if (new TextEncoder().encode(text).length > maxFileBytes) {
    throw new Error('Sicherung ist größer als 20 MB.');
  }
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

/** Adds what the device lacks. It never changes or removes what is there. */
export function mergePersonalBackup(device: PersonalData, backup: PersonalData): PersonalData {
  const documentPositions = { ...backup.documentPositions, ...device.documentPositions };
  return validatePersonalData({
    ...device,
    notes: { ...backup.notes, ...device.notes },
    bookmarks: { ...backup.bookmarks, ...device.bookmarks },
    positions: { ...backup.positions, ...device.positions },
    ...(Object.keys(documentPositions).length > 0 && { documentPositions }),
  });
}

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
