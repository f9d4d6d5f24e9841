import { isBlank } from '../../core/checks.ts';
import { randomId } from '../../core/random-id.ts';
import {
  type Check,
  hasMembers,
  isTime,
  oneOf,
  parseJson,
  shortText,
} from '../../store/records.ts';
import { isStudyTabDescriptor } from '../../store/study-tab-check.ts';
import type { StudyTab } from '../../ui/workspace/tab.ts';
import type { StudyPosition } from '../../ui/workspace/workspace.ts';

/** The desk as the reader left it: where the text was open, and what lay beside it. */
export interface StudyPlace {
  id: string;
  name: string;
  /** Time of the last change, in UTC. */
  updatedAt: string;
  packId: string;
  revision: number;
  position: StudyPosition;
  tabs: SavedStudyTab[];
  /** The tab that was read. */
  active: string | null;
  /** Always null; older files may name a tab. */
  pinned: string | null;
}

export type SavedStudyTab = StudyTab & { scroll: number };

export const maximumPlaces = 30;
export const maximumNameLength = 80;

const maximumFileLength = 2_000_000;

export function serializeStudyPlaces(studies: readonly StudyPlace[]): string {
  return JSON.stringify({ format: 'brevanto-studies', version: 1, studies }, null, 2);
}

/** One faulty place refuses the whole file: half a backup would pass for a whole one. */
export function parseStudyPlacesFile(text: string, atMost = maximumPlaces): StudyPlace[] {
  if (text.length > maximumFileLength) {
    throw new Error('Die Sicherung ist zu groß (höchstens 2 MB).');
  }
  const unsupported = 'Keine unterstützte Studienplatz-Sicherung.';
  const file = parseJson(text, unsupported);
  if (!hasMembers(file, fileMembers)) throw new Error(unsupported);
  const { studies } = file as { studies: StudyPlace[] };
  if (studies.length > atMost) throw new Error(unsupported);

  const places = new Set<string>();
  for (const place of studies) {
    if (!hasMembers(place, placeMembers) || places.has(place.id)) {
      throw new Error('Die Sicherung enthält einen ungültigen Studienplatz.');
    }
    places.add(place.id);

    const tabs = new Set<string | null>();
    for (const tab of place.tabs) {
      if (!hasMembers(tab, tabMembers) || tabs.has(tab.id)) {
        throw new Error('Die Sicherung enthält einen ungültigen Studienreiter.');
      }
      tabs.add(tab.id);
    }
    tabs.add(null);
    if (!tabs.has(place.active) || !tabs.has(place.pinned)) {
      throw new Error('Die Reiterauswahl in der Sicherung ist ungültig.');
    }
  }
  return studies;
}

/**
 * The places of a backup behind our own. One that we have in another state becomes a copy, but only
 * once, however often the same backup is read.
 */
export function mergeImportedStudies(
  current: readonly StudyPlace[],
  imported: readonly StudyPlace[],
): StudyPlace[] {
  const places = [...current];
  for (const place of imported) {
    const own = places.find(({ id }) => id === place.id);
    if (!own) places.push(place);
    else if (!isSame(own, place)) {
      const copy = { ...place, name: `${place.name.slice(0, 65)} (Import)` };
      if (!places.some((other) => isSame({ ...other, id: place.id }, copy))) {
        places.push({ ...copy, id: randomId() });
      }
    }
  }
  if (places.length > maximumPlaces) {
    throw new Error('Maximal 30 Studienplätze. Bitte zuerst einen alten Platz entfernen.');
  }
  return places;
}

/** Every place of both lists; of two states of a place the newer one, or else the first. */
export function joinStudyPlaces(
  first: readonly StudyPlace[],
  second: readonly StudyPlace[],
): StudyPlace[] {
  const places = new Map(first.map((place) => [place.id, place]));
  for (const place of second) {
    const other = places.get(place.id);
    if (!other || other.updatedAt < place.updatedAt) places.set(place.id, place);
  }
  return [...places.values()];
}

function isSame(one: StudyPlace, other: StudyPlace): boolean {
  return JSON.stringify(one) === JSON.stringify(other);
}

const id = (value: unknown): value is string => shortText()(value) && value !== '';

const fileMembers = {
  format: oneOf(['brevanto-studies']),
  version: oneOf([1]),
  studies: Array.isArray,
};

const placeMembers = {
  id,
  name: (value): value is string => shortText(maximumNameLength)(value) && !isBlank(value),
  updatedAt: (value): value is string => shortText()(value) && isTime(value),
  packId: shortText(),
  revision: (value): value is number => Number.isInteger(value),
  position: (value): value is StudyPosition => hasMembers(value, positionMembers),
  tabs: listUpTo(40),
} satisfies Record<string, Check<unknown>>;

const positionMembers = {
  verseId: shortText(),
  mode: oneOf(['lesen', 'studium', 'interlinear']),
};

const tabMembers = {
  id,
  title: shortText(),
  descriptor: isStudyTabDescriptor,
  scroll: (value): value is number =>
    typeof value === 'number' && value >= 0 && value <= 10_000_000,
} satisfies Record<string, Check<unknown>>;

function listUpTo(maximum: number): Check<unknown[]> {
  return (value): value is unknown[] => Array.isArray(value) && value.length <= maximum;
}
