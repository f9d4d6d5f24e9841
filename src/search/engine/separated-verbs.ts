import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import type { SearchTerm } from './query-language.ts';
import { findTerm, type Wanted } from './wanted.ts';

/** Without "weg", which is nearly always "der Weg". */
const particles = new Set(
  'ab an auf aus bei ein fort her hin los mit nach nieder um vor wieder zu zuruck zusammen'.split(
    ' ',
  ),
);

/**
 * What the last word of some terms finds as the first part of a verb: "kommt Jesus wieder" asks
 * for "wiederkommen", too. Null where it belongs to no verb that the texts have.
 */
export function findSeparatedVerb(
  index: FilteredSearchIndex,
  terms: readonly SearchTerm[],
  filters: WebSearchFilters,
  particle: Wanted,
): Wanted | null {
  const last = terms.at(-1);
  const [part = ''] = last?.words ?? [];
  if (!last || last.phrase || last.prefix || !particles.has(part)) return null;
  const texts = [index.text, index.beside, index.traditional];
  const verb = terms.find(({ words: [word = ''], phrase }) => {
    const stem = wordStem(part + word);
    return !phrase && !isSmallWord(word) && texts.some((text) => text.wordsOfStem(stem).length > 0);
  });
  if (!verb) return null;
  const whole = { words: [part + verb.words[0]], prefix: false, phrase: false };
  const [found] = findTerm(index, whole, filters, false);
  if (!found) return null;
  // The part alone says as little as before.
  const share = particle.rarity / found.rarity;
  for (const doc of particle.found.docs) {
    found.found.raise(doc, Math.round(particle.found.of(doc) * share));
  }
  return { ...found, answers: particle.answers, isSmall: particle.isSmall };
}
