import { expandLxxReference, normalizeLxxReference } from './lxx-references.ts';

/** A Septuagint verse in both languages; either may be missing. */
export interface LxxVersePair {
  reference: string;
  greek: string;
  german: string;
}

/** One verse of a longer text, which names each of its verses: "Ps 2:1 — Warum …". */
interface PassageBlock {
  reference: string;
  text: string;
}

/**
 * Greek and German verse by verse. Null where the two can't be told apart into the verses of the
 * reference; they are then read as a whole.
 */
export function pairLxxVerses(
  reference: string,
  greek = '',
  german = '',
): readonly LxxVersePair[] | null {
  const keys = expandLxxReference(reference);
  if (!keys) return null;
  const greekBlocks = splitPassageBlocks(greek);
  const germanBlocks = splitPassageBlocks(german);
  if (keys.length === 1 && greekBlocks.length === 0 && germanBlocks.length === 0)
    return [{ reference, greek, german }];
  const names = greekBlocks.map((block) => block.reference);
  const isPaired =
    names.length > 0 &&
    names.length === germanBlocks.length &&
    germanBlocks.every((block, index) => block.reference === names[index]) &&
    isPartOf(names, keys);
  if (!isPaired) return null;
  return greekBlocks.map(({ reference, text }, index) => ({
    reference,
    greek: text,
    german: germanBlocks[index]?.text ?? '',
  }));
}

/** The verses of the reference that a text lacks; a text that names no verses counts as whole. */
export function missingLxxVerses(reference: string, text: string): string[] {
  const keys = expandLxxReference(reference) ?? [];
  const there = splitPassageBlocks(text).map((block) => normalizeLxxReference(block.reference));
  return there.length > 0 ? keys.filter((key) => !there.includes(key)) : [];
}

/** Empty when the text doesn't begin with the name of a verse. */
function splitPassageBlocks(text: string): PassageBlock[] {
  const blocks: { reference: string; lines: string[] }[] = [];
  for (const line of text.trim().split('\n')) {
    const { name, rest } = splitVerseName(line);
    if (name) blocks.push({ reference: name, lines: [rest] });
    else if (blocks.length === 0) return [];
    else blocks.at(-1)?.lines.push(line);
  }
  return blocks.map(({ reference, lines }) => ({ reference, text: lines.join('\n').trimEnd() }));
}

/** Takes "Ps 81:6" off a line that begins with it; the name is empty where there is none. */
export function splitVerseName(line: string): { name: string; rest: string } {
  const name = /^([^—]{1,40}\d[a-z]?) — /.exec(line)?.[1] ?? '';
  return { name, rest: name ? line.slice(name.length + 3) : line };
}

/** Each names one verse of the passage, in its order; verses without a text may be left out. */
function isPartOf(names: readonly string[], keys: readonly string[]): boolean {
  const places = names.map((name) => keys.indexOf(expandLxxReference(name)?.join() ?? ''));
  return places.every((place, index) => place > (places[index - 1] ?? -1));
}
