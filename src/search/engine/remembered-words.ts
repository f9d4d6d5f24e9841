/**
 * How readers remember verses that say it otherwise, by verse id: words of older translations, and
 * whole sayings where their words alone are too small. The compiler makes them from
 * `edition/remembered.txt`.
 */
export type RememberedWords = readonly (readonly [
  verseId: string,
  words: string,
  sayings: string,
])[];

let remembered = new Map<string, RememberedWords[number]>();

/** Before the first corpus is built: it keeps what it has. */
export function provideRememberedWords(words: RememberedWords): void {
  remembered = new Map(words.map((entry) => [entry[0], entry]));
}

export function rememberedWordsOf(verseId: string): { words: string; sayings: string } {
  const [, words = '', sayings = ''] = remembered.get(verseId) ?? [];
  return { words, sayings };
}
