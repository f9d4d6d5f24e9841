import { useLayoutEffect, useRef, useState } from 'react';
import { parseVerseAddress } from '../../core/references.ts';
import { keptValue } from '../../ui/restart.ts';
import type { Reader } from '../use-reader-app.ts';

/**
 * Back to the line last read, and once all is loaded to the one that the address names, such as
 * `?verse=luk.3.16`. After a restart by the app itself, the page is as it was. An address counts once: then
 * it leaves the address bar, because phones load a page anew long after the reader has read on.
 */
export function useFirstPlace({ store, place, navigation }: Reader): void {
  const shownVerse = useRef<string>(undefined);
  const [restarted] = useState(() => keptValue('page') !== null && !linkedVerse());
  const done = useRef(false);
  useLayoutEffect(() => {
    if (done.current) return;
    if (restarted) {
      done.current = true;
      return navigation.returnToPage();
    }
    const verseId = place.position?.verseId;
    if (verseId && verseId !== shownVerse.current) {
      shownVerse.current = verseId;
      navigation.returnToLine(verseId);
    }
    if (!store.ready) return;
    done.current = true;
    const link = linkedVerse();
    if (link) navigation.openDeepLink(link).then((opened) => opened && forgetLink());
  });
}

const parameter = 'verse';

export const linkedVerse = () =>
  parseVerseAddress(new URLSearchParams(location.search).get(parameter));

function forgetLink(): void {
  const address = new URL(location.href);
  address.searchParams.delete(parameter);
  history.replaceState(history.state, '', address);
}
