/*
 * Edits the search of a workspace tab: its text, its book and its mode. The form holds none of
 * these itself; each edit goes to onChange as a partial tab, and the caller passes the merged
 * search back in. Submitting does not start a search but stores the present one in the history.
 * Picking a stored search sends it through the same onChange, which brings back its text, book and
 * mode together.
 */
import { useId } from 'react';
import { bookName } from '../../core/books.ts';
import type { TextPack } from '../../core/text-pack.ts';
import '../../ui/choice-list.css';
import type { SearchTab } from '../../ui/workspace/tab.ts';
import { goToHitsOnEnter } from '../query-target.ts';
import type { useSearchHistory } from '../use-search-history.ts';
import { useAvailableBooks } from './available-books.ts';
import { SearchModePicker, searchModeLabels, searchModes } from './SearchModePicker.tsx';

interface QuickSearchFormProps {
  pack: TextPack;
  search: SearchTab;
  /**
   * Typed by what the hook returns, so the form uses the caller's history and does not open a
   * second one of its own.
   */
  history: ReturnType<typeof useSearchHistory>;
  /**
   * Receives just the fields that changed; the caller must merge them into the tab, or an edit of
   * the book would lose the query.
   */
  onChange: (part: Partial<SearchTab>) => void;
}

/** What is searched, and the searches that the reader has kept. */
export function QuickSearchForm({ pack, search, history, onChange }: QuickSearchFormProps) {
  const { query, mode, book } = search;
  const { searches } = history;
  const books = useAvailableBooks(pack);
  // A generated id ties the label to the input even if two of these forms are on the page.
  const field = useId();
  return (
    <form
      className="web-search-form"
      data-export-omit
      onSubmit={(event) => {
        // Without this the browser would send the form and load the page anew. A blank query does
        // not get here, as the disabled submit button also keeps Enter from submitting.
        event.preventDefault();
        history.remember(search);
      }}
    >
      <label className="web-search-label" htmlFor={field}>
        Stelle oder Wörter
      </label>
      <div className="web-search-line">
        <input
          id={field}
          className="field"
          type="search"
          data-web-search-input
          aria-label="Schnellvergleich: Stelle oder Wörter"
          placeholder="z. B. Gal 4,19 oder Gestalt angenom"
          maxLength={200}
          autoCapitalize="none"
          autoCorrect="off"
          spellCheck={false}
          enterKeyHint="search"
          value={query}
          onChange={(event) => onChange({ query: event.target.value })}
          onKeyDown={goToHitsOnEnter}
        />
        <button type="submit" className="button" disabled={!query.trim()}>
          Suche merken
        </button>
      </div>
      <details className="web-search-options">
        <summary>
          Suchoptionen · {modeNames[mode]} · {nameBook(book)}
        </summary>
        <label>
          Buch
          <select
            className="field"
            aria-label="Suche auf Buch begrenzen"
            value={book}
            onChange={(event) => onChange({ book: event.target.value })}
          >
            <option value="">Alle 27 Bücher</option>
            {books.map((id) => (
              <option key={id} value={id}>
                {bookName(id)}
              </option>
            ))}
          </select>
        </label>
        <SearchModePicker
          compact
          modes={searchModes}
          mode={mode}
          onChange={(mode) => onChange({ mode })}
        />
      </details>
      {searches.length > 0 && (
        <details className="web-search-history">
          <summary>Suchverlauf ({searches.length})</summary>
          <ul className="choice-list">
            {searches.map((known) => (
              <li key={JSON.stringify(known)}>
                <button type="button" onClick={() => onChange(known)}>
                  {known.query} · {nameBook(known.book)} · {modeNames[known.mode]}
                </button>
              </li>
            ))}
          </ul>
          <button type="button" className="button button-quiet" onClick={history.forget}>
            Verlauf löschen
          </button>
        </details>
      )}
    </form>
  );
}

/**
 * Shortens one label for the summary and the history: 'meaning' reads 'Thematisch' here, while the
 * mode picker in the same form goes on showing 'Nach Bedeutung'. The later key wins over the
 * spread, so the order matters.
 */
const modeNames = { ...searchModeLabels, meaning: 'Thematisch' };

/**
 * A search without a book covers the whole text, and bookName is not asked for a name in that
 * case.
 */
const nameBook = (book: string) => (book ? bookName(book) : 'Alle Bücher');
