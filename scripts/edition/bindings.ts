import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { patchSectionTitles } from '../../src/display/labels.ts';
import { displayedReferences } from '../../src/display/references.ts';
import { recordBindings } from '../../src/review/corrections.ts';
import { patchVerse } from '../../src/review/verse-patches.ts';
import { referenceCaption } from '../../src/xref/captions.ts';
import { groupReferenceRanges } from '../../src/xref/ranges.ts';

/** What every correction meets in this pack, and which of them find nothing to correct. */
export function currentBindings(pack: TextPack) {
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse]));
  return recordBindings(() => {
    pack.chapters.forEach(patchSectionTitles);
    for (const verse of verses.values()) {
      patchVerse(verse);
      for (const range of groupReferenceRanges(displayedReferences(verse))) {
        referenceCaption(verse, range, verses);
      }
    }
  });
}
