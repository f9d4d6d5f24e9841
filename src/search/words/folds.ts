/**
 * The forms in which texts are compared, one for each kind of search: what it finds depends on what
 * its form makes equal.
 *
 *   classic      classicForm          case only: "GNADE" finds "Gnade", "fur" doesn't find "für"
 *   intelligent  foldedWords          words without marks: "Söhne" is "sohne"
 *   filtered     normalizeSearchWord  "ä", "ae" and "a" are equal, unless umlauts shall count
 *   topics       the same
 */

export function classicForm(text: string): string {
  return text.normalize('NFC').toLocaleLowerCase('de');
}

/** Letters without marks: "Straße" becomes "strasse", "Söhne" becomes "sohne". */
export function foldForSearch(text: string): string {
  return text
    .toLocaleLowerCase('de')
    .normalize('NFD')
    .replace(/\p{M}+/gu, '')
    .replaceAll('ß', 'ss');
}

export function foldedWords(text: string): string[] {
  return foldForSearch(text).match(/[\p{L}\p{N}]+/gu) ?? [];
}

/**
 * One word of the filtered search. "Feuer" becomes "feur": an "ue" may always be an umlaut. So
 * may the "ae" in "Pharisaer", whose "e" belongs to the ending: both spellings lose it.
 */
export function normalizeSearchWord(word: string, keepUmlauts = false): string {
  const folded = classicForm(word).replaceAll('ß', 'ss');
  if (keepUmlauts) return folded;
  return folded
    .replaceAll('ä', 'a')
    .replaceAll('ö', 'o')
    .replaceAll('ü', 'u')
    .replace(/(?<=[aou])e+/g, '');
}
