import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { createTeardown } from '../../ui/listeners.ts';

/** What a search screen finds again when the reader comes back to it. */
export interface SearchMemory<Settings> {
  /** Id and revision of the text pack that was searched. */
  packKey: string;
  query: string;
  settings: Settings;
  scrollY: number;
}

/** Kept by whoever outlives the screen. */
type SearchMemoryHolder<Settings> = RefObject<SearchMemory<Settings> | null>;

function packKeyOf({ id, revision }: TextPack): string {
  return `${id}:${revision}`;
}

/** The memory, unless the reader has moved on to another query or text. */
function matchingSearchMemory<Settings>(
  memory: SearchMemory<Settings> | null | undefined,
  packKey: string,
  query: string,
): SearchMemory<Settings> | null {
  return memory?.packKey === packKey && memory.query === query ? memory : null;
}

/**
 * A search screen's settings. With a holder they survive the screen, and so does the place in the
 * list of hits: once the hits are back, `onHitsShown` scrolls there.
 */
export function useSearchMemory<Settings extends object>(
  holder: SearchMemoryHolder<Settings> | undefined,
  pack: TextPack,
  query: string,
  defaults: Settings,
) {
  const packKey = packKeyOf(pack);
  const [remembered] = useState(() => matchingSearchMemory(holder?.current, packKey, query));
  const [settings, setSettings] = useState(remembered?.settings ?? defaults);
  /** The place to return to, until the reader scrolls or asks for something else. */
  const returnTo = useRef(remembered?.scrollY ?? null);

  useEffect(() => {
    if (!holder) return;
    const scrollY = returnTo.current ?? window.scrollY;
    holder.current = { packKey, query, settings, scrollY };
  }, [holder, packKey, query, settings]);

  useEffect(() => {
    if (!holder) return;
    const { listen, end } = createTeardown();
    listen(window, 'wheel touchstart keydown', () => {
      returnTo.current = null;
    });
    listen(window, 'scroll', () => {
      if (returnTo.current === null && holder.current) holder.current.scrollY = window.scrollY;
    });
    return end;
  }, [holder]);

  const change = useCallback((part: Partial<Settings>) => {
    returnTo.current = null;
    setSettings((current) => ({ ...current, ...part }));
  }, []);

  const onHitsShown = useCallback(() => {
    if (returnTo.current === null) return;
    window.scrollTo({ top: returnTo.current, behavior: 'instant' });
    returnTo.current = null;
  }, []);

  const isRestoring = useCallback(() => returnTo.current !== null, []);

  return { settings, change, onHitsShown, isRestoring };
}
