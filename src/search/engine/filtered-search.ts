import type { TextPack, Verse } from '../../core/text-pack.ts';
import { ownStemsFor } from '../words/familiar.ts';
import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import { everydaySpelling } from './everyday-topics.ts';
import { buildFilteredSearchIndex, type FilteredSearchIndex } from './filtered-index.ts';
import { findDocs, holdsTerm } from './matching-docs.ts';
import type { SearchIdsResult, WebSearchFilters } from './options.ts';
import {
  isIntelligent,
  normalizedQueryWords,
  type ParsedSearchQuery,
  parseSearchQuery,
} from './query-language.ts';
import { isSentence, readQuestion, subjectOf } from './questions.ts';
import { type RankedDocs, rankDocs } from './ranking.ts';
import { explainedBy, nameScore, rankVersesByTopics, scoreTopics } from './topics.ts';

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
    result = isIntelligent(parsed, filters)
      ? searchIntelligently(index, query, filters)
      : searchAsTyped(index, parsed, filters);
    const [oldest] = index.queries.keys();
    if (index.queries.size >= rememberedQueries && oldest) index.queries.delete(oldest);
    index.queries.set(key, result);
  }
  return result;
}

function searchAsTyped(
  index: FilteredSearchIndex,
  parsed: ParsedSearchQuery,
  filters: WebSearchFilters,
): SearchIdsResult {
  const isAllowed = docFilter(index, parsed, filters);
  const find = (completeLast: boolean) =>
    findDocs(index, parsed.groups, filters, completeLast).filter(isAllowed);
  const found = find(false);
  if (found.length === 0 && canBeCompleted(parsed, filters)) {
    const completed = find(true);
    if (completed.length > 0) return { ids: idsOf(index, completed), completionPreview: true };
  }
  return { ids: idsOf(index, found) };
}

/** Other forms, words of other translations, spellings and topics count, too. */
function searchIntelligently(
  index: FilteredSearchIndex,
  query: string,
  filters: WebSearchFilters,
): SearchIdsResult {
  const { subject, isAbout } = readQuestion(query);
  const parsed = parseSearchQuery(subject, filters);
  const isAllowed = docFilter(index, parsed, filters);
  const { docs, words, stories, ...fit } = rankDocs(index, parsed.groups, filters, isAllowed);
  if (filters.headings || filters.partial) {
    // Better hits raise what others must come near, but an option only adds.
    const plain = { ...filters, headings: false, partial: false };
    const known = new Set(docs);
    const others = rankDocs(index, parsed.groups, plain, isAllowed).docs;
    docs.push(...others.filter((doc) => !known.has(doc)));
  }
  const typed = normalizedQueryWords(parseSearchQuery(query, filters)).split(' ');
  const asked = typed
    .map((word) => (isKnown(index, word) ? word : everydaySpelling(word)))
    .join(' ');
  const topics = topicPositions(index, asked, isAllowed);
  return {
    ids: idsOf(
      index,
      fuse(
        docs,
        topics,
        topicShare(index, asked, filters, {
          ...fit,
          isAbout,
          subject: subjectOf(normalizedQueryWords(parsed).split(' ')),
        }),
      ),
    ),
    words,
    stories: idsOf(index, stories),
  };
}

function idsOf({ verses }: FilteredSearchIndex, docs: readonly number[]): string[] {
  return docs.map((doc) => verses[doc]?.id ?? '');
}

/** Whether a doc stands in one of the chosen books and holds nothing excluded. */
function docFilter(
  { docs }: FilteredSearchIndex,
  { exclude }: ParsedSearchQuery,
  filters: WebSearchFilters,
): (doc: number) => boolean {
  const books = filters.books && new Set(filters.books);
  if (!books && exclude.length === 0) return () => true;
  return (number) => {
    const doc = docs[number];
    return (
      doc !== undefined &&
      (!books || books.has(doc.verse.bookId)) &&
      !exclude.some((term) => holdsTerm(doc, term, filters))
    );
  };
}

/** Whether the last word may be a half-typed one. */
function canBeCompleted({ groups, quoted }: ParsedSearchQuery, filters: WebSearchFilters): boolean {
  const last = groups[0]?.at(-1);
  if (groups.length !== 1 || !last || quoted || filters.exact) return false;
  return !last.phrase && !last.prefix && (last.words[0]?.length ?? 0) >= 3;
}

/** The place in the topic ranking of each doc that a topic of the query names. */
function topicPositions(
  { docs, verses }: FilteredSearchIndex,
  words: string,
  isAllowed: (doc: number) => boolean,
): Map<number, number> {
  const ranked = rankVersesByTopics(verses, words, (doc) => docs[doc]?.text !== '');
  return new Map(
    [...ranked.entries()].flatMap(([position, doc]) => (isAllowed(doc) ? [[doc, position]] : [])),
  );
}

/** How much the topic counts against the words. */
const topicShares = { words: 0.12, balanced: 0.38, meaning: 0.8 } as const;

/** Whether a word stands in verses, in any form and any translation. */
function isKnown({ text, beside, traditional }: FilteredSearchIndex, word: string): boolean {
  const stem = wordStem(word);
  const holders = [text, beside, traditional];
  return (
    isSmallWord(word) ||
    holders.some((words) => words.wordsOfStem(stem).length > 0) ||
    ownStemsFor(word).length > 0
  );
}

interface Fit extends Pick<RankedDocs, 'isQuotation' | 'isLiteral' | 'coverage'> {
  /** The words that tell what the query is about. */
  subject: readonly string[];
  /** It asks what is said about that. */
  isAbout: boolean;
}

/** Where no verse has more of the telling words, nobody quotes one. */
const leastCoverage = 0.6;

/**
 * Of a long quotation, a topic explains little, and of a verse's very words nothing; who asks for a
 * passage by its name, means it. And what no verse says, such as "Wie gehe ich mit Angst um", is a
 * question rather than a quotation.
 */
function topicShare(
  index: FilteredSearchIndex,
  query: string,
  { priority }: WebSearchFilters,
  { isQuotation, isLiteral, coverage, subject, isAbout }: Fit,
): number {
  if (priority === 'balanced' && isLiteral && !isAbout) return 0;
  const topics = scoreTopics(query);
  if ((topics[0]?.score ?? 0) >= nameScore) return topicShares.meaning;
  const explained = explainedBy(topics, subject);
  // Of "Geldsorgen" verses have at best the parts: none was meant.
  const isStrange = topics.some(({ words }) => words.some((word) => !isKnown(index, word)));
  const isAsked =
    coverage < leastCoverage ||
    (!isSentence(query.split(' ')) &&
      (isStrange || (explained === 1 && (isAbout || !isQuotation || coverage < 1))));
  const isQuestion = isAsked && priority !== 'words' && explained >= 1 / 2;
  return isQuestion ? topicShares.meaning : topicShares[priority] * explained;
}

/** Merges two rankings: the value of a place falls slowly, so that both keep their say. */
function fuse(byWords: number[], byTopic: Map<number, number>, topicShare: number): number[] {
  if (byTopic.size === 0) return byWords;
  const values = new Map(
    byWords.map((doc, position) => [doc, (1 - topicShare) / (20 + position)] as const),
  );
  for (const [doc, position] of byTopic) {
    values.set(doc, (values.get(doc) ?? 0) + topicShare / (20 + position));
  }
  return [...values].sort(([a, x], [b, y]) => y - x || a - b).map(([doc]) => doc);
}
