import { bookName } from '../../core/books.ts';
import type { TextPack } from '../../core/text-pack.ts';
import type { SearchTab } from '../../ui/workspace/tab.ts';
import { searchModeLabels } from '../engine/verse-search.ts';
import { blurOnEnter } from '../query-target.ts';
import type { useSearchHistory } from '../use-search-history.ts';
import { useAvailableBooks } from './available-books.ts';
import { SearchModePicker } from './SearchModePicker.tsx';

interface QuickSearchFormProps {
  pack: TextPack;
  search: SearchTab;
  history: ReturnType<typeof useSearchHistory>;
  onChange: (part: Partial<SearchTab>) => void;
}

/** What is searched, and the searches that the reader has kept. */
export function QuickSearchForm({ pack, search, history, onChange }: QuickSearchFormProps) {
  const { query, mode, book } = search;
  const books = useAvailableBooks(pack);
  return (
    <form
      className="web-search-form"
      data-export-omit
      onSubmit={(event) => {
        event.preventDefault();
        history.remember(search);
      }}
    >
      <label>
        Stelle oder Wörter
        <input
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
          onKeyDown={blurOnEnter}
        />
      </label>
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
        <SearchModePicker compact mode={mode} onChange={(mode) => onChange({ mode })} />
      </details>
      <div className="web-study-actions">
        <button type="submit" className="button">
          Suche merken
        </button>
        <details className="web-search-history">
          <summary>Suchverlauf ({history.searches.length})</summary>
          {history.searches.map((known) => (
            <button
              key={JSON.stringify(known)}
              type="button"
              className="button"
              onClick={() => onChange(known)}
            >
              {known.query} · {nameBook(known.book)} · {modeNames[known.mode]}
            </button>
          ))}
          {history.searches.length > 0 && (
            <button type="button" className="button button-quiet" onClick={history.forget}>
              Verlauf löschen
            </button>
          )}
        </details>
      </div>
    </form>
  );
}

const modeNames = { ...searchModeLabels, meaning: 'Thematisch' };

const nameBook = (book: string) => (book ? bookName(book) : 'Alle Bücher');
