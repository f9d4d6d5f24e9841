/*
 * Shows the filters of the text search in a menu that unfolds from a button, beside a short
 * summary of mode and books. The filters belong to the caller: each field sends a part, which is
 * merged into the present value and handed on whole through onChange. Only the open state is kept
 * here, in step with the details element, and while it is open a CSS variable tells the style
 * sheet how much height is left.
 */
import { SlidersHorizontal } from 'lucide-react';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { defaultSearchFilters, type WebSearchFilters } from '../engine/options.ts';
import { useAvailableBooks } from './available-books.ts';
import { BookFilter } from './BookFilter.tsx';
import { ModeFilter, ScopeFilter, SearchSyntax } from './FilterFields.tsx';
import { searchModeLabels } from './SearchModePicker.tsx';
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
  // Compared as JSON text, so a field that is undefined counts like one that is missing, while
  // another order of the same books counts as a change.
  const isChanged = JSON.stringify(value) !== JSON.stringify(defaultSearchFilters());
  // Spreads the present value first, so a field can pass just what it changes without dropping the
  // other filters.
  const set = (part: Partial<WebSearchFilters>) => onChange({ ...value, ...part });

  function close() {
    setOpen(false);
    // The closing button disappears with the menu; the focus goes back to the summary so that the
    // keyboard stays at the same spot.
    menu.current?.querySelector('summary')?.focus();
  }

  function closeOnEscape(event: KeyboardEvent) {
    // With the menu closed, Escape passes through untouched and can still serve whatever lies
    // around it.
    if (event.key !== 'Escape' || !isOpen) return;
    event.preventDefault();
    // Keeps the same key press from also reaching handlers further out, so one Escape closes just
    // this menu.
    event.stopPropagation();
    close();
  }

  return (
    <div className="search-filter-bar">
      <span className="search-filter-summary">
        {searchModeLabels[value.mode]} · {describeBooks(value.books)}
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
          <footer>
            <button type="button" className="button" onClick={close}>
              Filter schließen
            </button>
          </footer>
        </div>
      </details>
    </div>
  );
}

function describeBooks(books: WebSearchFilters['books']): string {
  // A missing list means no limit on books. An empty list is something else and reads '0 Bücher'.
  if (!books) return 'Alle 27 Bücher';
  return books.length === 1 ? '1 Buch' : `${books.length} Bücher`;
}

/** Lets the open menu reach down to the lower edge of the window and no further. */
function useContentHeight(menu: React.RefObject<HTMLDetailsElement | null>, isOpen: boolean) {
  useEffect(() => {
    // A closed menu needs no listeners; opening it runs the effect again through the isOpen
    // dependency.
    if (!isOpen) return;
    const measure = () => {
      const summary = menu.current?.querySelector('summary');
      if (!summary) return;
      // Leaves a gap of 24 pixels below. In a window 800 high with the button ending at 200, the
      // menu gets 576; with the button ending at 700 the 76 left are raised to 120, so it stays
      // usable but may reach past the edge.
      const room = window.innerHeight - summary.getBoundingClientRect().bottom - 24;
      menu.current?.style.setProperty('--web-filter-height', `${Math.max(120, room)}px`);
    };
    measure();
    window.addEventListener('resize', measure);
    // Scroll events of inner elements do not bubble, so capture is needed to notice a scrolling
    // container that moves the button.
    window.addEventListener('scroll', measure, { capture: true, passive: true });
    return () => {
      window.removeEventListener('resize', measure);
      // The capture flag must match the one given on adding, or the listener would stay.
      window.removeEventListener('scroll', measure, { capture: true });
    };
  }, [menu, isOpen]);
}
