import { isInEntriesCopies } from './kept/entries-copy.ts';
import { legacyStateKey, readLegacyState } from './legacy-state.ts';
import type { PersonalData } from './personal-data.ts';
import { failureSentence } from './records.ts';
import { LaterVersionError, StorageFullError } from './records-database.ts';
import {
  ChangedElsewhereError,
  DataGoneError,
  isStored,
  type StoreSnapshot,
} from './saved-store.ts';

/** What a reader is told when something could not be loaded or saved. */
export interface StoreProblem {
  /** German sentences for the reader, or empty. */
  error: string;
  /** What to do about it: start again, first bring the notes to safety, or nothing. */
  remedy: 'reload' | 'backup' | 'none';
}

/** Until the reader changes something, a first start says what it could not take over. */
export function describeStart({ revision }: StoreSnapshot): StoreProblem {
  const legacyState = revision === 1 ? localStorage.getItem(legacyStateKey) : null;
  const isLeftBehind = legacyState !== null && !readLegacyState(legacyState);
  return {
    error: isLeftBehind
      ? 'Deine Einträge aus der ersten Ausgabe dieser App konnten nicht gelesen werden. Sie bleiben unverändert auf diesem Gerät liegen, und deine Sammlung beginnt leer.'
      : '',
    remedy: 'none',
  };
}

/** Says that data are safe only after having looked. */
export async function describeCommitFailure(
  error: unknown,
  snapshot: StoreSnapshot,
): Promise<StoreProblem> {
  // A browser that clears the database breaks off what is being written.
  if (error instanceof DOMException && !(await isStored(snapshot).catch(() => true))) {
    return describeCommitFailure(new DataGoneError(), snapshot);
  }
  if (error instanceof DataGoneError && (await isInEntriesCopies(snapshot))) {
    return {
      error:
        'Der Browser hat die Datenbank dieser App gelöscht. Eine zweite Kopie deiner Notizen ist noch da: Lade neu, dann kommen sie zurück.',
      remedy: 'reload',
    };
  }
  if (error instanceof ChangedElsewhereError) return { error: error.message, remedy: 'none' };
  if (error instanceof StorageFullError) {
    const outcome = (await isKept(snapshot))
      ? 'Die Änderung wurde nicht gespeichert, alle bisherigen Daten bleiben erhalten. Lösche Videos oder Apps, die du nicht mehr brauchst, und versuche es noch einmal.'
      : 'Die Änderung wurde nicht gespeichert. Lade eine Sicherung deiner Notizen herunter, bevor du die App schließt.';
    return { error: `${error.message} ${outcome}`, remedy: 'backup' };
  }
  const remedy = error instanceof DataGoneError ? 'backup' : 'reload';
  const isAborted = error instanceof DOMException && error.name === 'AbortError';
  const fallback = isAborted ? 'Speichern wurde abgebrochen.' : 'Speichern nicht möglich.';
  return { error: failureSentence(error, fallback), remedy };
}

export function describeLoadFailure(error: unknown, entries: PersonalData | null): StoreProblem {
  if (!(error instanceof StorageFullError)) {
    const remedy = error instanceof LaterVersionError ? 'none' : 'reload';
    return { error: failureSentence(error, 'Speicher nicht verfügbar.'), remedy };
  }
  const outcome = entries ? ' Deine Notizen sind noch da.' : '';
  return {
    error: `${error.message}${outcome} Lösche Videos oder Apps, die du nicht mehr brauchst, und lade dann neu.`,
    remedy: 'reload',
  };
}

/** The database has taken the change, and only the copy is behind. */
export function describeCopyFailure(error: unknown): Partial<StoreProblem> {
  if (!(error instanceof Error) || error.name !== 'QuotaExceededError') return {};
  return {
    error:
      'Auf diesem Gerät ist fast kein Speicherplatz mehr frei. Lösche Videos oder Apps, die du nicht mehr brauchst, oder lade eine Sicherung deiner Notizen herunter, damit sie nicht verloren gehen.',
    remedy: 'backup',
  };
}

async function isKept(snapshot: StoreSnapshot): Promise<boolean> {
  return (await isInEntriesCopies(snapshot)) || (await isStored(snapshot).catch(() => false));
}
