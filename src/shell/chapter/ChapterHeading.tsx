import { Bookmark, Info } from 'lucide-react';
import { bookName } from '../../core/books.ts';
import { formatVerseReference } from '../../core/references.ts';
import { bookmarkAt } from '../../store/personal-entries.ts';
import { useReader } from '../reader-context.ts';
import { StudyFilterPicker } from './StudyFilterPicker.tsx';

/** Book and number of the chapter, with its bookmark, which stands at the first verse. */
export function ChapterHeading() {
  const { store, place, view, show, notes } = useReader();
  const { pack, chapter } = place;
  const [first] = chapter.verses;
  const isBookmarked = first && bookmarkAt(store.state, pack.id, first.id) !== undefined;
  return (
    <header className="chapter-heading">
      <h1>
        {/* On a small phone the longest names take two lines. */}
        <span>{bookName(chapter.bookId).replace(/(?<=Apostel|Thessalo)/, '\u00ad')}</span>{' '}
        <b>{chapter.number}</b>
      </h1>
      {view.mode === 'studium' && <StudyFilterPicker />}
      <button
        type="button"
        className="icon-button"
        aria-label="Zeichen und Bedienung erklären"
        onClick={() => show({ helpOpen: true, helpSection: 'signs' })}
      >
        <Info aria-hidden size={22} />
      </button>
      {first && (
        <button
          type="button"
          className="icon-button"
          aria-label={isBookmarked ? 'Kapitel-Lesezeichen entfernen' : 'Kapitel-Lesezeichen setzen'}
          aria-pressed={isBookmarked}
          disabled={!store.ready}
          onClick={() =>
            notes.toggleBookmark({
              packId: pack.id,
              verseId: first.id,
              reference: formatVerseReference(first),
            })
          }
        >
          <Bookmark aria-hidden size={22} fill={isBookmarked ? 'currentColor' : 'none'} />
        </button>
      )}
    </header>
  );
}
