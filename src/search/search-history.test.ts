import { expect, test } from 'vitest';
import type { SearchTab } from '../ui/workspace/tab.ts';
import { readSearchHistory, rememberSearch } from './search-history.ts';

const search = (query: string, part: Partial<SearchTab> = {}): SearchTab => ({
  type: 'search',
  query,
  mode: 'classic',
  book: '',
  ...part,
});

function storageWith(stored: unknown): Storage {
  let text: string | null = typeof stored === 'string' ? stored : JSON.stringify(stored);
  return {
    getItem: () => text,
    setItem(_key: string, value: string) {
      text = value;
    },
  } as unknown as Storage;
}

test('each search stands once in the history, the newest first, and at most twenty of them', () => {
  const storage = storageWith([]);
  const texts = Array.from({ length: 21 }, (_, index) => `Wort ${index}`);
  for (const query of [...texts, 'Wort 5']) {
    rememberSearch(storage, readSearchHistory(storage), search(query, { selectedId: 'mat-1-1' }));
  }
  rememberSearch(storage, readSearchHistory(storage), search('Wort 5', { book: 'rom' }));
  const history = readSearchHistory(storage);
  expect(history).toHaveLength(20);
  expect(history.slice(0, 3)).toEqual([
    search('Wort 5', { book: 'rom' }),
    search('Wort 5'),
    search('Wort 20'),
  ]);
  expect(history.at(-1)).toEqual(search('Wort 2'));
});

test.each([
  ['no list', { searches: [] }, []],
  ['a text that is too long', JSON.stringify([search('Brot')]).padEnd(100_000), []],
  [
    'entries that no tab can show',
    [search('Brot', { book: 'gen' }), search('x'.repeat(201)), { type: 'search' }, search('Wein')],
    [search('Wein')],
  ],
])('%s in the store does no harm', (_name, stored, expected) => {
  expect(readSearchHistory(storageWith(stored))).toEqual(expected);
});
