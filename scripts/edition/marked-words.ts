/*
 * Turns a verse's source, with its marked words in braces, into plain strings and parts with ids.
 * The text is cut at its outer braces, and each marked piece is taken apart from its end: id,
 * term, alternative, words. The words are cut at braces once more, because single words in a
 * phrase may carry a term of their own. Mistakes are reported and parsing goes on, so the words
 * are kept.
 */
import type { KeyTerm, KeyTermMarker, VersePart } from '../../src/core/text-pack.ts';

/** What stands between braces: `{words|alternative!term:form#id}`. */
interface MarkedWords {
  text: string;
  alternative: string;
  keyTerm: KeyTerm | null;
  keyTerms: KeyTermMarker[];
  /** An id of its own in place of the running number. */
  ownId: string;
}

export type TermLookup = (id: string) => Omit<KeyTerm, 'greek'> | null;

/** Turns the source form of a verse into its parts. Ids begin with the verse's id. */
export function parseVerseParts(
  source: string,
  verseId: string,
  findTerm: TermLookup,
  report: (message: string) => void,
): VersePart[] {
  const parts: VersePart[] = [];
  let marked = 0;
  for (const piece of splitBraces(source, report)) {
    if (!piece.marked) {
      parts.push(piece.text);
      continue;
    }
    const words = parseMarkedWords(piece.text, findTerm, report);
    // Leaves before the counter moves, so such braces use up no number.
    if (!words.alternative && !words.keyTerm && words.keyTerms.length === 0) {
      report(`{${piece.text}} hat weder Alternative noch Worthilfe.`);
      parts.push(words.text);
      continue;
    }
    const given = /^(?:alt|term)-(\d+)$/.exec(words.ownId);
    // Alternatives and terms share one counter, and a given number resets it: `{a|b} {c!x}
    // {d|e#alt-5} {f|g}` become alt-1, term-2, alt-5 and alt-6, if `x` is known. Another id of its
    // own leaves the counter alone.
    if (given) marked = Number(given[1]);
    else if (!words.ownId) marked += 1;
    const id = words.ownId || `${words.keyTerm ? 'term' : 'alt'}-${marked}`;
    parts.push({
      id: `${verseId}-${id}`,
      text: words.text,
      alternative: words.alternative,
      ...(words.keyTerm && { keyTerm: words.keyTerm }),
      ...(words.keyTerms.length > 0 && { keyTerms: words.keyTerms }),
    });
  }
  return parts;
}

function parseMarkedWords(
  source: string,
  findTerm: TermLookup,
  report: (message: string) => void,
): MarkedWords {
  // Both patterns are tied to the end of the text, so the marks of inner braces stay with the
  // words.
  const [, beforeId = '', ownId = ''] = /^(.*?)(?:#([\w-]+))?$/s.exec(source) ?? [];
  const [, beforeTerm = '', termId, greek = ''] =
    /^(.*?)(?:!([a-z]+)(?::([\p{Script=Greek}\p{M}’ ]+))?)?$/su.exec(beforeId) ?? [];
  const bar = topLevelBar(beforeTerm);
  const alternative = bar < 0 ? '' : beforeTerm.slice(bar + 1);
  // Catches a second bar too, since the cut is made at the first.
  if (/[{}|]/.test(alternative)) report(`Zeichen { } | in der Alternative „${alternative}“.`);
  if (bar >= 0 && !alternative.trim()) report('Leere Alternative.');

  let text = '';
  const keyTerms: KeyTermMarker[] = [];
  for (const piece of splitBraces(bar < 0 ? beforeTerm : beforeTerm.slice(0, bar), report)) {
    if (!piece.marked) {
      text += piece.text;
      continue;
    }
    const inner = parseMarkedWords(piece.text, findTerm, report);
    if (inner.alternative || inner.keyTerms.length > 0 || !inner.keyTerm)
      report(`Innerhalb einer Wendung ist nur Worthilfe möglich: {${piece.text}}.`);
    text += inner.text;
    // Taken after the inner words are added, so it points just behind them: `a {b!x} c` gives the
    // text `a b c` and the offset 3.
    if (inner.keyTerm) keyTerms.push({ ...inner.keyTerm, offset: text.length });
  }

  const term = termId === undefined ? null : findTerm(termId);
  if (termId !== undefined && !term) report(`Unbekannter Begriff „${termId}“.`);
  return {
    text,
    alternative,
    keyTerm: term && { ...(greek && { greek }), ...term },
    keyTerms,
    ownId,
  };
}

/** Cuts a text at its outer braces. */
function splitBraces(
  source: string,
  report: (message: string) => void,
): { marked: boolean; text: string }[] {
  const pieces: { marked: boolean; text: string }[] = [];
  let depth = 0;
  let start = 0;
  const cut = (end: number, marked: boolean) => {
    // Empty plain text is dropped, but `{}` is kept so that the caller can report it.
    if (end > start || marked) pieces.push({ marked, text: source.slice(start, end) });
    start = end + 1;
  };
  for (let at = 0; at < source.length; at += 1) {
    if (source[at] === '{') {
      if (depth === 0) cut(at, false);
      depth += 1;
    } else if (source[at] === '}') {
      depth -= 1;
      if (depth === 0) cut(at, true);
      // The rest, with the stray brace, then becomes one plain piece below.
      if (depth < 0) break;
    }
  }
  if (depth !== 0) report('Geschweifte Klammern passen nicht zusammen.');
  cut(source.length, false);
  return pieces;
}

/**
 * Finds the first bar outside inner braces, or -1; a bar within them belongs to the inner words.
 */
function topLevelBar(source: string): number {
  let depth = 0;
  for (let at = 0; at < source.length; at += 1) {
    if (source[at] === '{') depth += 1;
    if (source[at] === '}') depth -= 1;
    if (source[at] === '|' && depth === 0) return at;
  }
  return -1;
}
