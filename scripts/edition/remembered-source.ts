import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import type { RememberedWords } from '../../src/search/engine/remembered-words.ts';
import type { Report } from './faults.ts';
import { isPlace } from './places.ts';

/**
 * Reads "php 4:13 vermag mächtig": words by which readers remember a verse and that it lacks. A
 * saying of small words stands in quotation marks, „Mir geschehe, wie du gesagt hast“.
 */
export function parseRemembered(source: string, pack: TextPack, report: Report): RememberedWords {
  // Of a pack with a few books only, the others have no verses here.
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse.id]));
  const remembered = new Map<string, readonly [words: string, sayings: string]>();
  for (const [index, line] of source.split('\n').entries()) {
    if (!line || line.startsWith('#')) continue;
    const [, bookId = '', place = '', words = ''] = /^(\w+) (\d+:\d+) (.+)$/.exec(line) ?? [];
    const key = `${bookId}.${place.replace(':', '.')}`;
    if (!isPlace(bookId, place)) {
      report(index + 1, 'Erwartet: „php 4:13 vermag mächtig“, ein Vers und seine Wörter.');
    } else if (remembered.has(key)) {
      report(index + 1, `Der Vers ${bookId} ${place} steht schon weiter oben.`);
    }
    const sayings = Array.from(words.matchAll(saying), ([, wording]) => wording);
    remembered.set(key, [words.replace(saying, '').trim(), sayings.join('\n')]);
  }
  return [...remembered].flatMap(([key, words]) => {
    const id = verses.get(key);
    return id ? [[id, ...words] as const] : [];
  });
}

const saying = /„([^“]+)“/g;
