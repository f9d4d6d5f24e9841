import { Pencil } from 'lucide-react';
import { memo } from 'react';
import type { LongerEndingPassage } from '../../display/reader-additions.ts';
import { StudyImageMarker } from '../../images/StudyImageMarker.tsx';
import { ComparisonMarker } from '../../library/ComparisonMarker.tsx';
import { LxxReferencePicker } from '../../lxx/LxxReferencePicker.tsx';
import type { PersonalNote } from '../../store/personal-data.ts';
import { classes } from '../../ui/classes.ts';
import type { StudyFilter, VersePopup } from '../reader-view.ts';
import { CrossReferenceMarker } from './CrossReferenceMarker.tsx';
import type { VerseView } from './chapter-view.ts';
import { OmittedVerseMarker } from './OmittedVerseMarker.tsx';
import { TransmittedPassageMarker } from './passage-markers.tsx';
import { SelectedVerseActions } from './SelectedVerseActions.tsx';
import { NoteMarkers, shows } from './study-markers.tsx';
import { VerseActions } from './VerseActions.tsx';
import { VerseText } from './VerseText.tsx';
import type { VerseHandlers } from './verse-handlers.ts';

interface VerseUnitProps {
  view: VerseView;
  /** Study material beside the text; null in reading mode. */
  study: StudyFilter | null;
  /** Occurrences that show word help. */
  terms: ReadonlySet<string> | null;
  active: boolean;
  /** Found by a search. */
  found: boolean;
  /** Verses follow each other in one paragraph instead of each having its own lines. */
  running: boolean;
  note: PersonalNote | undefined;
  openPopup: VersePopup['kind'] | null;
  /** Nothing can be changed before the stored data are here. */
  disabled: boolean;
  /** The same object for the life of the reader. */
  handlers: VerseHandlers;
  /** The text pack is the demo, and its notes say so. */
  demo: boolean;
  /** A passage that begins or ends with one of the chapter's verses. */
  longerEnding: LongerEndingPassage | null;
}

/**
 * One verse with its number, its markers and what follows it. A chapter has up to eighty of them, and
 * selecting one must not draw the others again: every property keeps its identity while it is equal.
 */
export const VerseUnit = memo(function VerseUnit(props: VerseUnitProps) {
  const { view, study, active, note, openPopup, disabled, handlers } = props;
  const { longerEnding, demo } = props;
  const { verse, addition } = view;
  return (
    <span className="verse-unit">
      {longerEnding?.startId === verse.id && (
        <TransmittedPassageMarker passage={longerEnding} boundary="start" />
      )}
      <span
        id={verse.id}
        className={classes('verse', active && 'verse-active', props.found && 'search-hit')}
        aria-current={active ? 'location' : undefined}
        data-note-color={note && coloursVerse(note) ? note.color : undefined}
      >
        <span className="verse-lead">
          <VerseActions {...{ view, disabled, handlers }} open={openPopup === 'actions'} />
          {study && <NoteMarkers {...{ view, study, demo }} group="notes" />}
          {shows(study, 'Q1') && view.referenceRanges.length > 0 && (
            <CrossReferenceMarker {...{ view, handlers }} open={openPopup === 'references'} />
          )}
          {shows(study, 'B1') && view.images.length > 0 && (
            <StudyImageMarker verse={verse} images={view.images} />
          )}
          {study && <NoteMarkers {...{ view, study, demo }} group="questions" />}
          {/* Bare text: after a blank of a style or an element WebKit would end the line. */}
          {props.running && '\u00a0'}
        </span>
        <span className={classes('verse-words', view.source.includes('\n') && 'verse-in-lines')}>
          <VerseText {...{ view, active, note, disabled, handlers }} terms={props.terms} />
        </span>
      </span>
      {longerEnding?.endId === verse.id && (
        <TransmittedPassageMarker passage={longerEnding} boundary="end" />
      )}
      {/* The number has a menu of its own with the same actions. */}
      {active && openPopup !== 'actions' && <SelectedVerseActions verse={verse} />}
      {addition && <OmittedVerseMarker addition={addition} />}
      {shows(study, 'LXX') && view.lxxEntries.length > 0 && (
        <LxxReferencePicker entries={view.lxxEntries} />
      )}
      {shows(study, 'LXX') && view.comparison && (
        <ComparisonMarker verse={verse} row={view.comparison} />
      )}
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
  );
});

/** A note without words marks its verse; one that only has word notes marks those words. */
function coloursVerse(note: PersonalNote): boolean {
  return note.text.trim() !== '' || !note.wordNotes?.length;
}
