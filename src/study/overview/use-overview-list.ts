import { useMemo, useState } from 'react';
import { rememberFor } from '../../core/remember.ts';
import type { StudyKind } from '../../core/study-kinds.ts';
import type { Chapter } from '../../core/text-pack.ts';
import { chaptersInScope, type OverviewScope, useOverviewEntries } from './entries.ts';
import { useOverviewPlace } from './place.ts';
import { studyMaterial } from './study-material.tsx';

export type OverviewListState<Kind extends StudyKind> = ReturnType<typeof useOverviewList<Kind>>;

/** The places with one kind of study material as far as the reader wants them, and where they are there. */
export function useOverviewList<Kind extends StudyKind>(
  kind: Kind,
  chapters: readonly Chapter[],
  isLoading: boolean,
  current: Chapter,
  scroller: () => Element | null | undefined,
) {
  const left = leftScopes(chapters);
  const [scope, setScope] = useState(left.get(kind) ?? 'book');
  const [choice, setChoice] = useState(0);
  const collected = useOverviewEntries(chaptersInScope(chapters, current, scope), kind);
  // The chapters that are there already would pass for the whole text.
  const found = isLoading ? null : collected;
  // The first choice keeps all.
  const keep = choice > 0 ? studyMaterial[kind].filter?.choices[choice]?.keep : undefined;
  const entries = useMemo(() => narrowDown(found ?? [], keep), [found, keep]);
  const place = useOverviewPlace(entries, chapters, current, scroller);
  return {
    ...{ kind, current, scope, setScope, choice, setChoice, found, entries, place },
    /** Another view will show the place; afterwards the list is found again as it is now. */
    leave(entry: (typeof entries)[number]) {
      left.set(kind, scope);
      place.leave(entry);
    },
  };
}

const leftScopes = rememberFor(
  (_chapters: readonly Chapter[]) => new Map<StudyKind, OverviewScope>(),
);

function narrowDown<Entry extends { items: readonly unknown[] }>(
  entries: readonly Entry[],
  keep: ((items: Entry['items']) => Entry['items']) | undefined,
): readonly Entry[] {
  if (!keep) return entries;
  return entries
    .map((entry) => ({ ...entry, items: keep(entry.items) }))
    .filter(({ items }) => items.length > 0);
}
