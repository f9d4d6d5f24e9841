import { formatVerseReference } from '../core/references.ts';
import type { Chapter, StudyNote, TextPack, Verse } from '../core/text-pack.ts';
import { type LongerEndingPassage, longerMarkEnding } from '../display/reader-additions.ts';
import { TextLink } from '../ui/TextLink.tsx';
import { StructuredNoteText } from '../ui/text/StructuredNoteText.tsx';
import { comparedAddition, referenceCaption } from './captions.ts';
import { LxxReferenceInfo } from './LxxReferenceInfo.tsx';
import type { Q1Comparison } from './range-list.ts';
import { chapterOf, textualNotesForVerse } from './textual-notes.ts';
import { splitVerseCitations } from './verse-citations.ts';
import './target-verses.css';

interface Q1TargetVersesProps {
  comparison: Q1Comparison;
  pack: TextPack;
  /** Makes each verse a link into its chapter. */
  onOpen?: (verse: Verse) => void;
}

/** The verses of a passage, each with what is known about its tradition. */
export function Q1TargetVerses(props: Q1TargetVersesProps) {
  const { comparison, pack, onOpen } = props;
  const { origin, range, targets } = comparison;
  const caption = referenceCaption(origin, range, pack);
  const longerEnding = longerEndingIn(targets, pack.chapters);
  return (
    <>
      {longerEnding && <LongerEndingNotice passage={longerEnding} />}
      {targets.map((verse) => {
        const addition = comparedAddition(caption, verse);
        return [
          <TargetVerse key={verse.id} verse={verse} onOpen={onOpen} />,
          <VerseTextualNote
            key={`${verse.id} note`}
            verse={verse}
            notes={addition ? [addition] : textualNotesForVerse(verse, pack.chapters)}
            status={
              addition
                ? 'Der Haupttext von Lukas 23,34 bleibt unverändert. Dieser Vergleich bezieht sich auf das Vergebungsgebet in der Zusatzlesart; die vorhandene SN1 gibt den Wortlaut wieder und erläutert die unsichere Textentscheidung.'
                : 'Diese Versposition enthält keinen regulären Haupttext. Die vorhandene SN1 erklärt die Überlieferung und gegebenenfalls eine Zusatzlesart.'
            }
          />,
        ];
      })}
      {longerEnding && (
        <span
          className="q1-passage-end"
          role="img"
          aria-label="Ende des Vergleichs mit dem länger überlieferten Schluss"
        >
          [*]
        </span>
      )}
    </>
  );
}

function TargetVerse({ verse, onOpen }: { verse: Verse; onOpen?: (verse: Verse) => void }) {
  const { text, references } = splitVerseCitations(verse);
  const words = (
    <>
      <b>{verse.number}</b> {text}
    </>
  );
  return (
    <>
      <p className="q1-target-verse" data-study-piece>
        {onOpen ? (
          <TextLink
            className="q1-preview-verse-link"
            title={`${formatVerseReference(verse)} im Kapitel öffnen`}
            onOpen={() => onOpen(verse)}
          >
            {words}
          </TextLink>
        ) : (
          words
        )}
      </p>
      <LxxReferenceInfo references={references} verseNumber={verse.number} />
    </>
  );
}

function VerseTextualNote(props: { verse: Verse; notes: readonly StudyNote[]; status: string }) {
  const { verse, notes, status } = props;
  if (notes.length === 0) return null;
  return (
    <details className="q1-textual-note">
      <summary>[*] Textüberlieferung zu Vers {verse.number}</summary>
      <p className="q1-textual-status">{status}</p>
      {notes.map((note) => (
        <section key={note.id} aria-label={`SN1 zu Vers ${verse.number}`}>
          <StructuredNoteText text={note.text} />
        </section>
      ))}
    </details>
  );
}

function LongerEndingNotice({ passage }: { passage: LongerEndingPassage }) {
  return (
    <details className="q1-textual-note q1-passage-notice">
      <summary>
        [*] {passage.title} · {passage.reference}
      </summary>
      <p>
        Dieser Vergleich enthält Text aus dem länger überlieferten Markusschluss. Seine gesonderte
        Überlieferung wird auch im Haupttext gekennzeichnet.
      </p>
      <section aria-label="SN1 zum länger überlieferten Markusschluss">
        <StructuredNoteText text={passage.note.text} />
      </section>
    </details>
  );
}

function longerEndingIn(targets: readonly Verse[], chapters: readonly Chapter[]) {
  const verse = targets.find(({ bookId, chapter, number }) => {
    return bookId === 'mrk' && chapter === 16 && number >= 9 && number <= 20;
  });
  const chapter = verse && chapterOf(verse, chapters);
  return chapter ? longerMarkEnding(chapter) : null;
}
