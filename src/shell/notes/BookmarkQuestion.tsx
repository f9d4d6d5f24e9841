import { LossQuestion } from '../../ui/LossQuestion.tsx';
import { useLastValue } from '../../ui/use-last-value.ts';
import { useReader } from '../reader-context.ts';

/** Asks before a bookmark takes its tags with it; one without tags is set again with a tap. */
export function BookmarkQuestion() {
  const { notes } = useReader();
  const { bookmarkToRemove } = notes;
  const { reference, tags = [] } = useLastValue(bookmarkToRemove) ?? {};
  return (
    <LossQuestion
      open={bookmarkToRemove !== null}
      onOpenChange={(open) => !open && notes.setBookmarkToRemove(null)}
      title="Lesezeichen löschen?"
      lose="Löschen"
      onLose={notes.removeBookmark}
    >
      {`Mit dem Lesezeichen ${reference} ${tags.length > 1 ? 'gehen auch die Schlagwörter' : 'geht auch das Schlagwort'} ${tags.map((tag) => `#${tag}`).join(', ')} verloren.`}
    </LossQuestion>
  );
}
