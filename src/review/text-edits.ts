/**
 * Words that are shown otherwise than they are stored, each as the stored and the shown phrase.
 * The stored phrase must stand exactly once in the text; context makes it unique:
 * `['sagen wir: Vom', 'sagen wir: »Vom']`.
 */
export type TextEdits = readonly (readonly [stored: string, shown: string])[];

/**
 * What stands in place of single code units, by position. The screen draws a verse in pieces, and
 * every piece must know its share of an edit.
 */
export type UnitEdits = ReadonlyMap<number, string>;

/** Null when a phrase is missing or stands more than once. */
export function locateEdits(text: string, edits: TextEdits): UnitEdits | null {
  const units = new Map<number, string>();
  for (const [stored, shown] of edits) {
    const start = text.indexOf(stored);
    if (start < 0 || text.indexOf(stored, start + 1) >= 0) return null;
    for (const [position, replacement] of editUnits(stored, shown)) {
      units.set(start + position, replacement);
    }
  }
  return units;
}

/** The whole text with its edits, or null when they don't fit. */
export function editText(text: string, edits: TextEdits): string | null {
  const units = locateEdits(text, edits);
  return units && mapUnits(text, 0, units, (unit) => unit);
}

/**
 * A piece of a text that starts at `offset`, with its share of the edits. Units without an edit
 * go through `convert`; edited ones are final.
 */
export function mapUnits(
  piece: string,
  offset: number,
  units: UnitEdits,
  convert: (unit: string) => string,
): string {
  let mapped = '';
  for (let index = 0; index < piece.length; index += 1) {
    mapped += units.get(offset + index) ?? convert(piece.charAt(index));
  }
  return mapped;
}

/**
 * Only what differs is edited. The first differing unit takes the new text, the others vanish. An
 * insertion joins a neighbour: an opening mark the unit after it, anything else the one before.
 */
function editUnits(stored: string, shown: string): [position: number, replacement: string][] {
  const shorter = Math.min(stored.length, shown.length);
  let start = 0;
  while (start < shorter && stored[start] === shown[start]) start += 1;
  let tail = 0;
  while (tail < shorter - start && stored.at(-1 - tail) === shown.at(-1 - tail)) tail += 1;

  const end = stored.length - tail;
  const text = shown.slice(start, shown.length - tail);
  if (start < end) {
    return Array.from({ length: end - start }, (_, index) => [start + index, index ? '' : text]);
  }
  const joinsNext = start === 0 || (start < stored.length && /[»›]$/.test(text));
  return joinsNext
    ? [[start, text + stored.charAt(start)]]
    : [[start - 1, stored.charAt(start - 1) + text]];
}
