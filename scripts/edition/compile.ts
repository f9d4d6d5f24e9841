import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ntBooks } from '../../src/core/books.ts';
import { editionInfo } from '../../src/core/edition-info.ts';
import type { Chapter, TextPack, Verse } from '../../src/core/text-pack.ts';
import type { Fault, Report } from './faults.ts';
import { checkFixedPoints } from './fixed-points.ts';
import {
  buildParallels,
  parseLinks,
  parseNotes,
  parseSeptuagintBook,
  type SeptuagintVerse,
  septuagintFileName,
  type VerseLinks,
} from './study-source.ts';
import { parseTerms } from './terms.ts';
import { idSlug, parseBook, writeSourceText } from './text-source.ts';

export const editionFolder = join(import.meta.dirname, '../../edition');

export interface Compilation {
  pack: TextPack;
  faults: Fault[];
}

/** Turns the edition's sources into one text pack and names every fault it meets. */
export function compileEdition(
  folder = editionFolder,
  bookIds: readonly string[] = ntBooks.map(([id]) => id),
): Compilation {
  const faults: Fault[] = [];
  const read = <T>(path: string, parse: (source: string, report: Report) => T): T => {
    const file = join(folder, path);
    const report: Report = (line, message) => faults.push({ file, line, message });
    return parse(existsSync(file) ? readFileSync(file, 'utf8') : '', report);
  };

  const terms = read('terms.txt', parseTerms);
  const septuagint = new Map<string, ReadonlyMap<string, SeptuagintVerse>>();
  const findSeptuagintVerse = (book: string, place: string) => {
    const name = septuagintFileName(book);
    if (!septuagint.has(name)) septuagint.set(name, read(`lxx/${name}`, parseSeptuagintBook));
    return septuagint.get(name)?.get(place) ?? null;
  };

  const compileBook = (bookId: string): Chapter[] => {
    const chapters = read(`text/${bookId}.txt`, (source, report) =>
      parseBook(bookId, source, (id) => terms.get(id) ?? null, report),
    );
    const verseId = (place: string) => `${idSlug(bookId)}-${place.replace(':', '-')}`;
    const links = read(`references/${bookId}.txt`, (source, report) =>
      parseLinks(bookId, source, report),
    );
    const notes = read(`notes/${bookId}.md`, (source, report) =>
      parseNotes(bookId, source, verseId, report),
    );
    return chapters.map((chapter) => ({
      ...chapter,
      verses: chapter.verses.map(({ line: _, ...verse }): Verse => {
        const place = `${verse.chapter}:${verse.number}`;
        const link = links.get(place);
        const lxxParallels = buildParallels(verse.id, link?.septuagint ?? [], findSeptuagintVerse);
        return {
          ...verse,
          studies: notes.get(place) ?? [],
          references: link?.references ?? [],
          ...(lxxParallels.length > 0 && { lxxParallels }),
          ...(link?.referenceText && { referenceText: link.referenceText }),
          sourceText: writeSourceText(verse.parts) + printLinks(link),
        };
      }),
    }));
  };

  const pack: TextPack = {
    schemaVersion: 1,
    ...editionInfo,
    title: 'Brevanto NT',
    language: 'de',
    status: 'owner-provided',
    source: {
      name: 'Brevanto NT, eigene Arbeitsübersetzung aus dem Griechischen',
      attribution:
        'Eigene Arbeitsübersetzung aus dem Griechischen, mit maschineller Hilfe entstanden und noch nicht redaktionell durchgesehen.',
      license: 'Eigener Text von Brevanto NT, Bestandteil der App.',
    },
    chapters: bookIds.flatMap(compileBook),
  };
  read('fixed-points.txt', (source, report) => checkFixedPoints(source, pack, report));
  return { pack, faults };
}

/** References close the source form of a verse, Septuagint passages after "LXX:". */
function printLinks(links: VerseLinks | undefined): string {
  if (!links) return '';
  const septuagint = links.septuagint.map(
    ({ book, chapter, verses }) => `${book} ${chapter}:${verses}`,
  );
  const printed = [links.referenceText, septuagint.length ? `LXX: ${septuagint.join('; ')}` : ''];
  return ` (${printed.filter(Boolean).join('; ')})`;
}
