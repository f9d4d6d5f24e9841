import { useRef } from 'react';
import type { KeyTermEntry } from '../display/key-terms.ts';
import { LxxLegendDialog } from '../lxx/LxxLegendDialog.tsx';
import { neutralizeWording } from '../review/wording.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../ui/Dialog.tsx';
import { ControlsHelp } from './ControlsHelp.tsx';
import { StudyIntroduction } from './StudyIntroduction.tsx';
import { type HelpSection, helpSections } from './sections.ts';
import {
  hintsLegend,
  type LegendSection,
  lxxLegend,
  notesLegend,
  signsLegend,
  termsLegend,
} from './signs-legend.ts';
import './help-dialog.css';

interface HelpDialogProps {
  section: HelpSection;
  onSectionChange: (section: HelpSection) => void;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** The introduction to the signs of "Studium" may be offered now. */
  introEligible: boolean;
  /** Word help of the chapter being read. */
  chapterTerms: readonly KeyTermEntry[];
  chapterTitle: string;
}

export function HelpDialog(props: HelpDialogProps) {
  const { section, onSectionChange, open, onOpenChange } = props;
  const title = useRef<HTMLHeadingElement>(null);
  const shown = helpSections.find(({ key }) => key === section);
  return (
    <>
      <StudyIntroduction
        eligible={props.introEligible}
        helpOpen={open}
        openLegend={() => {
          onSectionChange('signs');
          onOpenChange(true);
        }}
      />
      <Dialog open={open} onOpenChange={onOpenChange}>
        <DialogContent className="help-dialog" initialFocus={title}>
          <DialogTitle ref={title} tabIndex={-1}>
            {shown?.title}
          </DialogTitle>
          <DialogDescription>{shown?.description}</DialogDescription>
          {/* biome-ignore lint/a11y/useSemanticElements: a group of buttons, not of form fields */}
          <div className="help-switch" role="group" aria-label="Hilfebereich wählen">
            {helpSections.map(({ key, title }) => (
              <button
                key={key}
                type="button"
                className="button"
                aria-pressed={key === section}
                onClick={() => onSectionChange(key)}
              >
                {title}
              </button>
            ))}
          </div>
          {/* A new area for each section, so that each starts at its top. */}
          <div key={section} className="help-scroll">
            {section === 'about' && <AboutHelp />}
            {section === 'signs' && <SignsHelp {...props} />}
            {section === 'controls' && <ControlsHelp />}
          </div>
          <button
            type="button"
            className="button button-primary"
            onClick={() => onOpenChange(false)}
          >
            Schließen
          </button>
        </DialogContent>
      </Dialog>
    </>
  );
}

function AboutHelp() {
  const terms = signsLegend.find(({ title }) => title === termsLegend);
  return (
    <>
      <p>
        Brevanto NT ist eine deutsche Ausgabe des Neuen Testaments, deren Übersetzung du bis zum
        griechischen Wort nachvollziehen kannst.
      </p>
      <ul>
        <li>Die Wortwahl richtet sich nach dem griechischen Text und seinem Zusammenhang.</li>
        <li>
          Zu den Versen gibt es Erklärungen zu Handschriften und Sprache, Querverweise, Bilder und
          Karten.
        </li>
        <li>
          Bezüge zum Alten Testament stehen mit dem griechischen Text der Septuaginta und einer
          deutschen Übersetzung, soweit vorhanden.
        </li>
      </ul>
      <p>
        Jedes wichtige Wort wird am griechischen Text und am Zusammenhang abgewogen. Die folgenden
        Beispiele zeigen, was das bedeutet.
      </p>
      {terms && <Legend legend={terms} open />}
    </>
  );
}

function SignsHelp({ chapterTerms, chapterTitle }: HelpDialogProps) {
  return (
    <>
      <p>
        <b>Lesen:</b> Hier steht der Bibeltext im Mittelpunkt. Die nummerierten Hinweise „od.“ und
        „w.“ kannst du trotzdem öffnen.
      </p>
      <p>
        <b>Studium:</b> Zusätzlich erscheinen SN1, SN2, Q1, B1, die Bezüge zu AT und LXX, „◆
        Textfrage“ und die roten Begriffshinweise [!]. In „Lesen“ sind sie ausgeblendet.
      </p>
      {signsLegend
        .filter(({ title }) => title !== termsLegend)
        .map((legend) => (
          <Legend key={legend.title} legend={legend} open={legend.title === notesLegend}>
            {legend.title === hintsLegend && chapterTerms.length > 0 && (
              <ChapterTerms terms={chapterTerms} chapterTitle={chapterTitle} />
            )}
            {legend.title === lxxLegend && <LxxLegendDialog />}
          </Legend>
        ))}
    </>
  );
}

/** There is no interlinear reader yet, so of this section only the reader's own entries are shown. */
const ownEntries: LegendSection = {
  title: 'Eigene Einträge',
  entries: [
    [
      'Markierung / persönliche Notiz',
      'Deine Einträge bleiben von den Studiennotizen der Ausgabe getrennt. Ein Tipp auf den Text wählt einen Vers aus; über die Versnummer kannst du ihn markieren, kopieren, teilen und eine Notiz dazu schreiben.',
    ],
  ],
};

const markerStyles: readonly (readonly [start: string, className: string])[] = [
  ['SN1', 'note-sn1'],
  ['SN2', 'note-sn2'],
  ['Q1', 'note-q1'],
  ['B1', 'note-b1'],
  ['◆', 'major-text-marker'],
];

function Legend(props: { legend: LegendSection; open?: boolean; children?: React.ReactNode }) {
  const isOwn = props.legend.title === 'Interlinear & eigene Einträge';
  const { title, entries } = isOwn ? ownEntries : props.legend;
  return (
    <details className="help-legend" open={props.open}>
      <summary>{title}</summary>
      <dl>
        {entries.map(([label, explanation]) => (
          <div key={label}>
            <dt className={markerStyles.find(([start]) => label.startsWith(start))?.[1]}>
              {label}
            </dt>
            <dd>{explanation}</dd>
          </div>
        ))}
      </dl>
      {props.children}
    </details>
  );
}

function ChapterTerms(props: { terms: readonly KeyTermEntry[]; chapterTitle: string }) {
  return (
    <details className="help-legend">
      <summary>Begriffshinweise · {props.chapterTitle}</summary>
      <p>
        Hier findest du jede Erklärung dieses Kapitels. Das rote [!] erscheint nur in „Studium“ und
        steht in jedem Buch nur dort, wo eine Erklärung zum ersten Mal vorkommt.
      </p>
      <dl>
        {props.terms.map(({ id, term, labels, verseNumbers }) => (
          <div key={id}>
            <dt>
              {labels.join(' / ')} <small>· Vers {verseNumbers.join(', ')}</small>
            </dt>
            <dd>
              {(term.lemma || term.greek) && (
                <>
                  <span lang="grc">{term.lemma || term.greek}</span> ·{' '}
                </>
              )}
              {neutralizeWording(term.explanation)}
            </dd>
          </div>
        ))}
      </dl>
    </details>
  );
}
