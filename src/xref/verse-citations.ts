import type { Verse } from '../core/text-pack.ts';
import { displayVerseText } from '../display/reading-text.ts';
import { splitLxxCitations } from '../lxx/citations.ts';

/** The words of a verse, and apart from them the Septuagint passages cited in brackets between them. */
export function splitVerseCitations(verse: Verse): { text: string; references: string[] } {
  const shown = displayVerseText(verse);
  const segments = splitLxxCitations(shown);
  const cited = segments.filter(isBracketed);
  if (cited.length === 0) return { text: shown, references: [] };
  const text = segments
    .filter((segment) => !isBracketed(segment))
    .map((segment) => segment.text)
    .join('')
    .replace(/[ \t]{2,}/g, ' ')
    .replace(/[ \t]([,.;:!?])/g, '$1')
    .trim();
  return { text, references: [...new Set(cited.map(({ reference }) => reference))] };
}

type Segment = ReturnType<typeof splitLxxCitations>[number];

function isBracketed(segment: Segment): segment is Extract<Segment, { kind: 'citation' }> {
  return segment.kind === 'citation' && /^(?:\[.*\]|\(.*\))$/s.test(segment.text);
}
