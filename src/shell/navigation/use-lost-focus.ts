import { useEffect } from 'react';
import { openSurface } from '../../ui/escape-layers.ts';
import { focusHeading, focusVerse } from './arrival.ts';

/**
 * Whoever used a control that is gone, with its screen, its dialog or its entry, goes on at the verse it
 * stood at, else at the number of hits or the heading. Browsers would begin at the top of the page again.
 */
export function useLostFocus(): void {
  useEffect(() => {
    /** Used last, be it with a finger: not every browser gives a pressed button the focus. */
    let control: Element | null = null;
    let verse: Element | null = null;
    let timer: ReturnType<typeof setTimeout>;

    function remember({ target }: Event) {
      if (!(target instanceof Element)) return;
      control = target;
      if (!target.closest(openSurface)) verse = verseAround(target);
    }

    function goOn() {
      if (!isLost(control)) return;
      const element = verse?.isConnected
        ? verse.querySelector<HTMLElement>('.verse')
        : document.querySelector<HTMLElement>('.scripture .verse-active');
      if (element) focusVerse(element);
      else focusHeading();
    }

    // A surface that closes may know itself where the focus goes.
    const removals = new MutationObserver(() => {
      if (!isLost(control)) return;
      clearTimeout(timer);
      timer = setTimeout(goOn, 50);
    });
    removals.observe(document.body, { childList: true, subtree: true });
    document.addEventListener('focusin', remember);
    document.addEventListener('click', remember, { capture: true });
    return () => {
      clearTimeout(timer);
      removals.disconnect();
      document.removeEventListener('focusin', remember);
      document.removeEventListener('click', remember, { capture: true });
    };
  }, []);
}

/** The actions of a selected verse stand behind it. */
function verseAround(control: Element): Element | null {
  const actions = control.closest('.study-verse-actions');
  return actions ? actions.previousElementSibling : control.closest('.verse-unit');
}

const isLost = (control: Element | null) =>
  control?.isConnected === false && document.activeElement === document.body;
