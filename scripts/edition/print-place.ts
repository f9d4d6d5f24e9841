import {
  formatVerseReference,
  parseChapterReference,
  parseVerseRange,
  parseVerseReference,
} from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { displayVerseText, verseTextWithHints } from '../../src/display/reading-text.ts';
import { provideStudyImages } from '../../src/images/study-images.ts';
import { passageOf } from '../../src/lxx/entries.ts';
import { compressLxxAddressList } from '../../src/lxx/lxx-references.ts';
import { describePassageKind } from '../../src/lxx/relationships.ts';
import { provideEditionRows } from '../../src/review/edition-rows.ts';
import { chapterView, type VerseView } from '../../src/shell/chapter/chapter-view.ts';
import { referenceCaption } from '../../src/xref/captions.ts';
import { findRange } from '../../src/xref/range-list.ts';
import { formatReferenceRange } from '../../src/xref/ranges.ts';
import type { Compilation } from './compile.ts';

/** "Gal 1,15", "Gal 1,15–17" or "Gal 1" with all that the screen shows beside the verses. */
export function printPlace(place: string, { pack, rows, pictures }: Compilation): string {
  provideEditionRows(rows);
  provideStudyImages(pictures.images);
  const range = parseVerseRange(place);
  const verse = range ?? parseVerseReference(place);
  const wanted = verse ?? parseChapterReference(place);
  const first = verse?.verse ?? 1;
  const last = range?.endVerse ?? verse?.verse ?? Number.POSITIVE_INFINITY;
  const views = pack.chapters
    .filter(({ bookId, number }) => bookId === wanted?.bookId && number === wanted.chapter)
    .flatMap((chapter) => chapterView(chapter, pack.chapters).sections)
    .flatMap((section) => section.verses)
    .filter(({ verse, addition }) =>
      [verse, addition?.verse].some(
        (shown) => shown && shown.number >= first && shown.number <= last,
      ),
    );
  if (views.length === 0) return `Keine Stelle im Neuen Testament: „${place}“.`;
  return views.map((view) => printVerse(view, pack)).join('\n\n');
}

function printVerse(view: VerseView, pack: TextPack): string {
  const { verse, addition, noteGroups, referenceRanges, images, lxxEntries } = view;
  const pieces = view.text.flatMap((piece) => (piece.kind === 'marked' ? piece.pieces : piece));
  return [
    `${formatVerseReference(verse)}  ${verseTextWithHints(verse)}`,
    ...pieces.flatMap((piece) => {
      if (piece.kind === 'alternative') return `  od.  ${piece.label}: ${piece.alternative}`;
      return piece.kind === 'term'
        ? `  [!]  ${piece.term.greek ?? piece.term.lemma}: ${piece.term.traditional}`
        : [];
    }),
    ...(addition ? [`  [*]  ${formatVerseReference(addition.verse)}: ${addition.addition}`] : []),
    ...(addition?.verse.studies ?? []).map(({ kind, text }) => indent(`${kind}  ${text}`, 7)),
    ...noteGroups.flatMap(({ key, notes }) =>
      notes.map(({ kind, text, reference }) => {
        const label = key === 'Textfrage' ? '◆ Textfrage' : kind;
        return indent(`${label}  ${reference ? `(${reference}) ` : ''}${text}`);
      }),
    ),
    ...referenceRanges.flatMap((range) => {
      const { targets } = findRange(range, pack);
      const caption = referenceCaption(verse, range, pack);
      return [
        `  Q1  ${formatReferenceRange(range)}  ${shorten(targets.map(displayVerseText).join(' '))}`,
        ...(caption ? [`      Hinweis zum Vergleich: ${caption}`] : []),
      ];
    }),
    ...images.map(({ title, file }) => `  B1  ${title} (${file})`),
    ...lxxEntries.flatMap((entry) => {
      const { reference, parallel } = entry;
      const row = passageOf(entry);
      const versions = parallel?.textVariants ?? [{ label: '', ...parallel }];
      return [
        `  LXX  ${compressLxxAddressList(reference)}  ${row ? describePassageKind(row.kind, reference).label : ''}`,
        ...versions.flatMap(({ label, greek, german }) =>
          [label, greek, german].flatMap((text) => (text ? indent(text, 6) : [])),
        ),
        ...(parallel?.annotation ? [indent(`Anmerkung: ${parallel.annotation}`, 6)] : []),
        ...(row?.hint ? [`      Hinweis zur Zuordnung: ${row.hint}`] : []),
      ];
    }),
  ].join('\n');
}

function indent(text: string, width = 2): string {
  return text.replace(/^(?=.)/gm, ' '.repeat(width));
}

function shorten(text: string): string {
  return text.length > 160 ? `${text.slice(0, 160)}…` : text;
}
