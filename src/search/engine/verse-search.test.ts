import { describe, expect, it } from 'vitest';
import { demoTextPack } from '../../core/demo-pack.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { executeSearch } from './execute.ts';
import { packOf } from './fixtures.ts';
import type { VerseSearchOptions } from './options.ts';
import { searchVerses } from './verse-search.ts';

const find = (pack: TextPack, query: string, options?: VerseSearchOptions) =>
  searchVerses(pack, query, options).map((verse) => verse.id);

describe('references', () => {
  const pack = packOf({
    'Joh 3,16': 'Denn so sehr',
    'Joh 3,17': 'Denn Gott hat',
    'Joh 3,18': 'Wer glaubt',
    'Mt 5,1': 'Johannes sah die Menge',
  });

  it.each<[string, VerseSearchOptions, string[]]>([
    ['Joh 3,16-18', {}, ['jhn-3-16', 'jhn-3-17', 'jhn-3-18']],
    ['Joh 3,16-99', {}, []],
    ['Joh 3,17', {}, ['jhn-3-17']],
    ['Joh 3,17', { bookIds: ['mat'] }, []],
    ['Mt 5', { bookIds: ['jhn'] }, []],
    ['Mt 5', {}, ['mat-5-1']],
    ['Johannes', {}, ['mat-5-1']],
    ['Johannes', { bookOnlyReference: true }, []],
  ])('%s %o', (query, options, ids) => {
    expect(find(pack, query, options)).toEqual(ids);
  });
});

describe('classic mode', () => {
  const pack = packOf({
    'Joh 1,1': 'Gott ist Liebe, und die Liebe Gottes bleibt.',
    'Joh 1,2': 'Für dich ist Liebe von Gott.',
  });

  it.each<[string, VerseSearchOptions, string[]]>([
    ['LIEBE GOTT', { allTerms: true }, ['jhn-1-1', 'jhn-1-2']],
    ['Liebe Gott', {}, []],
    ['Gott ist', {}, ['jhn-1-1']],
    ['fur', {}, []],
    ['bleib', {}, []],
    ['bleib', { prefixTerms: true }, ['jhn-1-1']],
    [' ', {}, []],
    ['a'.repeat(201), {}, []],
    ['/#-&~', {}, []],
  ])('%s %o', (query, options, ids) => {
    expect(find(pack, query, options)).toEqual(ids);
  });

  it('completes a half-typed last word only when nothing else is found', () => {
    const options = { allTerms: true, previewIncomplete: true };
    expect(executeSearch(pack, 'Liebe bleib', options)).toEqual({
      ids: ['jhn-1-1'],
      completionPreview: true,
    });
    expect(executeSearch(pack, 'Liebe bleibt', options)).toEqual({ ids: ['jhn-1-1'] });
    expect(executeSearch(pack, 'Liebe bl', options)).toEqual({ ids: [] });
    expect(executeSearch(pack, 'Liebe bleib', { ...options, mode: 'intelligent' })).toEqual({
      ids: [],
    });
  });
});

describe('what is searched', () => {
  it.each<[string, VerseSearchOptions, number]>([
    ['Studiennotiz', {}, 0],
    ['Studiennotiz', { content: 'text-studies' }, 3],
    ['Studiennotiz', { content: 'SN1' }, 2],
    ['Studiennotiz', { content: 'SN2' }, 1],
    ['Formulierung', { content: 'alternatives' }, 3],
    ['Formulierung', {}, 0],
  ])('%s %o', (query, options, count) => {
    expect(find(demoTextPack, query, options)).toHaveLength(count);
  });
});

describe('intelligent mode', () => {
  const pack = packOf({
    'Mt 1,1': 'Die Söhne der Götter',
    'Mt 1,2': 'Der Sohn Gottes',
    'Mt 1,3': 'Sie heißen Söhne Gottes',
    'Joh 1,1': 'Alle Menschen haben Liebe',
    'Joh 1,2': 'Glauben und Frieden',
  });
  const options = { mode: 'intelligent' } as const;

  it.each<[string, VerseSearchOptions, string[]]>([
    ['Söhne Gottes', {}, ['mat-1-3', 'mat-1-1', 'mat-1-2']],
    ['Söhne Gottes', { bookIds: ['jhn'] }, []],
    ['Liebe für alle Menschen', {}, ['jhn-1-1']],
    ['Liebe für Menschen', {}, []],
    ['Fried', {}, []],
    ['Fried', { prefixTerms: true }, ['jhn-1-2']],
    ['?!', {}, []],
  ])('%s %o', (query, more, ids) => {
    expect(find(pack, query, { ...options, ...more })).toEqual(ids);
  });
});

it('answers a worry with the verses of its topic, in the text alone', () => {
  const pack = packOf({
    'Mt 6,34': 'Sorgt nicht für morgen',
    'Joh 14,27': 'Euer Herz erschrecke nicht',
    'Phil 4,6': 'Sorgt euch um nichts',
    '1 Petr 5,7': 'Werft alles auf ihn',
  });
  const query = 'Wie gehe ich mit Angst um?';
  expect(find(pack, query, { mode: 'meaning' })).toEqual([
    ...['php-4-6', '1pe-5-7', 'mat-6-34', 'jhn-14-27'],
  ]);
  expect(find(pack, query, { mode: 'meaning', bookIds: ['php'] })).toEqual(['php-4-6']);
  expect(find(pack, query, { mode: 'meaning', content: 'SN1' })).toEqual([]);
});
