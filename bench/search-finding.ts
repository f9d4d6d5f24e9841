import { readFileSync } from 'node:fs';
import { formatVerseReference } from '../src/core/references.ts';
import type { Verse } from '../src/core/text-pack.ts';
import type { WebSearchCorpus } from '../src/search/engine/corpus.ts';
import { executeFilteredSearch } from '../src/search/engine/execute-filtered.ts';
import { defaultSearchFilters } from '../src/search/engine/options.ts';
import { isReferenceQuery } from '../src/search/engine/place-search.ts';
import { foldStories, type StoryHit } from '../src/search/engine/story-hits.ts';
import { searchVerses } from '../src/search/engine/verse-search.ts';
import type { BenchRow } from './measure.ts';

const looksAt = 5;

/** A query as somebody typed it, and the places that it may mean: "mat 7,3". */
interface Query {
  text: string;
  places: string[];
  /** What it asks for, where its list says so: "question". */
  group?: string;
}

/** How many queries show their verse among the first hits, and first of all; names the others. */
export function measureFinding(corpus: WebSearchCorpus): BenchRow[] {
  const recall = readQueries('recall.tsv');
  const half = recall.length / 2;
  return [
    ...rows(corpus, 'search-queries.txt', readQueries('search-queries.txt')),
    ...rows(corpus, 'search-check.txt', readQueries('search-check.txt')),
    ...rows(corpus, 'recall.tsv, erste Hälfte', recall.slice(0, half)),
    ...rows(corpus, 'recall.tsv, zweite Hälfte', recall.slice(half)),
    ...['strangers.tsv', 'newcomers.tsv'].flatMap((file) => rowsByGroup(corpus, file)),
  ];
}

function rowsByGroup(corpus: WebSearchCorpus, file: string): BenchRow[] {
  const queries = readQueries(file);
  const groups = [...new Set(queries.flatMap(({ group }) => group ?? []))];
  return [
    ...rows(corpus, file, queries),
    ...groups.flatMap((name) =>
      rows(
        corpus,
        `${file}: ${name}`,
        queries.filter(({ group }) => group === name),
      ),
    ),
  ];
}

function rows(corpus: WebSearchCorpus, name: string, queries: readonly Query[]): BenchRow[] {
  const verses = new Map<string, Verse>(
    corpus.chapters.flatMap((chapter) => chapter.verses.map((verse) => [verse.id, verse])),
  );
  const webFilters = defaultSearchFilters();
  console.log(`\n${name}`);
  const isAmong =
    (places: readonly string[]) =>
    ({ bookId, chapter, number }: Verse) =>
      places.includes(`${bookId} ${chapter},${number}`);
  const hitsOf = (text: string) => {
    if (isReferenceQuery(text)) return { hits: searchVerses(corpus, text), stories: noStories };
    const { ids, stories } = executeFilteredSearch(corpus, text, { webFilters });
    const found = ids.flatMap((id) => verses.get(id) ?? []);
    return foldStories(corpus, found, stories);
  };
  const places = queries.map(({ text, places }) => {
    const { hits, stories } = hitsOf(text);
    // A story is one hit, whichever of its verses somebody had in mind.
    const place = hits.findIndex((verse) =>
      (stories.get(verse.id)?.verses ?? [verse]).some(isAmong(places)),
    );
    if (place < 0 || place >= looksAt) {
      const shown = hits.slice(0, looksAt).map(formatVerseReference).join('; ');
      console.log(`Fehlt: "${text}" (${places[0]}); ${shown}`);
    }
    return place;
  });
  const row = (what: string, isFound: (place: number) => boolean, aim: string) => ({
    name: `${what} (${name})`,
    value: (100 * places.filter(isFound).length) / queries.length,
    unit: '%',
    aim,
  });
  return [
    row(
      `Vers unter den ersten ${looksAt} Treffern`,
      (place) => place >= 0 && place < looksAt,
      '97 %',
    ),
    row('Vers als erster Treffer', (place) => place === 0, '90 %'),
  ];
}

const noStories: ReadonlyMap<string, StoryHit> = new Map();

/**
 * "mat 7,3; luk 6,41 | Splitter im Auge", or the query, a tab and "mat 7:3;luk 6:41" or
 * "mat.7.3|luk.6.41", perhaps with a tab and a group.
 */
function readQueries(file: string): Query[] {
  const lines = readFileSync(new URL(file, import.meta.url), 'utf8').split('\n');
  return lines.flatMap((line) => {
    const [text, places, group] = line.includes('\t')
      ? line.split('\t')
      : line.split(' | ').reverse();
    if (!text || !places || line.startsWith('#')) return [];
    return [{ text, places: places.split(/; ?|\|/).map(placeOf), group }];
  });
}

function placeOf(written: string): string {
  const [, book, chapter, verse] = /^(\w+)[ .](\d+)[:.,](\d+)$/.exec(written) ?? [];
  return `${book} ${chapter},${verse}`;
}
