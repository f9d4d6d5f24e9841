import type { WebSearchCorpus } from './corpus.ts';
import { buildFilteredSearchIndex, type FilteredSearchIndex } from './filtered-index.ts';
import { findDocs, holdsTerm } from './matching-docs.ts';
import type { SearchIdsResult, WebSearchFilters } from './options.ts';
import {
  isIntelligent,
  normalizedQueryWords,
  type ParsedSearchQuery,
  parseSearchQuery,
} from './query-language.ts';
import {
  asksFor,
  isQuestion,
  moodOf,
  readQuestion,
  requestsPassage,
  speaksToOthers,
  subjectOf,
  tellsOfOneself,
} from './questions.ts';
import { rankDocs } from './ranking.ts';
import { comfortShare, isTopicOfItsOwn, spelledAsKnown, topicShare } from './topic-share.ts';
import { rankVersesByTopics, scoreTopics, topicScore } from './topics.ts';

const rememberedQueries = 80;

/** On the first so many places no verse stands that hurts whom it meets unasked. */
const kindPlaces = 3;

/** Runs a query in the language of the search field over the verses of a corpus. */
export function searchWithFilters(
  corpus: WebSearchCorpus,
  query: string,
  filters: WebSearchFilters,
): SearchIdsResult {
  const parsed = parseSearchQuery(query, filters);
  if (parsed.groups.length === 0) return { ids: [] };
  const index = buildFilteredSearchIndex(corpus, filters.umlauts);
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
  const { text, subject, isAbout } = readQuestion(query);
  const parsed = parseSearchQuery(subject, filters);
  const isAllowed = docFilter(index, parsed, filters);
  const ranked = rankDocs(index, parsed.groups, filters, isAllowed);
  const { docs, words, stories, likenessOf } = ranked;
  const likeness = likenessOf(docs[0] ?? -1);
  if (filters.headings || filters.partial) {
    // Better hits raise what others must come near, but an option only adds.
    const plain = { ...filters, headings: false, partial: false };
    const known = new Set(docs);
    const others = rankDocs(index, parsed.groups, plain, isAllowed).docs;
    docs.push(...others.filter((doc) => !known.has(doc)));
  }
  if (/^\p{L}+$/u.test(subject) && /[äöü]/i.test(subject)) {
    // "Güte" and "gute" compare alike.
    const word = new RegExp(`(?<!\\p{L})${subject}(?!\\p{L})`, 'iu');
    const exact = new Set(docs.filter((doc) => word.test(index.docs[doc]?.text ?? '')));
    docs.sort((a, b) => Number(exact.has(b)) - Number(exact.has(a)));
  }
  const wordsOf = (text: string) =>
    normalizedQueryWords(parseSearchQuery(text, filters)).split(' ');
  const spelled = (words: string[]) => words.map((word) => spelledAsKnown(index, word)).join(' ');
  const [typed, about] = [wordsOf(text), wordsOf(subject)];
  // "Bibelverse über Mut" is about "Mut"; "Spruch zur Taufe" has a topic as a whole.
  const question = spelled(isAbout && !isTopicOfItsOwn(spelled(typed)) ? about : typed);
  // A topic is about it, and not only about a word that it mentions.
  const isNamed = scoreTopics(question).some(({ score }) => score > 1);
  const isTold =
    filters.priority !== 'words' &&
    tellsOfOneself(typed) &&
    (isNamed || !(isQuestion(typed) || speaksToOthers(typed)));
  const comfort = isTold ? comfortShare(likeness, isNamed) : 0;
  const asked = comfort > 0 && !isNamed ? `${question} ${moodOf(typed)}` : question;
  const share =
    comfort ||
    topicShare(index, asked, filters.priority, {
      ...ranked,
      likeness,
      isAbout,
      isFact: subject === text && asksFor(typed),
      subject: subjectOf(spelled(about).split(' ')),
    });
  const byTopic = topicPositions(index, asked, isAllowed);
  const found = fuse(docs, byTopic, share);
  const onlyTells = isTold && !isQuestion(typed) && !requestsPassage(typed);
  // By a word alone, by most that is typed, or by what it is about; who only tells, seeks no verse.
  const isSought = (doc: number) =>
    !question.includes(' ') ||
    likenessOf(doc) >= (onlyTells ? 1 : 0.8) ||
    (topicScore(asked, index.verses[doc]) > 1 && !onlyTells);
  bringForward(found, (doc) => !index.docs[doc]?.verse.isPainful || isSought(doc));
  return {
    ids: idsOf(index, found),
    words,
    stories: idsOf(index, stories),
    topicWords: asked,
  };
}

/** Fills the first places with the next docs that may stand there. */
function bringForward(docs: number[], mayBeFirst: (doc: number) => boolean): void {
  for (let place = 0; place < kindPlaces; place += 1) {
    const next = docs.findIndex((doc, at) => at >= place && mayBeFirst(doc));
    if (next > place) docs.splice(place, 0, ...docs.splice(next, 1));
  }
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
