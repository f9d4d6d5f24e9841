import { type ReactNode, useRef, useState } from 'react';
import { type StudyKindRow, studyKindRows, studyKinds } from '../core/study-kinds.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../ui/Dialog.tsx';
import { InfoSign } from './InfoSign.tsx';
import { pageStorage } from './seen.ts';
import { checkStudyIntroduction } from './study-introduction.ts';
import './study-introduction.css';

/** A text question is more than the others and comes last. */
const markers = studyKindRows.filter(([kind]) => kind !== 'Textfrage');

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
          {markers.map(([kind, row]) => (
            <KindSign key={kind} {...row} />
          ))}
          <Sign name="[!]">
            Begriffshinweis: erklärt ein ausgewähltes Wort und lässt den Text, wie er ist. Er
            erscheint nur in „Studium“.
          </Sign>
          <p>
            Nummerierte Hinweise <b>[1], [2] …</b> öffnen eine andere mögliche Übersetzung („od.“)
            oder eine wörtlichere („w.“), auch beim „Lesen“. Alle Zeichen findest du jederzeit über{' '}
            <InfoSign /> im Lesebereich.
          </p>
          <KindSign {...studyKinds.Textfrage} />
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

function KindSign({ introduction, className }: StudyKindRow) {
  return (
    introduction && (
      <Sign name={introduction[0]} className={className}>
        {introduction[1]}
      </Sign>
    )
  );
}

function Sign(props: { name: string; className?: string; children: ReactNode }) {
  return (
    <p>
      <b className={props.className}>{props.name}</b> {props.children}
    </p>
  );
}
