import type { KeyboardEvent, ReactNode } from 'react';
import type { PersonalNote } from '../../store/personal-data.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import type { VerseView } from './chapter-view.ts';
import { KeyTermPopup } from './KeyTermPopup.tsx';
import { runWords } from './run-words.tsx';
import type { VerseHandlers } from './verse-handlers.ts';
import type { TextPiece, TextRun } from './verse-text.ts';

interface VerseTextProps {
  view: VerseView;
  active: boolean;
  note: PersonalNote | undefined;
  terms: ReadonlySet<string> | null;
  disabled: boolean;
  handlers: VerseHandlers;
}

/** The text of a verse: words that select it, and small markers that explain single words. */
export function VerseText(props: VerseTextProps) {
  const { view, terms, disabled, handlers } = props;
  const { verse, text, source } = view;
  const wordNotes = (props.note?.quote === source && props.note.wordNotes) || [];
  const action = props.active
    ? `Auswahl von Vers ${verse.number} aufheben`
    : `Vers ${verse.number} auswählen; Kopieren, Markieren und Notiz anzeigen`;
  let runCount = 0;

  function run(piece: TextRun, inMarked: boolean) {
    const end = inMarked ? 'marker' : piece === text.at(-1) ? 'end of verse' : null;
    if (!piece.shown.trim()) return piece.shown;
    const first = runCount === 0;
    runCount += 1;
    return (
      // A button would leave the words out of copied text and would not break over lines.
      // biome-ignore lint/a11y/useSemanticElements: see above
      <span
        key={piece.start}
        className="reading-verse-text"
        role="button"
        // One stop for the whole verse, however many markers divide its text.
        tabIndex={disabled ? undefined : first ? 0 : -1}
        aria-disabled={disabled || undefined}
        aria-pressed={props.active}
        // A description, not a name: who listens to the page has to hear the verse.
        aria-description={first ? action : undefined}
        onClick={disabled ? undefined : () => handlers.toggleVerse(verse)}
        onKeyDown={disabled ? undefined : (event) => pressKey(event)}
      >
        {runWords(piece, verse, wordNotes, end)}
      </span>
    );
  }

  function pressKey(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    handlers.toggleVerse(verse, true);
  }

  function piece(piece: TextPiece, inMarked = false): ReactNode {
    switch (piece.kind) {
      case 'run':
        return run(piece, inMarked);
      case 'literal':
        return (
          <MarkerPopup
            key={`w${piece.start}`}
            className="alternative"
            marker={`[${piece.number}]`}
            label={`Wörtliche Wiedergabe ${piece.number} öffnen`}
            popup={alternativePopup}
          >
            w. {piece.literal}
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
            od. {piece.alternative}
          </MarkerPopup>
        );
      case 'term':
        return terms?.has(piece.occurrenceId) ? (
          <KeyTermPopup key={piece.occurrenceId} term={piece.term} />
        ) : null;
    }
  }

  return text.map((entry) =>
    entry.kind === 'marked' ? (
      <span key={`m${entry.start}`} className="marked-words">
        {entry.pieces.map((inner) => piece(inner, true))}
      </span>
    ) : (
      piece(entry)
    ),
  );
}

const alternativePopup = { className: 'alternative-popup' };
