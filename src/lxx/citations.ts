import { lxxBookList } from './book-tables.ts';

/** A stretch of text, or a marker in it that cites a Septuagint passage. */
export type LxxCitationSegment =
  | { kind: 'text'; text: string; start: number; end: number }
  | { kind: 'citation'; text: string; reference: string; start: number; end: number };

/**
 * [LXX: …], [vgl. LXX …], (vgl. LXX: …), and "(LXX: …" up to the next ";" or ")".
 * A blank fits one place of the pattern only, and a citation has its limit; else a hostile text
 * would take minutes to match.
 */
const markers = [
  String.raw`\[\s*(?:vgl\.\s*)?LXX(?:\s*:\s*|\s+)(?<bracket>[^\]\s:][^\]\r\n]{0,300})(?:[\r\n]\s*)?\]`,
  String.raw`\(\s*vgl\.\s*LXX(?:\s*:\s*|\s+)(?<compare>[^)\s:][^)\r\n]{0,300})(?:[\r\n]\s*)?\)`,
  String.raw`\(\s*LXX\s*:\s*(?<open>[^;)\r\n]+)`,
];

/** A passage named in running text: "In LXX Gen 2,4 geht es um …". */
const namedPassage = String.raw`\bLXX (?<named>(?:${lxxBookList
  .flatMap(([abbreviations]) => abbreviations.split(' / '))
  .join('|')}) \d+,\d+(?:[–.]\d+)*)`;

const citationInVerse = new RegExp(markers.join('|'), 'gi');
const citationInNote = new RegExp([...markers, namedPassage].join('|'), 'gi');

/** Splits a text at its Septuagint citations; `offset` is where the text stands in the verse. */
export function splitLxxCitations(text: string, offset = 0): LxxCitationSegment[] {
  return splitAt(citationInVerse, text, offset);
}

/** The same for a study note, whose sentences name passages without a marker, too. */
export function splitNoteCitations(text: string, offset = 0): LxxCitationSegment[] {
  return splitAt(citationInNote, text, offset);
}

function splitAt(citation: RegExp, text: string, offset: number): LxxCitationSegment[] {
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
  for (const { 0: marker, index, groups } of text.matchAll(citation)) {
    const reference =
      Object.values(groups ?? {})
        .find(Boolean)
        ?.trim() ?? '';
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
