/** A stretch of text, or a marker in it that cites a Septuagint passage. */
export type LxxCitationSegment =
  | { kind: 'text'; text: string; start: number; end: number }
  | { kind: 'citation'; text: string; reference: string; start: number; end: number };

/**
 * [LXX: …], [vgl. LXX …], (vgl. LXX: …), and "(LXX: …" up to the next ";" or ")".
 * A blank fits one place of the pattern only, and a citation has its limit; else a hostile text
 * would take minutes to match.
 */
const citationMarker = new RegExp(
  [
    String.raw`\[\s*(?:vgl\.\s*)?LXX(?:\s*:\s*|\s+)(?<bracket>[^\]\s:][^\]\r\n]{0,300})(?:[\r\n]\s*)?\]`,
    String.raw`\(\s*vgl\.\s*LXX(?:\s*:\s*|\s+)(?<compare>[^)\s:][^)\r\n]{0,300})(?:[\r\n]\s*)?\)`,
    String.raw`\(\s*LXX\s*:\s*(?<open>[^;)\r\n]+)`,
  ].join('|'),
  'gi',
);

/** Splits a text at its Septuagint citations; `offset` is where the text stands in the verse. */
export function splitLxxCitations(text: string, offset = 0): LxxCitationSegment[] {
  const segments: LxxCitationSegment[] = [];
  let position = 0;
  const addText = (end: number) => {
    segments.push({
      kind: 'text',
      text: text.slice(position, end),
      start: offset + position,
      end: offset + end,
    });
  };
  for (const { 0: marker, index, groups } of text.matchAll(citationMarker)) {
    const reference = (groups?.bracket ?? groups?.compare ?? groups?.open ?? '').trim();
    // "[LXX: …]" with nothing but dots is an omission in the text, not a citation.
    if (/^[\s.…]*$/.test(reference)) continue;
    if (index > position) addText(index);
    position = index + marker.length;
    segments.push({
      kind: 'citation',
      text: marker,
      reference,
      start: offset + index,
      end: offset + position,
    });
  }
  if (position < text.length || segments.length === 0) addText(text.length);
  return segments;
}

/** Inside running text, citations read better in round brackets. */
export function renderCitationsAsParentheses(text: string): string {
  return splitLxxCitations(text)
    .map(({ kind, text }) =>
      kind === 'citation' && text.startsWith('[') ? `(${text.slice(1, -1)})` : text,
    )
    .join('');
}
