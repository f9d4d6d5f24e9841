import { memo, type ReactNode, useDeferredValue, useEffect } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import type { Passage } from '../../display/passages.ts';
import { listedVerseText } from '../../display/reading-text.ts';
import { findExcerpt } from '../engine/excerpt.ts';
import type { StoryHit } from '../engine/story-hits.ts';
import type { TextBeside } from '../engine/texts-beside.ts';
import type { HighlightOptions } from '../highlight/matches.ts';
import { useIsComparable } from '../reading-verse.ts';
import { SearchResultCard } from './SearchResultCard.tsx';

/** What can be done with a hit; of a passage, `verses` are all its verses. */
export interface HitActions {
  openVerse: (verse: Verse, verses?: Verse[]) => void;
  compareVerse?: (verse: Verse, verses?: Verse[]) => void;
}

interface VerseHitsProps extends HitActions {
  hits: Verse[];
  /** Shows the hits as one passage. */
  passage: Passage | null;
  /** Passages that stand in the place of a verse, by its id. */
  stories?: ReadonlyMap<string, StoryHit>;
  /** Whether each verse of the passage opens by itself. */
  passageLinks?: boolean;
  /** How many hits are shown. */
  limit: number;
  /** Marked in the texts; a reference marks nothing. */
  query: string;
  highlightOptions: HighlightOptions;
  /** Why a verse was found. */
  hintOf?: (verse: Verse) => string | null;
  /** Where else than in the verse its words may have been found; one function for one list. */
  besideOf?: (verse: Verse) => readonly TextBeside[];
  /** Stands above the verse's card. */
  headingOf?: (verse: Verse) => ReactNode;
  /** All that shall be shown is there. */
  onShown?: () => void;
  /** Shows further hits; stands below the others when there are any. */
  more: ReactNode;
}

/** As many as fill the largest window: they are drawn at once, the others right after. */
const firstHits = 8;

/** The verses found, each as a card or all as one passage. Give every result a key of its own. */
export function VerseHits(props: VerseHitsProps) {
  const { hits, passage, openVerse, compareVerse, query, highlightOptions, onShown } = props;
  const limit = useDeferredValue(props.limit, firstHits);
  const isComplete = limit === props.limit;
  useEffect(() => {
    if (isComplete) onShown?.();
  }, [isComplete, onShown]);

  if (passage) {
    return (
      <SearchResultCard
        reference={passage.reference}
        text={passage.text}
        verseText={passage.text}
        passage={passage.rows}
        openVerse={() => openVerse(passage.first, hits)}
        compareVerse={compareVerse && (() => compareVerse(passage.first, hits))}
        openPassageVerse={
          props.passageLinks
            ? (row) => {
                const verse = hits.find(({ id }) => id === row.id);
                if (verse) openVerse(verse, hits);
              }
            : undefined
        }
      />
    );
  }
  return (
    <>
      {hits.slice(0, limit).map((verse) => (
        <VerseHit
          key={verse.id}
          {...{ verse, openVerse, compareVerse, query, highlightOptions }}
          story={props.stories?.get(verse.id)}
          besideOf={props.besideOf}
          hint={props.hintOf?.(verse)}
          heading={props.headingOf?.(verse)}
        />
      ))}
      {isComplete && hits.length > limit && props.more}
    </>
  );
}

interface VerseHitProps extends HitActions {
  verse: Verse;
  story?: StoryHit;
  query: string;
  highlightOptions: HighlightOptions;
  hint?: string | null;
  besideOf?: VerseHitsProps['besideOf'];
  heading?: ReactNode;
}

/** Remembered, so that further hits don't draw those before them again. */
const VerseHit = memo(function VerseHit(props: VerseHitProps) {
  const { verse, story, query, besideOf, openVerse, compareVerse } = props;
  const isComparable = useIsComparable(verse);
  if (story) return <StoryCard {...props} story={story} />;
  const text = listedVerseText(verse);
  return (
    <>
      {props.heading}
      <SearchResultCard
        reference={formatVerseReference(verse)}
        text={text}
        verseText={text}
        hint={props.hint}
        excerpt={besideOf && query ? findExcerpt(query, text, besideOf(verse)) : null}
        query={query}
        highlightOptions={props.highlightOptions}
        openVerse={() => openVerse(verse)}
        compareVerse={isComparable && compareVerse ? () => compareVerse(verse) : undefined}
      />
    </>
  );
});

function StoryCard({
  story,
  openVerse,
  compareVerse,
  ...props
}: VerseHitProps & { story: StoryHit }) {
  const { passage, title, verses } = story;
  return (
    <SearchResultCard
      {...{ title }}
      reference={passage.reference}
      text={passage.text}
      verseText={passage.text}
      passage={passage.rows}
      query={props.query}
      highlightOptions={props.highlightOptions}
      openVerse={() => openVerse(passage.first, verses)}
      compareVerse={compareVerse && (() => compareVerse(passage.first, verses))}
    />
  );
}
