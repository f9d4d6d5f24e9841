import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { isPlace } from './places.ts';

/** Reads rows such as "php 4:13 vermag mächtig": by verse id, what stands behind the place. */
export function readVerseRows(
  source: string,
  pack: TextPack,
  report: Report,
): ReadonlyMap<string, string> {
  const rows = new Map<string, string>();
  for (const [index, line] of source.split('\n').entries()) {
    if (!line || line.startsWith('#')) continue;
    const [, bookId = '', place = '', text = ''] = /^(\w+) (\d+:\d+) (.+)$/.exec(line) ?? [];
    const key = `${bookId}.${place.replace(':', '.')}`;
    if (!isPlace(bookId, place)) {
      report(index + 1, 'Erwartet: ein Vers, „php 4:13“, und dahinter Worte zu ihm.');
    } else if (rows.has(key)) {
      report(index + 1, `Der Vers ${bookId} ${place} steht schon weiter oben.`);
    }
    rows.set(key, text);
  }
  // Of a pack with a few books only, the others have no verses here.
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse.id]));
  return new Map(
    [...rows].flatMap(([key, text]) => {
      const id = verses.get(key);
      return id ? [[id, text] as const] : [];
    }),
  );
}
