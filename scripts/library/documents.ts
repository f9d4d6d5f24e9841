import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { digestHex } from '../../src/core/digest.ts';
import { type Compilation, editionFolder } from '../edition/compile.ts';
import type { Book } from './book.ts';
import { addQuotations } from './handbook.ts';
import { parseWriting } from './writing-source.ts';

/** The names of all sources: each is a document that the app brings. */
export const writings = readdirSync(join(editionFolder, 'library')).map((file) =>
  basename(file, '.txt'),
);

export const publicFolder = join(import.meta.dirname, '../../public');

/** Stands behind the rights of every book, on its title page and in the app. */
const review = 'Mit maschineller Hilfe entstanden und noch nicht redaktionell durchgesehen.';

export function readBook(writing: string, compilation: Compilation): Book {
  const source = readFileSync(join(editionFolder, `library/${writing}.txt`), 'utf8');
  const written = parseWriting(source);
  const book = { ...written, rights: `${written.rights} ${review}` };
  return writing === 'handbuch' ? addQuotations(book, compilation) : book;
}

/** Changes with everything that a set book shows. */
export function digestOfSources(book: Book): string {
  const design = readFileSync(join(import.meta.dirname, 'book.typ'), 'utf8');
  return digestHex(`${design}\n${JSON.stringify(book)}`).slice(0, 16);
}
