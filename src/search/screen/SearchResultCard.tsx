import { ArrowLeftRight, ArrowRight, Check, Copy } from 'lucide-react';
import type { PassageVerse } from '../../display/passages.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { copyToClipboard } from '../../ui/native-bridge.ts';
import { TextLink } from '../../ui/TextLink.tsx';
import { useTransientValue } from '../../ui/use-transient-value.ts';
import type { TextBeside } from '../engine/texts-beside.ts';
import { HighlightedText } from '../highlight/HighlightedText.tsx';
import type { HighlightOptions } from '../highlight/matches.ts';
import { buildShareText } from '../share-text.ts';
import { PassageVerses } from './PassageVerses.tsx';
import './search-result-card.css';

interface SearchResultCardProps {
  reference: string;
  /** Of the passage. */
  title?: string;
  text: string;
  /** What "Kopieren" copies; without it there is nothing to copy. */
  verseText?: string;
  /** Why the hit was found, or what to know about it. */
  hint?: string | null;
  /** The words that were found elsewhere than in the text. */
  excerpt?: TextBeside | null;
  query?: string;
  highlightOptions?: HighlightOptions;
  /** Shows these verses instead of `text`. */
  passage?: readonly PassageVerse[];
  openVerse?: () => void;
  compareVerse?: () => void;
  openPassageVerse?: (row: PassageVerse) => void;
}

export function SearchResultCard(props: SearchResultCardProps) {
  const { reference, verseText, passage, openVerse, compareVerse, openPassageVerse } = props;
  const unit = passage ? 'Abschnitt' : 'Vers';
  const [copyState, copy] = useCopy(() => buildShareText(reference, verseText ?? ''));
  const content = passage ? (
    <PassageVerses
      rows={passage}
      onOpenVerse={openPassageVerse}
      query={props.query}
      highlightOptions={props.highlightOptions}
    />
  ) : (
    <HighlightedText
      text={renderCitationsAsParentheses(props.text)}
      query={props.query}
      options={props.highlightOptions}
    />
  );

  return (
    <article className="search-result-card" aria-label={reference}>
      <header>
        <h3>
          {openVerse ? (
            <button
              type="button"
              className="search-reference-link"
              aria-label={`${reference} im Kapitel lesen`}
              onClick={openVerse}
            >
              {reference}
            </button>
          ) : (
            reference
          )}
        </h3>
        {verseText !== undefined && (
          <button
            type="button"
            className="search-copy-button"
            aria-label={`${reference}: ganzen ${unit} kopieren`}
            disabled={copyState === 'copying'}
            onClick={copy}
          >
            {copyState === 'copied' ? (
              <Check aria-hidden size={16} />
            ) : (
              <Copy aria-hidden size={16} />
            )}
            {copyLabels[copyState]}
          </button>
        )}
      </header>
      {props.title && <h4 className="search-result-title">{props.title}</h4>}
      {openVerse && !openPassageVerse ? (
        <TextLink
          className="search-result-text"
          title={`${reference} im Kapitel lesen`}
          onOpen={openVerse}
        >
          {content}
        </TextLink>
      ) : (
        <span className="search-result-text">{content}</span>
      )}
      {props.excerpt && (
        <small className="search-result-hint">
          {props.excerpt.label}:{' '}
          <HighlightedText
            text={props.excerpt.text}
            query={props.query}
            options={props.highlightOptions}
          />
        </small>
      )}
      {props.hint && <small className="search-result-hint">{props.hint}</small>}
      <footer>
        {compareVerse && (
          <button
            type="button"
            className="search-result-action"
            aria-label={`${reference} mit der aktuellen Lesestelle vergleichen`}
            onClick={compareVerse}
          >
            <ArrowLeftRight aria-hidden size={16} /> Vergleichen
          </button>
        )}
        {openVerse && (
          <button
            type="button"
            className="search-result-action"
            aria-label={`${reference} im Lesetext öffnen`}
            onClick={openVerse}
          >
            {unit} öffnen <ArrowRight aria-hidden size={16} />
          </button>
        )}
        <span className="search-copy-status" role="status">
          {copyState === 'copied' && `${unit} mit Bibelstelle kopiert.`}
          {copyState === 'failed' &&
            'Kopieren nicht möglich. Bitte den Text markieren und über das Auswahlmenü kopieren.'}
        </span>
      </footer>
    </article>
  );
}

type CopyState = 'idle' | 'copying' | 'copied' | 'failed';

const copyLabels: Record<CopyState, string> = {
  idle: 'Kopieren',
  copying: 'Kopiert …',
  copied: 'Kopiert',
  failed: 'Kopieren',
};

function useCopy(text: () => string): [CopyState, () => Promise<void>] {
  const [state, setState] = useTransientValue<CopyState>('idle', (value) => value === 'copied');
  async function copy() {
    setState('copying');
    try {
      await copyToClipboard(text());
      setState('copied');
    } catch {
      setState('failed');
    }
  }
  return [state, copy];
}
