import { quotations } from '../../edition/corrections/quotations.ts';
import { versePatches } from '../../edition/corrections/verses.ts';
import { rememberFor } from '../core/remember.ts';
import { plainVerseText, type Verse, type VersePart } from '../core/text-pack.ts';
import { Corrections, Misfit } from './corrections.ts';
import { findOnce, type LocatedEdit, locateEdits, type TextEdits } from './text-edits.ts';

/**
 * What the screen makes of one verse. The stored verse stays as it is. Several rows may speak of a
 * verse; they apply all together or not at all.
 */
export interface VersePatch {
  /** Verse id. */
  at: string;
  text?: TextEdits;
  /**
   * Stored words and the alternative that the screen offers for them: a marked part gets it in
   * place of its own, words of the plain text become a part.
   */
  alternatives?: readonly (readonly [words: string, alternative: string])[];
  /** A literal hint at the end of the verse. */
  hint?: string;
  /** Phrases that an alternative stands for as a whole, though only their last words are marked. */
  labels?: readonly string[];
  /** ‚ ‘ are the outermost marks of the verse and look like it. */
  singleMarks?: true;
}

/** A verse after its reviewed corrections. */
export interface PatchedVerse {
  parts: readonly VersePart[];
  /** Places count in the joined text of the parts. */
  edits: readonly LocatedEdit[];
  /** Where the phrase begins that an alternative stands for, by where its part ends. */
  labels: ReadonlyMap<number, number>;
  singleMarks: boolean;
}

type Rows = readonly VersePatch[];

const rowsByVerse = new Map<string, VersePatch[]>();
for (const row of [...versePatches, ...quotations]) {
  rowsByVerse.set(row.at, [...(rowsByVerse.get(row.at) ?? []), row]);
}
const patches = new Corrections<Rows>('verses', rowsByVerse);

export const patchVerse = rememberFor(
  (verse: Verse): PatchedVerse =>
    patches.apply(
      verse.id,
      (rows) => reliedOn(verse, rows),
      (rows) => applyRows(verse, rows),
    ) ?? { parts: verse.parts, edits: [], labels: new Map(), singleMarks: false },
);

/** The words of the verse, and of its alternatives those that the rows speak of. */
function reliedOn(verse: Verse, rows: Rows) {
  const phrases = rows.flatMap(({ alternatives = [], labels = [] }) => [
    ...alternatives.map(([words]) => words),
    ...labels,
  ]);
  const alternatives = verse.parts.flatMap((part) =>
    typeof part !== 'string' && phrases.some((phrase) => phrase.endsWith(part.text))
      ? [[part.text, part.alternative]]
      : [],
  );
  return { text: plainVerseText(verse), alternatives };
}

function applyRows(verse: Verse, rows: Rows): PatchedVerse {
  const alternatives = rows.flatMap((row) => row.alternatives ?? []);
  const hints = rows.flatMap((row) => row.hint ?? []);
  const offered = alternatives.reduce(
    (parts, [words, alternative], index) =>
      offerAlternative(parts, words, alternative, `${verse.id}-approved-alt-${index + 1}`),
    verse.parts,
  );
  const parts = [...offered, ...hints.map((hint) => ` [w. ${hint}]`)];
  const text = plainVerseText({ parts });
  const edits = rows.flatMap((row) => row.text ?? []);
  const labels = rows.flatMap((row) => row.labels ?? []);
  return {
    parts,
    edits: locateEdits(text, edits),
    labels: new Map(labels.map((phrase) => locateLabel(parts, text, phrase))),
    singleMarks: rows.some((row) => row.singleMarks),
  };
}

function offerAlternative(
  parts: VersePart[],
  words: string,
  alternative: string,
  id: string,
): VersePart[] {
  const marked = parts.findIndex((part) => typeof part !== 'string' && part.text === words);
  const part = parts[marked];
  if (typeof part === 'object') return parts.with(marked, { ...part, alternative });

  const holders = parts.filter((part) => typeof part === 'string' && part.includes(words));
  const [text] = holders;
  if (typeof text !== 'string' || holders.length > 1) {
    throw new Misfit(`„${words}“ steht nicht genau einmal im unmarkierten Text.`);
  }
  const start = findOnce(text, words);
  const pieces = [
    text.slice(0, start),
    { id, text: words, alternative },
    text.slice(start + words.length),
  ];
  return parts.toSpliced(parts.indexOf(text), 1, ...pieces.filter((piece) => piece !== ''));
}

function locateLabel(
  parts: readonly VersePart[],
  text: string,
  phrase: string,
): [partEnd: number, start: number] {
  const start = findOnce(text, phrase);
  const end = start + phrase.length;
  let position = 0;
  for (const part of parts) {
    position += typeof part === 'string' ? part.length : part.text.length;
    if (position === end && typeof part !== 'string' && part.alternative) return [end, start];
  }
  throw new Misfit(`Keine Übersetzungsalternative steht am Ende von „${phrase}“.`);
}
