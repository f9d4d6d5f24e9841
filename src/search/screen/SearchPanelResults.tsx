import { Search } from 'lucide-react';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import type { SearchScope } from '../engine/options.ts';
import { literalRenderings, textsOfScope } from '../engine/texts-beside.ts';
import { topicHint } from '../engine/topics.ts';
import { describePendingSearch } from '../use-verse-search.ts';
import { FoundNotes } from './FoundNotes.tsx';
import { useHighlightOptions } from './highlight-options.ts';
import { LxxAddressResults } from './LxxAddressResults.tsx';
import { NothingFound } from './NothingFound.tsx';
import { recoveryActions } from './recovery-actions.ts';
import { SearchRecovery } from './SearchRecovery.tsx';
import { foundNothing, type SearchPanelState } from './use-search-panel.ts';
import { VerseHits } from './VerseHits.tsx';
import { WordFormSuggestions } from './WordFormSuggestions.tsx';

export function SearchPanelResults({ panel }: { panel: SearchPanelState }) {
  const { props, searched, isMeaning, isLxx, isReference, search, noteHits } = panel;
  const isStart = !searched.trim();
  return (
    <>
      <p
        className="search-status"
        role="status"
        data-completion-preview={search.completionPreview || undefined}
      >
        {describeResult(panel)}
      </p>
      {isReference ? (
        <DirectResults panel={panel}>
          <LxxAddressResults query={searched} pack={panel.pack} openVerse={props.openVerse} />
          {!isLxx && <FoundVerses panel={panel} />}
          {!isLxx && foundNothing({ ...panel, noteHits: [] }) && (
            <SearchRecovery
              message="Diese Bibelstelle ist im gewählten Suchbereich nicht vorhanden. Prüfe Buch, Kapitel und Vers oder passe den Suchbereich an."
              actions={recoveryActions(panel)}
            />
          )}
        </DirectResults>
      ) : isStart ? (
        !props.embedded && !isMeaning && <SearchStart onChoose={panel.ask} />
      ) : (
        <>
          <FoundVerses panel={panel} />
          {panel.settings.searchMode === 'classic' && search.found.length > 0 && (
            <WordFormSuggestions found pack={panel.pack} query={searched} onChoose={panel.ask} />
          )}
          {foundNothing(panel) && (
            <LxxAddressResults query={searched} pack={panel.pack} openVerse={props.openVerse} />
          )}
        </>
      )}
      {noteHits.length > 0 && <FoundNotes panel={panel} />}
      {!isStart && !isReference && foundNothing(panel) && <NothingFound panel={panel} />}
    </>
  );
}

function describeResult(panel: SearchPanelState): string {
  const { searched, isMeaning, isLxx, isReference, search, passage, noteHits } = panel;
  const count = search.found.length;
  if (search.pending) return describePendingSearch(panel.props.isLoading);
  if (isLxx) return 'LXX-Stellensuche · vorhandene Auszüge (unabhängig von den NT-Filtern)';
  if (!searched.trim()) {
    return isMeaning
      ? 'Wähle ein Beispiel oder gib ein Thema ein.'
      : 'Durchsuche Lesetext, Studiennotizen und auf Wunsch deine persönlichen Einträge.';
  }
  const notes = panel.searchesNotes ? ` · ${noteHits.length} Treffer in deinen Notizen` : '';
  if (passage) return `1 Abschnitt · ${count} Verse${notes}`;
  if (search.completionPreview) {
    return `Vorschau · ${count} ${count === 1 ? 'Vers' : 'Verse'} · letztes Wort ergänzt${notes}`;
  }
  const unit = isMeaning && !isReference ? 'thematische Vorschläge' : 'Texttreffer';
  return `${count} ${unit}${notes}`;
}

/** A passage asked for by name is brought into view at once. */
function DirectResults({ panel, children }: { panel: SearchPanelState; children: ReactNode }) {
  const { searched, props } = panel;
  const results = useRef<HTMLElement>(null);
  const staysInPlace = props.embedded || props.web;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each reference
  useEffect(() => {
    if (!staysInPlace && !panel.isRestoring()) {
      results.current?.scrollIntoView({ block: 'start', behavior: 'instant' });
    }
  }, [searched]);
  return (
    <section
      ref={results}
      className="search-direct-results"
      aria-label="Direkt gefundene Bibelstelle"
    >
      {children}
    </section>
  );
}

const scopeHints: Record<SearchScope, string | null> = {
  text: null,
  'text-studies': 'Lesetext und Studiennotizen durchsucht',
  SN1: 'SN1 durchsucht',
  SN2: 'SN2 durchsucht',
  alternatives: 'Übersetzungsalternativen durchsucht',
};

function FoundVerses({ panel }: { panel: SearchPanelState }) {
  const { props, settings, show, search, passage, searched, isReference, isMeaning } = panel;
  const { compareVerse, comparePassage } = props;
  const openVerse = useCallback((verse: Verse) => props.openVerse(verse), [props.openVerse]);
  const { found, completionPreview } = search;
  const highlightOptions = useHighlightOptions(panel, completionPreview);
  const besideOf = useCallback(
    (verse: Verse) => [...textsOfScope(settings.contentScope, verse), ...literalRenderings(verse)],
    [settings.contentScope],
  );
  const hintOf = (verse: Verse) => {
    if (!isMeaning) return scopeHints[settings.contentScope];
    return isReference ? null : topicHint(searched, verse);
  };
  const compare = passage ? comparePassage && (() => comparePassage(found)) : compareVerse;
  return (
    <div className="results" aria-busy={!panel.isSettled} data-search-engine={search.engine}>
      <VerseHits
        {...{ passage, hintOf, highlightOptions, openVerse }}
        besideOf={isMeaning ? undefined : besideOf}
        key={`${searched} ${panel.isSettled}`}
        hits={found}
        onShown={panel.isSettled ? panel.onHitsShown : undefined}
        limit={settings.limit}
        more={
          <button
            type="button"
            className="button search-more"
            onClick={() => show({ limit: settings.limit + 50 })}
          >
            Weitere 50 Treffer anzeigen
          </button>
        }
        query={isReference ? '' : searched}
        compareVerse={compare}
      />
    </div>
  );
}

function SearchStart({ onChoose }: { onChoose: (word: string) => void }) {
  return (
    <section className="empty-state">
      <Search aria-hidden size={32} />
      <h2>Wo möchtest du beginnen?</h2>
      <p>
        Suche im Bibeltext oder beziehe Studiennotizen und deine eigenen Einträge über die Filter
        ein.
      </p>
      <fieldset className="search-suggestions" aria-label="Suchvorschläge">
        {['Jesus', 'Leben', 'Wahrheit'].map((word) => (
          <button key={word} type="button" className="button" onClick={() => onChoose(word)}>
            {word}
          </button>
        ))}
      </fieldset>
    </section>
  );
}
