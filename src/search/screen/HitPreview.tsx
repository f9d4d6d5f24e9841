import type { RefObject } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { listedVerseText } from '../../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { copyToClipboard } from '../../ui/native-bridge.ts';
import { HighlightedText } from '../highlight/HighlightedText.tsx';
import type { HighlightOptions } from '../highlight/matches.ts';
import { buildShareText } from '../share-text.ts';

interface HitPreviewProps {
  ref: RefObject<HTMLElement | null>;
  verse: Verse;
  query: string;
  options: HighlightOptions;
  hint: string | null;
  /** Opens the verse in the chapter. */
  onGo: () => void;
  /** Tells the reader how it went. */
  report: (notice: string) => void;
}

/** The hit that is read beside the chapter, with what one can do with it. */
export function HitPreview({ ref, verse, query, options, hint, onGo, report }: HitPreviewProps) {
  const reference = formatVerseReference(verse);
  const text = listedVerseText(verse);

  async function copy() {
    try {
      await copyToClipboard(buildShareText(reference, text));
      report('Vers kopiert.');
    } catch {
      report('Kopieren nicht möglich. Bitte Text auswählen und kopieren.');
    }
  }

  return (
    <article ref={ref} className="web-search-preview" tabIndex={-1} aria-label="Treffervorschau">
      <h4>
        <button
          type="button"
          className="text-button web-search-reference"
          aria-label={`${reference} im Kapitel öffnen`}
          onClick={onGo}
        >
          {reference}
        </button>
      </h4>
      <p>
        <HighlightedText text={renderCitationsAsParentheses(text)} {...{ query, options }} />
      </p>
      {hint && <small>{hint}</small>}
      <div className="web-study-actions" data-export-omit>
        <button type="button" className="button button-quiet" onClick={onGo}>
          Im Kapitel öffnen
        </button>
        <button type="button" className="button button-quiet" onClick={copy}>
          Vers kopieren
        </button>
      </div>
    </article>
  );
}
