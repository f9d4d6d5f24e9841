import { Bookmark, BookmarkX, Copy, Flag, Highlighter, Share2 } from 'lucide-react';
import { formatVerseReference } from '../../core/references.ts';
import { bookmarkAt } from '../../store/personal-entries.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import { useReader } from '../reader-context.ts';
import type { VerseView } from './chapter-view.ts';
import type { VerseHandlers } from './verse-handlers.ts';

interface VerseActionsProps {
  view: VerseView;
  open: boolean;
  disabled: boolean;
  handlers: VerseHandlers;
}

/** The verse number; it opens what can be done with the verse. */
export function VerseActions({ view, open, disabled, handlers }: VerseActionsProps) {
  return (
    <MarkerPopup
      className="verse-number"
      marker={view.label}
      label={`Aktionen für Vers ${view.label} öffnen`}
      disabled={disabled}
      open={open}
      onOpenChange={(next) => handlers.showVersePopup(view.verse, 'actions', next)}
      popup={{ className: 'verse-actions-popup', align: 'start' }}
    >
      <ActionList view={view} />
    </MarkerPopup>
  );
}

function ActionList({ view }: { view: VerseView }) {
  const { verse } = view;
  const { place, store, notes, sharing } = useReader();
  const bookmark = {
    packId: place.pack.id,
    verseId: verse.id,
    reference: formatVerseReference(verse),
  };
  const isBookmarked = bookmarkAt(store.state, bookmark.packId, verse.id) !== undefined;
  const actions = [
    isBookmarked
      ? {
          name: 'Lesezeichen entfernen',
          Icon: BookmarkX,
          run: () => notes.toggleBookmark(bookmark),
        }
      : { name: 'Lesezeichen setzen', Icon: Bookmark, run: () => notes.toggleBookmark(bookmark) },
    { name: 'Vers kopieren', Icon: Copy, run: () => sharing.copyVerse(verse) },
    { name: 'Notiz / Markierung', Icon: Highlighter, run: () => notes.editVerseNote(verse) },
    { name: 'Vers teilen', Icon: Share2, run: () => sharing.shareVerse(verse) },
    { name: 'Fehler melden', Icon: Flag, run: () => sharing.reportVerse(verse) },
  ];
  return (
    <>
      <p className="verse-actions-title">Vers {verse.number} ausgewählt</p>
      {actions.map(({ name, Icon, run }) => (
        <button key={name} type="button" className="verse-action" onClick={run}>
          <Icon aria-hidden size={18} />
          {name}
        </button>
      ))}
    </>
  );
}
