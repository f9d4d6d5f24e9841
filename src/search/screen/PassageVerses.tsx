import type { PassageVerse } from '../../display/passages.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { TextLink } from '../../ui/TextLink.tsx';
import { HighlightedText } from '../highlight/HighlightedText.tsx';
import type { HighlightOptions } from '../highlight/matches.ts';

interface PassageVersesProps {
  rows: readonly PassageVerse[];
  /** Makes each verse a link of its own. */
  onOpenVerse?: (row: PassageVerse) => void;
  /** Marked in the verses. */
  query?: string;
  highlightOptions?: HighlightOptions;
}

/** The verses of a passage as running text with raised numbers; "…" where some are left out. */
export function PassageVerses(props: PassageVersesProps) {
  const { rows, onOpenVerse, query, highlightOptions } = props;
  return rows.map((row, place) => {
    const before = rows[place - 1];
    const verse = (
      <>
        {before && before.number + 1 < row.number && '… '}
        <sup className="search-passage-number">{row.number}</sup>{' '}
        <HighlightedText
          text={renderCitationsAsParentheses(row.text)}
          query={query}
          options={highlightOptions}
        />{' '}
      </>
    );
    return onOpenVerse ? (
      <TextLink
        key={row.id}
        className="search-passage-verse"
        title={`Vers ${row.number} im Kapitel lesen`}
        onOpen={() => onOpenVerse(row)}
      >
        {verse}
      </TextLink>
    ) : (
      <span key={row.id} className="search-passage-verse">
        {verse}
      </span>
    );
  });
}
