import { type HighlightOptions, highlightSegments } from './matches.ts';
import type { HighlightSegment } from './segments.ts';

interface HighlightedTextProps {
  text: string;
  query?: string;
  options?: HighlightOptions;
}

export function HighlightedText({ text, query = '', options }: HighlightedTextProps) {
  return <MarkedText segments={highlightSegments(text, query, options)} />;
}

export function MarkedText({ segments }: { segments: readonly HighlightSegment[] }) {
  return segments.map(({ text, match }, position) =>
    match ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the segments of a text keep their places
      <strong key={position} className="search-match">
        {text}
      </strong>
    ) : (
      text
    ),
  );
}
