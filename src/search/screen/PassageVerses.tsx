import type { PassageRow } from '../../display/passages.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { TextLink } from '../../ui/TextLink.tsx';

interface PassageVersesProps {
  rows: readonly PassageRow[];
  /** Makes each verse a link of its own. */
  onOpenVerse?: (row: PassageRow) => void;
}

/** The verses of a passage as running text with raised numbers. */
export function PassageVerses({ rows, onOpenVerse }: PassageVersesProps) {
  return rows.map((row) => {
    const verse = (
      <>
        <sup className="search-passage-number">{row.number}</sup>{' '}
        {renderCitationsAsParentheses(row.text)}{' '}
      </>
    );
    return onOpenVerse ? (
      <TextLink
        key={row.id}
        className="search-passage-verse"
        aria-label={`Vers ${row.number} im Kapitel lesen`}
        aria-description={row.text}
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
