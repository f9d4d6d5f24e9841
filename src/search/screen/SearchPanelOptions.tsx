/*
 * Lets the reader set mode, books, scope, exact phrase and notes for the search panel, with a
 * summary of what is in force while folded. Nothing is stored here: filters go through
 * panel.change, and the open state goes through panel.show. The controls depend on the mode, since
 * some are disabled outside the classic search or in the search by meaning. On the web page a list
 * for choosing a single book comes on top of the sheet.
 */
import { bookName } from '../../core/books.ts';
import type { SearchScope } from '../engine/options.ts';
import { BookSheet } from './BookSheet.tsx';
import { SearchModePicker, searchModeLabels, searchModes } from './SearchModePicker.tsx';
import type { SearchPanelState } from './use-search-panel.ts';

/**
 * Typed as a full record, so a new scope without a label fails to compile. The order of the
 * entries is also the order in the select box.
 */
const scopeLabels: Record<SearchScope, string> = {
  text: 'Nur Bibeltext',
  'text-studies': 'Bibeltext + SN1/SN2',
  SN1: 'Nur SN1',
  SN2: 'Nur SN2',
  alternatives: 'Nur Übersetzungsalternativen',
};

export function SearchPanelOptions({ panel }: { panel: SearchPanelState }) {
  // In the search by meaning the select box shows 'text' whatever contentScope holds. The stored
  // scope is not overwritten, so it comes back when the reader returns to another mode.
  const { settings, show, change, isMeaning, props } = panel;
  // The exact phrase can be ticked in the classic mode alone. In other modes the box is disabled
  // but keeps its tick, and the summary leaves the phrase out.
  const isClassic = settings.searchMode === 'classic';
  return (
    <details
      className="search-options"
      open={settings.optionsOpen}
      onToggle={({ currentTarget: { open } }) => {
        // It also toggles when it is drawn open, which must not end the return to the last place.
        if (open !== settings.optionsOpen) show({ optionsOpen: open });
      }}
    >
      <summary>
        Suchoptionen{' '}
        <span className="search-active-options">{activeOptions(panel).join(' · ')}</span>
      </summary>
      {props.web && <BookChoice panel={panel} />}
      <SearchModePicker
        modes={searchModes}
        mode={settings.searchMode}
        onChange={(searchMode) => change({ searchMode })}
      />
      <div className="search-filters">
        <BookSheet panel={panel} />
        {isClassic && (
          <p className="search-note">Nur vollständige Wörter: „lief“ findet nicht „lieferst“.</p>
        )}
        <label>
          <input
            id="search-exact-phrase"
            type="checkbox"
            checked={settings.exactPhrase}
            disabled={!isClassic}
            onChange={(event) => change({ exactPhrase: event.target.checked })}
          />
          Exakte Wortgruppe
        </label>
        <select
          className="field"
          aria-label="Inhalt für die Suche wählen"
          value={isMeaning ? 'text' : settings.contentScope}
          disabled={isMeaning}
          onChange={(event) => change({ contentScope: event.target.value as SearchScope })}
        >
          {Object.entries(scopeLabels).map(([scope, label]) => (
            <option key={scope} value={scope}>
              {label}
            </option>
          ))}
        </select>
        <label>
          <input
            id="search-personal"
            type="checkbox"
            checked={panel.searchesNotes}
            disabled={isMeaning}
            onChange={(event) => change({ personal: event.target.checked })}
          />
          Eigene Notizen einbeziehen
        </label>
      </div>
    </details>
  );
}

/**
 * Builds the short list for the summary line from what takes effect, not from the raw settings, so
 * a scope hidden by the search by meaning is not named.
 */
function activeOptions({
  settings,
  isMeaning,
  allBooks,
  books,
  wordStarts,
  searchesNotes,
}: SearchPanelState): string[] {
  const isClassic = settings.searchMode === 'classic';
  // Options that don't apply come out as false and are filtered away at the end. A classic search
  // of the Bible text in all books, with whole words and no notes, gives 'Klassisch', 'Nur
  // Bibeltext' and 'Nur ganze Wörter'.
  return [
    searchModeLabels[settings.searchMode],
    scopeLabels[isMeaning ? 'text' : settings.contentScope],
    !allBooks && (books.length === 1 ? '1 Buch' : `${books.length} Bücher`),
    isClassic && (wordStarts ? 'Wortanfänge' : 'Nur ganze Wörter'),
    isClassic && settings.exactPhrase && 'Exakte Wortgruppe',
    searchesNotes && 'Mit eigenen Notizen',
  ].filter((option) => option !== false);
}

/** The wide page offers a single book without the detour through the sheet. */
function BookChoice({ panel }: { panel: SearchPanelState }) {
  // The panel stores which books are left out, not which are chosen. Picking one of 27 available
  // books therefore excludes the other 26, and picking the entry for all books empties the list.
  const { availableBooks, books, allBooks, change } = panel;
  // True for no book or for several but not all, which a single select can't express. An extra
  // entry then stands for that choice; it is disabled, so the reader can't pick it and its value
  // 'custom' is not taken for a book.
  const isCustom = !allBooks && books.length !== 1;
  return (
    <label>
      Bibelbuch
      <select
        id="web-search-book"
        className="field"
        value={allBooks ? '' : isCustom ? 'custom' : books[0]}
        onChange={({ target }) =>
          change({
            excludedBooks: target.value
              ? availableBooks.filter((book) => book !== target.value)
              : [],
          })
        }
      >
        <option value="">Alle Bücher des NT</option>
        {isCustom && (
          <option value="custom" disabled>
            Eigene Buchauswahl
          </option>
        )}
        {availableBooks.map((book) => (
          <option key={book} value={book}>
            {bookName(book)}
          </option>
        ))}
      </select>
    </label>
  );
}
