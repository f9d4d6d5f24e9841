import { isNativeReader } from '../core/native-reader.ts';
import { verseKey } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { Verse, VerseReference } from '../core/text-pack.ts';
import { references, screenReferences } from '../review/verse-patches.ts';
import { neutralizeWording } from '../review/wording.ts';

/** The cross-references that a verse shows. */
export function displayedReferences(verse: Verse): readonly VerseReference[] {
  return isNativeReader() ? onScreen(verse).references : reviewed(verse).references;
}

/** The line in which they are printed, or null. */
export function displayedReferenceText(verse: Verse): string | null {
  return isNativeReader() ? onScreen(verse).referenceText : reviewed(verse).referenceText;
}

/** References and their printed line always change together. */
interface Shown {
  references: readonly VerseReference[];
  referenceText: string | null;
}

const reviewed = rememberFor((verse: Verse): Shown => {
  const { references: stored, referenceText = null, parts } = verse;
  const shown = references.apply(
    verse.id,
    { parts, references: stored, referenceText },
    (change): Shown => ({ references: stored, referenceText, ...change }),
  ) ?? { references: stored, referenceText };
  return {
    ...shown,
    referenceText: shown.referenceText === null ? null : neutralizeWording(shown.referenceText),
  };
});

/** With the references that only the app's own screens add. */
const onScreen = rememberFor((verse: Verse): Shown => {
  const before = reviewed(verse);
  const added = screenReferences.apply(verse.id, { parts: verse.parts, ...before }, (change) => {
    const known = new Set(before.references.map(verseKey));
    const fresh = change.references.filter((reference) => !known.has(verseKey(reference)));
    return {
      references: [...before.references, ...fresh],
      referenceText: [before.referenceText, change.referenceText].filter(Boolean).join('; '),
    };
  });
  return added ?? before;
});
