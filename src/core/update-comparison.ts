import { allVerses } from './references.ts';
import type { TextPack, Verse } from './text-pack.ts';

export interface UpdateComparison {
  /** Verses of the candidate that keep an id of the current pack. */
  retained: number;
  /** Verses of the current pack whose id the candidate lacks. */
  removed: number;
  sameEdition: boolean;
}

/**
 * Whether a pack may replace the current one. Readers' notes and bookmarks hold on to ids, so an
 * id that stays must keep its meaning; an id that moved throws a German sentence. Another edition
 * may use any ids, because readers' entries stay with the edition they belong to.
 */
export function compareTextPackUpdate(current: TextPack, candidate: TextPack): UpdateComparison {
  if (current.id !== candidate.id) return { retained: 0, removed: 0, sameEdition: false };
  if (candidate.revision <= current.revision) {
    throw new Error(
      'Ein Update benötigt eine höhere Revision. Für die vorige Version bitte „Zurückwechseln“ verwenden.',
    );
  }
  refuseMovedChapters(current, candidate);
  const currentVerses = allVerses(current);
  const candidateVerses = allVerses(candidate);
  refuseMovedContent(currentVerses, candidateVerses);
  const retained = countRetainedVerses(currentVerses, candidateVerses);
  return { retained, removed: currentVerses.length - retained, sameEdition: true };
}

function refuseMovedChapters(current: TextPack, candidate: TextPack): void {
  const known = new Map(current.chapters.map((chapter) => [chapter.id, chapter]));
  for (const { id, bookId, number } of candidate.chapters) {
    const before = known.get(id);
    if (before && (before.bookId !== bookId || before.number !== number)) {
      throw new Error('Eine stabile Kapitel-ID wurde einer anderen Stelle zugeordnet.');
    }
  }
}

function refuseMovedContent(current: Verse[], candidate: Verse[]): void {
  const owners = new Map(
    current.flatMap((verse) => contentIds(verse).map((id) => [id, verse.id] as const)),
  );
  for (const verse of candidate) {
    for (const id of contentIds(verse)) {
      if ((owners.get(id) ?? verse.id) !== verse.id) {
        throw new Error(
          'Eine stabile Alternative oder Studiennotiz wurde einem anderen Vers zugeordnet.',
        );
      }
    }
  }
}

function contentIds(verse: Verse): string[] {
  const parts = verse.parts.flatMap((part) => (typeof part === 'string' ? [] : [part.id]));
  return [...parts, ...verse.studies.map((note) => note.id)];
}

function countRetainedVerses(current: Verse[], candidate: Verse[]): number {
  const known = new Map(current.map((verse) => [verse.id, verse]));
  let retained = 0;
  for (const { id, bookId, chapter, number } of candidate) {
    const before = known.get(id);
    if (!before) continue;
    if (before.bookId !== bookId || before.chapter !== chapter || before.number !== number) {
      throw new Error(
        `Die stabile Vers-ID ${id} wurde einer anderen Stelle zugeordnet. Explizite Migration erforderlich.`,
      );
    }
    retained += 1;
  }
  return retained;
}
