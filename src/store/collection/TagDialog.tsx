import { useState } from 'react';
import { useCloseQuestion } from '../../ui/close-question.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { LeaveQuestion } from '../../ui/LossQuestion.tsx';
import type { Bookmark } from '../personal-data.ts';
import { excessTags, parseTags } from './collection-filter.ts';
import '../store.css';

interface TagDialogProps {
  bookmark: Bookmark;
  disabled: boolean;
  error: string;
  onSave(tags: string[]): void;
  onClose(): void;
}

/** Rendered only while it is open, so that it starts with the bookmark's own tags. */
export function TagDialog({ bookmark, disabled, error, onSave, onClose }: TagDialogProps) {
  const saved = bookmark.tags?.join(', ') ?? '';
  const [input, setInput] = useState(saved);
  const [leaving, setLeaving] = useState(false);
  const isChanged = input !== saved;
  const excess = excessTags(input).join(', ');
  useCloseQuestion(isChanged);

  return (
    <Dialog
      open
      // A stray tap beside the window must not cost what was written.
      disablePointerDismissal={isChanged}
      onOpenChange={(open) => !open && (isChanged ? setLeaving(true) : onClose())}
    >
      <DialogContent className="tag-dialog">
        <DialogTitle>Schlagwörter bearbeiten</DialogTitle>
        <DialogDescription>
          Bis zu acht Begriffe, durch Kommas getrennt. Sie bleiben nur auf deinem Gerät.
        </DialogDescription>
        <form
          onSubmit={(event) => {
            event.preventDefault();
            onSave(parseTags(input));
          }}
        >
          <label>
            <span>Schlagwörter</span>
            <input
              className="field"
              maxLength={255}
              placeholder="z. B. Hoffnung, Gebet, Prüfung"
              value={input}
              onChange={(event) => setInput(event.target.value)}
            />
          </label>
          {excess && (
            <p className="dialog-problem" role="status">
              Mehr als acht Schlagwörter oder 30 Zeichen. Nicht ganz gespeichert wird: {excess}
            </p>
          )}
          {error && (
            <p className="dialog-problem" role="alert">
              {error}
            </p>
          )}
          <button type="submit" className="button button-primary" disabled={disabled}>
            Schlagwörter speichern
          </button>
        </form>
        <LeaveQuestion open={leaving} onOpenChange={setLeaving} onLose={onClose} />
      </DialogContent>
    </Dialog>
  );
}
