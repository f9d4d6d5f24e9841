import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { findVerseElement, focusVerse } from '../navigation/arrival.ts';
import { useReader } from '../reader-context.ts';
import { VerseActionBar } from '../sharing/VerseActionBar.tsx';

/** What can be done with the selected verse. */
export function SelectedVerseActions({ verse }: { verse: Verse }) {
  const { store, show, notes, sharing } = useReader();

  function deselect() {
    show({ activeVerseId: null });
    // The bar goes away with the keyboard's place in it.
    requestAnimationFrame(() => {
      const element = findVerseElement(verse.id);
      if (element) focusVerse(element);
    });
  }

  return (
    <VerseActionBar
      reference={formatVerseReference(verse)}
      disabled={!store.ready}
      onNote={() => notes.editVerseNote(verse)}
      onCopy={() => sharing.copyVerse(verse)}
      onShare={() => sharing.shareVerse(verse)}
      onClose={deselect}
    />
  );
}
