import type { KeyTerm, MarkedPart, VersePart } from '../core/text-pack.ts';

/** A change of one part of a verse. */
export type PartChange =
  /** Gives words of the plain text an alternative, as a new part. */
  | { phrase: string; id: string; alternative: string }
  /** Another alternative for a part; an empty one leaves its word help alone. */
  | { part: string; alternative: string }
  /** A literal hint at the end of the verse. */
  | { hint: string };

/**
 * Corrected members of a part's word help, or all of them for a part that has none. `marker` counts
 * the helps inside the part, from 0.
 */
export interface WordHelpChange {
  part: string;
  marker?: number;
  help: Partial<KeyTerm>;
}

/** Null when one of the changes finds nothing to change. */
export function changeParts(
  parts: readonly VersePart[],
  changes: readonly PartChange[],
): VersePart[] | null {
  return inTurn(parts, changes, (current, change) => {
    if ('phrase' in change) return markPhrase(current, change);
    if ('hint' in change) return appendHint(current, change.hint);
    return changePart(current, change.part, (part) => ({
      ...part,
      alternative: change.alternative,
    }));
  });
}

/** Null when one of the word helps isn't there. */
export function changeWordHelp(
  parts: readonly VersePart[],
  changes: readonly WordHelpChange[],
): VersePart[] | null {
  return inTurn(parts, changes, (current, { part: id, marker, help }) =>
    changePart(current, id, (part) => {
      if (marker === undefined) {
        const keyTerm = { ...part.keyTerm, ...help };
        return isComplete(keyTerm) ? { ...part, keyTerm } : undefined;
      }
      const markers = part.keyTerms?.map((term, index) =>
        index === marker ? { ...term, ...help } : term,
      );
      return markers?.[marker] && { ...part, keyTerms: markers };
    }),
  );
}

function isComplete(help: Partial<KeyTerm>): help is KeyTerm {
  return Boolean(help.traditional && help.explanation);
}

function inTurn<Change>(
  parts: readonly VersePart[],
  changes: readonly Change[],
  apply: (parts: readonly VersePart[], change: Change) => VersePart[] | null,
): VersePart[] | null {
  let current: VersePart[] | null = [...parts];
  for (const change of changes) current = current && apply(current, change);
  return current;
}

function changePart(
  parts: readonly VersePart[],
  id: string,
  change: (part: MarkedPart) => MarkedPart | undefined,
): VersePart[] | null {
  const index = parts.findIndex((part) => typeof part !== 'string' && part.id === id);
  const part = parts[index];
  const changed = part && typeof part !== 'string' && change(part);
  return changed ? parts.with(index, changed) : null;
}

function markPhrase(
  parts: readonly VersePart[],
  { phrase, id, alternative }: { phrase: string; id: string; alternative: string },
): VersePart[] | null {
  const index = parts.findIndex((part) => typeof part === 'string' && part.includes(phrase));
  const text = parts[index];
  if (typeof text !== 'string') return null;
  const start = text.indexOf(phrase);
  const pieces = [
    text.slice(0, start),
    { id, text: phrase, alternative },
    text.slice(start + phrase.length),
  ];
  return parts.toSpliced(index, 1, ...pieces.filter((piece) => piece !== ''));
}

function appendHint(parts: readonly VersePart[], hint: string): VersePart[] | null {
  const last = parts.at(-1);
  return typeof last === 'string' ? parts.with(-1, `${last} [w. ${hint}]`) : null;
}
