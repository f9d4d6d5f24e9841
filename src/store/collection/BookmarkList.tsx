import { Tag, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { useKeptState } from '../../ui/restart.ts';
import type { CollectionProps } from '../Collection.tsx';
import type { Bookmark } from '../personal-data.ts';
import { ColorSelect } from './ColorSelect.tsx';
import {
  type BookmarkFilter,
  bookmarkedBooks,
  entryKeyOf,
  filterBookmarks,
  type VersesByEntry,
} from './collection-filter.ts';
import { GrowingList } from './GrowingList.tsx';
import { TagDialog } from './TagDialog.tsx';

type BookmarkListProps = CollectionProps & { verses: VersesByEntry };

const everything: BookmarkFilter = { search: '', bookId: 'all', color: 'all' };

export function BookmarkList(props: BookmarkListProps) {
  const { state, verses, disabled, problem, updateBookmarkTags } = props;
  const [chosen, setFilter] = useState(everything);
  const [tagged, setTagged] = useKeptState<Bookmark | null>('tagged-bookmark', null);
  const books = bookmarkedBooks(state.bookmarks, verses);
  // A book whose last bookmark has gone is no choice any more.
  const isOffered = books.some(([id]) => id === chosen.bookId);
  const filter = isOffered ? chosen : { ...chosen, bookId: 'all' };
  const bookmarks = filterBookmarks(state, verses, filter);
  const hasBookmarks = Object.keys(state.bookmarks).length > 0;

  return (
    <>
      {hasBookmarks && (
        <div className="collection-filters three">
          <input
            type="search"
            className="field"
            aria-label="Lesezeichen und Schlagwörter suchen"
            placeholder="Lesezeichen oder Schlagwort suchen"
            value={filter.search}
            onChange={(event) => setFilter({ ...filter, search: event.target.value })}
          />
          <select
            className="field"
            aria-label="Lesezeichen nach Buch filtern"
            value={filter.bookId}
            onChange={(event) => setFilter({ ...filter, bookId: event.target.value })}
          >
            <option value="all">Alle Bücher</option>
            {books.map(([id, name]) => (
              <option key={id} value={id}>
                {name}
              </option>
            ))}
          </select>
          <ColorSelect
            label="Lesezeichen nach Markierungsfarbe filtern"
            value={filter.color}
            onChange={(color) => setFilter({ ...filter, color })}
          />
        </div>
      )}
      <GrowingList key={JSON.stringify(filter)} items={bookmarks} keyOf={entryKeyOf}>
        {(bookmark) => <BookmarkRow {...props} bookmark={bookmark} onEditTags={setTagged} />}
      </GrowingList>
      {bookmarks.length === 0 && (
        <div className="collection-empty">
          <h2>{hasBookmarks ? 'Keine passenden Lesezeichen.' : 'Noch keine Lesezeichen.'}</h2>
          <p>
            {hasBookmarks
              ? 'Ändere die Buch-, Farb- oder Schlagwortfilter.'
              : 'Setze ein Kapitel-Lesezeichen oben im Leser oder ein Vers-Lesezeichen über die Versnummer.'}
          </p>
          {hasBookmarks && (
            <button type="button" className="button" onClick={() => setFilter(everything)}>
              Filter zurücksetzen
            </button>
          )}
        </div>
      )}
      {tagged && (
        <TagDialog
          bookmark={tagged}
          disabled={disabled}
          problem={problem}
          onSave={updateBookmarkTags}
          onClose={() => setTagged(null)}
        />
      )}
    </>
  );
}

type BookmarkRowProps = BookmarkListProps & {
  bookmark: Bookmark;
  onEditTags(bookmark: Bookmark): void;
};

function BookmarkRow({
  bookmark,
  verses,
  openVerse,
  removeBookmark,
  onEditTags,
  disabled,
}: BookmarkRowProps) {
  const { reference, tags = [] } = bookmark;
  const verse = verses.get(entryKeyOf(bookmark));
  return (
    <article className="bookmark-row">
      <div className="bookmark-entry">
        <button
          type="button"
          className="entry-reference"
          disabled={!verse}
          onClick={() => verse && openVerse(verse)}
        >
          {reference}
        </button>
        {!verse && <p className="store-note">In dieser Ausgabe nicht verfügbar</p>}
        {tags.length > 0 && (
          // biome-ignore lint/a11y/useSemanticElements: a fieldset is for controls.
          <div role="group" aria-label="Schlagwörter" className="bookmark-tags">
            {tags.map((tag) => (
              <span key={tag}>#{tag}</span>
            ))}
          </div>
        )}
      </div>
      <button
        type="button"
        className="icon-button"
        aria-label={`Schlagwörter für ${reference} bearbeiten`}
        disabled={disabled}
        onClick={() => onEditTags(bookmark)}
      >
        <Tag aria-hidden size={18} />
      </button>
      <button
        type="button"
        className="icon-button"
        aria-label={`Lesezeichen ${reference} entfernen`}
        disabled={disabled}
        onClick={() => removeBookmark(bookmark)}
      >
        <Trash2 aria-hidden size={18} />
      </button>
    </article>
  );
}
