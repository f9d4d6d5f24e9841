import { Fragment, type ReactNode } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import type { PersonalNote } from '../../store/personal-data.ts';
import { MarkerPopup, PopupWords } from '../../ui/MarkerPopup.tsx';
import type { VerseView } from './chapter-view.ts';
import { KeyTermPopup } from './KeyTermPopup.tsx';
import { heldByMarker, runWords } from './run-words.tsx';
import type { MarkedWords, TextPiece, TextRun } from './verse-text.ts';

interface VerseTextProps {
  view: VerseView;
  active: boolean;
  /** As it stands on today's verse. */
  note: PersonalNote | undefined;
  terms: ReadonlySet<string> | null;
  disabled: boolean;
}

/** The text of a verse: words that select it, and small markers that explain single words. */
export function VerseText(props: VerseTextProps) {
  const { view, terms, disabled } = props;
  const { verse, text } = view;
  const wordNotes = props.note?.wordNotes ?? [];
  let runCount = 0;

  function run(piece: TextRun, part: { from?: number; to?: number; endsVerse?: boolean } = {}) {
    const shown = piece.shown.slice(part.from, part.to);
    if (!shown.trim()) return shown;
    const first = runCount === 0;
    runCount += 1;
    // Plain text: as buttons, the words would be read a few at a time, each with a state. The verse is one
    // stop of the Tab key, however many markers divide it; `useVerseTaps` listens for all verses.
    const stop = first && !disabled && { tabIndex: 0, 'aria-describedby': hintId(props.active) };
    return (
      <span key={piece.start + (part.from ?? 0)} className="reading-verse-text" {...stop}>
        {runWords(piece, verse, wordNotes, part)}
      </span>
    );
  }

  function piece(piece: TextPiece): ReactNode {
    switch (piece.kind) {
      case 'run':
        return run(piece, { endsVerse: piece === text.at(-1) });
      case 'literal':
        return (
          <MarkerPopup
            key={`w${piece.start}`}
            className="alternative"
            marker={`[${piece.number}]`}
            label={`Wörtliche Wiedergabe ${piece.number} öffnen`}
            popup={alternativePopup}
          >
            <PopupWords>w. {piece.literal}</PopupWords>
          </MarkerPopup>
        );
      case 'alternative':
        return (
          <MarkerPopup
            key={`od${piece.start}`}
            className="alternative"
            marker={`[${piece.number}]`}
            label={`Übersetzungsalternative ${piece.number} zu ${piece.label}`}
            popup={alternativePopup}
          >
            <PopupWords>od. {piece.alternative}</PopupWords>
          </MarkerPopup>
        );
      case 'term':
        return terms?.has(piece.occurrenceId) ? (
          <KeyTermPopup key={piece.occurrenceId} term={piece.term} />
        ) : null;
    }
  }

  /** Only what must stay on one line is in an element of its own: Firefox can't break lines inside that. */
  function marked({ start, pieces }: MarkedWords): ReactNode {
    const [words, ...rest] = pieces;
    const isSeen = (piece: TextPiece) =>
      piece.kind === 'term' ? terms?.has(piece.occurrenceId) : piece.kind !== 'run';
    if (!rest.some(isSeen)) return pieces.map(piece);
    const held = heldByMarker(words.shown);
    return (
      <Fragment key={`m${start}`}>
        {held > 0 && run(words, { to: held })}
        <span className="marked-words">
          {run(words, { from: held })}
          {rest.map(piece)}
        </span>
      </Fragment>
    );
  }

  return text.map((entry) => (entry.kind === 'marked' ? marked(entry) : piece(entry)));
}

const alternativePopup = { className: 'alternative-popup' };

/**
 * What Enter does with a verse that has the focus. Verses refer to these sentences; with one of their own,
 * it would be read after each verse to those who let the chapter be read to them. Whoever is taken to a
 * verse also hears which one it is: the number before it isn't read then.
 */
export function VerseHints({ selected }: { selected: Verse | undefined }) {
  return (
    <>
      <span hidden id={hintId(false)}>
        Vers auswählen; Kopieren, Markieren und Notiz anzeigen
      </span>
      <span hidden id={hintId(true)}>
        {selected &&
          `${formatVerseReference(selected)}; Auswahl von Vers ${selected.number} aufheben`}
      </span>
    </>
  );
}

const hintId = (active: boolean) => (active ? 'selected-verse-hint' : 'verse-hint');
