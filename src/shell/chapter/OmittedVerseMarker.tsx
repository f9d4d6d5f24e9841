import { bookName } from '../../core/books.ts';
import type { StudyNote, Verse } from '../../core/text-pack.ts';
import { isTextCritical, orderStudyNotes } from '../../display/notes.ts';
import type { AttachedAddition } from '../../display/reader-additions.ts';
import { noteAt } from '../../store/personal-entries.ts';
import { classes } from '../../ui/classes.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import { PopoverClose } from '../../ui/Popover.tsx';
import { StructuredNoteText } from '../../ui/text/StructuredNoteText.tsx';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { buildQ1RangeList } from '../../xref/range-list.ts';
import { formatReferenceRange } from '../../xref/ranges.ts';
import { q1StudyTab } from '../../xref/study-tab.ts';
import { useReader } from '../reader-context.ts';
import './omitted-verses.css';
import '../../ui/text/note-text.css';

const introductions = new Map([
  [
    'mat-16-3',
    'Die folgenden Zusatzworte betreffen Matthäus 16,2b–3; beide bestehenden SN1-Notizen stehen unten:',
  ],
  ['acts-8-37', 'In Laudianus (08) lautet der Zusatz; die anderen Fassungen stehen unten in SN1:'],
  [
    'acts-15-34',
    'Bezae (05) bietet mit unklarem Satzbezug etwa; die kürzere Ephraemi-Fassung steht unten in SN1:',
  ],
  [
    'acts-24-7',
    'Die unter anderem in Laudianus (08) bezeugte Langfassung erweitert 24,6b–8a, nicht den gesamten Vers 8:',
  ],
  ['acts-28-29', 'Angelicus (020) bietet den Zusatz:'],
]);

/**
 * "[*]" after the verse into which a verse position without main text is folded. It also carries the
 * position's id, so that references and searches still find it.
 */
export function OmittedVerseMarker({ addition }: { addition: AttachedAddition }) {
  const { store, place, view, notes } = useReader();
  const { verse, preceding, following } = addition;
  const number = preceding
    ? `${preceding.number}b–${verse.number}`
    : following
      ? `${verse.number}–${following.number}`
      : String(verse.number);
  const positions = following ? [verse, following] : [verse];
  const isSelected = positions.some(({ id }) => id === view.activeVerseId);
  const noted = positions.map(({ id }) => noteAt(store.state, place.pack.id, id) !== undefined);
  const sources = preceding?.studies.filter(isTextCritical) ?? [];

  return (
    <span
      id={verse.id}
      className={classes('omitted-verse-anchor', isSelected && 'omitted-verse-selected')}
    >
      {following && <span id={following.id} />}
      <MarkerPopup
        className="alternative omitted-verse-marker"
        marker={noted.includes(true) ? '[*]•' : '[*]'}
        label={`Zusatzlesart und SN1 zu Vers ${number} öffnen`}
        title={`${bookName(verse.bookId)} ${verse.chapter},${number} · Zusatzlesart`}
        study
        popup={{ className: 'omitted-verse-popup' }}
      >
        <p>{introductions.get(verse.id) ?? 'Andere Handschriften fügen hinzu:'}</p>
        <blockquote className="note-quote" data-study-text>
          {addition.addition}
        </blockquote>
        <p className="omitted-verse-hint">
          Nicht Teil des hier gewählten Haupttextes. Die Versnummer bleibt für Suche und Verweise
          erhalten.
        </p>
        {sources.map((note) => (
          <TransmissionNote
            key={note.id}
            note={note}
            title={`${note.kind} · Vers ${preceding?.number}b · Überlieferung und Einordnung`}
          />
        ))}
        {orderStudyNotes(verse.studies).map((note) => (
          <TransmissionNote
            key={note.id}
            note={note}
            title={`${note.kind} · Überlieferung und Einordnung`}
          />
        ))}
        <ReferenceLinks verse={verse} />
        {positions.map((position, index) => (
          <PopoverClose
            key={position.id}
            className="button"
            disabled={!store.ready}
            onClick={() => notes.editVerseNote(position)}
          >
            {noted[index] ? 'Eigene Notiz bearbeiten' : 'Eigene Notiz'}
            {index > 0
              ? ` · Vers ${position.number}`
              : noted[index]
                ? ''
                : ' zu dieser Versposition'}
          </PopoverClose>
        ))}
      </MarkerPopup>
    </span>
  );
}

export function TransmissionNote(props: { note: StudyNote; title: string; open?: boolean }) {
  return (
    <details className="transmission-note" open={props.open}>
      <summary>{props.title}</summary>
      <StructuredNoteText text={props.note.text} />
    </details>
  );
}

function ReferenceLinks({ verse }: { verse: Verse }) {
  const { place, crossReferences } = useReader();
  const workspace = useStudyWorkspace();
  const entries = buildQ1RangeList(verse, place.pack);
  if (entries.length === 0) return null;
  return (
    <div className="omitted-verse-links">
      {entries.map((entry) => (
        <PopoverClose
          key={entries.indexOf(entry)}
          className="button button-quiet"
          disabled={entry.targets.length === 0}
          onClick={() =>
            workspace.available
              ? workspace.open(q1StudyTab(verse, entry.range))
              : crossReferences.open({ origin: verse, ...entry })
          }
        >
          {formatReferenceRange(entry.range)}
        </PopoverClose>
      ))}
    </div>
  );
}
