import { runRecordsTransaction } from '../../store/records-database.ts';
import {
  joinStudyPlaces,
  maximumPlaces,
  parseStudyPlacesFile,
  type StudyPlace,
  serializeStudyPlaces,
} from './places-file.ts';

const recordName = 'study-places';
const key = 'brevanto.web.studies.v1';

/** Fails when what is stored can't be read. */
export async function readStudyPlaces(): Promise<StudyPlace[]> {
  // Where the database can't be opened, the copy can still be shown.
  const record = await runRecordsTransaction((records) => records.get(recordName)).catch(
    () => null,
  );
  return storedPlaces(record) ?? [];
}

/**
 * Done once the places are on the disk: a browser writes its key-value store up to a minute late, so
 * that only has a copy. `known` is what this window has read or saved last.
 */
export async function saveStudyPlaces(
  places: readonly StudyPlace[],
  known: readonly StudyPlace[],
): Promise<void> {
  const file = serializeStudyPlaces(places);
  // Nothing is written that couldn't be read again.
  parseStored(file);
  await runRecordsTransaction(async (records) => {
    const stored = storedPlaces(await records.get(recordName));
    // Another window may have saved a place meanwhile, and nobody's place must get lost.
    if (stored !== null && JSON.stringify(stored) !== JSON.stringify(known)) {
      throw new Error(
        'Die gespeicherten Plätze wurden in einem anderen Tab geändert. Bitte die Seite neu laden, bevor du erneut speicherst.',
      );
    }
    await records.put(file, recordName);
  });
  try {
    localStorage.setItem(key, file);
  } catch {
    // There is no room for a copy, and an old one would bring back what was deleted.
    localStorage.removeItem(key);
  }
}

/**
 * Earlier versions of the app know only the copy, and one may still be open in another tab: what it has
 * saved there counts, too. A browser that has cleared its database may have the copy left. Fails when there
 * are only damaged ones.
 */
function storedPlaces(record: unknown): StudyPlace[] | null {
  const files = [localStorage.getItem(key), record].filter((file) => typeof file === 'string');
  let fault: unknown = null;
  const whole = files.flatMap((file) => {
    try {
      return [parseStored(file)];
    } catch (error) {
      fault = error;
      return [];
    }
  });
  if (whole.length > 0) return whole.reduce(joinStudyPlaces);
  if (fault) throw fault;
  return null;
}

/** Two versions of the app may together have saved more places than one allows. */
function parseStored(file: string): StudyPlace[] {
  return parseStudyPlacesFile(file, 2 * maximumPlaces);
}
