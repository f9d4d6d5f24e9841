import translations from 'virtual:edition/translations';
import { normalizeLxxReference } from './lxx-references.ts';

/** What the edition says about its German of a Septuagint verse. */
export interface LxxTranslation {
  reference: string;
  /** All this holds for this Greek text only. */
  greek: string;
  /** The name of the Greek version, where there are several. */
  version?: string;
  /** Another rendering of the same Greek. */
  secondGerman?: string;
  /** What the Greek leaves open; the label says of what kind the note is. */
  notes: readonly { label: string; text: string }[];
}

export function lxxTranslationOf(reference: string, greek: string): LxxTranslation | null {
  const key = normalizeLxxReference(reference);
  return (
    translations.find((entry) => entry.reference === key && entry.greek === greek.trim()) ?? null
  );
}
