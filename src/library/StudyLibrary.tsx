import { BookOpen, FileText } from 'lucide-react';
import { useState } from 'react';
import type { ReaderStore } from '../store/reader-store.ts';
import { laterView } from '../ui/later-view.tsx';

const LibraryDialog = laterView(() => import('./LibraryDialog.tsx'));

/** Our papers and the reader's own documents, or the early writings. */
export type LibraryRoom = 'papers' | 'writings';

const ways = {
  papers: {
    Icon: FileText,
    name: 'Dokumente & Ausarbeitungen',
    holds: 'Heilsplan und Handbuch',
  },
  writings: {
    Icon: BookOpen,
    name: 'Bibliothek öffnen',
    holds: 'Weitere Schriften wie Henoch',
  },
};

/** The way into the library; all that it needs is loaded when it is first opened. */
export function StudyLibrary(props: { room: LibraryRoom; reader: ReaderStore }) {
  const { room, reader } = props;
  const [open, setOpen] = useState(false);
  const [present, setPresent] = useState(false);
  const { Icon, name, holds } = ways[room];
  return (
    <>
      <button
        type="button"
        className="entry"
        aria-haspopup="dialog"
        onClick={() => {
          setPresent(true);
          setOpen(true);
        }}
      >
        <Icon aria-hidden size={20} />
        <span>
          <strong>{name}</strong>
          <small>{holds}</small>
        </span>
      </button>
      {present && <LibraryDialog {...{ room, reader, open }} onOpenChange={setOpen} />}
    </>
  );
}
