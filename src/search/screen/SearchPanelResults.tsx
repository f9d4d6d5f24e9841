import { Search } from 'lucide-react';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import type { SearchScope } from '../engine/options.ts';
import { topicHint } from '../engine/topics.ts';
import type { HighlightOptions } from '../highlight/matches.ts';
import { LxxAddressResults } from './LxxAddressResults.tsx';
import { type RecoveryAction, SearchRecovery } from './SearchRecovery.tsx';
import { SearchResultCard } from './SearchResultCard.tsx';
import {
  defaultFilters,
  foundNothing,
  type NoteHit,
  type SearchPanelState,
} from './use-search-panel.ts';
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
          <LxxAddressResults query={searched} pack={panel.pack} openVerse={props.openVerse} />
          <FoundVerses panel={panel} />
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
  if (search.pending) return 'Wird durchsucht …';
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
  const { found, completionPreview } = search;
  const highlightOptions = useHighlightOptions(panel, completionPreview);
  const hintOf = (verse: Verse) => {
    if (!isMeaning) return scopeHints[settings.contentScope];
    return isReference ? null : topicHint(searched, verse);
  };
  const compare = passage
    ? comparePassage && (() => comparePassage(found))
    : compareVerse && ((verse: Verse) => compareVerse(verse));
  return (
    <div className="results" aria-busy={!panel.isSettled} data-search-engine={search.engine}>
      <VerseHits
        {...{ passage, hintOf, highlightOptions }}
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
        openVerse={(verse) => props.openVerse(verse)}
        compareVerse={compare}
      />
    </div>
  );
}

function useHighlightOptions(
  { wordStarts, settings: { exactPhrase, searchMode } }: SearchPanelState,
  lastWordPreview = false,
): HighlightOptions {
  return useMemo(
    () => ({
      prefixTerms: wordStarts,
      allTerms: !exactPhrase,
      mode: searchMode,
      lastWordPreview,
    }),
    [wordStarts, exactPhrase, searchMode, lastWordPreview],
  );
}

function FoundNotes({ panel }: { panel: SearchPanelState }) {
  const { noteHits, settings, show } = panel;
  return (
    <div className="results personal-search-results">
      <p className="eyebrow">TREFFER IN DEINEN NOTIZEN</p>
      {noteHits.slice(0, settings.personalLimit).map((hit) => (
        <FoundNote key={hit.key} hit={hit} panel={panel} />
      ))}
      {noteHits.length > settings.personalLimit && (
        <button
          type="button"
          className="button search-more"
          onClick={() => show({ personalLimit: settings.personalLimit + 25 })}
        >
          Weitere 25 Notizen anzeigen
        </button>
      )}
    </div>
  );
}

function FoundNote({ hit, panel }: { hit: NoteHit; panel: SearchPanelState }) {
  const { note, verse } = hit;
  const { openVerse, compareVerse } = panel.props;
  const highlightOptions = useHighlightOptions(panel);
  const wordNotes = note.wordNotes?.map((word) => word.text).filter(Boolean) ?? [];
  return (
    <SearchResultCard
      reference={verse ? formatVerseReference(verse) : note.reference}
      text={note.text || wordNotes.join(' · ') || 'Markierung ohne Notiz'}
      verseText={verse && displayVerseText(verse)}
      query={panel.searched}
      highlightOptions={highlightOptions}
      openVerse={verse && (() => openVerse(verse))}
      compareVerse={verse && compareVerse && (() => compareVerse(verse))}
      hint={
        verse
          ? 'Eigene Notiz · „Kopieren“ kopiert nur den zugehörigen Vers, nicht deine Notiz.'
          : 'Nicht im aktiven Textpaket enthalten'
      }
    />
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

function NothingFound({ panel }: { panel: SearchPanelState }) {
  const { settings, isMeaning, allBooks } = panel;
  const isUnfiltered =
    settings.searchMode === 'classic' &&
    allBooks &&
    settings.contentScope === 'text' &&
    !settings.personal &&
    !settings.exactPhrase;
  return (
    <section className="empty-state">
      <Search aria-hidden size={32} />
      <h2>Keine passende Stelle</h2>
      {isUnfiltered && (
        <WordFormSuggestions pack={panel.pack} query={panel.searched} onChoose={panel.ask} />
      )}
      <SearchRecovery
        message={
          isMeaning
            ? 'Keine thematischen Vorschläge in den ausgewählten Büchern. Versuche ein anderes Thema oder die Wortsuche.'
            : 'Versuche ein anderes Wort oder passe die Suche gezielt an. Mehrere Suchwörter müssen gemeinsam in einem Vers vorkommen.'
        }
        actions={recoveryActions(panel)}
      />
      <button
        type="button"
        className="button button-quiet"
        onClick={() => panel.change(defaultFilters)}
      >
        Filter zurücksetzen
      </button>
    </section>
  );
}

/** The changes that could make the search find something, the mildest first. */
function recoveryActions(panel: SearchPanelState): RecoveryAction[] {
  const { settings, allBooks, isMeaning, isReference, change, field } = panel;
  const isClassicWords = !isReference && settings.searchMode === 'classic';
  const actions: [applies: boolean, label: string, part: Parameters<typeof change>[0]][] = [
    [!allBooks, 'In allen Büchern suchen', { excludedBooks: [] }],
    [
      !isMeaning && settings.contentScope !== 'text',
      'Im Bibeltext suchen',
      { contentScope: 'text' },
    ],
    [isMeaning, 'Zur klassischen Wortsuche', { searchMode: 'classic' }],
    [
      isClassicWords && settings.exactPhrase,
      'Wörter in beliebiger Reihenfolge suchen',
      { exactPhrase: false },
    ],
    [isClassicWords, 'Intelligente Suche versuchen', { searchMode: 'intelligent' }],
  ];
  return actions
    .filter(([applies]) => applies)
    .map(([, label, part]) => ({
      label,
      run() {
        change(part);
        field.current?.focus({ preventScroll: true });
      },
    }));
}
