import { SlidersHorizontal } from 'lucide-react';
import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { defaultSearchFilters, type WebSearchFilters } from '../engine/options.ts';
import { useAvailableBooks } from './available-books.ts';
import { BookFilter } from './BookFilter.tsx';
import './search-filter-menu.css';

interface SearchFilterMenuProps {
  value: WebSearchFilters;
  onChange: (filters: WebSearchFilters) => void;
  pack: TextPack;
}

/** How the text search compares, ranks and narrows, behind one button. */
export function SearchFilterMenu({ value, onChange, pack }: SearchFilterMenuProps) {
  const menu = useRef<HTMLDetailsElement>(null);
  const [isOpen, setOpen] = useState(false);
  useContentHeight(menu, isOpen);
  const isChanged = JSON.stringify(value) !== JSON.stringify(defaultSearchFilters());
  const set = (part: Partial<WebSearchFilters>) => onChange({ ...value, ...part });

  function close() {
    setOpen(false);
    menu.current?.querySelector('summary')?.focus();
  }

  function closeOnEscape(event: KeyboardEvent) {
    if (event.key !== 'Escape' || !isOpen) return;
    event.preventDefault();
    event.stopPropagation();
    close();
  }

  return (
    <div className="search-filter-bar">
      <span className="search-filter-summary">
        {value.mode === 'classic' ? 'Klassisch' : 'Intelligent'} · {describeBooks(value.books)}
      </span>
      <details
        ref={menu}
        className="search-filter-menu"
        open={isOpen}
        onToggle={(event) => setOpen(event.currentTarget.open)}
        onKeyDown={closeOnEscape}
      >
        <summary className="button">
          <SlidersHorizontal aria-hidden size={18} /> Suchfilter
          {isChanged && (
            <span className="search-filter-changed" role="img" aria-label="Filter geändert" />
          )}
        </summary>
        <div className="search-filter-content">
          <header>
            <h2>Suche anpassen</h2>
            <button
              type="button"
              className="button button-quiet"
              onClick={() => onChange(defaultSearchFilters())}
            >
              Zurücksetzen
            </button>
          </header>
          <ModeFilter value={value} set={set} />
          <ScopeFilter value={value} set={set} />
          <BookFilter
            available={useAvailableBooks(pack)}
            value={value.books}
            onChange={(books) => set({ books })}
          />
          <SearchSyntax />
          <button type="button" className="button search-filter-close" onClick={close}>
            Filter schließen
          </button>
        </div>
      </details>
    </div>
  );
}

interface FilterPartProps {
  value: WebSearchFilters;
  set: (part: Partial<WebSearchFilters>) => void;
}

const modes = [
  ['classic', 'Klassisch'],
  ['intelligent', 'Intelligent'],
] as const;

function ModeFilter({ value, set }: FilterPartProps) {
  const name = useId();
  return (
    <>
      <fieldset className="search-mode-choice">
        <legend>Suchart</legend>
        {modes.map(([mode, label]) => (
          <label key={mode}>
            <input
              type="radio"
              name={name}
              checked={value.mode === mode}
              onChange={() => set({ mode })}
            />
            {label}
          </label>
        ))}
      </fieldset>
      {value.mode === 'intelligent' ? (
        <>
          <label className="search-priority">
            Treffer bevorzugen
            <select
              className="field"
              value={value.priority}
              onChange={(event) =>
                set({ priority: event.target.value as WebSearchFilters['priority'] })
              }
            >
              <option value="words">Wortlaut</option>
              <option value="balanced">Ausgewogen</option>
              <option value="meaning">Bedeutung</option>
            </select>
          </label>
          <p className="search-note">
            Wortformen, ähnliche Schreibweisen und passende Verweise aus dem lokalen Themenindex.
            Nach Relevanz sortiert; thematische Vorschläge sind gekennzeichnet.
          </p>
        </>
      ) : (
        <p className="search-note">
          Die Suchwörter müssen im Vers vorkommen. Die Treffer folgen der Reihenfolge der
          Bibelbücher.
        </p>
      )}
    </>
  );
}

const switches = [
  ['partial', 'Wortanfänge finden'],
  ['exact', 'Exakte Wortfolge'],
  ['headings', 'Überschriften durchsuchen'],
  ['umlauts', 'Umlaute unterscheiden (a/ä, o/ö, u/ü)'],
] as const;

function ScopeFilter({ value, set }: FilterPartProps) {
  return (
    <fieldset className="search-switches">
      <legend>Suchumfang</legend>
      {switches.map(([filter, label]) => (
        <label key={filter}>
          <input
            type="checkbox"
            checked={value[filter]}
            onChange={(event) => set({ [filter]: event.target.checked })}
          />
          {label}
        </label>
      ))}
    </fieldset>
  );
}

function SearchSyntax() {
  return (
    <details className="search-syntax">
      <summary>So funktioniert die Suche</summary>
      <p>
        <b>Jesus Brot</b>: beide Wörter. <b>Jesus, Christus</b>: eines der Wörter.{' '}
        <b>Jesus -Christus</b>: Christus ausschließen. <b>tauf*</b>: Wortanfänge.{' '}
        <b>"Brot des Lebens"</b>: genaue Wortfolge.
      </p>
      <p>
        Anführungszeichen und „Exakte Wortfolge“ suchen nach dem Wortlaut. Ohne exakten Treffer wird
        ein unvollständiges letztes Wort ab drei Zeichen als Vorschau ergänzt. Zahlen von 1 bis 12
        finden auch die ausgeschriebene Form.
      </p>
    </details>
  );
}

function describeBooks(books: WebSearchFilters['books']): string {
  if (!books) return 'Alle 27 Bücher';
  return books.length === 1 ? '1 Buch' : `${books.length} Bücher`;
}

/** Lets the open menu reach down to the lower edge of the window and no further. */
function useContentHeight(menu: React.RefObject<HTMLDetailsElement | null>, isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const measure = () => {
      const summary = menu.current?.querySelector('summary');
      if (!summary) return;
      const room = window.innerHeight - summary.getBoundingClientRect().bottom - 24;
      menu.current?.style.setProperty('--web-filter-height', `${Math.max(120, room)}px`);
    };
    measure();
    window.addEventListener('resize', measure);
    window.addEventListener('scroll', measure, { capture: true, passive: true });
    return () => {
      window.removeEventListener('resize', measure);
      window.removeEventListener('scroll', measure, { capture: true });
    };
  }, [menu, isOpen]);
}
