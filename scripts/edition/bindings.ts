import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack, Verse } from '../../src/core/text-pack.ts';
import {
  alternativeLabel,
  dropRemovedLxxEntry,
  patchSectionTitles,
} from '../../src/display/labels.ts';
import { displayStudyNotes } from '../../src/display/notes.ts';
import { buildDisplayParts } from '../../src/display/parts.ts';
import { displayVerseText } from '../../src/display/reading-text.ts';
import { displayedReferences } from '../../src/display/references.ts';
import { type Bindings, recordBindings } from '../../src/review/corrections.ts';
import { referenceCaption } from '../../src/xref/captions.ts';
import { groupReferenceRanges } from '../../src/xref/ranges.ts';

/** What every correction meets in this pack; those that change nothing in it are missing. */
export function currentBindings(pack: TextPack): Bindings {
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse]));
  return recordBindings(() => {
    for (const chapter of pack.chapters) {
      patchSectionTitles(chapter);
      for (const verse of chapter.verses) {
        displayVerse(verse, verses);
        displayStudyNotes(verse, chapter);
      }
    }
  });
}

function displayVerse(verse: Verse, verses: ReadonlyMap<string, Verse>): void {
  displayVerseText(verse);
  for (const part of buildDisplayParts(verse)) {
    if (typeof part !== 'string' && part.alternative) alternativeLabel(verse, part);
  }
  for (const range of groupReferenceRanges(displayedReferences(verse))) {
    referenceCaption(verse, range, verses);
  }
  dropRemovedLxxEntry(verse, verse.lxxParallels ?? []);
}
