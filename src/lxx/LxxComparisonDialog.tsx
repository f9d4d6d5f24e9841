import { X } from 'lucide-react';
import { useState } from 'react';
import { classes } from '../ui/classes.ts';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../ui/Dialog.tsx';
import { useStudyDockRect } from '../ui/dock/study-dock.tsx';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { useTextZoom } from '../ui/gestures/text-zoom.tsx';
import { useLastValue } from '../ui/use-last-value.ts';
import { type LxxEntry, passageOf } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { LxxEntryNavigation } from './LxxEntryNavigation.tsx';
import { LxxPassage } from './LxxPassage.tsx';
import { lxxComparisonTitle } from './lxx-references.ts';
import './lxx-comparison.css';

interface LxxComparisonDialogProps {
  /** The passages of a verse; swipes and arrows lead through them. */
  entries: readonly LxxEntry[];
  /** The one shown; null while the dialog is closed. */
  index: number | null;
  onIndexChange: (index: number | null) => void;
  /** What has the focus when the dialog is gone. */
  finalFocus: () => HTMLElement | null;
}

/** The Septuagint passages of a verse in Greek and German. A closed one costs nothing. */
export function LxxComparisonDialog(props: LxxComparisonDialogProps) {
  const open = props.index !== null;
  const [present, setPresent] = useState(open);
  if (open && !present) setPresent(true);
  const index = useLastValue(props.index);
  if (!present || index === null) return null;
  return (
    <Dialog
      studyDock
      open={open}
      onOpenChange={(next) => !next && props.onIndexChange(null)}
      onOpenChangeComplete={setPresent}
    >
      <Comparison {...props} index={index} />
    </Dialog>
  );
}

function Comparison(props: LxxComparisonDialogProps & { index: number }) {
  const { entries, index, onIndexChange, finalFocus } = props;
  const entry = entries[index];
  const dock = useStudyDockRect();
  const zoom = useTextZoom('LXX', { touchCompact: true });
  const swipe = useSwipe(
    (step) => entries[index + step] && onIndexChange(index + step),
    entries.length < 2,
  );

  if (!entry) return null;
  const sideBySide = passageOf(entry)?.sideBySide;
  return (
    <DialogContent
      {...swipe}
      resizableStudy
      showCloseButton={false}
      finalFocus={finalFocus}
      className={classes(
        'lxx-dialog lxx-study-dialog comparison-text-zoom',
        sideBySide && 'lxx-comparison-dialog',
      )}
      overlayClassName="lxx-comparison-backdrop"
      style={zoom.style}
      data-study-kind="LXX"
      data-study-text
      // The arrows stay in their place, however long the next passage is.
      data-study-initial-size={dock || entries.length > 1 ? 'full' : undefined}
    >
      <header className="lxx-dialog-heading">
        <DialogTitle>{lxxComparisonTitle(entry.reference)}</DialogTitle>
        {zoom.controls}
        <DialogClose className="icon-button" aria-label="Schließen">
          <X aria-hidden size={20} />
        </DialogClose>
        {entries.length < 2 && (
          <p className="lxx-window-reference">
            <LxxBookTitle reference={entry.reference} />
          </p>
        )}
        <LxxEntryNavigation entries={entries} index={index} onSelect={onIndexChange} />
      </header>
      <DialogDescription className="sr-only">
        LXX-Auszug und gegebenenfalls Anmerkung zur{' '}
        {entries.length > 1 ? 'ausgewählten Stelle' : 'Verbindung mit dem NT-Vers'}.
      </DialogDescription>
      <LxxPassage entry={entry} />
    </DialogContent>
  );
}
