import { ArrowRight } from 'lucide-react';
import { formatChapterReference } from '../../core/references.ts';
import { useReader } from '../reader-context.ts';

/** Whoever has read to the end goes on without looking for a button. */
export function ChapterEnd() {
  const { store, place, navigation } = useReader();
  const next = place.pack.chapters[place.index + 1];
  if (!next) return null;
  return (
    <button
      type="button"
      className="chapter-end"
      disabled={!store.ready}
      onClick={() => navigation.turnTo(place.index + 1, { focus: true })}
    >
      <small>Weiterlesen</small>
      <span>
        {formatChapterReference(next)} <ArrowRight aria-hidden size={20} />
      </span>
    </button>
  );
}
