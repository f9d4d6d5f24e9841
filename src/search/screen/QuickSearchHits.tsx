/*
 * Lists the verses of a quick search, with one of them unfolded as a preview and the others as
 * buttons. The selected id lives in the caller's search tab: a click reports the verse through
 * onSelect, and the redraw moves the preview to it. The component then corrects the scroll
 * position and moves the focus, so the picked row stays where the reader clicked.
 */
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { listedVerseText } from '../../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import '../../ui/choice-list.css';
import type { SearchTab } from '../../ui/workspace/tab.ts';
import { isReferenceQuery } from '../engine/place-search.ts';
import { topicHint } from '../engine/topics.ts';
import { HighlightedText } from '../highlight/HighlightedText.tsx';
import { HitPreview } from './HitPreview.tsx';

/** How many hits are shown at first, and how many more on demand. */
export const quickHitPage = 30;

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
  /** Tells the reader how it went. */
  report: (notice: string) => void;
}

/** The verses found; the one that the reader picks unfolds in its place. */
export function QuickSearchHits(props: QuickSearchHitsProps) {
  const { search, searched, completionPreview, hits, limit, onMore, onSelect, onGo, report } =
    props;
  const { mode, selectedId } = search;
  const preview = useRef<HTMLElement>(null);
  // findIndex gives -1 when the selected verse is not among the hits, for instance after a new
  // query; the first hit then unfolds instead.
  const chosen = Math.max(
    0,
    hits.findIndex(({ id }) => id === selectedId),
  );
  // Keeps the unfolded hit in the list even beyond the limit: with a limit of 30 and the chosen
  // hit at index 44, 45 rows are shown.
  const shown = Math.max(limit, chosen + 1);
  const isReference = isReferenceQuery(searched, { bookOnlyReference: true });
  // A reference such as a chapter and verse names a place, not words, so nothing is marked in the
  // verse text.
  const query = isReference ? '' : searched;
  const options = { mode, allTerms: true, lastWordPreview: completionPreview };

  function select(verse: Verse, row: HTMLElement) {
    // Measured before the redraw, since the clicked button is gone afterwards.
    const { top } = row.getBoundingClientRect();
    // The redraw has to finish at once, because the lines below measure the new preview. With an
    // ordinary, deferred update they would still find the old one.
    flushSync(() => onSelect(verse));
    // The hit that was open above it may have taken more room.
    const moved = (preview.current?.getBoundingClientRect().top ?? top) - top;
    // If the row was at 400 and a preview closing above it pulls it up to 150, moved is -250, and
    // scrolling by that puts it back at 400.
    preview.current?.closest('.web-study-content')?.scrollBy({ top: moved, behavior: 'instant' });
    // The focused button has been replaced by the preview, so keyboard users would otherwise lose
    // their place.
    preview.current?.focus();
  }

  return (
    <>
      <ul className="choice-list web-search-results" aria-label="Suchtreffer">
        {hits.slice(0, shown).map((verse, place) => {
          return place === chosen ? (
            <li key={verse.id}>
              <HitPreview
                ref={preview}
                {...{ verse, query, options, report }}
                hint={mode === 'meaning' && !isReference ? topicHint(searched, verse) : null}
                onGo={() => onGo(verse)}
              />
            </li>
          ) : (
            <li key={verse.id} data-export-omit>
              <button type="button" onClick={(event) => select(verse, event.currentTarget)}>
                <strong>{formatVerseReference(verse)}</strong>
                <span className="web-search-excerpt">
                  <HighlightedText
                    text={renderCitationsAsParentheses(listedVerseText(verse))}
                    {...{ query, options }}
                  />
                </span>
              </button>
            </li>
          );
        })}
      </ul>
      {hits.length > shown && (
        <button type="button" className="button search-more" data-export-omit onClick={onMore}>
          Weitere {quickHitPage} Treffer
        </button>
      )}
    </>
  );
}
