import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { type FindVerse, quotationsIn } from './note-checks.ts';

/** Which words notes quote of which verse, so that a verse worded anew tells of the notes that quote it. */
export const quotationsFile = 'quotations.txt';

/** By the verse beside which a note stands: the verses whose words it quotes, by these words. */
export type Quotations = ReadonlyMap<string, ReadonlyMap<string, string>>;

/** Reads "jhn.4.2 jhn.3.22 taufte dort" for words of John 3:22 that a note on John 4:2 quotes. */
export function parseQuotations(source: string): Quotations {
  const quotations = new Map<string, Map<string, string>>();
  for (const [, beside = '', at = '', words = ''] of source.matchAll(/^(\S+) (\S+) (.+)$/gm))
    quotations.set(beside, (quotations.get(beside) ?? new Map()).set(words, at));
  return quotations;
}

/** All that stand now, as the file has them. */
export function describeQuotations(pack: TextPack): string {
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse]));
  const find: FindVerse = (bookId, chapter, verse) =>
    verses.get(verseKey({ bookId, chapter, verse })) ?? null;
  const lines = [...verses].flatMap(([beside, verse]) =>
    verse.studies
      .flatMap((note) => quotationsIn(note, verse, find))
      .flatMap(({ words, at }) => (at ? `${beside} ${verseKey(at)} ${words}` : [])),
  );
  return `${[...new Set(lines)].join('\n')}\n`;
}
