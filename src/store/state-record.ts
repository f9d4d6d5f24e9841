import { isPlainObject } from '../core/checks.ts';
import { defaultPersonalData, type PersonalData, validatePersonalData } from './personal-data.ts';
import { LaterVersionError, type Records } from './records-database.ts';

/**
 * The record `state` holds all that a reader has written, and each turned page changes it. Where that is
 * much, a page that was only read goes into the small record `places`, which counts for the places then:
 * until the next commit, which takes it along. Earlier versions of the app don't, as they know only `state`.
 */
const manyNotes = 300;

/** What is stored, unchecked, at the places read last. */
export async function readState(records: Records): Promise<unknown> {
  const [state, places, revision] = await Promise.all(
    ['state', 'places', 'revision'].map((name) => records.get(name)),
  );
  if (!isPlainObject(state) || !isPlainObject(places)) return state;
  const { revision: writtenAt = revision, ...positions } = places;
  return writtenAt === revision ? { ...state, ...positions } : state;
}

/** Entries as they were stored. Fails with a `LaterVersionError` where this app is too old for them. */
export function checkState(stored: unknown): PersonalData {
  const isLater = isPlainObject(stored) && Number(stored.version) > defaultPersonalData().version;
  if (isLater) throw new LaterVersionError();
  return validatePersonalData(stored);
}

/** The commit that wrote `state`; null after one by an earlier version of the app, which doesn't say. */
export async function readStateRevision(records: Records): Promise<number | null> {
  const [revision, written, places] = await Promise.all(
    ['revision', 'state-revision', 'places'].map((name) => records.get(name)),
  );
  const isKnown = written === revision || (isPlainObject(places) && places.revision === revision);
  return isKnown && typeof written === 'number' ? written : null;
}

/**
 * For each commit, by its revision. Data that the next start couldn't read are refused. `stored` is what
 * `readState` would give.
 */
export async function putState(
  records: Records,
  state: PersonalData,
  stored: PersonalData,
  revision: number,
): Promise<void> {
  if (Object.keys(state.notes).length >= manyNotes && isSameButForPlaces(state, stored)) {
    const { positions, documentPositions } = validatePersonalData({
      ...state,
      notes: {},
      bookmarks: {},
    });
    // What an earlier version of the app has written stays unknown after this commit, too.
    if ((await readStateRevision(records)) === null) await records.delete('state-revision');
    await records.put({ positions, documentPositions, revision }, 'places');
  } else {
    await Promise.all([
      records.put(validatePersonalData(state), 'state'),
      records.put(revision, 'state-revision'),
      records.delete('places'),
    ]);
  }
}

/** Data are never changed in place, so what was not written is the same object. */
function isSameButForPlaces(state: PersonalData, stored: PersonalData): boolean {
  const { positions, documentPositions } = state;
  const moved: PersonalData = { ...stored, positions, documentPositions };
  const names = Object.keys({ ...moved, ...state }) as (keyof PersonalData)[];
  return names.every((name) => Object.is(state[name], moved[name]));
}
