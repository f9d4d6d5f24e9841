import { ChevronLeft, ChevronRight } from 'lucide-react';
import { type KeyboardEvent, type ReactNode, useId, useMemo, useRef, useState } from 'react';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { splitLiteralMarkers } from '../display/literal-hints.ts';
import { splitNoteCitations } from '../lxx/citations.ts';
import { LxxCitation } from '../lxx/LxxCitation.tsx';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { stepWithin } from '../ui/gestures/touch.ts';
import { MarkerPopup, PopupWords } from '../ui/MarkerPopup.tsx';
import { StepButton } from '../ui/StepButton.tsx';
import { scrollSheetToTop } from '../ui/StudySheet.tsx';
import { GreekText } from '../ui/text/GreekText.tsx';
import type { NoteRange } from '../ui/text/note-structure.ts';
import { StructuredNoteText } from '../ui/text/StructuredNoteText.tsx';
import { EssayNotePage, MarkdownNotePage } from './note-formats.tsx';
import { notePages } from './note-pages.ts';

interface NotePageBodyProps {
  /** The verse that shows the note; what the note cites may be a passage of the verse. */
  verse: Verse;
  text: string;
  format?: StudyNote['format'];
  /** A swipe turns the pages. */
  swipe?: boolean;
}

/** A study note, page by page. Give it a key of its own for each note. */
export function NotePageBody(props: NotePageBodyProps) {
  const { verse, text, format, swipe = true } = props;
  const id = useId();
  const body = useRef<HTMLElement>(null);
  const pages = useMemo(() => notePages(text, format, wholeMarkers(text)), [text, format]);
  const [index, setIndex] = useState(0);
  const page = pages[index] ?? '';
  const several = pages.length > 1;

  function turn(step: 1 | -1) {
    setIndex(stepWithin(index, step, pages.length));
    scrollSheetToTop(body.current);
  }

  function pressKey(event: KeyboardEvent) {
    if (event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
    if (event.key !== 'ArrowRight' && event.key !== 'ArrowLeft') return;
    event.preventDefault();
    turn(event.key === 'ArrowRight' ? 1 : -1);
  }

  const turning = useSwipe(turn);
  return (
    <>
      <section
        ref={body}
        id={id}
        className="note-page-body"
        aria-label="Notiztext"
        data-study-text
        // An export has the whole note, not only the page that is turned up.
        data-study-export-note={text}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys turn its pages
        tabIndex={0}
        onKeyDown={pressKey}
        {...(several && swipe && turning)}
      >
        <PopupWords>
          {format === 'essay' ? (
            <EssayNotePage text={page} firstPage={index === 0} />
          ) : format === 'markdown' ? (
            <MarkdownNotePage text={page} />
          ) : (
            <PlainNotePage verse={verse} text={page} />
          )}
        </PopupWords>
      </section>
      {several && (
        <nav className="note-pagination" aria-label="Notizseiten">
          <StepButton
            className="note-page-button"
            aria-label="Vorige Notizseite"
            aria-controls={id}
            atEnd={index === 0}
            onClick={() => turn(-1)}
          >
            <ChevronLeft aria-hidden size={18} /> Zurück
          </StepButton>
          <output className="note-page-count" aria-live="polite" aria-atomic>
            Seite {index + 1} / {pages.length}
          </output>
          <StepButton
            className="note-page-button"
            aria-label="Nächste Notizseite"
            aria-controls={id}
            atEnd={index === pages.length - 1}
            onClick={() => turn(1)}
          >
            Weiter <ChevronRight aria-hidden size={18} />
          </StepButton>
        </nav>
      )}
    </>
  );
}

/** Literal hints are numbered anew on each page. */
function PlainNotePage({ verse, text }: { verse: Verse; text: string }) {
  const numbers = new Map(
    splitLiteralMarkers(text)
      .filter(({ kind }) => kind === 'literal')
      .map(({ start }, index) => [start, index + 1]),
  );

  function renderInline(piece: string, offset: number): ReactNode {
    return splitNoteCitations(piece, offset).map((segment) =>
      segment.kind === 'citation' ? (
        <LxxCitation key={segment.start} verse={verse} {...segment} />
      ) : (
        renderHints(segment.text, segment.start)
      ),
    );
  }

  function renderHints(piece: string, offset: number): ReactNode {
    return splitLiteralMarkers(piece, offset).map((segment) =>
      segment.kind === 'text' ? (
        <GreekText key={segment.start}>{segment.text}</GreekText>
      ) : (
        <MarkerPopup
          key={segment.start}
          className="alternative literal-note-marker"
          marker={`[${numbers.get(segment.start)}]`}
          label={`Wörtliche Wiedergabe ${numbers.get(segment.start)} öffnen`}
          popup={{ className: 'alternative-popup' }}
        >
          <PopupWords>w. {segment.literal}</PopupWords>
        </MarkerPopup>
      ),
    );
  }

  return <StructuredNoteText text={text} renderInline={renderInline} />;
}

/** Citations and literal hints, which no page may cut in two. */
function wholeMarkers(text: string): NoteRange[] {
  const citations = splitNoteCitations(text).filter(({ kind }) => kind === 'citation');
  const hints = splitLiteralMarkers(text).filter(({ kind }) => kind === 'literal');
  return [
    ...citations,
    ...hints.map(({ start }) => ({ start, end: text.indexOf(']', start) + 1 })),
  ];
}
