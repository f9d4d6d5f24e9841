import { type ReactNode, useRef, useState } from 'react';
import { useCloseQuestion } from '../../ui/close-question.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { LeaveQuestion } from '../../ui/LossQuestion.tsx';
import { useKeptState } from '../../ui/restart.ts';
import type { Bookmark } from '../personal-data.ts';
import { excessTags, parseTags } from './collection-filter.ts';
import '../store.css';

interface TagDialogProps {
  bookmark: Bookmark;
  disabled: boolean;
  /** Why a change was refused, with what helps. */
  problem: ReactNode;
  /** Gets the bookmark with the tags that stood here. True once the new ones are stored. */
  onSave(bookmark: Bookmark, tags: string[]): Promise<boolean>;
  onClose(): void;
}

/** Rendered only while it is open, so that it starts with the bookmark's own tags. */
export function TagDialog({ bookmark, disabled, problem, onSave, onClose }: TagDialogProps) {
  const [saved, setSaved] = useState(bookmark.tags?.join(', ') ?? '');
  const [input, setInput] = useKeptState('tags', saved);
  const [refused, setRefused] = useState(false);
  const [leaving, setLeaving] = useState(false);
  const field = useRef<HTMLInputElement>(null);
  /** The tags at first and at each save: all others in the store come from another window. */
  const seen = useRef(new Set([bookmark.tags ?? []]));
  const isChanged = input !== saved;
  const excess = excessTags(input).join(', ');
  useCloseQuestion(isChanged);

  async function save() {
    const tags = parseTags(input);
    const saving = onSave({ ...bookmark, tags: [...seen.current].flat() }, tags);
    seen.current.add(tags);
    const isStored = await saving;
    setRefused(!isStored);
    if (!isStored) {
      seen.current.delete(tags);
      return;
    }
    setSaved(input);
    // The reader may have written on since, or opened the tags of another bookmark.
    if (field.current?.value === input) onClose();
  }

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
            save();
          }}
        >
          <label>
            <span>Schlagwörter</span>
            <input
              ref={field}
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
          {refused && problem}
          <button type="submit" className="button button-primary" disabled={disabled}>
            Schlagwörter speichern
          </button>
        </form>
        <LeaveQuestion open={leaving} onOpenChange={setLeaving} onLose={onClose} />
      </DialogContent>
    </Dialog>
  );
}
