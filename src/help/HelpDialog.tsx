import { useRef } from 'react';
import type { KeyTermEntry } from '../display/key-terms.ts';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../ui/Dialog.tsx';
import { AboutHelp } from './AboutHelp.tsx';
import { ControlsHelp } from './ControlsHelp.tsx';
import { SignsHelp } from './SignsHelp.tsx';
import { StudyIntroduction } from './StudyIntroduction.tsx';
import { type HelpSection, helpSections } from './sections.ts';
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
          <div key={section} className="dialog-scroll help-text">
            {section === 'about' && <AboutHelp />}
            {section === 'signs' && (
              <SignsHelp chapterTerms={props.chapterTerms} chapterTitle={props.chapterTitle} />
            )}
            {section === 'controls' && <ControlsHelp />}
          </div>
          <div className="dialog-actions">
            <DialogClose className="button button-primary">Schließen</DialogClose>
          </div>
        </DialogContent>
      </Dialog>
    </>
  );
}
