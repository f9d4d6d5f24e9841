import { useDeferredValue, useMemo, useState } from 'react';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { isLxxQuery } from '../lxx/address.ts';
import { classes } from '../ui/classes.ts';
import type { SearchTab } from '../ui/workspace/tab.ts';
import { useStudyWorkspace } from '../ui/workspace/workspace.ts';
import type { VerseSearchOptions } from './engine/options.ts';
import { LxxAddressResults } from './screen/LxxAddressResults.tsx';
import { MeaningSearchHelp } from './screen/MeaningSearchHelp.tsx';
import { QuickSearchForm } from './screen/QuickSearchForm.tsx';
import { QuickSearchHits, quickHitPage } from './screen/QuickSearchHits.tsx';
import { WordFormSuggestions } from './screen/WordFormSuggestions.tsx';
import { searchKept, useSearchHistory } from './use-search-history.ts';
import {
  describePendingSearch,
  useVerseSearch,
  type VerseSearchState,
} from './use-verse-search.ts';
import './screen/search.css';
import './quick-search-tab.css';

interface QuickSearchTabProps {
  /** The workspace's id of the tab. */
  id: string;
  initial: SearchTab;
  pack: TextPack;
  isLoading: boolean;
  /** Opens a verse in the chapter. */
  onGo: (verse: Verse) => void;
}

/** Looks something up beside the open chapter; the workspace always knows what is searched and read. */
export function QuickSearchTab({ id, initial, pack, isLoading, onGo }: QuickSearchTabProps) {
  const workspace = useStudyWorkspace();
  const history = useSearchHistory();
  const [search, setSearch] = useState(initial);
  const [limit, setLimit] = useState(quickHitPage);
  const { mode, book } = search;

  // Results follow the typed text when there is time; the field never waits for them.
  const searched = useDeferredValue(search.query);
  const isLxx = isLxxQuery(searched);
  const options: VerseSearchOptions = {
    content: 'text',
    mode,
    allTerms: true,
    bookOnlyReference: true,
    previewIncomplete: true,
  };
  const state = useVerseSearch(pack, searched, options, isLoading);
  const hits = useMemo(
    () => (book ? state.found.filter(({ bookId }) => bookId === book) : state.found),
    [state.found, book],
  );
  const isAnswered = searched.trim() !== '' && !isLxx && !state.pending && !state.error;
  const foundNothing = isAnswered && hits.length === 0;

  function show(next: SearchTab) {
    setSearch(next);
    workspace.update(id, next);
  }

  /** Every other search begins with its first hits. */
  function change(part: Partial<SearchTab>) {
    const { selectedId, ...kept } = search;
    show({ ...kept, ...part });
    setLimit(quickHitPage);
    history.report('');
  }
  const ask = (query: string) => change({ query });

  return (
    <section
      className="web-search-study web-study-document"
      aria-label="Schnellvergleich"
      aria-busy={searched !== search.query || state.pending || undefined}
    >
      <header data-export-omit>
        <h3 className="sr-only">Schnellvergleich</h3>
        <p className="search-note">Vergleichsstelle nachschlagen · Dein Kapitel bleibt geöffnet.</p>
      </header>
      <QuickSearchForm {...{ pack, search, history }} onChange={change} />
      <output
        className={classes('search-note', history.notice !== searchKept && 'web-search-answer')}
        data-export-omit
        aria-live="polite"
      >
        {history.notice}
      </output>
      {searched.trim() ? (
        <header>
          <h3>Suche: {searched}</h3>
          <p className="search-status" role="status">
            {state.pending
              ? describePendingSearch(isLoading)
              : describeHits(state, hits.length, book !== '', isLxx)}
          </p>
        </header>
      ) : (
        <p className="search-note" data-export-omit>
          Suche nach einer Bibelstelle, einem Wort oder einem Satzteil. Dein Lesekapitel bleibt
          geöffnet. Wähle einen Treffer für die Vorschau; ein Klick auf die Versangabe öffnet das
          Kapitel.
        </p>
      )}
      {state.error && <p role="alert">{state.error}</p>}
      {mode === 'meaning' && !isLxx && <MeaningSearchHelp query={searched} onExample={ask} />}
      {/* "Weisheit" is a word of the text, too. */}
      {(isLxx || foundNothing) && (
        <LxxAddressResults query={searched} pack={pack} openVerse={onGo} />
      )}
      {foundNothing && (
        <p data-export-omit>
          Keine Treffer{book && ' in diesem Buch'}. Versuche weniger Wörter oder einen anderen
          Buchfilter.
        </p>
      )}
      {foundNothing && mode === 'classic' && !book && (
        <WordFormSuggestions pack={pack} query={searched} onChoose={ask} />
      )}
      {hits.length > 0 && (
        <QuickSearchHits
          {...{ search, searched, hits, limit, onGo }}
          report={history.report}
          completionPreview={state.completionPreview}
          onMore={() => setLimit(limit + quickHitPage)}
          onSelect={({ id: selectedId }) => {
            show({ ...search, selectedId });
            history.remember(search);
          }}
        />
      )}
      {mode === 'classic' && hits.length > 0 && (
        <WordFormSuggestions found pack={pack} query={searched} onChoose={ask} />
      )}
    </section>
  );
}

function describeHits(
  { completionPreview }: VerseSearchState,
  count: number,
  inBook: boolean,
  isLxx: boolean,
): string {
  if (isLxx) return 'AT-/LXX-Suche';
  return [
    `${count} Treffer${inBook ? ' im gewählten Buch' : ''}`,
    completionPreview && 'Vorschau: letztes Wort ergänzt',
  ]
    .filter(Boolean)
    .join(' · ');
}
