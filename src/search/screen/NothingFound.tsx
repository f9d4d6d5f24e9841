/*
 * Fills the place of the hits when a panel search comes back empty. The panel state decides which
 * advice is shown, and the ways out lead back into it: a suggested word is asked as a new query,
 * and the reset button writes the default filters.
 */
import { Search } from 'lucide-react';
import { recoveryActions } from './recovery-actions.ts';
import { SearchRecovery } from './SearchRecovery.tsx';
import { defaultFilters, type SearchPanelState } from './use-search-panel.ts';
import { WordFormSuggestions } from './WordFormSuggestions.tsx';

export function NothingFound({ panel }: { panel: SearchPanelState }) {
  const { settings, isMeaning, allBooks } = panel;
  // Word forms are suggested just for a plain classic search of the Bible text in all books. With
  // a narrower book choice, another scope, notes or an exact phrase, the filter itself may be why
  // nothing matched.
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
