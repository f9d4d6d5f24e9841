import { useEffect } from 'react';
import type { Chapter, Verse } from '../../core/text-pack.ts';

/**
 * The words of a verse select it, by a tap or by Enter and the space bar. The document listens for all of
 * them: screen readers call words that listen themselves "anklickbar", at each run of them anew.
 */
export function useVerseTaps(
  { verses }: Chapter,
  toggleVerse: (verse: Verse, keyboard?: boolean) => void,
  disabled: boolean,
): void {
  useEffect(() => {
    if (disabled) return;
    const tap = ({ target }: MouseEvent) => {
      const verse = verseOfWords(target, verses);
      if (verse) toggleVerse(verse);
    };
    const press = (event: KeyboardEvent) => {
      // To those who came by mouse or finger, the space bar scrolls the page.
      const { readerInput } = document.documentElement.dataset;
      if (event.key !== 'Enter' && (event.key !== ' ' || readerInput !== 'keyboard')) return;
      const verse = verseOfWords(event.target, verses);
      if (!verse) return;
      event.preventDefault();
      toggleVerse(verse, true);
    };
    document.addEventListener('click', tap);
    document.addEventListener('keydown', press);
    return () => {
      document.removeEventListener('click', tap);
      document.removeEventListener('keydown', press);
    };
  }, [verses, toggleVerse, disabled]);
}

function verseOfWords(target: EventTarget | null, verses: readonly Verse[]): Verse | undefined {
  const words = target instanceof Element ? target.closest('.scripture .reading-verse-text') : null;
  const id = words?.closest('.verse')?.id;
  return verses.find((verse) => verse.id === id);
}
