import type { Verse } from '../core/text-pack.ts';
import { displayVerseText } from '../display/reading-text.ts';
import { splitLxxCitations } from '../lxx/citations.ts';
import { lxxEntriesOfVerse } from '../lxx/entries.ts';

/** The words of a verse without what is cited in brackets between them, and its Septuagint passages. */
export function splitVerseCitations(verse: Verse): { text: string; references: string[] } {
  const references = lxxEntriesOfVerse(verse).map(({ reference }) => reference);
  const shown = displayVerseText(verse);
  const segments = splitLxxCitations(shown);
  const words = segments.filter((segment) => !isBracketedCitation(segment));
  if (words.length === segments.length) return { text: shown, references };
  const text = words
    .map((segment) => segment.text)
    .join('')
    .replace(/[ \t]{2,}/g, ' ')
    .replace(/[ \t]([,.;:!?])/g, '$1')
    .trim();
  return { text, references };
}

function isBracketedCitation({ kind, text }: ReturnType<typeof splitLxxCitations>[number]) {
  return kind === 'citation' && /^(?:\[.*\]|\(.*\))$/s.test(text);
}
