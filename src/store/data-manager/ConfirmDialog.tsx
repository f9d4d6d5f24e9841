import { type ReactNode, type RefObject, useRef, useState } from 'react';
import {
  AlertDialog,
  AlertDialogCancel,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogTitle,
} from '../../ui/AlertDialog.tsx';
import { classes } from '../../ui/classes.ts';
import type { ReaderStore, StoreChange, StoreSnapshot } from '../reader-store.ts';
import '../store.css';

export interface ConfirmDialogProps {
  reader: ReaderStore;
  title: string;
  description: string;
  children?: ReactNode;
  /** A sentence that the reader has to tick before the change is possible. */
  agreement?: string;
  /** The button that makes the change. */
  action: string;
  actionWhileBusy?: string;
  destructive?: boolean;
  disabled?: boolean;
  change(snapshot: StoreSnapshot): StoreChange;
  /** The change is stored. */
  onDone(): void;
  /** The reader leaves everything as it is. */
  onClose(): void;
  /** Where the keyboard goes on after a change that may remove the button that asked for it. */
  focusWhenDone?: RefObject<HTMLElement | null>;
}

/**
 * Asks before stored data change. Rendered only while it is open, so each question starts unticked.
 * It stays until the change is stored: a refusal is shown here, with the question still open.
 */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { reader, title, description, children, agreement, action, destructive, onClose } = props;
  const [agreed, setAgreed] = useState(false);
  const isDone = useRef(false);

  async function confirm() {
    isDone.current = await reader.commit(props.change);
    if (isDone.current) props.onDone();
  }

  return (
    <AlertDialog open onOpenChange={(open) => !open && !reader.busy && onClose()}>
      <AlertDialogContent
        className="confirm-dialog"
        finalFocus={() => (isDone.current && props.focusWhenDone?.current) || true}
      >
        <AlertDialogTitle>{title}</AlertDialogTitle>
        {reader.error && (
          <p className="dialog-problem" role="alert">
            {reader.error}
          </p>
        )}
        <AlertDialogDescription>{description}</AlertDialogDescription>
        {children}
        {agreement && (
          <label className="store-agreement">
            <input
              type="checkbox"
              checked={agreed}
              onChange={(event) => setAgreed(event.target.checked)}
            />
            <span>{agreement}</span>
          </label>
        )}
        <div className="dialog-actions">
          <AlertDialogCancel disabled={reader.busy}>Abbrechen</AlertDialogCancel>
          <button
            type="button"
            className={classes('button', destructive ? 'button-danger' : 'button-primary')}
            disabled={reader.busy || props.disabled || (agreement !== undefined && !agreed)}
            onClick={confirm}
          >
            {(reader.busy && props.actionWhileBusy) || action}
          </button>
        </div>
      </AlertDialogContent>
    </AlertDialog>
  );
}
