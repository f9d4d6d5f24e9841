import { defaultPersonalData, type PersonalData, validatePersonalData } from './personal-data.ts';
import { positionIn } from './personal-entries.ts';
import { reuse } from './reuse.ts';
import type { StoreSnapshot } from './saved-store.ts';

/**
 * Each window reads at a place of its own, whatever page another one turns. The database knows the place
 * of the window used last: there the next new one begins.
 */
type Reading = Pick<StoreSnapshot, 'state' | 'library'>;

const key = 'brevanto-nt:window-place:v1';

/** What another window has stored, opened where this one reads. */
export function atPlaceOf(reading: Reading, stored: PersonalData): PersonalData {
  return { ...stored, positions: { ...stored.positions, ...placeOf(reading) } };
}

/** Lasts as long as the window does, also through a reload. */
export function keepWindowPlace(reading: Reading): void {
  try {
    sessionStorage.setItem(key, JSON.stringify(placeOf(reading)));
  } catch {
    // Then a reload begins at the place used last.
  }
}

/** The data that a reload finds stored, opened where this window was; the same when that is the place. */
export function atKeptPlace(stored: PersonalData): PersonalData {
  // Nobody has turned a page yet, in no window.
  if (Object.keys(stored.positions).length === 0) return stored;
  try {
    const positions = JSON.parse(sessionStorage.getItem(key) ?? '');
    const kept = validatePersonalData({ ...defaultPersonalData(), positions }).positions;
    return reuse(stored, { ...stored, positions: { ...stored.positions, ...kept } });
  } catch {
    return stored;
  }
}

/** Whoever has not turned a page reads the first one. */
function placeOf({ state, library }: Reading): PersonalData['positions'] {
  const { id, chapters } = library.current;
  const position = positionIn(state, id) ?? (chapters[0] && { chapterId: chapters[0].id });
  return position ? { [id]: position } : {};
}
