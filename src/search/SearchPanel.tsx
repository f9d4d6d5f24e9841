import { ArrowLeft, Search, X } from 'lucide-react';
import { useCallback, useState } from 'react';
import { classes } from '../ui/classes.ts';
import { SearchComposer } from '../ui/reader/SearchComposer.tsx';
import { findReferenceTarget, goToHitsOnEnter } from './query-target.ts';
import { MeaningSearchHelp } from './screen/MeaningSearchHelp.tsx';
import { useReadyField } from './screen/ready-field.ts';
import { SearchPanelHelp } from './screen/SearchPanelHelp.tsx';
import { SearchPanelOptions } from './screen/SearchPanelOptions.tsx';
import { SearchPanelResults } from './screen/SearchPanelResults.tsx';
import {
  foundNothing,
  type SearchPanelProps,
  type SearchPanelState,
  useSearchPanel,
} from './screen/use-search-panel.ts';
import './screen/search.css';
import './screen/search-panel.css';

/** The search with all its options: what of a verse is searched, how, and in which books. */
export default function SearchPanel(props: SearchPanelProps) {
  const { query, embedded, web, notesOnly, onWebSubmit } = props;
  const panel = useSearchPanel(props);
  const { search } = panel;
  // Each change in the tools starts a new search. They stay until that one finds something.
  const [fruitless, setFruitless] = useState('');
  const latest = foundNothing(panel) ? query : '';
  if (panel.isSettled && latest !== fruitless) setFruitless(latest);
  const showsTools = notesOnly || !query.trim() || (query === fruitless && !panel.isLxx);
  const results = <SearchPanelResults panel={panel} />;

  function submit(text: string) {
    if (!onWebSubmit) return panel.ask(text);
    panel.change({});
    onWebSubmit(text);
  }

  return (
    <div
      ref={panel.root}
      className={
        web ? 'web-full-search' : embedded ? 'embedded-search' : 'utility-view full-search-view'
      }
    >
      {web ? <WebHeader panel={panel} onSubmit={submit} /> : <SearchField panel={panel} />}
      {!query.trim() && panel.pack.status !== 'demo' && <Examples onChoose={submit} />}
      {showsTools && (
        <div className={classes('search-tools', web && 'web-full-search-tools')}>
          <SearchPanelHelp panel={panel} />
          <SearchPanelOptions panel={panel} />
          {panel.isMeaning && !panel.isReference && (
            <MeaningSearchHelp query={panel.searched} onExample={panel.ask} />
          )}
        </div>
      )}
      {search.error && <p role="alert">{search.error}</p>}
      {web ? (
        <section aria-label="Suchergebnisse">
          <header className="web-search-title">
            <h2>{query.trim() ? `Treffer für „${query.trim()}“` : 'Im Neuen Testament suchen'}</h2>
            <span>Brevanto NT</span>
          </header>
          {results}
        </section>
      ) : (
        results
      )}
    </div>
  );
}

function SearchField({ panel }: { panel: SearchPanelState }) {
  const { query, embedded } = panel.props;
  return (
    <>
      {!embedded && (
        <header>
          <p className="eyebrow">WÖRTER WIEDERFINDEN</p>
          <h1>Suche im Text</h1>
        </header>
      )}
      <div className={embedded ? 'search-query' : 'search-query search-query-sticky'}>
        <Search aria-hidden size={20} />
        <input
          className="field"
          type="search"
          aria-label="Text durchsuchen"
          placeholder={
            panel.pack.status === 'demo'
              ? 'Zum Beispiel: Platzhalter'
              : 'Bibelstelle oder Wort eingeben'
          }
          maxLength={200}
          autoCapitalize="none"
          autoCorrect="off"
          spellCheck={false}
          enterKeyHint="search"
          value={query}
          onChange={(event) => panel.ask(event.target.value)}
          onKeyDown={goToHitsOnEnter}
        />
        {query && (
          <button
            type="button"
            className="icon-button"
            aria-label="Suche leeren"
            onClick={() => panel.ask('')}
          >
            <X aria-hidden size={20} />
          </button>
        )}
      </div>
    </>
  );
}

interface WebHeaderProps {
  panel: SearchPanelState;
  onSubmit: (text: string) => void;
}

function WebHeader({ panel, onSubmit }: WebHeaderProps) {
  const { pack, isLoading, query, onBack } = panel.props;
  useReadyField();
  const [typed, setTyped] = useState(query);
  const [shown, setShown] = useState(query);
  if (query !== shown) {
    setShown(query);
    setTyped(query);
  }
  const findTarget = useCallback((text: string) => findReferenceTarget(pack, text), [pack]);
  return (
    <header className="web-full-search-header">
      <p className="eyebrow">BIBELSUCHE · BREVANTO NT</p>
      <h1>Suchergebnisse</h1>
      <button type="button" className="button" onClick={onBack}>
        <ArrowLeft aria-hidden size={18} /> Zurück zum Bibeltext
      </button>
      <SearchComposer
        id="web-results-query"
        label="Bibelstelle oder Suchwörter"
        searchLabel="Große Bibelsuche"
        value={typed}
        findTarget={findTarget}
        disabled={isLoading}
        onChange={(text) => {
          setTyped(text);
          if (!text.trim()) panel.ask('');
        }}
        onSubmit={onSubmit}
      />
    </header>
  );
}

const examples = [
  ['Mt 5,4', 'Mt 5,4'],
  ['Mt 5:5–20', 'Mt 5:5-20'],
  ['Röm 8 · ganzes Kapitel', 'Röm 8'],
  ['Heb · Kapitel 1', 'Heb'],
  ['Weis 2,18 (LXX)', 'Weis 2,18'],
  ['Schwert Mund', 'Schwert Mund'],
] as const;

function Examples({ onChoose }: { onChoose: (text: string) => void }) {
  return (
    <fieldset className="search-examples" aria-label="Beispiele für die Bibelstellensuche">
      Beispiele:
      {examples.map(([label, text]) => (
        <button key={text} type="button" className="button" onClick={() => onChoose(text)}>
          {label}
        </button>
      ))}
    </fieldset>
  );
}
