import { bookName } from '../../core/books.ts';

interface BookFilterProps {
  /** The books that have a text, in canonical order. */
  available: readonly string[];
  /** null: all books. */
  value: readonly string[] | null;
  onChange: (books: readonly string[] | null) => void;
}

const groups: readonly (readonly [label: string, books: string])[] = [
  ['Evangelien', 'mat mrk luk jhn'],
  ['Apostelgeschichte', 'act'],
  ['Paulusbriefe', 'rom 1co 2co gal eph php col 1th 2th 1ti 2ti tit phm'],
  ['Weitere Briefe', 'heb jas 1pe 2pe 1jn 2jn 3jn jud'],
  ['Offenbarung', 'rev'],
];

export function BookFilter({ available, value, onChange }: BookFilterProps) {
  const selected = value ?? available;

  function toggle(books: readonly string[], isSelected: boolean) {
    const rest = selected.filter((book) => !books.includes(book));
    const next = isSelected ? rest : [...rest, ...books];
    onChange(next.length === available.length ? null : next);
  }

  return (
    <details>
      <summary>
        Suche eingrenzen · {selected.length} von {available.length} Büchern
      </summary>
      <div className="search-book-groups">
        <button type="button" className="button" onClick={() => onChange(null)}>
          Alle wählen
        </button>
        <button type="button" className="button" onClick={() => onChange([])}>
          Keine wählen
        </button>
        {groups.map(([label, members]) => {
          const books = members.split(' ').filter((book) => available.includes(book));
          const isSelected = books.every((book) => selected.includes(book));
          return (
            <button
              key={label}
              type="button"
              className="button"
              aria-pressed={isSelected}
              onClick={() => toggle(books, isSelected)}
            >
              {label}
            </button>
          );
        })}
      </div>
      <div className="search-book-list">
        {available.map((book) => (
          <label key={book}>
            <input
              type="checkbox"
              checked={selected.includes(book)}
              onChange={(event) => toggle([book], !event.target.checked)}
            />
            {bookName(book)}
          </label>
        ))}
      </div>
    </details>
  );
}
