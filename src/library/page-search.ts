import { escapePattern } from '../search/words/patterns.ts';
import { type PDFDocumentProxy, readPageText } from './pdf-engine.ts';

/** A page that holds the words searched for. */
export interface PdfSearchHit {
  page: number;
  count: number;
  /** The words around the first occurrence. */
  snippet: string;
}

export interface PdfSearchOptions {
  signal: AbortSignal;
  /** Texts of pages read before, by page number. */
  cache: Map<number, string>;
  /** The text of every page, where it came with the document. */
  pageTexts?: readonly string[];
  onProgress?: (page: number) => void;
}

export interface PdfSearchResult {
  hits: PdfSearchHit[];
  /** How many pages hold any text. */
  textPages: number;
}

export async function searchPdfPages(
  pdf: PDFDocumentProxy,
  query: string,
  { signal, cache, pageTexts, onProgress }: PdfSearchOptions,
): Promise<PdfSearchResult> {
  if (pageTexts && pageTexts.length !== pdf.numPages)
    throw new Error('PDF-Suchindex passt nicht zur Seitenzahl.');
  const result: PdfSearchResult = { hits: [], textPages: 0 };
  for (let number = 1; number <= pdf.numPages; number++) {
    throwIfAborted(signal);
    let text = pageTexts?.[number - 1] ?? cache.get(number);
    if (text === undefined) {
      text = await readPageText(await pdf.getPage(number));
      cache.set(number, text);
    }
    throwIfAborted(signal);
    if (/\S/.test(text)) result.textPages++;
    const hit = pageSearchHit(text, query, number);
    if (hit) result.hits.push(hit);
    onProgress?.(number);
    // The reader goes on typing and turning pages meanwhile.
    await new Promise((resolve) => setTimeout(resolve));
  }
  return result;
}

export function pageSearchHit(text: string, query: string, page: number): PdfSearchHit | null {
  const words = normalizePdfText(text);
  const places = findPdfText(words, query);
  const [first] = places;
  if (!first) return null;
  const start = Math.max(0, first.start - 55);
  const end = Math.min(words.length, first.end + 110);
  const snippet = `${start > 0 ? '…' : ''}${words.slice(start, end)}${end < words.length ? '…' : ''}`;
  return { page, count: places.length, snippet };
}

/** Where the query stands in a text in normal form, whatever the case and the marks between its words. */
export function findPdfText(text: string, query: string): { start: number; end: number }[] {
  const wanted = foldCase(normalizePdfText(query));
  if (!wanted) return [];
  const words = wanted.match(/\p{N}+|[\p{L}\p{M}]+/gu) ?? [escapePattern(wanted)];
  const pattern = new RegExp(words.reduce(joinWords), 'gu');
  return [...foldCase(text).matchAll(pattern)].map(({ index, 0: { length } }) => ({
    start: index,
    end: index + length,
  }));
}

/** Between two words may stand marks and the numbers of verses and notes, next to a number only marks. */
function joinWords(phrase: string, word: string): string {
  const isNumber = /\p{N}$/u.test(phrase) || /^\p{N}/u.test(word);
  return phrase + (isNumber ? String.raw`[^\p{L}\p{M}\p{N}]+` : String.raw`[^\p{L}\p{M}]+`) + word;
}

/** Words that a line end divides are whole again, and all white space is a blank. */
export function normalizePdfText(text: string): string {
  return text
    .normalize('NFKC')
    .replace(/\u00ad(?:[^\S\n]*\n\s*)?/g, '')
    .replace(/(?<=\p{L})[-\u2010][^\S\n]*\n\s*(?=\p{Ll})/gu, '')
    .replace(/\s+/g, ' ')
    .trim();
}

function throwIfAborted(signal: AbortSignal): void {
  if (signal.aborted) throw new DOMException('Suche abgebrochen', 'AbortError');
}

/** Places in the folded text are places in the text. */
function foldCase(text: string): string {
  const folded = text.toLocaleLowerCase('de');
  if (folded.length === text.length) return folded;
  return text.replace(/./gsu, (letter) => {
    const small = letter.toLocaleLowerCase('de');
    return small.length === letter.length ? small : letter;
  });
}
