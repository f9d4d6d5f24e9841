/**
 * Whether two words, or the sounds of two words, look like two spellings of one; in short ones a
 * letter changes too much.
 */
export function isNearSpelling(a: string, b: string): boolean {
  return a.length >= 5 && b.length >= 5 && withinOneEdit(a, b);
}

/** Whether two words differ by at most one letter added, left out or replaced, or two swapped. */
export function withinOneEdit(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let at = 0;
  while (at < a.length && a.charCodeAt(at) === b.charCodeAt(at)) at += 1;
  if (at === a.length) return true;
  if (a.length > b.length) return sameEnd(a, at + 1, b, at);
  if (a.length < b.length) return sameEnd(a, at, b, at + 1);
  return sameEnd(a, at + 1, b, at + 1) || (swapped(a, b, at) && sameEnd(a, at + 2, b, at + 2));
}

function sameEnd(a: string, fromA: number, b: string, fromB: number): boolean {
  const shift = fromB - fromA;
  for (let at = fromA; at < a.length; at += 1) {
    if (a.charCodeAt(at) !== b.charCodeAt(at + shift)) return false;
  }
  return true;
}

function swapped(a: string, b: string, at: number): boolean {
  return a.charCodeAt(at) === b.charCodeAt(at + 1) && a.charCodeAt(at + 1) === b.charCodeAt(at);
}

/**
 * "Prüfungsangst" is a kind of "Angst", "Glaubensfrage" one of "Glauben"; "ausgesucht" has no
 * "Sucht" in it, and "Schweinen" no "weinen".
 */
export function isPartOfCompound(word: string, wanted: string): boolean {
  if (wanted.length < 4 || word.length < wanted.length + 3) return false;
  return (
    word.startsWith(wanted) ||
    (word.endsWith(wanted) && !noFirstWord.test(word.slice(0, -wanted.length)))
  );
}

const noFirstWord =
  /^(?:ab|an|auf|aus|bei|durch|ein|heim|her|hin|mit|nach|unter|vor|zer|zu)?(?:ge|ver|be)?$|^[^aeiou]+$/;
