import { type ReactNode, useState } from 'react';
import {
  AlertDialog,
  AlertDialogCancel,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogTitle,
} from './AlertDialog.tsx';

interface LossQuestionProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  title: string;
  /** What would be lost. */
  children: ReactNode;
  /** The way out; by default "Abbrechen". */
  keep?: string;
  /** Names what `onLose` does. */
  lose: string;
  /** Until it is done, the question stays. It can be left then, but there is no way back any more. */
  onLose: () => void | Promise<void>;
  /** Whether the keyboard goes back to the control that asked. */
  finalFocus?: boolean;
}

/** Asks before something that the reader wrote goes. */
export function LossQuestion(props: LossQuestionProps) {
  const { open, onOpenChange, title, children, keep = 'Abbrechen', lose, onLose } = props;
  const [busy, setBusy] = useState(false);

  async function answer() {
    setBusy(true);
    await onLose();
    setBusy(false);
  }

  return (
    <AlertDialog open={open} onOpenChange={onOpenChange}>
      <AlertDialogContent finalFocus={props.finalFocus}>
        <AlertDialogTitle>{title}</AlertDialogTitle>
        <AlertDialogDescription>{children}</AlertDialogDescription>
        <div className="dialog-actions">
          <AlertDialogCancel>{busy ? 'Schließen' : keep}</AlertDialogCancel>
          <button
            type="button"
            className="button button-danger"
            // A disabled one would lose the focus to the page behind.
            aria-disabled={busy}
            onClick={busy ? undefined : answer}
          >
            {busy ? 'Wird gelöscht …' : lose}
          </button>
        </div>
      </AlertDialogContent>
    </AlertDialog>
  );
}

type LeaveQuestionProps = Pick<LossQuestionProps, 'open' | 'onOpenChange' | 'onLose'>;

/** Asks before a window closes on words that aren't saved. */
export function LeaveQuestion(props: LeaveQuestionProps) {
  return (
    <LossQuestion
      {...props}
      title="Ohne Speichern schließen?"
      keep="Weiterschreiben"
      lose="Verwerfen"
    >
      Was du gerade geschrieben hast, geht verloren.
    </LossQuestion>
  );
}
