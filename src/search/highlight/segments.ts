/** A stretch of a text that is marked as a match, or not. */
export interface HighlightSegment {
  text: string;
  match: boolean;
}

export interface Span {
  start: number;
  end: number;
}

/** Cuts a text at its marked spans, in whatever order they come; spans that touch become one. */
export function markSpans(text: string, spans: readonly Span[]): HighlightSegment[] {
  const segments: HighlightSegment[] = [];
  let position = 0;
  const cut = (end: number, match: boolean) => {
    if (end > position) segments.push({ text: text.slice(position, end), match });
    position = end;
  };
  for (const span of mergeSpans(spans)) {
    cut(span.start, false);
    cut(span.end, true);
  }
  cut(text.length, false);
  return segments.length > 0 ? segments : [{ text, match: false }];
}

function mergeSpans(spans: readonly Span[]): Span[] {
  const merged: Span[] = [];
  for (const { start, end } of spans.toSorted((a, b) => a.start - b.start)) {
    const last = merged.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, end);
    else merged.push({ start, end });
  }
  return merged;
}
