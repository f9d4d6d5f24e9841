import { useLayoutEffect } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { currentVerse } from '../navigation/reading-place.ts';
import type { Navigation } from '../navigation/use-navigation.ts';
import type { CrossReference, StudyFilter } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';

/** Second texts beside the chapter; the reader keeps looking at the same word meanwhile. */
export function useCrossReferences(base: ReaderBase, navigation: Navigation) {
  const { store, place, view, show } = base;

  function open(crossReference: CrossReference) {
    readingPlace.capture();
    show({ versePopup: null, quickSearchOpen: false, crossReference });
  }

  function close() {
    if (!view.crossReference) return;
    readingPlace.capture();
    focusSearchButton();
    show({ crossReference: null });
  }

  /** Follows a cross-reference into the main text and remembers the way back. */
  async function follow(verse: Verse) {
    const { crossReference } = view;
    if (!store.ready || !crossReference?.targets.includes(verse)) return;
    const { origin } = crossReference;
    if (await navigation.goToVerse(verse, { focus: true })) {
      navigation.rememberOrigin(origin);
      show({ overviewOpen: false });
    }
  }

  function openStudyFilter(studyFilter: StudyFilter) {
    const overviewOpen = studyFilter !== 'all' && studyFilter !== 'none';
    readingPlace.capture();
    show({ studyFilter, overviewOpen, crossReference: null, quickSearchOpen: false });
  }

  function closeOverview() {
    readingPlace.capture();
    focusSearchButton();
    show({ overviewOpen: false });
  }

  /** Looks for another place without leaving the chapter. */
  function toggleQuickSearch() {
    readingPlace.capture();
    if (view.quickSearchOpen) focusSearchButton();
    show(({ quickSearchOpen }) => ({ quickSearchOpen: !quickSearchOpen }));
  }

  /** Puts a found verse beside the place being read. */
  function compare(target: Verse, targetVerses?: Verse[]) {
    const origin = currentVerse(place, view.activeVerseId);
    if (origin) show({ comparison: { origin, target, targetVerses } });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them changes the text's width
  useLayoutEffect(
    () => readingPlace.settle(),
    [view.crossReference, view.overviewOpen, view.studyFilter, view.mode, view.quickSearchOpen],
  );

  return useStableActions({
    open,
    close,
    follow,
    openStudyFilter,
    closeOverview,
    toggleQuickSearch,
    compare,
  });
}

/** The keyboard goes on at the top of the reader once a panel beside it is gone. */
function focusSearchButton(): void {
  document
    .querySelector<HTMLElement>('.reader-search-sticky button')
    ?.focus({ preventScroll: true });
}
