import { X } from 'lucide-react';
import { type SubmitEvent, useEffect, useRef, useState } from 'react';
import { countPages } from './document-meta.ts';
import { findPdfText, type PdfSearchHit, searchPdfPages } from './page-search.ts';
import type { PDFDocumentProxy } from './pdf-engine.ts';

interface PdfTextSearchProps {
  pdf: PDFDocumentProxy | null;
  pageTexts: readonly string[] | undefined;
  onGo: (page: number) => void;
}

/** What the last search has found; `query` is what it looked for. */
interface Found {
  query: string;
  hits: PdfSearchHit[];
  status: string;
  running: boolean;
}

const nothing: Found = { query: '', hits: [], status: '', running: false };

/** Searches all pages of the open document. */
export function PdfTextSearch({ pdf, pageTexts, onGo }: PdfTextSearchProps) {
  const [input, setInput] = useState('');
  const [found, setFound] = useState(nothing);
  const [chosen, setChosen] = useState(-1);
  const [expanded, setExpanded] = useState(true);
  const running = useRef<AbortController | null>(null);
  const cache = useRef(new Map<number, string>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document has other pages
  useEffect(
    () => () => {
      running.current?.abort();
      cache.current.clear();
    },
    [pdf],
  );

  function reset(words: string) {
    running.current?.abort();
    setInput(words);
    setFound(nothing);
    setChosen(-1);
  }

  async function search(event: SubmitEvent) {
    event.preventDefault();
    const query = input.trim();
    if (!pdf || !query) return;
    running.current?.abort();
    const controller = new AbortController();
    running.current = controller;
    const { signal } = controller;
    const show = (change: Partial<Found>) => {
      if (!signal.aborted) setFound((found) => ({ ...found, ...change }));
    };
    setFound({ ...nothing, query, running: true });
    setChosen(-1);
    setExpanded(true);
    const pages = pdf.numPages;
    try {
      const { hits, textPages } = await searchPdfPages(pdf, query, {
        signal,
        cache: cache.current,
        pageTexts,
        onProgress: (page) => show({ status: `Durchsuche Seite ${page} von ${pages} …` }),
      });
      const total = hits.reduce((sum, { count }) => sum + count, 0);
      const status =
        textPages === 0
          ? 'Dieses PDF enthält keinen durchsuchbaren Text. Die Seitenansicht bleibt verfügbar.'
          : `${total} Treffer auf ${countPages(hits.length)} · ${pages === 1 ? '' : 'alle '}${countPages(pages)} durchsucht`;
      show({ hits, status, running: false });
    } catch {
      const status =
        'Das Dokument konnte nicht vollständig durchsucht werden. Bitte erneut versuchen.';
      show({ hits: [], status, running: false });
    }
  }

  function choose(index: number) {
    const hit = found.hits[index];
    if (!hit) return;
    setChosen(index);
    setExpanded(false);
    onGo(hit.page);
  }

  const { hits } = found;
  return (
    <section className="pdf-document-search" aria-label="Im gesamten Dokument suchen">
      <form onSubmit={search}>
        <div className="pdf-search-field">
          <input
            type="text"
            className="field"
            enterKeyHint="search"
            aria-label="Suchbegriff im gesamten PDF"
            placeholder="Im gesamten Dokument suchen"
            value={input}
            onChange={(event) => reset(event.target.value)}
          />
          {(input || found.query) && (
            <button
              type="button"
              className="icon-button"
              aria-label="PDF-Suche leeren"
              onClick={() => reset('')}
            >
              <X aria-hidden size={18} />
            </button>
          )}
        </div>
        <button type="submit" className="button" disabled={!pdf || !input.trim()}>
          {found.running ? 'Neu suchen' : 'Suchen'}
        </button>
      </form>
      {found.status && (
        <div className="pdf-search-found">
          <p className="pdf-search-status" role="status">
            {found.status}
          </p>
          {hits.length > 0 && (
            <nav className="pdf-search-hits" aria-label="PDF-Suchtreffer">
              <button
                type="button"
                className="button button-quiet"
                aria-label="Vorherige Trefferseite"
                disabled={chosen <= 0}
                onClick={() => choose(chosen - 1)}
              >
                ←
              </button>
              <button
                type="button"
                className="button button-quiet"
                aria-expanded={expanded}
                onClick={() => setExpanded(!expanded)}
              >
                {chosen < 0
                  ? 'Trefferseiten anzeigen'
                  : `Trefferseite ${chosen + 1} von ${hits.length}`}
              </button>
              <button
                type="button"
                className="button button-quiet"
                aria-label="Nächste Trefferseite"
                disabled={chosen >= hits.length - 1}
                onClick={() => choose(chosen + 1)}
              >
                →
              </button>
            </nav>
          )}
          {hits.length > 0 && expanded && (
            <ol className="pdf-search-results">
              {hits.map(({ page, count, snippet }, index) => (
                <li key={page}>
                  <button
                    type="button"
                    aria-current={index === chosen || undefined}
                    onClick={() => choose(index)}
                  >
                    <strong>
                      Seite {page} · {count} Treffer
                    </strong>
                    <HighlightedSnippet text={snippet} query={found.query} />
                  </button>
                </li>
              ))}
            </ol>
          )}
        </div>
      )}
    </section>
  );
}

/** A snippet in which each occurrence of the query is marked, found as the search finds it. */
function HighlightedSnippet({ text, query }: { text: string; query: string }) {
  const places = findPdfText(text, query);
  return (
    <span>
      {places.map(({ start, end }, index) => (
        <span key={start}>
          {text.slice(places[index - 1]?.end ?? 0, start)}
          <mark>{text.slice(start, end)}</mark>
        </span>
      ))}
      {text.slice(places.at(-1)?.end ?? 0)}
    </span>
  );
}
