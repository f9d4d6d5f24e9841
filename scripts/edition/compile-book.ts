import { verseKey } from '../../src/core/references.ts';
import type { Chapter, LxxParallel, Verse } from '../../src/core/text-pack.ts';
import { findLostReadings } from './additional-readings.ts';
import { findIdleAlternatives } from './alternatives.ts';
import { findCitedPassages } from './cited-passages.ts';
import { checkFixedReferences, type FixedReferenceList } from './fixed-references.ts';
import { findStrayQuotations } from './note-checks.ts';
import { parseNotes, type SourceNote } from './notes-source.ts';
import { addressOf, buildParallel } from './parallels.ts';
import { type PassageLink, parsePassages } from './passages-source.ts';
import { parseQuotations, quotationsFile } from './quotations.ts';
import { parseReferences, type VerseLinks } from './references-source.ts';
import type { Sources } from './sources.ts';
import { idSlug } from './text-source.ts';
import { findStyleFaults } from './wording.ts';

export interface CompiledBook {
  chapters: Chapter[];
  /** What the sources say of each verse's cross-references and Septuagint passages, by verse id. */
  references: Map<string, VerseLinks>;
  passages: Map<string, PassageLink[]>;
  notes: Map<string, SourceNote[]>;
  /** Septuagint passages that the notes name and their verses don't show, by normalised address. */
  citedPassages: Map<string, LxxParallel>;
}

/** Puts beside each verse of a book what its editors wrote for it. */
export function compileBook(
  bookId: string,
  sources: Sources,
  fixedReferences: FixedReferenceList,
): CompiledBook {
  const idOf = (place: string) => `${idSlug(bookId)}-${place.replace(':', '-')}`;
  const references = sources.read(`references/${bookId}.txt`, (source, report) => {
    const verses = parseReferences(bookId, source, report);
    checkFixedReferences(fixedReferences.get(bookId) ?? new Map(), verses, report);
    return byId(verses, idOf);
  });
  const passages = sources.read(`passages/${bookId}.txt`, (source, report) => {
    const verses = parsePassages(bookId, source, report);
    for (const passage of [...verses.values()].flat()) sources.septuagint.cite(passage, report);
    return byId(spreadShared(verses), idOf);
  });
  const notes = sources.read(`notes/${bookId}.md`, (source, report) =>
    byId(parseNotes(bookId, source, idOf, report), idOf),
  );
  const chapters = sources.textOf(bookId).map((chapter) => ({
    ...chapter,
    verses: chapter.verses.map(({ line: _, ...verse }): Verse => {
      const links = references.get(verse.id);
      const parallels = passages
        .get(verse.id)
        ?.map((passage, index) =>
          buildParallel(`lxx-${verse.id}-${index + 1}`, passage, sources.septuagint.find),
        );
      return {
        ...verse,
        studies: notes.get(verse.id)?.map(({ note }) => note) ?? [],
        references: links?.references ?? [],
        ...(parallels && { lxxParallels: parallels }),
      };
    }),
  }));
  checkAlternatives(bookId, sources);
  const citedPassages = findCitedPassages(bookId, chapters, notes, sources);
  checkNotes(bookId, chapters, notes, sources);
  return { chapters, references, passages, notes, citedPassages };
}

function byId<T>(verses: ReadonlyMap<string, T>, idOf: (place: string) => string): Map<string, T> {
  return new Map([...verses].map(([place, value]) => [idOf(place), value]));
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

function checkAlternatives(bookId: string, sources: Sources) {
  const report = sources.reportIn(`text/${bookId}.txt`);
  for (const verse of sources.textOf(bookId).flatMap(({ verses }) => verses)) {
    for (const words of findIdleAlternatives(verse))
      report(verse.line, `Die Alternative „${words}“ sagt dasselbe wie der Text davor.`);
  }
}

function checkNotes(
  bookId: string,
  chapters: readonly Chapter[],
  notes: ReadonlyMap<string, readonly SourceNote[]>,
  sources: Sources,
) {
  const report = sources.reportIn(`notes/${bookId}.md`);
  const quotations = sources.read(quotationsFile, parseQuotations);
  for (const verse of chapters.flatMap((chapter) => chapter.verses)) {
    for (const { note, line } of notes.get(verse.id) ?? []) {
      for (const fault of findStyleFaults(note.text)) report(line, fault);
      for (const stray of findStrayQuotations(
        note,
        verse,
        sources.findVerse,
        quotations.get(verseKey(verse)),
      ))
        report(line, stray, true);
    }
  }
  for (const verse of findLostReadings(chapters)) {
    const line = notes.get(verse.id)?.[0]?.line ?? 1;
    report(
      line,
      `${verse.chapter}:${verse.number}: Der Schirm findet in der Notiz nicht mehr, was spätere Handschriften hier haben.`,
    );
  }
}
