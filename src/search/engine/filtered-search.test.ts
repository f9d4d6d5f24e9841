import { describe, expect, it } from 'vitest';
import { demoTextPack } from '../../core/demo-pack.ts';
import { allVerses } from '../../core/references.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { buildWebSearchCorpus } from './corpus.ts';
import { sectionHeadingOf } from './filtered-index.ts';
import { searchWithFilters } from './filtered-search.ts';
import { packOf } from './fixtures.ts';
import { defaultSearchFilters, type WebSearchFilters } from './options.ts';
import { parseSearchQuery } from './query-language.ts';
import { foldStories } from './story-hits.ts';

const classic = { mode: 'classic' } as const;

function find(pack: TextPack, query: string, filters: Partial<WebSearchFilters> = {}) {
  const corpus = buildWebSearchCorpus(pack);
  return searchWithFilters(corpus, query, { ...defaultSearchFilters(), ...filters });
}

it('searches what the page shows of a verse and beside it', () => {
  const keyTerm = { traditional: 'Buße', explanation: 'Umkehr im Denken' };
  const part = { id: 'a', text: 'Kehrt um', alternative: 'Denkt um', keyTerm };
  const note = { id: 'n', kind: 'SN1', text: 'Einige Handschriften haben „Glaubt“.' } as const;
  const pack = packOf({ 'Mt 3,2': { parts: ['Er sagte: ', part], studies: [note] } });
  const corpus = buildWebSearchCorpus(pack);
  expect(corpus.chapters[0]?.verses).toMatchObject([
    { parts: ['Er sagte: Kehrt um'], beside: 'Denkt um\nGlaubt', traditional: 'Buße', studies: [] },
  ]);
  expect(buildWebSearchCorpus(pack)).toBe(corpus);
});

describe('the language of the search field', () => {
  const read = (query: string, filters: Partial<WebSearchFilters> = {}) => {
    const { groups, exclude } = parseSearchQuery(query, { ...defaultSearchFilters(), ...filters });
    const write = ({ words, prefix, phrase }: (typeof exclude)[number]) =>
      (phrase ? `"${words.join(' ')}"` : words.join(' ')) + (prefix ? '*' : '');
    return [groups.map((terms) => terms.map(write).join(' ')).join(' | '), ...exclude.map(write)];
  };

  it.each([
    ['Glaube, Liebe -Gesetz', ['glaube | liebe', 'gesetz']],
    ['Glaube Liebe', ['glaube liebe']],
    ['„Sohn Gottes“ tauf*', ['"sohn gottes" tauf*']],
    ['Gottes-Sohn', ['"gottes sohn"']],
    ['"Brot, des Lebens', ['"brot des lebens"']],
    ['-"alte Welt" neu', ['neu', '"alte welt"']],
    ['5 Brote', ['funf brote']],
    [',,-', ['']],
    ['x'.repeat(201), ['']],
  ])('%s', (query, parsed) => {
    expect(read(query)).toEqual(parsed);
  });

  it('makes each group a phrase when the wording must be exact', () => {
    expect(read('Liebe Gottes, Gnade', { exact: true })).toEqual(['"liebe gottes" | "gnade"']);
  });
});

describe('with the demo pack', () => {
  it.each<[string, Partial<WebSearchFilters>, number]>([
    ['Platzhalter', {}, 17],
    ['Platzhalter -Vers', {}, 3],
    ['drei', {}, 1],
    ['"Vers 3"', {}, 1],
    ['Sinnabschnitt', {}, 0],
    ['Sinnabschnitt', { headings: true }, 1],
    ['Platzhalter', { books: [] }, 0],
  ])('%s %o', (query, filters, count) => {
    expect(find(demoTextPack, query, filters).ids).toHaveLength(count);
  });

  it('completes one half-typed word, and says so', () => {
    expect(find(demoTextPack, 'Beispielw', classic)).toMatchObject({ completionPreview: true });
    expect(find(demoTextPack, 'Beispielw*', classic)).toEqual({
      ids: ['demo-jhn-1-5', 'demo-jhn-1-9', 'demo-jhn-2-3'],
    });
    expect(find(demoTextPack, '"Beispielw"', classic).ids).toEqual([]);
  });

  it('names the heading that a verse opens', () => {
    const titles = demoTextPack.chapters[0]?.verses.map((verse) => {
      return sectionHeadingOf(demoTextPack, verse);
    });
    expect(titles?.[5]).toBe('Weiterer Sinnabschnitt · Platzhalter');
    expect(titles?.filter(Boolean)).toHaveLength(3);
  });
});

describe('which verses answer', () => {
  const pack = packOf({
    'Mt 1,1': 'Glaube und Werke',
    'Mt 1,2': 'Glaube, Liebe, Hoffnung',
    'Mt 1,3': 'Hoffnung und Liebe und Werke und Glaube',
    'Mt 1,4': 'Die Werke des Gesetzes',
    'Phil 4,6': 'Macht euch um nichts Gedanken',
    'Phil 4,7': 'Keine Angst',
  });

  it.each<[string, Partial<WebSearchFilters>, string[]]>([
    ['Werke Glaube', classic, ['mat-1-1', 'mat-1-3']],
    ['Werke -Gesetz', classic, ['mat-1-1', 'mat-1-3', 'mat-1-4']],
    ['Werke -Gesetz', { ...classic, partial: true }, ['mat-1-1', 'mat-1-3']],
    ['Glaube Werke Liebe', {}, ['mat-1-3', 'mat-1-2', 'mat-1-1']],
    ['Glaube Werke Liebe Hoffnung', {}, ['mat-1-3', 'mat-1-2']],
    ['Hofnung', {}, ['mat-1-2', 'mat-1-3']],
    ['Hofnung', classic, []],
  ])('%s %o', (query, filters, ids) => {
    expect(find(pack, query, filters).ids.filter((id) => id.startsWith('mat'))).toEqual(ids);
  });

  it('puts the words as typed before others that hold them all', () => {
    const pack = packOf({ 'Mt 1,1': 'Liebe ist von Gott', 'Mt 1,2': 'Gott ist Liebe' });
    expect(find(pack, 'Gott ist Liebe').ids).toEqual(['mat-1-2', 'mat-1-1']);
  });

  it.each([
    ['other endings', 'guter Hirte', ['jhn-10-11']],
    ['no near spelling of a word that occurs', 'Marta', ['jhn-11-19']],
    ['a near spelling of one that does not', 'Marja', ['jhn-11-19', 'jhn-11-20']],
    ['none of a short one', 'Haut', []],
    ['a book of the Septuagint in no name like it', 'Sirach', []],
    ['a word that is half typed', 'Laz', ['jhn-11-43']],
    ['nothing by small words alone', 'der xy', []],
    ['a spelling that sounds alike', 'Lasarus', ['jhn-11-43']],
    ['a word of other translations', 'Zöllner', ['luk-19-2']],
    ['the same misspelt', 'Zölner', ['luk-19-2']],
    ['a compound by its parts', 'Güterverkauf', ['mat-19-21']],
    ['a number', '153', ['jhn-21-11']],
    ['small words need not be there', 'der gute Hirte ist', ['jhn-10-11']],
    ['commas in a quotation', 'Martha, die zu Hause saß', ['jhn-11-20', 'jhn-11-19']],
    ['no verse with only one of their parts', 'Maria, die zu Hause saß', ['jhn-11-20']],
    ['one of several words, in their order', 'Fische, Hirte', ['jhn-10-11', 'jhn-21-11']],
    ['first of all the verse with all of them', 'Maria, Haus', ['jhn-11-20', 'jhn-11-19']],
    ['the nearest when no verse has both words', 'Haus Hirte', ['jhn-10-11', 'jhn-11-20']],
    ['a passage by its name', 'die goldene Regel', ['mat-7-12']],
  ])('finds %s: %s', (_, query, ids) => {
    const pack = packOf({
      'Mt 1,3': 'Perez und Serach',
      'Mt 7,12': 'Was ihr wollt, dass die Menschen euch tun, das tut auch ihr ihnen',
      'Mt 19,21': 'Verkauf deine Güter',
      'Lk 19,2': 'Er war ein reicher Zolleinnehmer',
      'Joh 10,11': 'Der gute Hirte',
      'Joh 11,19': 'zu Martha und Maria',
      'Joh 11,20': 'Maria aber saß zu Hause',
      'Joh 11,43': 'Lazarus, komm heraus',
      'Joh 21,11': 'hundertdreiundfünfzig Fische',
    });
    expect(find(pack, query).ids).toEqual(ids);
  });

  it.each([
    [
      'the subject of a question, not its small words',
      'Was sind die Früchte vom Geist?',
      'gal-5-22',
    ],
    ['a question that is quoted', 'Was ist Wahrheit?', 'jhn-18-38'],
  ])('puts first %s: %s', (_, query, id) => {
    const pack = packOf({
      'Joh 18,38': 'Was ist Wahrheit?',
      'Joh 18,39': 'die Wahrheit',
      'Apg 2,33': 'Was sind die vom Geist',
      'Gal 5,22': 'Frucht des Geistes aber ist Liebe, Freude, Friede, Geduld',
    });
    expect(find(pack, query).ids[0]).toBe(id);
  });

  it('takes a section whose verses have the words only together for one hit', () => {
    const pack = packOf({
      'Mt 25,1': 'Zehn Jungfrauen nahmen ihre Lampen',
      'Mt 25,2': 'Fünf waren töricht und fünf klug',
      'Mt 25,3': 'Die törichten Jungfrauen nahmen kein Öl',
      'Lk 1,27': 'zu einer Jungfrau',
      'Lk 12,42': 'der kluge Verwalter',
    });
    const search = (query: string) => {
      const { ids, stories } = find(pack, query);
      const found = allVerses(pack).filter(({ id }) => ids.includes(id));
      const folded = foldStories(pack, found, stories);
      return folded.hits.map(({ id }) => folded.stories.get(id)?.passage.reference ?? id);
    };
    expect(search('kluge und törichte Jungfrauen')[0]).toBe('Matthäus 25,1–3');
    expect(search('fünf waren klug')[0]).toBe('mat-25-2');
  });

  it.each(['partial', 'headings'] as const)('finds no less with the option "%s"', (option) => {
    const pack = packOf({
      'Mt 21,28': 'Ein Mensch hatte zwei Söhne',
      'Mt 21,37': 'Den Sohn werden sie achten',
      'Joh 3,1': 'Nikodemus',
      'Joh 14,2': 'Im Haus meines Vaters',
      'Joh 14,3': 'Hausrat, Leergut und eine Mausefalle',
    });
    for (const query of ['Sohn', 'Nikodemos']) {
      const plain = find(pack, query).ids;
      expect(plain.length).toBeGreaterThan(0);
      expect(find(pack, query, { [option]: true }).ids).toEqual(plain);
    }
    // With word starts, one verse has far more of it than the other.
    expect(find(pack, 'Haus leer Maus', { [option]: true }).ids).toHaveLength(2);
  });

  it('puts the wording of a translation alternative before words in other forms', () => {
    const part = { id: 'a', text: 'Jesus kamen die Tränen', alternative: 'Jesus weinte' };
    const pack = packOf({ 'Joh 11,33': 'Jesus sah sie weinen', 'Joh 11,35': { parts: [part] } });
    expect(find(pack, 'Jesus weinte').ids).toEqual(['jhn-11-35', 'jhn-11-33']);
    expect(find(pack, 'Jesus weinte', classic).ids).toEqual([]);
  });

  it('lets the reader choose between words and topic', () => {
    expect(find(pack, 'Angst').ids).toEqual(['php-4-7', 'php-4-6']);
    expect(find(pack, 'Angst', { priority: 'meaning' }).ids).toEqual(['php-4-6', 'php-4-7']);
    expect(find(pack, '"Angst"').ids).toEqual(['php-4-7']);
  });
});
