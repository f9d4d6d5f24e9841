import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Fault, Report } from './faults.ts';
import { Septuagint } from './septuagint.ts';
import { findWordHelp, parseTerms, type Terms } from './terms.ts';
import { parseBook, type SourceChapter, type SourceVerse } from './text-source.ts';

/** The edition's folder: its files, read when they are asked for, and the faults met in them. */
export class Sources {
  readonly faults: Fault[] = [];
  readonly septuagint: Septuagint;
  readonly terms: Terms;
  readonly #folder: string;
  readonly #bookIds: readonly string[];
  readonly #texts = new Map<string, SourceChapter[]>();

  /** Only faults in the texts of `bookIds` count; others may be half written. */
  constructor(folder: string, bookIds: readonly string[]) {
    this.#folder = folder;
    this.#bookIds = bookIds;
    this.terms = this.read('terms.txt', parseTerms);
    this.septuagint = new Septuagint(this);
  }

  /** A file that doesn't exist yet is an empty one. */
  read<T>(path: string, parse: (source: string, report: Report) => T): T {
    const file = join(this.#folder, path);
    return parse(existsSync(file) ? readFileSync(file, 'utf8') : '', this.reportIn(path));
  }

  reportIn(path: string): Report {
    const file = join(this.#folder, path);
    return (line, message, open) =>
      this.faults.push({ file, line, message, ...(open && { open }) });
  }

  filesIn(path: string): string[] {
    return readdirSync(join(this.#folder, path));
  }

  textOf(bookId: string): SourceChapter[] {
    let chapters = this.#texts.get(bookId);
    if (!chapters) {
      chapters = this.read(`text/${bookId}.txt`, (source, report) => {
        const findTerm = (id: string, verse: string) => findWordHelp(this.terms, id, verse);
        const counts = this.#bookIds.includes(bookId);
        return parseBook(bookId, source, findTerm, counts ? report : () => {});
      });
      this.#texts.set(bookId, chapters);
    }
    return chapters;
  }

  /** Bound to its object, so that it can be passed on. */
  findVerse = (bookId: string, chapter: number, number: number): SourceVerse | null =>
    this.textOf(bookId)[chapter - 1]?.verses[number - 1] ?? null;
}
