import type { TextEdits } from '../../src/review/text-edits.ts';
import type { VersePatch } from '../../src/review/verse-patches.ts';

/**
 * Quotation marks that the screen sets although the text has none, or others than the text has.
 * After a change here or in one of these verses run `npm run edition:freeze`.
 */
export const quotations: readonly VersePatch[] = [
  { at: 'mat-9-3', text: spoken('Dieser lästert.') },
  { at: 'mat-9-21', text: spoken('Wenn ich nur', 'gerettet.') },
  // One prayer over two verses.
  { at: 'mat-11-25', text: opens('Ich preise dich') },
  { at: 'mat-11-26', text: closes('gefallen.') },
  { at: 'mat-13-30', text: innerMarksAsOuter() },
  { at: 'rom-3-8', text: spoken('Lasst uns das Böse tun', 'das Gute kommt') },
  { at: 'rom-4-9', text: spoken('Dem Abraham wurde', 'angerechnet.') },
  { at: 'rom-11-19', text: spoken('Zweige wurden ausgebrochen', 'eingepfropft werde.') },
];

/** Speech from its first to its last words. */
function spoken(first: string, last = first): TextEdits {
  return [...opens(first), ...closes(last)];
}

function opens(first: string): TextEdits {
  return [[first, `»${first}`]];
}

function closes(last: string): TextEdits {
  return [[last, `${last}«`]];
}

/** ‚ ‘ that no other marks enclose. */
function innerMarksAsOuter(): TextEdits {
  return [
    ['‚', '»'],
    ['‘', '«'],
  ];
}
