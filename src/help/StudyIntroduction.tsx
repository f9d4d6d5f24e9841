import { type ReactNode, useRef, useState } from 'react';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../ui/Dialog.tsx';
import { InfoSign } from './InfoSign.tsx';
import { pageStorage } from './seen.ts';
import { checkStudyIntroduction } from './study-introduction.ts';
import './study-introduction.css';

interface StudyIntroductionProps {
  /** The reader stands before study material, perhaps for the first time. */
  eligible: boolean;
  /** The help lies above the text; the introduction waits until it is closed. */
  helpOpen: boolean;
  openLegend: () => void;
}

/** Explains the signs of the study view once, when the reader first meets them. */
export function StudyIntroduction({ eligible, helpOpen, openLegend }: StudyIntroductionProps) {
  const [shown, setShown] = useState<'not yet' | 'open' | 'done'>('not yet');
  const title = useRef<HTMLHeadingElement>(null);
  if (shown === 'not yet' && eligible && !helpOpen) {
    setShown(checkStudyIntroduction(pageStorage()) ? 'open' : 'done');
  }
  const close = () => setShown('done');
  return (
    <Dialog open={shown === 'open'} onOpenChange={(open) => !open && close()}>
      <DialogContent className="study-introduction" initialFocus={title}>
        <DialogTitle ref={title} tabIndex={-1}>
          Studium: die Notizen verstehen
        </DialogTitle>
        <div className="dialog-scroll study-introduction-text">
          <DialogDescription>
            Tippe auf eine Kennzeichnung, um die zugehörige Erklärung zu lesen.
          </DialogDescription>
          <Sign name="SN1" className="note-sn1">
            Textkritische Notiz: was in den Handschriften steht und warum der Text so entschieden
            ist.
          </Sign>
          <Sign name="SN2" className="note-sn2">
            Studiennotiz: Sprache, Hintergrund und Zusammenhang.
          </Sign>
          <Sign name="Q1" className="note-q1">
            Querverweis: verwandte Stellen im Neuen Testament.
          </Sign>
          <Sign name="B1" className="note-b1">
            Bilder, Karten und Schaubilder zu den genannten Versen.
          </Sign>
          <Sign name="AT · LXX">
            Stellen aus der Septuaginta, dem griechischen Alten Testament, mit deutscher
            Übersetzung, soweit vorhanden. Dabei steht, ob es ein Zitat, eine Anspielung oder eine
            Parallele ist.
          </Sign>
          <Sign name="[!]">
            Begriffshinweis: erklärt ein ausgewähltes Wort und lässt den Text, wie er ist. Er
            erscheint nur in „Studium“.
          </Sign>
          <p>
            Nummerierte Hinweise <b>[1], [2] …</b> öffnen eine andere mögliche Übersetzung („od.“)
            oder eine wörtlichere („w.“), auch beim „Lesen“. Alle Zeichen findest du jederzeit über{' '}
            <InfoSign /> im Lesebereich.
          </p>
          <Sign name="◆ Textfrage" className="major-text-marker">
            Eine besonders wichtige, umstrittene Stelle. Ihre ausführliche Besprechung öffnet sich
            in „Studium“.
          </Sign>
        </div>
        <div className="dialog-actions study-introduction-actions">
          <button type="button" className="button button-primary" onClick={close}>
            Verstanden · Weiter studieren
          </button>
          <button
            type="button"
            className="button"
            onClick={() => {
              close();
              openLegend();
            }}
          >
            Vollständige Legende öffnen
          </button>
        </div>
      </DialogContent>
    </Dialog>
  );
}

function Sign(props: { name: string; className?: string; children: ReactNode }) {
  return (
    <p>
      <b className={props.className}>{props.name}</b> {props.children}
    </p>
  );
}
