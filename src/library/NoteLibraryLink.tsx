import comparisons from 'virtual:edition/comparison-texts';
import { findVerseInLibrary } from './catalogue.ts';
import { useOpenWriting } from './open-writing.ts';
import './comparison.css';
import '../ui/text/note-text.css';

/** Below a note that names a place of an early writing: the way to it. */
export default function NoteLibraryLink({ marker }: { marker: string }) {
  const openWriting = useOpenWriting();
  const comparison = comparisons.find((known) => known.marker === marker);
  const [first] = comparison?.quotation ?? [];
  const found = comparison && first && findVerseInLibrary(comparison.writing, first.place);
  if (!found) return null;
  return (
    <div className="cntr-link" data-export-omit>
      <button
        type="button"
        className="button"
        onClick={() => openWriting({ writing: comparison.writing, place: first.place })}
      >
        {comparison.name} in der Studienbibliothek öffnen
      </button>
      <small>
        Historische Vergleichsschrift · PDF-Seite {found.page} · offline lesbar. Schließen führt zur
        Lesestelle zurück.
      </small>
    </div>
  );
}
