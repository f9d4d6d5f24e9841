import type { LxxParallel } from '../../src/core/text-pack.ts';
import type { PassageLink } from './passages-source.ts';
import { expandVerses } from './places.ts';
import type { SeptuagintBook } from './septuagint-source.ts';

export type FindSeptuagintBook = (book: string, version?: string) => SeptuagintBook;

/** The address that a pack gives the passage: "Num 16:8–11,31–35". */
export function addressOf({ book, chapter, verses }: PassageLink): string {
  return `${book} ${chapter}:${verses.replaceAll('.', ',')}`;
}

/** The passage with its texts, as a text pack holds it. */
export function buildParallel(
  id: string,
  link: PassageLink,
  findBook: FindSeptuagintBook,
): LxxParallel {
  const versions = link.versions.length > 0 ? link.versions : [undefined];
  const books = versions.map((version) => findBook(link.book, version));
  const texts = books.map((book, index) => ({
    label: link.versionNames[index] ?? book.version,
    ...textsOf(link, book),
  }));
  const [text] = texts;
  const source = describeSources(link, books);
  return {
    id,
    reference: addressOf(link),
    kind: link.kind === 'possible-parallel' || link.kind === 'context' ? 'unclassified' : link.kind,
    ...(link.notes.length > 0 && { annotation: link.notes.join('\n\n') }),
    ...(source && { source }),
    // A version with a name is shown below it, also if it is the only one.
    ...(texts.some(({ label }) => label)
      ? { textVariants: texts.filter(hasText) }
      : text?.greek && { greek: text.greek, german: text.german }),
  };
}

/** Whose Greek it is. Where that differs, further lines name the verse or the version that they are for. */
function describeSources(link: PassageLink, books: readonly SeptuagintBook[]): string {
  // The books' own come first, also where another verse opens the passage.
  const places = new Map(books.map(({ source }) => [source, new Set<string>()]));
  for (const book of books) {
    for (const number of expandVerses(link.verses)) {
      const verse = book.verses.get(`${link.chapter}:${number}`);
      if (!verse?.greek) continue;
      const source = verse.source ?? book.source;
      const place = books.length > 1 ? book.version : `${link.book} ${link.chapter},${number}`;
      places.set(source, (places.get(source) ?? new Set()).add(place));
    }
  }
  return [...places]
    .filter(([, names]) => names.size > 0)
    .map(([source, names], index) => (index === 0 ? source : `${[...names].join('; ')}: ${source}`))
    .join('\n');
}

/** Several verses become blocks that begin with their address; verses without a text are left out. */
export function textsOf(link: PassageLink, book: SeptuagintBook) {
  const numbers = expandVerses(link.verses);
  const found = numbers.flatMap((number) => {
    const verse = book.verses.get(`${link.chapter}:${number}`);
    const head = numbers.length > 1 ? `${link.book} ${link.chapter}:${number} — ` : '';
    return verse?.greek && verse.german
      ? [{ greek: head + verse.greek, german: head + verse.german }]
      : [];
  });
  return {
    german: found.map((verse) => verse.german).join('\n\n'),
    greek: found.map((verse) => verse.greek).join('\n\n'),
  };
}

function hasText({ german }: { german: string }): boolean {
  return german !== '';
}
