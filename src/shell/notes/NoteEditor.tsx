import { Bookmark, Trash2 } from 'lucide-react';
import { Fragment, useId, useRef } from 'react';
import { isWithoutText } from '../../display/omitted-verses.ts';
import { earlierWords } from '../../store/note-on-verse.ts';
import { maxNoteLength, noteColors } from '../../store/personal-data.ts';
import { bookmarkAt, noteAt, verseOfEntry } from '../../store/personal-entries.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { typeInto } from '../../ui/focus-field.ts';
import { LeaveQuestion, LossQuestion } from '../../ui/LossQuestion.tsx';
import { useLastValue } from '../../ui/use-last-value.ts';
import { useReader } from '../reader-context.ts';
import { DialogStoreProblem } from '../StoreProblemNotice.tsx';
import { BookmarkQuestion } from './BookmarkQuestion.tsx';
import { excessLength, type NoteDraft, wordNoteAt } from './note-draft.ts';
import { type QuotedWord, quotedWords } from './quoted-words.ts';
import './note-editor.css';
import '../../ui/text/note-text.css';

/** Marks a verse or one of its words, with or without a note. */
export function NoteEditor() {
  const { notes } = useReader();
  const { draft } = notes;
  const shown = useLastValue(draft);
  const editor = useRef<HTMLDivElement>(null);
  // Under a finger the field would bring up the keyboard, and the reader may only want a colour.
  const startPlace = () =>
    document.documentElement.dataset.readerInput === 'touch'
      ? editor.current
      : (editor.current?.querySelector('textarea') ?? null);
  // A deleted note takes its button along. The toolkit would return to any other used before;
  // `useLostFocus` finds the verse.
  const finalFocus = useLastValue(draft && !notes.noteToDelete) ?? true;
  return (
    <Dialog
      open={draft !== null}
      // A stray tap beside the window must not cost what was written.
      disablePointerDismissal
      onOpenChange={(open) => !open && notes.leaveEditor()}
    >
      <DialogContent
        ref={editor}
        className="note-editor"
        initialFocus={startPlace}
        finalFocus={finalFocus}
        // A tablet may have a keyboard of its own.
        onKeyDown={typeInto('textarea')}
      >
        {shown && <EditorForm draft={shown} />}
        {shown && <DeleteQuestion draft={shown} finalFocus={finalFocus} />}
      </DialogContent>
    </Dialog>
  );
}

function EditorForm({ draft }: { draft: NoteDraft }) {
  const { store, place, notes } = useReader();
  const { note, wordRange } = draft;
  const { packId, verseId, reference } = note;
  const verse = verseOfEntry(place.pack, note);
  const words = quotedWords(note, verse);
  const earlier = earlierWords(note, verse).map(({ start, end }) => ({
    shown: note.quote.slice(start, end),
    start,
    end,
    word: true,
  }));
  const earlierWord = earlier.find(({ start }) => start === wordRange?.start);
  // Some verses stand in later manuscripts only; the notice in their place is no text to mark.
  const hasText = !(verse && isWithoutText(verse)) || note.wordNotes?.length;
  const hasWords = hasText && words.some((piece) => piece.some(({ word }) => word));
  const colorName = useId();
  const stored = noteAt(store.state, packId, verseId);
  const isStored = wordRange ? stored && wordNoteAt(note, wordRange) : stored;
  const excess = excessLength(draft);
  const isBookmarked = bookmarkAt(store.state, packId, verseId) !== undefined;

  return (
    <>
      <DialogTitle>{reference}</DialogTitle>
      <DialogDescription>
        {earlierWord
          ? `Diese Notiz gehört zu „${earlierWord.shown}“. Der Vers ist inzwischen anders übersetzt.`
          : wordRange
            ? 'Diese Notiz gehört zu dem markierten Wort.'
            : note.wordNotes?.length
              ? 'Die farbigen Wörter sind einzeln markiert. Tippe auf eines, um seine Notiz zu öffnen.'
              : `Ohne Text bleibt es eine farbige Markierung.${hasWords ? ' Tippe auf ein Wort, um nur dieses zu markieren.' : ''}`}
      </DialogDescription>
      {hasWords && <WordChoice draft={draft} words={words} earlier={earlier} />}
      <fieldset className="note-colors">
        <legend className="sr-only">Farbe</legend>
        {noteColors.map(({ id, label }) => (
          <label key={id} data-note-color={id}>
            <input
              type="radio"
              name={colorName}
              checked={draft.color === id}
              onChange={() => notes.write({ color: id })}
            />
            {label}
          </label>
        ))}
      </fieldset>
      <textarea
        className="field"
        aria-label="Notiz"
        placeholder="Deine Gedanken …"
        rows={5}
        aria-invalid={excess > 0}
        value={draft.text}
        onChange={(event) => notes.write({ text: event.target.value })}
      />
      {excess > 0 && (
        <p className="dialog-problem" role="status">
          {`${excess.toLocaleString('de')} Zeichen zu viel: Eine Notiz fasst ${maxNoteLength.toLocaleString('de')}. Kürze sie oder verteile sie auf mehrere Verse oder Wörter.`}
        </p>
      )}
      <DialogStoreProblem />
      <div className="dialog-actions note-editor-actions">
        <button
          type="button"
          className="bar-button"
          aria-label={isBookmarked ? 'Lesezeichen entfernen' : 'Lesezeichen setzen'}
          aria-pressed={isBookmarked}
          onClick={() => notes.toggleBookmark({ packId, verseId, reference })}
        >
          <Bookmark aria-hidden size={20} fill={isBookmarked ? 'currentColor' : 'none'} />
          <span>Lesezeichen</span>
        </button>
        {isStored && (
          <button
            type="button"
            className="icon-button"
            aria-label={wordRange ? 'Wortnotiz löschen' : 'Notiz und Markierung löschen'}
            onClick={() => notes.setNoteToDelete(draft)}
          >
            <Trash2 aria-hidden size={20} />
          </button>
        )}
        <button
          type="button"
          className="button button-primary"
          disabled={excess > 0}
          onClick={notes.saveNote}
        >
          Auf diesem Gerät speichern
        </button>
      </div>
      <LeaveQuestion
        open={notes.leaving}
        onOpenChange={notes.setLeaving}
        onLose={notes.closeEditor}
      />
      <BookmarkQuestion />
    </>
  );
}

interface WordChoiceProps {
  draft: NoteDraft;
  words: QuotedWord[][];
  /** Marked words that the verse no longer has. */
  earlier: QuotedWord[];
}

/** The verse; a tap on a word narrows the note to it. */
function WordChoice({ draft, words, earlier }: WordChoiceProps) {
  const { notes } = useReader();
  const { note, wordRange } = draft;

  function word({ shown, start, end, word }: QuotedWord) {
    if (!word) return shown;
    const isChosen = wordRange?.start === start && wordRange.end === end;
    const color = isChosen ? draft.color : wordNoteAt(note, { start, end })?.color;
    return (
      <button
        key={start}
        type="button"
        aria-pressed={isChosen}
        data-note-color={color}
        onClick={() => notes.chooseWord(isChosen ? null : { start, end })}
      >
        {shown}
      </button>
    );
  }

  return (
    <>
      {/* biome-ignore lint/a11y/useSemanticElements: running text, not a form */}
      <p className="note-quote" role="group" aria-label="Wort auswählen">
        {words.map((piece) => (
          <Fragment key={piece[0]?.start}>
            {/* Browsers would part a word's button from its full stop. */}
            <span className="unbroken">{piece.map(word)}</span>{' '}
          </Fragment>
        ))}
      </p>
      {earlier.length > 0 && (
        <p className="earlier-words">
          In einer früheren Fassung markiert:{' '}
          {earlier.map((piece) => (
            <Fragment key={piece.start}>{word(piece)} </Fragment>
          ))}
        </p>
      )}
    </>
  );
}

function DeleteQuestion({ draft, finalFocus }: { draft: NoteDraft; finalFocus: boolean }) {
  const { notes } = useReader();
  const hasWords = !draft.wordRange && draft.note.wordNotes?.length;
  return (
    <LossQuestion
      open={notes.noteToDelete !== null}
      onOpenChange={(open) => !open && notes.leaveDeleting()}
      title="Notiz und Markierung löschen?"
      lose="Löschen"
      onLose={notes.deleteNote}
      finalFocus={finalFocus}
    >
      {hasWords
        ? 'Auch die Notizen zu einzelnen Wörtern dieses Verses werden gelöscht.'
        : 'Das lässt sich nicht rückgängig machen.'}
    </LossQuestion>
  );
}
