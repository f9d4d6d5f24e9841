import type { TextPack, Verse } from '../../core/text-pack.ts';
import { classicForm } from '../words/folds.ts';
import { findClassicMatches } from './classic.ts';
import { rankIntelligentMatches } from './intelligent.ts';
import { searchLengthLimit, type VerseSearchOptions } from './options.ts';
import { isBookSearched, versesOfReference } from './place-search.ts';
import { type SearchScopes, searchScopes } from './scopes.ts';
import { rankVersesByTopics } from './topics.ts';

/** The verses that a query means: a passage, or the hits of a mode. */
export function searchVerses(
  pack: TextPack,
  query: string,
  options: VerseSearchOptions = {},
): Verse[] {
  const folded = classicForm(query.trim());
  if (folded === '' || folded.length > searchLengthLimit) return [];
  return versesOfReference(pack, query, options) ?? versesOfMode(pack, query, options);
}

function versesOfMode(pack: TextPack, query: string, options: VerseSearchOptions): Verse[] {
  const scopes = searchScopes(pack);
  // All verses are ranked, so that a choice of books doesn't change their order.
  return positionsOfMode(scopes, query, options)
    .flatMap((position) => scopes.verses[position] ?? [])
    .filter((verse) => isBookSearched(verse.bookId, options));
}

function positionsOfMode(
  scopes: SearchScopes,
  query: string,
  options: VerseSearchOptions,
): number[] {
  const scope = options.content ?? 'text';
  const texts = () => scopes.texts(scope);
  switch (options.mode) {
    case 'meaning': {
      const hasText = (position: number) => texts()[position]?.trim() !== '';
      return scope === 'text' ? rankVersesByTopics(scopes.verses, query, hasText) : [];
    }
    case 'intelligent': {
      const wordStarts = options.prefixTerms ?? false;
      const remembered = () => scopes.rememberedTexts(scope);
      return rankIntelligentMatches(scopes, scope, remembered, query, { wordStarts });
    }
    default:
      return findClassicMatches(texts(), scopes.words(scope), query, options);
  }
}
