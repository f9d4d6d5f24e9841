import type { TextPack } from '../../core/text-pack.ts';
import { canCompleteLastWord } from './classic.ts';
import type { SearchIdsResult, VerseSearchOptions } from './options.ts';
import { searchVerses } from './verse-search.ts';

/** One search of a screen; when nothing holds a half-typed last word, the word is completed. */
export function executeSearch(
  pack: TextPack,
  query: string,
  { previewIncomplete, lastWordPreview: _, ...options }: VerseSearchOptions = {},
): SearchIdsResult {
  const search = (more: VerseSearchOptions = {}) =>
    searchVerses(pack, query, { ...options, ...more }).map((verse) => verse.id);
  const ids = search();
  const classic = !options.mode || options.mode === 'classic';
  if (ids.length > 0 || !previewIncomplete || !classic || !canCompleteLastWord(query)) {
    return { ids };
  }
  const completed = search({ lastWordPreview: true });
  return completed.length > 0 ? { ids: completed, completionPreview: true } : { ids };
}
