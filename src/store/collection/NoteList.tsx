import { Pencil } from 'lucide-react';
import { useDeferredValue, useMemo, useState } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import type { CollectionProps } from '../Collection.tsx';
import { noteOnVerse } from '../note-on-verse.ts';
import { notedVerse, notedWord } from '../noted-words.ts';
import type { PersonalNote } from '../personal-data.ts';
import { ColorSelect } from './ColorSelect.tsx';
import {
  type ColorFilter,
  entryKeyOf,
  filterNotes,
  type VersesByEntry,
} from './collection-filter.ts';
import { GrowingList } from './GrowingList.tsx';

type NoteListProps = CollectionProps & { verses: VersesByEntry };

export function NoteList(props: NoteListProps) {
  const { state, pack, verses, openVerse, disabled } = props;
  const [search, setSearch] = useState('');
  const [color, setColor] = useState<ColorFilter>('all');
  const settledSearch = useDeferredValue(search);
  const notes = useMemo(
    () => filterNotes(state.notes, verses, settledSearch, color),
    [state.notes, verses, settledSearch, color],
  );
  const hasNotes = Object.keys(state.notes).length > 0;
  const firstVerse = pack.chapters[0]?.verses[0];

  return (
    <>
      {hasNotes && (
        <div className="collection-filters">
          <input
            type="search"
            className="field"
            aria-label="Eigene Notizen suchen"
            placeholder="In deiner Sammlung suchen"
            value={search}
            onChange={(event) => setSearch(event.target.value)}
          />
          <ColorSelect label="Markierungen nach Farbe filtern" value={color} onChange={setColor} />
        </div>
      )}
      <GrowingList key={`${color} ${settledSearch}`} items={notes} keyOf={entryKeyOf}>
        {(note) => <NoteCard {...props} note={note} verse={verses.get(entryKeyOf(note))} />}
      </GrowingList>
      {notes.length === 0 && (
        <div className="collection-empty">
          <h2>{hasNotes ? 'Keine passenden Einträge.' : 'Hier beginnen deine Notizen.'}</h2>
          <p>Zum Markieren und Schreiben auf eine goldene Versnummer tippen.</p>
          {hasNotes ? (
            <button
              type="button"
              className="button"
              onClick={() => {
                setSearch('');
                setColor('all');
              }}
            >
              Suche und Filter zurücksetzen
            </button>
          ) : (
            <button
              type="button"
              className="button button-primary"
              disabled={disabled || !firstVerse}
              onClick={() => firstVerse && openVerse(firstVerse)}
            >
              Im Bibeltext beginnen
            </button>
          )}
        </div>
      )}
    </>
  );
}

interface NoteCardProps
  extends Pick<CollectionProps, 'openVerse' | 'edit' | 'editWord' | 'disabled'> {
  note: PersonalNote;
  /** Undefined when the pack that is read lacks it. */
  verse: Verse | undefined;
}

function NoteCard({ note: stored, verse, openVerse, edit, editWord, disabled }: NoteCardProps) {
  const note = noteOnVerse(stored, verse);
  const { reference, text, color, wordNotes = [] } = note;
  const withoutText = wordNotes.length > 0 ? 'Wortmarkierungen' : 'Farbige Markierung ohne Notiz';
  return (
    <article className="note-card" data-note-color={color}>
      <header>
        {verse ? (
          <button type="button" className="entry-reference" onClick={() => openVerse(verse)}>
            {reference}
          </button>
        ) : (
          <strong>{reference}</strong>
        )}
        <button
          type="button"
          className="icon-button"
          aria-label={`Notiz ${reference} bearbeiten`}
          disabled={disabled}
          onClick={() => edit(note)}
        >
          <Pencil aria-hidden size={18} />
        </button>
      </header>
      <p className={text ? 'note-text' : 'note-text absent'}>{text || withoutText}</p>
      {wordNotes.map((word) => (
        <button
          key={`${word.start}-${word.end}`}
          type="button"
          className="word-note"
          data-note-color={word.color}
          disabled={disabled}
          onClick={() => editWord(note, word)}
        >
          <strong>{notedWord(note, word, verse)}</strong> {word.text || 'Markierung ohne Notiz'}
        </button>
      ))}
      <blockquote>{notedVerse(note, verse)}</blockquote>
      {!verse && (
        <p className="store-note">
          Originalstelle nicht im aktiven Textpaket. Dein Eintrag samt gespeichertem Text bleibt
          erhalten.
        </p>
      )}
    </article>
  );
}
