import { wordStem } from '../words/stems.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import type { SearchTerm } from './query-language.ts';
import { findTerm, type Wanted } from './wanted.ts';

const particles = new Set(
  'ab an auf aus bei ein fort her hin los mit nach nieder um vor weg wieder zu zuruck zusammen'.split(
    ' ',
  ),
);

/** After a particle that belongs to a verb, its clause is over: "Hört auf und seht". */
const clauseOpeners = new Set(
  'aber als bis damit dann dass denn du er ich ihr oder sie sondern und weil wenn wie wir'.split(
    ' ',
  ),
);

/**
 * What the word at a place finds as a verb that has come apart: "kommt Jesus wieder" asks for
 * "wiederkommen", too. Null where no later word belongs to a verb that the texts have.
 */
export function findSeparatedVerb(
  index: FilteredSearchIndex,
  terms: readonly SearchTerm[],
  place: number,
  filters: WebSearchFilters,
  verb: Wanted,
): Wanted | null {
  const wordAt = (at: number) => (terms[at]?.phrase ? undefined : terms[at]?.words[0]);
  const word = wordAt(place);
  if (!word || verb.isSmall) return null;
  const texts = [index.text, index.beside, index.traditional];
  for (let at = place + 1; at < terms.length; at += 1) {
    const particle = wordAt(at) ?? '';
    if (!particles.has(particle) || terms[at]?.prefix) continue;
    if (at + 1 < terms.length && !clauseOpeners.has(wordAt(at + 1) ?? '')) continue;
    const whole = particle + word;
    if (texts.every((text) => text.wordsOfStem(wordStem(whole)).length === 0)) continue;
    const [found] = findTerm(
      index,
      { words: [whole], prefix: false, phrase: false },
      filters,
      false,
    );
    if (!found) return null;
    // The verb alone says as little as before.
    const share = Math.min(1, verb.rarity / found.rarity);
    for (const doc of verb.found.docs) {
      found.found.raise(doc, Math.round(verb.found.of(doc) * share));
    }
    return {
      ...verb,
      found: found.found,
      rarity: found.rarity,
      answers: new Map([...verb.answers, ...found.answers]),
    };
  }
  return null;
}
