import { isPlainObject } from '../core/checks.ts';
import { type PersonalData, validatePersonalData } from './personal-data.ts';
import type { Records } from './records-database.ts';

/**
 * The record `state` holds all that a reader has written, and each turned page changes it. Where that is
 * much, a page that was only read goes into the small record `places`, which counts for the places then.
 */
const manyNotes = 300;

/** What is stored, unchecked, at the places read last. */
export async function readState(records: Records): Promise<unknown> {
  const [state, places] = await Promise.all([records.get('state'), records.get('places')]);
  return isPlainObject(state) && isPlainObject(places) ? { ...state, ...places } : state;
}

/**
 * Data that the next start couldn't read are refused. `stored` is what `readState` would give, `revision`
 * the commit that writes.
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
    await records.put({ positions, documentPositions }, 'places');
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
