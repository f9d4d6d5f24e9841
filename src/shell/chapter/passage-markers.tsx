import { useId, useState } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { JohnPericopeSection, LongerEndingPassage } from '../../display/reader-additions.ts';
import { classes } from '../../ui/classes.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import { PopoverClose } from '../../ui/Popover.tsx';
import { useReader } from '../reader-context.ts';
import { TransmissionNote } from './OmittedVerseMarker.tsx';

/** "[*]" at both ends of a passage that stays readable although the earliest manuscripts lack it. */
export function TransmittedPassageMarker(props: {
  passage: LongerEndingPassage;
  boundary: 'start' | 'end';
}) {
  const { passage, boundary } = props;
  const word = boundary === 'start' ? 'Beginn' : 'Ende';
  return (
    <MarkerPopup
      className={`alternative transmitted-passage-marker transmitted-passage-${boundary}`}
      marker="[*]"
      label={`${word} des länger überlieferten Schlusses ${passage.reference}: Überlieferung öffnen`}
      title={`${passage.reference} · ${passage.title}`}
      popup={{ className: 'omitted-verse-popup transmitted-passage-popup' }}
    >
      <p>
        {word} des gekennzeichneten Abschnitts. Die beiden [*]-Zeichen begrenzen den gesamten
        weiterhin lesbaren Textblock; sie gehören nicht zum Bibelwortlaut.
      </p>
      <p>
        Der Abschnitt wird hier wegen seiner Überlieferungsgeschichte gesondert gekennzeichnet,
        nicht als sicher ursprünglicher Markuswortlaut ausgewiesen.
      </p>
      <TransmissionNote
        note={passage.note}
        title="SN1 · Überlieferung und Einordnung zu Markus 16,8"
        open
      />
    </MarkerPopup>
  );
}

/** Stands for the twelve empty positions of John 7:53–8:11. */
export function JohnPericopeMarker({ section }: { section: JohnPericopeSection }) {
  const { store, view, notes } = useReader();
  const [chosenId, setChosenId] = useState(section.verses[0]?.id);
  const fieldId = useId();
  const chosen = section.verses.find(({ id }) => id === chosenId);
  return (
    <div
      className={classes(
        'john-omitted-section',
        section.localVerses.some(({ id }) => id === view.activeVerseId) && 'omitted-verse-selected',
      )}
    >
      {section.localVerses.map(({ id }) => (
        <span key={id} id={id} className="omitted-verse-anchor" />
      ))}
      <MarkerPopup
        className="button button-quiet omitted-verse-marker"
        marker="[*] Joh 7,53–8,11 · Zusatzüberlieferung"
        label="Zusatzüberlieferung Johannes 7,53–8,11 und SN1 öffnen"
        title="Johannes 7,53–8,11 · Zusatzüberlieferung"
        popup={{ className: 'omitted-verse-popup john-omitted-section-popup' }}
      >
        <p>
          Die gewählte Hauptfassung schließt Joh 8,12 an Joh 7,52 an. Die vorhandene SN1 erläutert
          die Handschriftenlage und enthält die vollständige abweichende Überlieferung. Die
          Erzählung ist damit zum Prüfen zugänglich, ohne zwölf leere Verszeilen im Lesetext.
        </p>
        {section.notes.map((note) => {
          const isWhole = note.id.endsWith('-2');
          return (
            <TransmissionNote
              key={note.id}
              note={note}
              title={`SN1 · ${isWhole ? 'Vollständige Überlieferung und Einordnung' : 'Übergang und Textzeugen'}`}
              open={note.id === 'john-7-53-sn1-2'}
            />
          );
        })}
        <label htmlFor={fieldId}>Eigene Notiz zur Versposition</label>
        <select
          id={fieldId}
          className="field"
          value={chosenId}
          onChange={(event) => setChosenId(event.target.value)}
        >
          {section.verses.map((verse) => (
            <option key={verse.id} value={verse.id}>
              {formatVerseReference(verse)}
            </option>
          ))}
        </select>
        <PopoverClose
          className="button"
          disabled={!store.ready}
          onClick={() => chosen && notes.editVerseNote(chosen)}
        >
          Notiz öffnen / bearbeiten
        </PopoverClose>
      </MarkerPopup>
    </div>
  );
}
