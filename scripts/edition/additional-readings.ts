import type { Chapter, Verse } from '../../src/core/text-pack.ts';
import {
  buildReaderAdditions,
  findJohnPericope,
  longerMarkEnding,
} from '../../src/display/reader-additions.ts';
import { markersWithoutText } from './versification.ts';

/**
 * Verse positions whose later wording the screen can't find in the notes: it would show an empty line.
 * With the ending of Mark, whose marks hang on a note as well.
 */
export function findLostReadings(chapters: readonly Chapter[]): Verse[] {
  const lost = chapters.flatMap((chapter) => {
    const { omissions } = buildReaderAdditions(chapter);
    const pericope = findJohnPericope(chapter, chapters)?.localVerses ?? [];
    const shown = new Set([...omissions.keys(), ...pericope.map((verse) => verse.id)]);
    return chapter.verses.filter(
      ({ id, bookId, number }) =>
        markersWithoutText.has(`${bookId} ${chapter.number}:${number}`) && !shown.has(id),
    );
  });
  const ending = chapters.find(({ bookId, number }) => bookId === 'mrk' && number === 16);
  const beforeEnding = ending?.verses.filter(({ number }) => number === 8) ?? [];
  return ending && !longerMarkEnding(ending) ? [...lost, ...beforeEnding] : lost;
}
