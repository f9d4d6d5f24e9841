import { useState } from 'react';
import { formatVerseReference } from '../core/references.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { isTextQuestion } from '../display/notes.ts';
import { displayVerseText } from '../display/reading-text.ts';
import { comparisonRow } from '../review/edition-rows.ts';
import { laterView } from '../ui/later-view.tsx';
import { collationAddress, openCollationPage } from './collation.ts';
import { NotePageBody } from './NotePageBody.tsx';
import { splitTextQuestion } from './summaries.ts';
import './study-note.css';
import '../ui/text/note-text.css';

const NoteLibraryLink = laterView(() => import('../library/NoteLibraryLink.tsx'));

interface StudyNoteViewProps {
  /** The verse that shows the note. */
  verse: Verse;
  note: StudyNote;
  /** The notes belong to the demo text and only show how notes work. */
  demo: boolean;
  /** A swipe turns the note's pages; otherwise it is left to the surface around the note. */
  swipe?: boolean;
}

/** The text of a note, and the ways to check what it says. Give it a key of its own for each note. */
export function StudyNoteView({ verse, note, demo, swipe }: StudyNoteViewProps) {
  const { text, format, sources = [] } = note;
  const address = note.kind === 'SN1' && !demo ? collationAddress(verse) : null;
  const compared = comparisonRow(verse);
  return (
    <div className={note.typography === 'plain' ? 'plain-note-typography' : undefined}>
      <NotePageBody
        text={isTextQuestion(note) ? splitTextQuestion(text).discussion : text}
        {...{ verse, format, swipe }}
      />
      {sources.length > 0 && (
        <details className="note-sources">
          <summary>
            Quellen zum Nachprüfen<span data-export-omit> · Internet erforderlich</span>
          </summary>
          {sources.map(({ label, url }) => (
            <a key={url} href={url} target="_blank" rel="noopener noreferrer">
              {label}
              <span data-export-omit> ↗</span>
            </a>
          ))}
        </details>
      )}
      {compared && text.includes(compared.name) && <NoteLibraryLink marker={compared.marker} />}
      {address && <CollationLink verse={verse} address={address} />}
    </div>
  );
}

/** What the question is called, and the words that it is about. */
export function TextQuestionContext(props: {
  verse: Verse;
  note: StudyNote;
  showReference: boolean;
}) {
  const { verse, note, showReference } = props;
  const reference = formatVerseReference(verse);
  const wording = displayVerseText(verse);
  const { title } = splitTextQuestion(note.text);
  return (
    <div className="text-question-context" data-study-text>
      {title && <strong>{title}</strong>}
      {showReference && <p className="note-reference">{reference}</p>}
      {/\p{L}/u.test(wording) && (
        <blockquote className="note-quote" aria-label={`Besprochener Wortlaut: ${reference}`}>
          {wording}
        </blockquote>
      )}
    </div>
  );
}

function CollationLink({ verse, address }: { verse: Verse; address: string }) {
  const [failed, setFailed] = useState(false);

  function open() {
    setFailed(false);
    openCollationPage(address).catch(() => setFailed(true));
  }

  return (
    <div className="cntr-link" data-export-omit>
      <button type="button" className="button button-quiet" onClick={open}>
        Diesen Vers bei CNTR ansehen ↗
      </button>
      <small>
        Kapitel {verse.chapter}, Vers {verse.number} · externe Website · Internet erforderlich
      </small>
      {failed && (
        <p role="alert">CNTR konnte nicht geöffnet werden. Bitte Internet und Browser prüfen.</p>
      )}
    </div>
  );
}
