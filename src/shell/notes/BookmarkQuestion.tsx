import {
  AlertDialog,
  AlertDialogCancel,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogTitle,
} from '../../ui/AlertDialog.tsx';
import { useLastValue } from '../../ui/use-last-value.ts';
import { useReader } from '../reader-context.ts';

/** Asks before a bookmark takes its tags with it; one without tags is set again with a tap. */
export function BookmarkQuestion() {
  const { notes } = useReader();
  const { bookmarkToRemove } = notes;
  const { reference, tags = [] } = useLastValue(bookmarkToRemove) ?? {};
  return (
    <AlertDialog
      open={bookmarkToRemove !== null}
      onOpenChange={(open) => !open && notes.setBookmarkToRemove(null)}
    >
      <AlertDialogContent>
        <AlertDialogTitle>Lesezeichen löschen?</AlertDialogTitle>
        <AlertDialogDescription>
          {`Mit dem Lesezeichen ${reference} ${tags.length > 1 ? 'gehen auch die Schlagwörter' : 'geht auch das Schlagwort'} ${tags.map((tag) => `#${tag}`).join(', ')} verloren.`}
        </AlertDialogDescription>
        <div className="dialog-actions">
          <AlertDialogCancel>Abbrechen</AlertDialogCancel>
          <button type="button" className="button button-danger" onClick={notes.removeBookmark}>
            Löschen
          </button>
        </div>
      </AlertDialogContent>
    </AlertDialog>
  );
}
