import { expect, it } from 'vitest';
import type { Verse, VersePart } from '../../core/text-pack.ts';
import { footnoteNumbers } from '../../display/footnotes.ts';
import { type TextPiece, verseText } from './verse-text.ts';

const term = { traditional: 'Wort', explanation: 'Erklärung' };

/** `{…}` holds what stays on one line, `<…>` a marker. */
function written(parts: VersePart[]): string {
  const verse: Verse = {
    id: 'jhn-1-1',
    bookId: 'jhn',
    chapter: 1,
    number: 1,
    section: 'a',
    parts,
    studies: [],
    references: [],
  };
  const chapter = { id: 'c', bookId: 'jhn', number: 1, sections: [], verses: [verse] };
  const write = (piece: TextPiece): string => {
    if (piece.kind === 'run') return piece.shown;
    return piece.kind === 'term' ? '<!>' : `<${piece.number}>`;
  };
  return verseText(verse, parts, footnoteNumbers(chapter))
    .map((piece) =>
      piece.kind === 'marked' ? `{${piece.pieces.map(write).join('')}}` : write(piece),
    )
    .join('|');
}

it.each<[string, VersePart[], string]>([
  [
    'punctuation stays with a marked word',
    ['Im ', { id: 'a', text: 'Anfang', alternative: 'Beginn' }, ', und ', 'so.'],
    'Im |{Anfang<1>,}| und |so.',
  ],
  [
    'a literal hint takes the place of its blank',
    ['Er wird satt [w. gefüllt], und geht.'],
    '{Er wird satt<1>,}| und geht.',
  ],
  [
    'word help inside words comes before that for all of them',
    [
      {
        id: 'a',
        text: 'das Wort Gottes',
        alternative: '',
        keyTerm: term,
        keyTerms: [{ ...term, offset: 8 }],
      },
      '.',
    ],
    '{das Wort<!>}|{ Gottes<!>.}',
  ],
  [
    'cited Septuagint passages are not part of the text',
    ['Sie fragten: „Wer?“ [LXX: Ps 109:1] Er schwieg.'],
    'Sie fragten: »Wer?« | Er schwieg.',
  ],
])('%s', (_, parts, expected) => {
  expect(written(parts)).toBe(expected);
});
