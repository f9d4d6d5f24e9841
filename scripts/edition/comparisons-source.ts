import { allVerses } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import {
  type ComparisonRow,
  digestOfVerses,
  type HistoricalComparison,
} from '../../src/review/edition-rows.ts';
import type { Book, Run } from '../library/book.ts';
import { parseWriting } from '../library/writing-source.ts';
import type { Report } from './faults.ts';
import type { Sources } from './sources.ts';
import { findStyleFaults } from './wording.ts';

/** A comparison as its editor writes it, with the verses that show it. */
export interface SourceComparison extends HistoricalComparison {
  verseIds: string[];
}

const fields =
  /^(Stelle|Auszug|Verse|Name|Bezug|Warum|Vergleich|Entstanden|Einordnung|Knopf): (.+)$/;

/** Reads blocks of "## Barnabasbrief 15,8–9" and its fields; the quotation comes from the writing. */
export function readComparisons(sources: Sources): SourceComparison[] {
  const writings = new Map<string, Book>();
  const openWriting = (name: string) => {
    const book = writings.get(name) ?? sources.read(`library/${name}.txt`, parseWriting);
    writings.set(name, book);
    return book;
  };
  return sources.read('comparisons.txt', (source, report) =>
    parseComparisons(source, openWriting, report),
  );
}

function parseComparisons(
  source: string,
  openWriting: (name: string) => Book,
  report: Report,
): SourceComparison[] {
  const comparisons: SourceComparison[] = [];
  for (const [index, line] of source.split('\n').entries()) {
    if (!line || /^# /.test(line)) continue;
    const fault = (message: string) => report(index + 1, message);
    const comparison = comparisons.at(-1);
    const [, field, words = ''] = fields.exec(line) ?? [];
    if (line.startsWith('## ')) {
      const marker = line.slice(3);
      comparisons.push({
        marker,
        name: marker,
        writing: '',
        quotation: [],
        about: [],
        verseIds: [],
      });
    } else if (!comparison || !field) {
      fault(
        'Erwartet: „## Barnabasbrief 15,8–9“ und darunter „Stelle: …“, „Verse: …“, „Warum: …“.',
      );
    } else if (field === 'Stelle') {
      const [, writing = '', chapter = '', first, last = first] =
        /^(\w+) (\d+),(\d+)(?:–(\d+))?$/.exec(words) ?? [];
      comparison.writing = writing;
      comparison.quotation = findVerses(openWriting(writing), chapter, Number(first), Number(last));
      if (comparison.quotation.length === 0) fault(`Diese Stelle gibt es nicht: ${words}.`);
    } else if (field === 'Auszug') {
      comparison.isExcerpt = true;
      for (const verse of comparison.quotation) verse.text = /„[^“]+“/.exec(verse.text)?.[0] ?? '';
    } else if (field === 'Verse') comparison.verseIds = words.split(' ');
    else if (field === 'Name') comparison.name = words;
    else if (field === 'Bezug') comparison.scope = words;
    else if (field === 'Knopf') comparison.openLabel = words;
    else if (field === 'Entstanden') comparison.dating = words;
    else {
      for (const slip of findStyleFaults(words)) fault(slip);
      if (field === 'Warum') comparison.why = words;
      else if (field === 'Vergleich') comparison.relationship = words;
      else comparison.about.push(words);
    }
  }
  return comparisons;
}

/** Binds each comparison to the verses that show it, as they read now. */
export function comparisonRows(
  pack: TextPack,
  comparisons: readonly SourceComparison[],
): [string, ComparisonRow][] {
  const verses = new Map(allVerses(pack).map((verse) => [verse.id, verse]));
  return comparisons.flatMap(({ verseIds, marker, name, scope }) =>
    verseIds.flatMap((id) => {
      const verse = verses.get(id);
      if (!verse) return [];
      return [[id, { marker, name, ...(scope && { scope }), boundTo: digestOfVerses([verse]) }]];
    }),
  );
}

function findVerses(book: Book, chapter: string, first: number, last: number) {
  const found = new Map<string, string>();
  let place = '';
  for (const part of book.parts.filter(({ title }) => title === chapter)) {
    for (const run of part.blocks.flatMap((block) => ('runs' in block ? block.runs : []))) {
      if ('verse' in run) place = run.verse;
      else found.set(place, (found.get(place) ?? '') + wordsOf(run));
    }
  }
  return [...found]
    .map(([place, text]) => ({ place, text: text.trim() }))
    .filter(({ place }) => {
      const number = Number(place.split(',')[1]);
      return number >= first && number <= last;
    });
}

/** Footnotes belong to the book, not to its words. */
function wordsOf(run: Run): string {
  if ('text' in run) return run.text;
  return 'strong' in run ? run.strong : '';
}
