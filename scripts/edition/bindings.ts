import { allVerses } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { patchSectionTitles } from '../../src/display/labels.ts';
import { recordBindings } from '../../src/review/corrections.ts';
import { patchVerse } from '../../src/review/verse-patches.ts';

/** What every correction meets in this pack, and which of them find nothing to correct. */
export function currentBindings(pack: TextPack) {
  return recordBindings(() => {
    pack.chapters.forEach(patchSectionTitles);
    allVerses(pack).forEach(patchVerse);
  });
}
