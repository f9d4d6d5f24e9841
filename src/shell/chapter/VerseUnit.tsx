import { Pencil } from 'lucide-react';
import { memo } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import type { LongerEndingPassage } from '../../display/reader-additions.ts';
import { earlierWords, noteOnVerse } from '../../store/note-on-verse.ts';
import type { NoteColorId, PersonalNote } from '../../store/personal-data.ts';
import { classes } from '../../ui/classes.ts';
import { OmittedVerseMarker } from './OmittedVerseMarker.tsx';
import { TransmittedPassageMarker } from './passage-markers.tsx';
import { SelectedVerseActions } from './SelectedVerseActions.tsx';
import { type StudyMarkersProps, studyMarkers } from './study-markers.tsx';
import { VerseActions } from './VerseActions.tsx';
import { VerseText } from './VerseText.tsx';

interface VerseUnitProps extends StudyMarkersProps {
  /** Occurrences that show word help. */
  terms: ReadonlySet<string> | null;
  active: boolean;
  /** Found by a search. */
  found: boolean;
  /** Verses follow each other in one paragraph instead of each having its own lines. */
  running: boolean;
  note: PersonalNote | undefined;
  /** Nothing can be changed before the stored data are here. */
  disabled: boolean;
  /** A passage that begins or ends with one of the chapter's verses. */
  longerEnding: LongerEndingPassage | null;
}

/**
 * One verse with its number, its markers and what follows it. A chapter has up to eighty of them, and
 * selecting one must not draw the others again: every property keeps its identity while it is equal.
 */
export const VerseUnit = memo(function VerseUnit(props: VerseUnitProps) {
  const { view, active, openPopup, disabled, handlers, longerEnding } = props;
  const { verse, addition } = view;
  const note = props.note && noteOnVerse(props.note, verse);
  // "3–4" has room where "20" has.
  const isWide = view.label.length > 3;
  return (
    <>
      <span className={classes('verse-unit', isWide && 'verse-range')}>
        {longerEnding?.startId === verse.id && (
          <TransmittedPassageMarker passage={longerEnding} boundary="start" />
        )}
        <span
          id={verse.id}
          className={classes('verse', active && 'verse-active', props.found && 'search-hit')}
          aria-current={active ? 'location' : undefined}
          data-note-color={note && colorOfVerse(note, verse)}
        >
          <span className="verse-lead">
            <VerseActions {...{ view, disabled, handlers }} open={openPopup === 'actions'} />
            {studyMarkers('before', props)}
            {/* Bare text: after a blank of a style or an element WebKit would end the line. */}
            {props.running && '\u00a0'}
          </span>
          <span className={classes('verse-words', view.source.includes('\n') && 'verse-in-lines')}>
            <VerseText {...{ view, active, note, disabled }} terms={props.terms} />
          </span>
        </span>
        {longerEnding?.endId === verse.id && (
          <TransmittedPassageMarker passage={longerEnding} boundary="end" />
        )}
        {addition && <OmittedVerseMarker addition={addition} />}
        {studyMarkers('after', props)}
        {note && (
          <button
            type="button"
            className="own-note-marker"
            aria-label={`Eigene Notiz zu Vers ${verse.number} bearbeiten`}
            disabled={disabled}
            onClick={() => handlers.editVerseNote(verse)}
          >
            <Pencil aria-hidden size="0.8em" />
          </button>
        )}{' '}
      </span>
      {/*
       * Not among the verse's words, or Chromium would break their lines anew. The number has a menu of its
       * own with the same actions.
       */}
      {active && openPopup !== 'actions' && <SelectedVerseActions verse={verse} />}
    </>
  );
});

/** A note that only has word notes marks those words, and the verse for words that it no longer has. */
function colorOfVerse(note: PersonalNote, verse: Verse): NoteColorId | undefined {
  if (note.text.trim() || !note.wordNotes?.length) return note.color;
  return earlierWords(note, verse)[0]?.color;
}
