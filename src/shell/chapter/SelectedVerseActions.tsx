import { useEffect, useState } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { findVerseElement, focusVerse } from '../navigation/arrival.ts';
import { useReader } from '../reader-context.ts';
import { VerseActionBar } from '../sharing/VerseActionBar.tsx';

/** What can be done with the selected verse, as long as it is in sight. */
export function SelectedVerseActions({ verse }: { verse: Verse }) {
  const { store, show, notes, sharing } = useReader();

  const isInSight = useSight(verse.id);

  function deselect() {
    show({ activeVerseId: null });
    // The bar goes away with the keyboard's place in it.
    requestAnimationFrame(() => {
      const element = findVerseElement(verse.id);
      if (element) focusVerse(element);
    });
  }

  if (!isInSight) return null;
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

function useSight(verseId: string): boolean {
  const [isInSight, setInSight] = useState(true);
  useEffect(() => {
    const element = findVerseElement(verseId);
    if (!element) return;
    const observer = new IntersectionObserver(([entry]) => {
      // Whoever works with the keyboard keeps the place in the bar.
      const isUsed = document.querySelector('.study-verse-actions :focus-visible') !== null;
      setInSight(isUsed || entry?.isIntersecting === true);
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [verseId]);
  return isInSight;
}
