import type { Report } from './faults.ts';
import type { PassageLink } from './passages-source.ts';
import { expandVerses } from './places.ts';
import {
  parseSeptuagintBook,
  type SeptuagintBook,
  septuagintFileName,
} from './septuagint-source.ts';
import type { Sources } from './sources.ts';

/** The files of `edition/lxx`, each read when it is first asked for, and what of them is cited. */
export class Septuagint {
  readonly #sources: Sources;
  readonly #books = new Map<string, { book: SeptuagintBook; cited: Set<string> }>();

  constructor(sources: Sources) {
    this.#sources = sources;
  }

  find = (book: string, version?: string): SeptuagintBook =>
    this.#open(septuagintFileName(book, version)).book;

  /** Notes that the passage is cited, and names its verses that have no text yet. */
  cite({ book, chapter, verses, versions, line }: PassageLink, report: Report): void {
    for (const version of versions.length > 0 ? versions : ['']) {
      const name = septuagintFileName(book, version);
      const { book: texts, cited } = this.#open(name);
      const places = expandVerses(verses).map((verse) => `${chapter}:${verse}`);
      for (const place of places) cited.add(place);
      const missing = places.filter((place) => !texts.verses.has(place));
      if (missing.length > 0) report(line, `lxx/${name} fehlt ${missing.join(', ')}.`, true);
    }
  }

  /** All versions of a book that there are, the old Greek one of Daniel first. */
  versionsOf(book: string): SeptuagintBook[] {
    const name = book.toLowerCase();
    return this.#sources
      .filesIn('lxx')
      .filter((file) => file === `${name}.txt` || file.startsWith(`${name}-`))
      .sort()
      .map((file) => this.#open(file).book);
  }

  /** Names the verses that stand nowhere and aren't kept for the library. */
  checkUse(): void {
    for (const name of this.#sources.filesIn('lxx')) {
      const { book, cited } = this.#open(name);
      const idle = [...book.verses].filter(
        ([place]) => !cited.has(place) && !book.library.has(place),
      );
      const [first] = idle;
      if (!first) continue;
      const places = idle.map(([place]) => place).join(', ');
      const report = this.#sources.reportIn(`lxx/${name}`);
      report(first[1].line, `An keinem Vers und nicht unter „Bibliothek: …“: ${places}.`, true);
    }
  }

  #open(name: string) {
    let opened = this.#books.get(name);
    if (!opened) {
      opened = { book: this.#sources.read(`lxx/${name}`, parseSeptuagintBook), cited: new Set() };
      this.#books.set(name, opened);
    }
    return opened;
  }
}
