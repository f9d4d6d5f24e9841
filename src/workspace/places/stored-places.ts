import { digestHex } from '../../core/digest.ts';
import { canKeepValues, keepAlone, readAlone } from '../../store/kept/kept-values.ts';
import { type Records, runRecordsTransaction } from '../../store/records-database.ts';
import {
  joinStudyPlaces,
  maximumPlaces,
  parseStudyPlacesFile,
  type StudyPlace,
  serializeStudyPlaces,
} from './places-file.ts';

const recordName = 'study-places';
const seenName = 'study-copies';
const key = 'brevanto.web.studies.v1';

/** Why nothing can be saved until the app is loaded again. */
export const changedElsewhere =
  'Die gespeicherten Plätze wurden in einem anderen Tab geändert. Bitte die Seite neu laden, bevor du erneut speicherst.';

/** Fails when what is stored can't be read. */
export async function readStudyPlaces(): Promise<StudyPlace[]> {
  const kept = await readKept();
  // Where the database can't be opened, the copies can still be shown.
  const stored = await runRecordsTransaction(async (records) => {
    const found = await readRecords(records);
    if (found.record !== undefined || !kept) return found;
    await putRecords(records, kept);
    return kept;
  }).catch(() => kept ?? { record: null, seen: [] });
  const places = storedPlaces(stored);
  if (!places) return [];
  const next = recordsOf(places, stored);
  // The app may have been closed before it had written the file, or the browser has cleared it.
  if (next.record !== kept?.record) keep(next);
  return places;
}

/**
 * Done once the places are on the disk: a browser writes its key-value store up to a minute late, so
 * that only has a copy. `known` is what this window has read or saved last.
 */
export async function saveStudyPlaces(
  places: readonly StudyPlace[],
  known: readonly StudyPlace[],
): Promise<void> {
  // Nothing is written that couldn't be read again.
  parseStored(serializeStudyPlaces(places));
  const saved = await runRecordsTransaction(async (records) => {
    const found = await readRecords(records);
    const stored = storedPlaces(found);
    // Another window may have saved a place meanwhile, and nobody's place must get lost.
    if (stored !== null && JSON.stringify(stored) !== JSON.stringify(known)) {
      throw new Error(changedElsewhere);
    }
    const next = recordsOf(places, found);
    await putRecords(records, next);
    return next;
  });
  keep(saved);
  try {
    localStorage.setItem(key, saved.record);
  } catch {
    // There is no room for a copy, and an old one would bring back what was deleted.
    localStorage.removeItem(key);
  }
}

interface StoredRecords {
  record: unknown;
  /** Digests of the copies whose places the record has taken in. */
  seen: string[];
}

/** More than anybody saves before the browser writes its key-value store. */
const maximumSeen = 100;

async function readRecords(records: Records): Promise<StoredRecords> {
  const [record, seen] = await Promise.all([records.get(recordName), records.get(seenName)]);
  return { record, seen: Array.isArray(seen) ? seen : [] };
}

/** The records for these places, to which the present copy has nothing to add. */
function recordsOf(places: readonly StudyPlace[], { seen }: StoredRecords) {
  const record = serializeStudyPlaces(places);
  const copies = [localStorage.getItem(key) ?? '', record].map(digestHex);
  return { record, seen: [...seen, ...copies].slice(-maximumSeen) };
}

function putRecords(records: Records, { record, seen }: StoredRecords): Promise<unknown> {
  return Promise.all([records.put(record, recordName), records.put(seen, seenName)]);
}

/** Into the private files, for the day when the browser has lost the database and the key-value store. */
function keep(stored: StoredRecords): void {
  if (canKeepValues()) keepAlone(recordName, stored).catch(() => {});
}

async function readKept(): Promise<StoredRecords | null> {
  if (!canKeepValues()) return null;
  const kept = await readAlone(recordName).catch(() => null);
  return (kept as StoredRecords | undefined) ?? null;
}

/**
 * Earlier versions of the app know only the copy, and one may still be open in another tab: what it has
 * saved there counts, too. A copy that the record has taken in doesn't: after a crash it may be an old one.
 * A browser that has cleared its database may have the copy left. Fails when there are only damaged ones.
 */
function storedPlaces({ record, seen }: StoredRecords): StudyPlace[] | null {
  const copy = localStorage.getItem(key);
  const files = [record, copy].filter((file) => typeof file === 'string');
  let fault: unknown = null;
  const whole = files.flatMap((file) => {
    try {
      return [parseStored(file)];
    } catch (error) {
      fault = error;
      return [];
    }
  });
  const counted = seen.includes(digestHex(copy ?? '')) ? whole.slice(0, 1) : whole;
  if (counted.length > 0) return counted.reduceRight(joinStudyPlaces);
  if (fault) throw fault;
  return null;
}

/** Two versions of the app may together have saved more places than one allows. */
function parseStored(file: string): StudyPlace[] {
  return parseStudyPlacesFile(file, 2 * maximumPlaces);
}
