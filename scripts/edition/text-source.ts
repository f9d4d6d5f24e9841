import { verseKey } from '../../src/core/references.ts';
import {
  type Chapter,
  plainVerseText,
  type Section,
  type Verse,
} from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { parseVerseParts, type TermLookup } from './marked-words.ts';
import { markersWithoutText, verseCounts } from './versification.ts';
import { findTypingSlips } from './wording.ts';

/** A verse with the line it stands on, so that later checks can name it. */
export interface SourceVerse extends Verse {
  line: number;
}

export interface SourceChapter extends Chapter {
  verses: SourceVerse[];
}

/** Ids of verses begin with the book's id, but for two books whose ids were given earlier. */
export function idSlug(bookId: string): string {
  return { jhn: 'john', act: 'acts' }[bookId] ?? bookId;
}

/** Reads one book of `edition/text`: "# 1", "## Title", "1 Text". */
export function parseBook(
  bookId: string,
  source: string,
  findTerm: (id: string, verse: string) => ReturnType<TermLookup>,
  report: Report,
): SourceChapter[] {
  const chapters: SourceChapter[] = [];
  let chapter: SourceChapter | undefined;
  let section: Section | undefined;

  for (const [index, text] of source.split('\n').entries()) {
    const line = index + 1;
    const fault = (message: string) => report(line, message);
    if (!text) continue;

    if (text.startsWith('# ')) {
      const number = Number(text.slice(2));
      if (number !== chapters.length + 1) fault(`Kapitel ${chapters.length + 1} erwartet.`);
      chapter = { id: `${idSlug(bookId)}-${number}`, bookId, number, sections: [], verses: [] };
      chapters.push(chapter);
      section = undefined;
    } else if (text.startsWith('## ') && chapter) {
      section = {
        id: `${chapter.id}-section-${chapter.sections.length + 1}`,
        title: text.slice(3).trim(),
      };
      if (/[.{}]$/.test(section.title))
        fault('Überschriften haben keinen Punkt und keine Zeichen.');
      chapter.sections.push(section);
    } else {
      const [, number, words = ''] = /^(\d+) (.+)$/.exec(text) ?? [];
      if (!chapter || !section || !number) {
        fault('Erwartet: „# Kapitel“, „## Überschrift“ oder „Versnummer Text“.');
        continue;
      }
      checkVerse(bookId, chapter, Number(number), words, fault);
      const id = `${chapter.id}-${number}`;
      const place = verseKey({ bookId, chapter: chapter.number, verse: Number(number) });
      const findHere = (term: string) => findTerm(term, place);
      chapter.verses.push({
        id,
        bookId,
        chapter: chapter.number,
        number: Number(number),
        section: section.id,
        parts: parseVerseParts(words.replaceAll(' / ', '\n'), id, findHere, fault),
        studies: [],
        references: [],
        line,
      });
    }
  }
  checkChapters(bookId, chapters, report);
  return chapters;
}

/** What the source form of a verse asks for besides good typing. */
const slips: readonly [RegExp, string][] = [
  [/\[(?!w\. \S|vgl\. \S)/, 'In eckigen Klammern steht nur ein Hinweis: [w. …] oder [vgl. …].'],
  [/\S\[w\./, 'Vor [w. …] gehört ein Leerraum.'],
];

function checkVerse(
  bookId: string,
  chapter: SourceChapter,
  number: number,
  words: string,
  fault: (message: string) => void,
) {
  const expected = (chapter.verses.at(-1)?.number ?? 0) + 1;
  if (number !== expected) fault(`Vers ${expected} erwartet, nicht ${number}.`);
  const marker = markersWithoutText.get(`${bookId} ${chapter.number}:${number}`);
  if (marker && words !== marker) fault(`Diese Stelle hat keinen Haupttext, nur „${marker}“.`);
  if (marker) return;
  for (const slip of findTypingSlips(words)) fault(slip);
  for (const [pattern, message] of slips) if (pattern.test(words)) fault(message);
  const german = words.replace(/![a-z]+:[\p{Script=Greek}\p{M}’ ]+/gu, '');
  if (/\p{Script=Greek}/u.test(german)) fault('Griechisch außerhalb einer Worthilfe.');
}

function checkChapters(bookId: string, chapters: readonly SourceChapter[], report: Report) {
  const counts = verseCounts[bookId] ?? [];
  if (chapters.length !== counts.length)
    report(1, `${counts.length} Kapitel erwartet, ${chapters.length} gefunden.`);
  for (const chapter of chapters) {
    const last = chapter.verses.at(-1);
    const count = counts[chapter.number - 1];
    if (last?.number !== count)
      report(last?.line ?? 1, `Kapitel ${chapter.number} muss mit Vers ${count} enden.`);
    for (const { id, title } of chapter.sections)
      if (!chapter.verses.some((verse) => verse.section === id))
        report(chapter.verses[0]?.line ?? 1, `Abschnitt „${title}“ hat keine Verse.`);
    checkQuotations(chapter.verses, report);
  }
}

/** Quotations may run over several verses, but every one closes in its chapter. */
function checkQuotations(verses: readonly SourceVerse[], report: Report) {
  const closing: Record<string, string> = { '„': '“', '‚': '‘' };
  const open: { mark: string; line: number }[] = [];
  for (const { parts, line } of verses) {
    const text = plainVerseText({ parts });
    for (const mark of text.match(/[„“‚‘]/g) ?? []) {
      if (mark in closing) {
        if (open.some((outer) => outer.mark === mark))
          report(line, `Zweites ${mark} vor dem Ende.`);
        open.push({ mark, line });
      } else if (closing[open.pop()?.mark ?? ''] !== mark) {
        report(line, `Anführungszeichen ${mark} ohne Anfang.`);
      }
    }
  }
  for (const { mark, line } of open) report(line, `Anführungszeichen ${mark} ohne Ende.`);
}
