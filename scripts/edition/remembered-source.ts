import type { TextPack } from '../../src/core/text-pack.ts';
import type { RememberedWords } from '../../src/search/engine/remembered-words.ts';
import type { Report } from './faults.ts';
import { readVerseRows } from './verse-rows.ts';

/**
 * Reads "php 4:13 vermag mächtig": words by which readers remember a verse and that it lacks. A
 * saying of small words stands in quotation marks, „Mir geschehe, wie du gesagt hast“.
 */
export function parseRemembered(source: string, pack: TextPack, report: Report): RememberedWords {
  return [...readVerseRows(source, pack, report)].map(([id, words]) => {
    const sayings = Array.from(words.matchAll(saying), ([, wording]) => wording);
    return [id, words.replace(saying, '').trim(), sayings.join('\n')];
  });
}

const saying = /„([^“]+)“/g;
