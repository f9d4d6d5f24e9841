import { useEffect, useLayoutEffect, useState } from 'react';
import type { Chapter } from '../../core/text-pack.ts';
import { stepWithin } from '../../ui/gestures/touch.ts';

/** How many places a page of the list has. */
const overviewPageSize = 35;

interface Place<Entry> {
  page: number;
  /** The place that is open instead of the list. */
  open: Entry | null;
  /** The row that the reader left the list from. */
  left: Entry | null;
  /** How far the list was scrolled then. */
  listTop: number;
  /** How far the panel is scrolled at first; null where the list begins for who reads this chapter. */
  top: number | null;
}

/** Lists that gave way to one of their places in another view, as they were then. */
const leftLists = new WeakMap<readonly unknown[], Partial<Place<unknown>>>();

/**
 * Where the reader is in a list: on one of its pages or at one of its places. Another list begins anew, at
 * the chapter being read or the next one that is in the list.
 */
export function useOverviewPlace<Entry extends { chapter: Chapter }>(
  entries: readonly Entry[],
  chapters: readonly Chapter[],
  chapter: Chapter,
  scroller: () => Element | null | undefined,
) {
  const ahead = new Set(chapters.slice(chapters.findIndex(({ id }) => id === chapter.id)));
  const next = entries.findIndex((entry) => ahead.has(entry.chapter));
  const first = next < 0 ? entries.length - 1 : next;
  const start: Place<Entry> = {
    page: Math.floor(Math.max(0, first) / overviewPageSize),
    open: null,
    left: null,
    listTop: 0,
    top: first > 0 ? null : 0,
  };
  const [kept, keep] = useState<(Place<Entry> & { of: readonly Entry[] }) | null>(() => {
    const before = leftLists.get(entries) as Partial<Place<Entry>> | undefined;
    const comesBack = before?.left?.chapter.id === chapter.id;
    return comesBack ? { of: entries, ...start, ...before } : null;
  });
  // Lists are remembered: the same one may be shown again after another.
  if (kept && kept.of !== entries) keep(null);
  const place: Place<Entry> = kept?.of === entries ? kept : start;
  const { page, open, left, listTop, top } = place;
  const pages = Math.max(1, Math.ceil(entries.length / overviewPageSize));
  const index = open ? entries.indexOf(open) : -1;
  const scroll = () => {
    const list = scroller();
    if (top === null) scrollToChapter(list, entries[first]?.chapter ?? chapter);
    else list?.scrollTo({ top });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them shows another text
  useLayoutEffect(scroll, [entries, page, open, top]);
  // A tab that is opened first scrolls to its top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only then
  useEffect(scroll, []);

  const go = (change: Partial<Place<Entry>>) => keep({ ...place, top: 0, ...change, of: entries });
  return {
    page,
    pages,
    rows: entries.slice(page * overviewPageSize, (page + 1) * overviewPageSize),
    open,
    /** The position of the open place in the whole list. */
    index,
    left,
    show: (entry: Entry) => go({ open: entry, left: entry, listTop: scroller()?.scrollTop ?? 0 }),
    showList: () => go({ open: null, top: listTop }),
    leave(entry: Entry) {
      leftLists.set(entries, { page, left: entry, top: scroller()?.scrollTop ?? 0 });
    },
    /** To the next place, or on the list to its next page. */
    step(step: 1 | -1) {
      if (open) go({ open: entries[index + step] ?? open });
      else go({ page: stepWithin(page, step, pages), left: null });
    },
  };
}

/** To its heading, below the arrows that stay at the top of the list. */
function scrollToChapter(list: Element | null | undefined, { id }: Chapter): void {
  const heading = list?.querySelector(`[data-chapter="${CSS.escape(id)}"]`);
  if (!list || !heading) return;
  const covered = list.querySelector('.overview-steps')?.clientHeight ?? 0;
  const { top } = list.getBoundingClientRect();
  list.scrollBy({ top: heading.getBoundingClientRect().top - top - covered });
}
