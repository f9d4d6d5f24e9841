import { useMemo, useRef } from 'react';
import { flushSync } from 'react-dom';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import '../../ui/choice-list.css';
import type { SearchTab } from '../../ui/workspace/tab.ts';
import { topicHint } from '../engine/topics.ts';
import { isReferenceQuery } from '../engine/verse-search.ts';
import { HighlightedText } from '../highlight/HighlightedText.tsx';
import { SearchResultCard } from './SearchResultCard.tsx';

/** How many hits are shown at first, and how many more on demand. */
export const hitPage = 30;

interface QuickSearchHitsProps {
  search: SearchTab;
  /** The text that the hits belong to. */
  searched: string;
  completionPreview: boolean;
  /** There is at least one. */
  hits: readonly Verse[];
  limit: number;
  onMore: () => void;
  onSelect: (verse: Verse) => void;
  /** Opens a verse in the chapter. */
  onGo: (verse: Verse) => void;
}

/** The verses found; the one that the reader picks can be read whole beside the others. */
export function QuickSearchHits(props: QuickSearchHitsProps) {
  const { search, searched, completionPreview, hits, limit, onMore, onSelect, onGo } = props;
  const { mode } = search;
  const preview = useRef<HTMLElement>(null);
  const selected = hits.find(({ id }) => id === search.selectedId) ?? hits[0];
  const isReference = isReferenceQuery(searched, true);
  const marks = useMemo(
    () => ({
      query: isReference ? '' : searched,
      highlightOptions: { mode, allTerms: true, lastWordPreview: completionPreview },
    }),
    [isReference, searched, mode, completionPreview],
  );
  if (!selected) return null;
  const text = displayVerseText(selected);

  function select(verse: Verse) {
    flushSync(() => onSelect(verse));
    preview.current?.focus({ preventScroll: true });
  }

  return (
    <div className="web-search-comparison">
      <section
        ref={preview}
        className="web-search-preview"
        tabIndex={-1}
        aria-label="Treffervorschau"
      >
        <SearchResultCard
          key={selected.id}
          reference={formatVerseReference(selected)}
          text={text}
          verseText={text}
          hint={mode === 'meaning' && !isReference ? topicHint(searched, selected) : null}
          openVerse={() => onGo(selected)}
          {...marks}
        />
      </section>
      {hits.length > 1 && (
        <ul className="choice-list web-search-results" aria-label="Suchtreffer" data-export-omit>
          {hits.slice(0, limit).map((verse) => (
            <li key={verse.id}>
              <button type="button" aria-pressed={verse === selected} onClick={() => select(verse)}>
                <strong>{formatVerseReference(verse)}</strong>
                <span className="web-search-excerpt">
                  <HighlightedText
                    text={renderCitationsAsParentheses(displayVerseText(verse))}
                    query={marks.query}
                    options={marks.highlightOptions}
                  />
                </span>
              </button>
            </li>
          ))}
        </ul>
      )}
      {hits.length > limit && (
        <button type="button" className="button search-more" data-export-omit onClick={onMore}>
          Weitere {hitPage} Treffer
        </button>
      )}
    </div>
  );
}
