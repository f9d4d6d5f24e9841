import { type KeyboardEvent, type RefObject, useRef } from 'react';
import { hasSelectedText } from '../../ui/gestures/touch.ts';

interface HitList {
  container: RefObject<HTMLElement | null>;
  /** Changes with every other search. */
  resultKey: string;
  pending: boolean;
  /** How many hits there are, shown or not. */
  count: number;
  /** Shows at least this many hits. */
  showHits: (count: number) => void;
}

const hitLinks = '.search-reference-link, .search-passage-verse[role="link"]';
const fields = 'input, textarea, select, [contenteditable="true"]';

/** Lets the arrow keys go from hit to hit, also to hits that aren't shown yet. */
export function useHitNavigation({ container, resultKey, pending, count, showHits }: HitList) {
  /** The hit that gets the focus as soon as it is there. */
  const awaited = useRef<{ resultKey: string; place: number } | null>(null);

  /** Of a passage the verses are the hits, not its heading. */
  function links(): HTMLElement[] {
    const found = [...(container.current?.querySelectorAll<HTMLElement>(hitLinks) ?? [])];
    const verses = found.filter((link) => link.getAttribute('role') === 'link');
    return verses.length > 0 ? verses : found;
  }

  function focusHit(place: number) {
    const link = links()[place];
    if (link) {
      link.focus({ preventScroll: true });
      link.scrollIntoView({ block: 'nearest', behavior: 'instant' });
    }
    awaited.current = link ? null : { resultKey, place };
    return link !== undefined;
  }

  /** To be called whenever hits have been drawn. */
  function focusAwaitedHit() {
    if (!awaited.current || pending) return;
    if (awaited.current.resultKey === resultKey) focusHit(awaited.current.place);
    else awaited.current = null;
  }

  function moveBetweenHits(event: KeyboardEvent<HTMLElement>) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    const modified = event.ctrlKey || event.metaKey || event.altKey || event.shiftKey;
    if (!step || modified || pending || event.defaultPrevented || event.nativeEvent.isComposing) {
      return;
    }
    if (!(event.target instanceof Element) || event.target.closest(fields)) return;
    if (hasSelectedText()) return;
    const place = placeOf(event.target, links());
    if (place < 0) return;
    event.preventDefault();
    if (awaited.current) return;
    const next = Math.max(0, Math.min(place + step, count - 1));
    if (!focusHit(next)) showHits(next + 1);
  }

  return { moveBetweenHits, focusAwaitedHit };
}

/** Which hit an element belongs to: itself a link, or something else on its card. */
function placeOf(element: Element, links: readonly HTMLElement[]): number {
  const link = links.findIndex((link) => link.contains(element));
  if (link >= 0) return link;
  const card = element.closest('.search-result-card');
  return links.findIndex((link) => link.role !== 'link' && card?.contains(link));
}
