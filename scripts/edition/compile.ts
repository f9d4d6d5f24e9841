import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ntBooks } from '../../src/core/books.ts';
import { editionInfo } from '../../src/core/edition-info.ts';
import type { Chapter, TextPack, Verse } from '../../src/core/text-pack.ts';
import type { EditionRows } from '../../src/review/edition-rows.ts';
import { buildEditionRows } from './edition-rows.ts';
import type { Fault, Report } from './faults.ts';
import { checkFixedPoints } from './fixed-points.ts';
import { checkFixedReferences, parseFixedReferences } from './fixed-references.ts';
import { type FindVerse, findNoteFaults, findStrayQuotations } from './note-checks.ts';
import { parseNotes, type SourceNote } from './notes-source.ts';
import { addressOf, buildParallel } from './parallels.ts';
import { type PassageLink, parsePassages } from './passages-source.ts';
import { parseReferences, type VerseLinks } from './references-source.ts';
import { checkRevision, releaseFile } from './released.ts';
import { Septuagint } from './septuagint.ts';
import { parseTerms } from './terms.ts';
import { idSlug, parseBook, type SourceChapter } from './text-source.ts';

export const editionFolder = join(import.meta.dirname, '../../edition');

export interface Compilation {
  pack: TextPack;
  /** What stands beside the verses and has no place in the pack. */
  rows: EditionRows;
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
    const report: Report = (line, message, open) =>
      faults.push({ file, line, message, ...(open && { open }) });
    return parse(existsSync(file) ? readFileSync(file, 'utf8') : '', report);
  };

  const terms = read('terms.txt', parseTerms);
  const fixedReferences = read('fixed-references.txt', parseFixedReferences);
  const septuagint = new Septuagint(read);
  const texts = new Map<string, SourceChapter[]>();

  /** Other books may be half written while one is checked: their faults are no matter of this one. */
  const textOf = (bookId: string): SourceChapter[] => {
    const known = texts.get(bookId);
    if (known) return known;
    const chapters = read(`text/${bookId}.txt`, (source, report) =>
      parseBook(
        bookId,
        source,
        (id) => terms.get(id) ?? null,
        bookIds.includes(bookId) ? report : () => {},
      ),
    );
    texts.set(bookId, chapters);
    return chapters;
  };
  const findVerse = (bookId: string, chapter: number, number: number) =>
    textOf(bookId)[chapter - 1]?.verses[number - 1] ?? null;

  const references = new Map<string, VerseLinks>();
  const passages = new Map<string, PassageLink[]>();
  const compileBook = (bookId: string): Chapter[] => {
    const idOfVerse = (place: string) => `${idSlug(bookId)}-${place.replace(':', '-')}`;
    const links = read(`references/${bookId}.txt`, (source, report) => {
      const links = parseReferences(bookId, source, report);
      checkFixedReferences(fixedReferences.get(bookId) ?? new Map(), links, report);
      return links;
    });
    const passagesBeside = read(`passages/${bookId}.txt`, (source, report) => {
      const verses = parsePassages(bookId, source, report);
      for (const passage of [...verses.values()].flat()) septuagint.cite(passage, report);
      return spreadShared(verses);
    });
    const notes = read(`notes/${bookId}.md`, (source, report) => {
      const notes = parseNotes(bookId, source, idOfVerse, report);
      for (const [place, list] of notes) {
        const [chapter = 0, number = 0] = place.split(':').map(Number);
        checkNotes(list, findVerse(bookId, chapter, number), findVerse, report);
      }
      return notes;
    });
    return textOf(bookId).map((chapter) => ({
      ...chapter,
      verses: chapter.verses.map(({ line: _, ...verse }): Verse => {
        const place = `${verse.chapter}:${verse.number}`;
        const link = links.get(place);
        const beside = passagesBeside.get(place) ?? [];
        if (link) references.set(verse.id, link);
        if (beside.length > 0) passages.set(verse.id, beside);
        return {
          ...verse,
          studies: notes.get(place)?.map(({ note }) => note) ?? [],
          references: link?.references ?? [],
          ...(beside.length > 0 && {
            lxxParallels: beside.map((passage, index) =>
              buildParallel(`lxx-${verse.id}-${index + 1}`, passage, septuagint.find),
            ),
          }),
          ...(link && { referenceText: link.printed }),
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
  if (bookIds.length === ntBooks.length) {
    septuagint.checkUse(readdirSync(join(folder, 'lxx')));
    read(releaseFile, (released, report) => checkRevision(released, pack, report));
  }
  return { pack, rows: buildEditionRows(pack, { references, passages }), faults };
}

/** Every verse that shares a passage has it; after its own ones, if another verse shows it. */
function spreadShared(
  verses: ReadonlyMap<string, readonly PassageLink[]>,
): Map<string, PassageLink[]> {
  const spread = new Map([...verses].map(([place, passages]) => [place, [...passages]]));
  for (const passage of [...verses.values()].flat()) {
    const [chapter] = passage.shownAt.split(':');
    for (const number of passage.sharedBy) {
      const place = `${chapter}:${number}`;
      const beside = spread.get(place) ?? [];
      const isThere = beside.some((other) => addressOf(other) === addressOf(passage));
      if (!isThere) spread.set(place, [...beside, passage]);
    }
  }
  return spread;
}

function checkNotes(
  notes: readonly SourceNote[],
  verse: Verse | null,
  findVerse: FindVerse,
  report: Report,
) {
  for (const { note, line } of notes) {
    for (const fault of findNoteFaults(note)) report(line, fault);
    if (!verse) continue;
    for (const stray of findStrayQuotations(note, verse, findVerse)) report(line, stray, true);
  }
}
