/**
 * Words of older translations by which readers remember a verse and that it doesn't have, by verse
 * id. The compiler makes them from `edition/remembered.txt`.
 */
export type RememberedWords = readonly (readonly [verseId: string, words: string])[];

let remembered = new Map<string, string>();

/** Before the first corpus is built: it keeps what it has. */
export function provideRememberedWords(words: RememberedWords): void {
  remembered = new Map(words);
}

export function rememberedWordsOf(verseId: string): string {
  return remembered.get(verseId) ?? '';
}
