import { readFileSync } from 'node:fs';
import { formatVerseReference } from '../src/core/references.ts';
import type { TextPack, Verse } from '../src/core/text-pack.ts';
import { executeFilteredSearch } from '../src/search/engine/execute-filtered.ts';
import { defaultSearchFilters } from '../src/search/engine/options.ts';
import type { BenchRow } from './measure.ts';

const looksAt = 5;

/** How many queries of a file show their verse among the first hits; names those that don't. */
export function measureFinding(corpus: TextPack, file: string): BenchRow {
  const verses = new Map<string, Verse>(
    corpus.chapters.flatMap((chapter) => chapter.verses.map((verse) => [verse.id, verse])),
  );
  const webFilters = defaultSearchFilters();
  const queries = readQueries(file);
  const missed = queries.filter(({ query, places }) => {
    const hits = executeFilteredSearch(corpus, query, { webFilters })
      .ids.slice(0, looksAt)
      .flatMap((id) => verses.get(id) ?? []);
    const found = hits.some((verse) =>
      places.includes(`${verse.bookId} ${verse.chapter},${verse.number}`),
    );
    if (!found) {
      console.log(`Fehlt: "${query}" (${places[0]}); ${hits.map(formatVerseReference).join('; ')}`);
    }
    return !found;
  });
  return {
    name: `Verse unter den ersten ${looksAt} Treffern (${file})`,
    value: queries.length - missed.length,
    unit: `von ${queries.length}`,
    aim: 'mindestens 90 %',
  };
}

/** "mat 7,3; luk 6,41 | Splitter im Auge" */
function readQueries(file: string): { query: string; places: string[] }[] {
  return readFileSync(new URL(file, import.meta.url), 'utf8')
    .split('\n')
    .filter((line) => line.includes('|') && !line.startsWith('#'))
    .map((line) => {
      const [places = '', query = ''] = line.split(' | ');
      return { query, places: places.split('; ') };
    });
}
