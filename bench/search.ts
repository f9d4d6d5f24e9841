import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import MiniSearch, { type SearchOptions } from 'minisearch';
import { compileEdition } from '../scripts/edition/compile.ts';
import { allVerses } from '../src/core/references.ts';
import { validateTextPack } from '../src/core/validate.ts';
import { displayVerseText } from '../src/display/reading-text.ts';
import { buildWebSearchCorpus, type WebSearchCorpus } from '../src/search/engine/corpus.ts';
import { executeSearch } from '../src/search/engine/execute.ts';
import { executeFilteredSearch } from '../src/search/engine/execute-filtered.ts';
import { defaultSearchFilters, type VerseSearchOptions } from '../src/search/engine/options.ts';
import { provideRememberedWords } from '../src/search/engine/remembered-words.ts';
import { type BenchRow, shortestTime } from './measure.ts';
import { measureFinding } from './search-finding.ts';

const queries = [
  ...['Gnade', 'Liebe', 'Glaube', 'Hoffnung', 'Gott', 'Jesus', 'Vater', 'Geist', 'Friede'],
  ...['Nadelöhr', 'Barmherzigkeit', 'Sanftmut', 'Schafe', 'Weinstock', 'Senfkorn', 'Fischer'],
  ...['Söhne Gottes', 'ewiges Leben', 'guter Hirte', 'kleiner Glaube', 'reicher Mann'],
  ...['Kamel Nadelöhr', 'Brot Wein', 'Kreuz tragen', 'neue Schöpfung', 'verlorener Sohn'],
  ...['Heiliger Geist', 'am Anfang', 'der Herr', 'Salz der Erde', 'Licht der Welt'],
  ...['Brot des Lebens', 'Weg Wahrheit Leben', 'Glaube Hoffnung Liebe', 'Werke des Gesetzes'],
  ...['Haus auf Felsen', 'Frucht des Geistes', 'Lohn der Sünde', 'Gott ist Liebe'],
  ...['selig die Armen', 'Fülle der Zeit', 'bittet, so wird', 'Lamm Gottes Sünde'],
  ...['denn so hat Gott', 'am dritten Tag auferstanden', 'sorgt euch um nichts'],
  ...['im Anfang das Wort', 'Vater vergib ihnen denn', 'ich bin der Weinstock'],
  ...['Himmel und Erde vergehen', 'der Herr ist nahe'],
];

/** Builds its index with the first query and answers all further ones from it. */
type SearchOver = (corpus: WebSearchCorpus) => (query: string) => unknown;

/** What our own searches do, beside the same task for a search library made for the purpose. */
export default async function measureSearch(): Promise<BenchRow[]> {
  const edition = compileEdition();
  provideRememberedWords(edition.remembered);
  const corpus = buildWebSearchCorpus(validateTextPack(edition.pack));
  const exact = measure(corpus, library({ combineWith: 'AND' }));
  const tolerant = measure(
    corpus,
    library({
      combineWith: 'AND',
      prefix: (word) => word.length >= 4,
      fuzzy: (word) => (word.length >= 5 ? 1 : false),
    }),
  );
  const filters = defaultSearchFilters();
  return [
    ...rows('Textsuche, intelligent', measure(corpus, filtered(filters)), tolerant),
    ...rows(
      'Textsuche, klassisch',
      measure(corpus, filtered({ ...filters, mode: 'classic' })),
      exact,
    ),
    ...rows('Studiensuche, intelligent', measure(corpus, local({ mode: 'intelligent' })), exact),
    ...rows('Studiensuche, klassisch', measure(corpus, local({ allTerms: true })), exact),
    // Last, because they leave an index behind.
    ...measureFinding(corpus),
  ];
}

interface Figures {
  /** Milliseconds until the first query is answered. */
  build: number;
  /** Milliseconds for the median of the queries. */
  query: number;
  /** Megabytes that the index holds. */
  memory: number;
}

function rows(name: string, own: Figures, library: Figures): BenchRow[] {
  const row = (part: string, key: keyof Figures, unit: string, aim: string) => ({
    name: `${name}: ${part}`,
    value: own[key],
    unit,
    ratio: own[key] / library[key],
    aim,
  });
  return [
    row('Index aufbauen', 'build', 'ms', 'höchstens 2-mal minisearch'),
    row('Anfrage', 'query', 'ms', 'höchstens wie minisearch'),
    row('Speicher', 'memory', 'MB', 'höchstens 2-mal minisearch'),
  ];
}

function measure(corpus: WebSearchCorpus, searchOver: SearchOver): Figures {
  // Indexes are remembered for each pack, so that every turn takes a new one.
  const newPack = () => structuredClone(corpus);
  const build = shortestTime(newPack, (pack) => searchOver(pack)('Gnade'), 8);

  const pack = newPack();
  const before = usedMemory();
  const search = searchOver(pack);
  search('Gnade');
  const memory = (usedMemory() - before) / 1e6;

  // So are the answers to the latest queries: a blank more makes it another query.
  let turn = 0;
  const newQuery = (query: string) => query + ' '.repeat(turn++ % 150);
  for (const query of queries) search(newQuery(query));
  const times = queries.map((query) => shortestTime(() => newQuery(query), search, 40));
  const median = times.sort((a, b) => a - b)[times.length >> 1] ?? 0;
  return { build, query: median, memory };
}

function library(options: SearchOptions): SearchOver {
  return (pack) => {
    const index = new MiniSearch({ fields: ['text'] });
    index.addAll(allVerses(pack).map((verse) => ({ id: verse.id, text: displayVerseText(verse) })));
    return (query) => index.search(query, options);
  };
}

function filtered(webFilters: VerseSearchOptions['webFilters']): SearchOver {
  return (corpus) => (query) => executeFilteredSearch(corpus, query, { webFilters });
}

function local(options: VerseSearchOptions): SearchOver {
  return (pack) => (query) => executeSearch(pack, query, options);
}

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

function usedMemory(): number {
  collectGarbage();
  return process.memoryUsage().heapUsed;
}
