import { SlidersHorizontal } from 'lucide-react';
import { ntBooks } from '../../core/books.ts';
import {
  Sheet,
  SheetClose,
  SheetContent,
  SheetDescription,
  SheetTitle,
  SheetTrigger,
} from '../../ui/Sheet.tsx';
import type { SearchPanelState } from './use-search-panel.ts';

/** Chooses the books that are searched, among all 27 so that none seems forgotten. */
export function BookSheet({ panel }: { panel: SearchPanelState }) {
  const { availableBooks, books, allBooks, settings, change } = panel;
  const exclude = (excludedBooks: readonly string[]) => change({ excludedBooks });
  const available = availableBooks.length;

  function toggle(book: string) {
    const others = settings.excludedBooks.filter((excluded) => excluded !== book);
    exclude(books.includes(book) ? [...others, book] : others);
  }

  return (
    <Sheet>
      <SheetTrigger className="button search-scope-trigger">
        <SlidersHorizontal aria-hidden size={18} /> Suche eingrenzen
        {!allBooks && ` ${books.length}/${available}`}
      </SheetTrigger>
      <SheetContent className="search-book-sheet">
        <SheetTitle>Suche eingrenzen</SheetTitle>
        <SheetDescription>Wähle aus, in welchen Büchern gesucht werden soll.</SheetDescription>
        <label className="search-testament">
          <input
            type="checkbox"
            checked={books.length > 0}
            onChange={(event) => exclude(event.target.checked ? [] : availableBooks)}
          />
          <span>
            Neues Testament
            <small>
              {available === 1
                ? '1 Buch mit Text verfügbar'
                : `${available} Bücher mit Text verfügbar`}
            </small>
          </span>
        </label>
        <fieldset className="search-book-list">
          <legend>Bücher</legend>
          {ntBooks.map(([book, name]) => {
            const isAvailable = availableBooks.includes(book);
            return (
              <label key={book}>
                <input
                  type="checkbox"
                  checked={books.includes(book)}
                  disabled={!isAvailable}
                  onChange={() => toggle(book)}
                />
                <span>
                  {name}
                  {!isAvailable && <small>Noch kein Text</small>}
                </span>
              </label>
            );
          })}
        </fieldset>
        <footer className="search-book-sheet-actions">
          {!allBooks && (
            <button type="button" className="button" onClick={() => exclude([])}>
              Alle verfügbaren Bücher auswählen
            </button>
          )}
          <SheetClose className="button button-primary">Auswahl übernehmen</SheetClose>
        </footer>
      </SheetContent>
    </Sheet>
  );
}
