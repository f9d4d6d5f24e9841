import { expect, test } from 'vitest';
import { findPdfText, normalizePdfText, pageSearchHit, searchPdfPages } from './page-search.ts';
import type { PDFDocumentProxy } from './pdf-engine.ts';

test.each([
  ['Gerech-\n  tigkeit', 'Gerechtigkeit'],
  ['Gerech\u00ad\ntigkeit', 'Gerechtigkeit'],
  ['Ge\u00adrechtigkeit', 'Gerechtigkeit'],
  ['Neu-\nTestament', 'Neu- Testament'],
  ['ﬁnden\t im\n\nBuch ', 'finden im Buch'],
])('%j reads %j', (text, read) => {
  expect(normalizePdfText(text)).toBe(read);
});

test('occurrences are counted one after the other, whatever the case', () => {
  expect(pageSearchHit('AAAA', 'aa', 3)).toEqual({ page: 3, count: 2, snippet: 'AAAA' });
  expect(pageSearchHit('Licht', ' \n', 1)).toBeNull();
});

test('a snippet shows what stands around the first occurrence, and marks it', () => {
  const text = `${'x'.repeat(60)} Gerech-\ntigkeit ${'y'.repeat(200)}`;
  const snippet = pageSearchHit(text, 'gerech\u00adtigkeit', 1)?.snippet ?? '';
  expect(snippet).toMatch(/^…x{54} Gerechtigkeit y{109}…$/);
  const [place] = findPdfText(snippet, 'gerech\u00adtigkeit');
  expect(snippet.slice(place?.start, place?.end)).toBe('Gerechtigkeit');
  // A letter that is longer in small type doesn't move the mark.
  expect(findPdfText('İ Licht', 'licht')).toEqual([{ start: 2, end: 7 }]);
});

test.each([
  ['im Licht.² Und es', 'Licht. und', 'Licht.2 Und'],
  ['im Licht. ³ Und es', 'licht. und', 'Licht. 3 Und'],
  ['Kapitel 12 3', '1 3', undefined],
  ['Psalm 1 5', 'Psalm 5', undefined],
  ['Er sprach: »Seht, ich', 'sprach seht ich', 'sprach: »Seht, ich'],
  ['a+b (c)', 'B (C)', 'b (c'],
  ['a+b (c)', '(', '('],
])('in %j, %j finds %j', (text, query, found) => {
  const words = normalizePdfText(text);
  const [place] = findPdfText(words, query);
  expect(place && words.slice(place.start, place.end)).toBe(found);
});

test('a search reads each page once and can be stopped', async () => {
  let reads = 0;
  const streamTextContent = () => {
    reads++;
    return new Blob([]).stream().pipeThrough(
      new TransformStream({
        // Some files store the hyphen at the end of a line apart.
        flush: (controller) =>
          controller.enqueue({
            items: [
              { str: 'das' },
              { str: ' ' },
              { str: 'Li' },
              { str: '-' },
              { hasEOL: true },
              { str: 'cht' },
            ],
          }),
      }),
    );
  };
  const pdf = { numPages: 2, getPage: async () => ({ streamTextContent }) };
  const document = pdf as unknown as PDFDocumentProxy;
  const stop = new AbortController();
  const options = { signal: stop.signal, cache: new Map<number, string>() };
  await searchPdfPages(document, 'Licht', options);
  const found = await searchPdfPages(document, 'das licht', options);
  expect(found.hits.map(({ page }) => page)).toEqual([1, 2]);
  expect([found.textPages, reads]).toEqual([2, 2]);

  const stopped = searchPdfPages(document, 'Licht', { ...options, onProgress: () => stop.abort() });
  await expect(stopped).rejects.toThrow('Suche abgebrochen');
  const short = { ...options, signal: new AbortController().signal, pageTexts: ['Licht'] };
  await expect(searchPdfPages(document, 'Licht', short)).rejects.toThrow('Seitenzahl');
});
