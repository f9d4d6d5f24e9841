import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { resolveSearchPassage } from '../../display/passages.ts';
import { isLxxQuery, parseLxxAddress } from '../../lxx/address.ts';
import { sectionHeadingOf } from '../engine/filtered-index.ts';
import type { WebSearchFilters } from '../engine/options.ts';
import { isReferenceQuery } from '../engine/place-search.ts';
import { foldStories } from '../engine/story-hits.ts';
import { otherWordingsIn } from '../engine/texts-beside.ts';
import { topicHint } from '../engine/topics.ts';
import { asReference } from '../engine/typed-places.ts';
import { MarkedText } from '../highlight/HighlightedText.tsx';
import { type HighlightOptions, highlightSegments } from '../highlight/matches.ts';
import {
  describePendingSearch,
  useVerseSearch,
  type VerseSearchState,
} from '../use-verse-search.ts';
import { useHitNavigation } from './hit-navigation.ts';
import { LxxAddressResults } from './LxxAddressResults.tsx';
import { type HitActions, VerseHits } from './VerseHits.tsx';

/** How many hits are shown at first, and how many more each time. */
export const hitPage = 40;

interface IndexedResultListProps extends HitActions {
  pack: TextPack;
  isLoading?: boolean;
  query: string;
  /** The reader wants the words of a text that may name a place. */
  asWords: boolean;
  filters: WebSearchFilters;
  limit: number;
  onLimit: (limit: number) => void;
  onHitsShown: () => void;
  /** Stands below the sentence that nothing was found. */
  otherWay?: ReactNode;
}

/** The hits of the text search with its filters; further ones load while scrolling. */
export function IndexedResultList(props: IndexedResultListProps) {
  const { pack, query, asWords, filters, limit, onLimit, onHitsShown, openVerse, compareVerse } =
    props;
  const options = useMemo(() => ({ webFilters: filters, asWords }), [filters, asWords]);
  const search = useVerseSearch(pack, query, options, props.isLoading);
  const { found, pending, completionPreview, words, topicWords } = search;
  const isReference = isReferenceQuery(query, { asWords });
  const { hits, stories } = useMemo(
    () => foldStories(pack, found, search.stories),
    [pack, found, search.stories],
  );
  const passage = useMemo(
    () => (isReference ? resolveSearchPassage(asReference(pack, query), found, pack) : null),
    [isReference, query, found, pack],
  );
  const highlightOptions = useMemo(
    () => ({
      webFilters: filters,
      lastWordPreview: completionPreview,
      words: words && new Set(words),
    }),
    [filters, completionPreview, words],
  );

  const resultKey = JSON.stringify([query, filters]);
  const list = useRef<HTMLDivElement>(null);
  const showHits = (count: number) => onLimit(Math.ceil(count / hitPage) * hitPage);
  const { moveBetweenHits, focusAwaitedHit } = useHitNavigation({
    container: list,
    resultKey,
    pending,
    count: hits.length,
    showHits,
  });
  function whenShown() {
    onHitsShown();
    focusAwaitedHit();
  }

  if (!query.trim()) return null;
  const lxxTexts = <LxxAddressResults query={query} pack={pack} openVerse={openVerse} />;
  if (isLxxQuery(query)) return lxxTexts;
  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: only passes the focus between links */}
      <div
        ref={list}
        className="web-indexed-results"
        aria-busy={pending}
        data-search-engine={search.engine}
        onKeyDown={moveBetweenHits}
      >
        <ResultStatus
          {...{ search, isLoading: props.isLoading }}
          isPassage={passage !== null}
          count={hits.length}
        />
        {!pending && !search.error && found.length === 0 && !parseLxxAddress(query) && (
          <>
            <p className="search-empty">
              Keine Treffer. Prüfe die Suchwörter oder passe die Filter an.
              {filters.books?.length === 0 && ' Es ist kein Buch ausgewählt.'}
            </p>
            {props.otherWay}
          </>
        )}
        <VerseHits
          key={`${resultKey} ${pending}`}
          {...{ openVerse, compareVerse, limit, passage, highlightOptions, hits, stories }}
          onShown={pending ? undefined : whenShown}
          passageLinks
          more={<MoreHits limit={limit} count={hits.length} onMore={() => showHits(limit + 1)} />}
          query={isReference ? '' : query}
          hintOf={topicWords ? (verse) => topicHint(topicWords, verse) : undefined}
          besideOf={search.words && otherWordingsIn(pack)}
          headingOf={(verse) =>
            filters.headings &&
            !isReference && <FoundHeading {...{ pack, verse, query, highlightOptions }} />
          }
        />
      </div>
      {/* "Sirach" is a word like any other, and a book where the text doesn't have it. */}
      {!pending && found.length === 0 && lxxTexts}
    </>
  );
}

interface ResultStatusProps {
  search: VerseSearchState;
  isLoading?: boolean;
  isPassage: boolean;
  count: number;
}

function ResultStatus({ search, isLoading, isPassage, count }: ResultStatusProps) {
  const { pending, completionPreview } = search;
  return (
    <>
      <p className="search-status" role="status">
        {pending
          ? describePendingSearch(isLoading)
          : `${count} ${isPassage ? 'Verse' : 'Texttreffer'}`}
        {completionPreview && ' · Vorschau: letztes Wort ergänzt'}
      </p>
      {!pending && count > 1 && <p className="search-keys">↑ ↓ Vers wählen · Enter öffnen</p>}
      {search.error && <p role="alert">{search.error}</p>}
    </>
  );
}

interface FoundHeadingProps {
  pack: TextPack;
  verse: Verse;
  query: string;
  highlightOptions: HighlightOptions;
}

/** The title of the section that the verse opens, when the search has found it. */
function FoundHeading({ pack, verse, query, highlightOptions }: FoundHeadingProps) {
  const title = sectionHeadingOf(pack, verse);
  const segments = title ? highlightSegments(title, query, highlightOptions) : [];
  if (!segments.some(({ match }) => match)) return null;
  return (
    <p className="search-found-heading">
      Überschrift: <MarkedText segments={segments} />
    </p>
  );
}

interface MoreHitsProps {
  limit: number;
  count: number;
  onMore: () => void;
}

/** Presses itself when it comes near the window. */
function MoreHits({ limit, count, onMore }: MoreHitsProps) {
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (!button.current || typeof IntersectionObserver === 'undefined') return;
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some((entry) => entry.isIntersecting)) onMore();
      },
      { rootMargin: '180px' },
    );
    observer.observe(button.current);
    return () => observer.disconnect();
  }, [onMore]);
  return (
    <button ref={button} type="button" className="button search-more" onClick={onMore}>
      Weitere Treffer anzeigen ({limit} von {count})
    </button>
  );
}
