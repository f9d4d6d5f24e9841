import { Misfit } from './corrections.ts';

/**
 * Words that are shown otherwise than they are stored, each as the stored and the shown phrase.
 * The stored phrase must stand exactly once in the text; context makes it unique:
 * `['sagen wir: Vom', 'sagen wir: »Vom']`.
 */
export type TextEdits = readonly (readonly [stored: string, shown: string])[];

/** What differs in one edit: the stored text from `start` to `end` is shown as `text`. */
export interface LocatedEdit {
  start: number;
  end: number;
  text: string;
}

/**
 * What stands in place of single code units, by position. The screen draws a verse in pieces, and
 * every piece must know its share of an edit.
 */
export type ShownUnits = ReadonlyMap<number, string>;

/** Finds the place of each edit; no two may change the same. */
export function locateEdits(text: string, edits: TextEdits): LocatedEdit[] {
  const located = edits.map(([stored, shown]) => locate(text, stored, shown));
  located.forEach((edit, index) => {
    const other = located.findIndex((before) => overlap(before, edit));
    if (other < index) {
      const names = [other, index].map((at) => `„${edits[at]?.join('“ → „')}“`);
      throw new Misfit(`Zwei Änderungen derselben Stelle: ${names.join(' und ')}.`);
    }
  });
  return located;
}

/** Where a phrase begins that must stand exactly once in a text. */
export function findOnce(text: string, phrase: string): number {
  const start = text.indexOf(phrase);
  if (start < 0) throw new Misfit(`„${phrase}“ steht nicht da.`);
  if (text.indexOf(phrase, start + 1) >= 0) throw new Misfit(`„${phrase}“ steht mehrmals da.`);
  return start;
}

/** `units` holds what the screen shows otherwise anyway, such as quotation marks. */
export function applyEdits(
  text: string,
  edits: readonly LocatedEdit[],
  units: ShownUnits = new Map(),
): ShownUnits {
  if (edits.length === 0) return units;
  const shown = new Map(units);
  const unitAt = (position: number) => shown.get(position) ?? text.charAt(position);
  for (const edit of edits) {
    for (let position = edit.start; position < edit.end; position += 1) {
      shown.set(position, position === edit.start ? edit.text : '');
    }
  }
  // What is inserted joins a neighbour, which another edit may have exchanged: an opening mark the
  // unit after it, anything else the one before.
  for (const edit of edits.filter(isInsertion)) {
    const { start, text: inserted } = edit;
    const joinsNext = start === 0 || (start < text.length && /[»›]$/.test(inserted));
    if (joinsNext) shown.set(start, inserted + unitAt(start));
    else shown.set(start - 1, unitAt(start - 1) + inserted);
  }
  return shown;
}

/** A piece of a text as it is shown; `offset` is where it stands in the text. */
export function showPiece(piece: string, offset: number, units: ShownUnits): string {
  if (units.size === 0) return piece;
  let shown = '';
  for (let index = 0; index < piece.length; index += 1) {
    shown += units.get(offset + index) ?? piece.charAt(index);
  }
  return shown;
}

/** The whole text with its edits. */
export function editText(text: string, edits: TextEdits): string {
  return showPiece(text, 0, applyEdits(text, locateEdits(text, edits)));
}

function locate(text: string, stored: string, shown: string): LocatedEdit {
  const offset = findOnce(text, stored);
  const shorter = Math.min(stored.length, shown.length);
  let start = 0;
  while (start < shorter && stored[start] === shown[start]) start += 1;
  let tail = 0;
  while (tail < shorter - start && stored.at(-1 - tail) === shown.at(-1 - tail)) tail += 1;
  return {
    start: offset + start,
    end: offset + stored.length - tail,
    text: shown.slice(start, shown.length - tail),
  };
}

function isInsertion({ start, end }: LocatedEdit): boolean {
  return start === end;
}

/** An insertion at the edge of exchanged words overlaps nothing; two at one place do. */
function overlap(one: LocatedEdit, other: LocatedEdit): boolean {
  const isSamePlace = one.start === other.start && one.end === other.end;
  return isSamePlace || (one.start < other.end && other.start < one.end);
}
