import { type Records, runRecordsTransaction } from '../../store/records-database.ts';
import { parseStudyPlacesFile, type StudyPlace, serializeStudyPlaces } from './places-file.ts';

const recordName = 'study-places';
const key = 'brevanto.web.studies.v1';

/** Fails when what is stored can't be read. */
export async function readStudyPlaces(): Promise<StudyPlace[]> {
  // Where the database can't be opened, the copy can still be shown.
  const stored = await runRecordsTransaction(findFile).catch(() => localStorage.getItem(key));
  return stored === null ? [] : parseStudyPlacesFile(stored);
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
  parseStudyPlacesFile(file);
  await runRecordsTransaction(async (records) => {
    const stored = await findFile(records);
    // Another window may have saved a place meanwhile, and nobody's place must get lost.
    if (stored !== null && JSON.stringify(parseStudyPlacesFile(stored)) !== JSON.stringify(known)) {
      throw new Error(
        'Die gespeicherten Plätze wurden in einem anderen Tab geändert. Bitte die Seite neu laden, bevor du erneut speicherst.',
      );
    }
    await records.put(file, recordName);
  });
  try {
    localStorage.setItem(key, file);
  } catch {
    // There is no room for a copy.
  }
}

/** Earlier versions had no record, and a browser that has cleared its database may have the copy. */
async function findFile(records: Records): Promise<string | null> {
  const stored = await records.get(recordName);
  return typeof stored === 'string' ? stored : localStorage.getItem(key);
}
