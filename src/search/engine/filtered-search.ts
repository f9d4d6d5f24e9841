import type { TextPack, Verse } from '../../core/text-pack.ts';
import { buildFilteredSearchIndex } from './filtered-index.ts';
import { type DocQuery, docFilter, holdsTerm, scoreDocs } from './filtered-scores.ts';
import type { SearchIdsResult, WebSearchFilters } from './options.ts';
import {
  exactPhrase,
  isIntelligent,
  normalizedQueryWords,
  type ParsedSearchQuery,
  parseSearchQuery,
} from './query-language.ts';
import { rankVersesByTopics } from './topics.ts';

const rememberedQueries = 80;

/** Runs a query in the language of the search field over the verses of a pack. */
export function searchWithFilters(
  pack: TextPack,
  query: string,
  filters: WebSearchFilters,
  textOf: (verse: Verse) => string,
): SearchIdsResult {
  const parsed = parseSearchQuery(query, filters);
  if (parsed.groups.length === 0) return { ids: [] };
  const index = buildFilteredSearchIndex(pack, filters.umlauts, textOf);
  const key = JSON.stringify([query, filters]);
  let result = index.queries.get(key);
  if (!result) {
    result = search({ index, parsed, filters, intelligent: isIntelligent(parsed, filters) }, query);
    const [oldest] = index.queries.keys();
    if (index.queries.size >= rememberedQueries && oldest) index.queries.delete(oldest);
    index.queries.set(key, result);
  }
  return result;
}

function search(docQuery: DocQuery, query: string): SearchIdsResult {
  const { index, parsed, filters, intelligent } = docQuery;
  const ids = (docs: readonly number[]) => docs.flatMap((doc) => index.docs[doc]?.verse.id ?? []);
  let { scores, isCertain } = scoreDocs(docQuery);
  if (intelligent && !isCertain) ({ scores } = scoreDocs(docQuery, 'other words'));
  const found = docsWithScore(scores);
  if (intelligent) {
    const asTyped = docsWithPhrase(docQuery, found);
    found.sort(
      (a, b) =>
        (scores[b] ?? 0) - (scores[a] ?? 0) ||
        Number(asTyped.has(b)) - Number(asTyped.has(a)) ||
        a - b,
    );
    const topics = topicPositions(docQuery, normalizedQueryWords(query, filters));
    return { ids: ids(fuse(found, topics, wordShare[filters.priority])) };
  }
  if (found.length === 0 && canBeCompleted(parsed, filters)) {
    const completed = docsWithScore(scoreDocs(docQuery, 'last word').scores);
    if (completed.length > 0) return { ids: ids(completed), completionPreview: true };
  }
  return { ids: ids(found) };
}

/** In reading order. */
function docsWithScore(scores: Float64Array): number[] {
  const docs: number[] = [];
  scores.forEach((score, doc) => {
    if (score > 0) docs.push(doc);
  });
  return docs;
}

/** The docs that hold the words as they were typed: among equals, "Gott ist Liebe" comes first. */
function docsWithPhrase(
  { index, parsed, filters }: DocQuery,
  docs: readonly number[],
): Set<number> {
  const phrases = parsed.groups.filter((terms) => terms.length > 1).map(exactPhrase);
  return new Set(
    docs.filter((doc) => phrases.some((phrase) => holdsTerm(index.docs[doc], phrase, filters))),
  );
}

/** Whether the last word may be a half-typed one. */
function canBeCompleted({ groups, quoted }: ParsedSearchQuery, filters: WebSearchFilters): boolean {
  const last = groups[0]?.at(-1);
  if (groups.length !== 1 || !last || quoted || filters.exact) return false;
  return !last.phrase && !last.prefix && (last.words[0]?.length ?? 0) >= 3;
}

/** The place in the topic ranking of each doc that a topic of the query names. */
function topicPositions({ index, parsed, filters }: DocQuery, words: string): Map<number, number> {
  const isAllowed = docFilter(parsed, filters);
  const hasText = (number: number) => index.docs[number]?.text !== '';
  const positions = new Map<number, number>();
  for (const [position, number] of rankVersesByTopics(index.verses, words, hasText).entries()) {
    const doc = index.docs[number];
    if (doc && isAllowed(doc)) positions.set(number, position);
  }
  return positions;
}

/** How much the words count against the topic. */
const wordShare = { words: 0.88, balanced: 0.62, meaning: 0.2 } as const;

/** Merges two rankings: the value of a place falls slowly, so that both keep their say. */
function fuse(byWords: number[], byTopic: Map<number, number>, share: number): number[] {
  if (byTopic.size === 0) return byWords;
  const values = new Map(byWords.map((doc, position) => [doc, share / (20 + position)]));
  for (const [doc, position] of byTopic) {
    values.set(doc, (values.get(doc) ?? 0) + (1 - share) / (20 + position));
  }
  return [...values].sort(([a, x], [b, y]) => y - x || a - b).map(([doc]) => doc);
}
