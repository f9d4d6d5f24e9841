import { useLayoutEffect } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import type { Q1Comparison } from '../../xref/range-list.ts';
import { currentVerse } from '../navigation/reading-place.ts';
import type { Navigation } from '../navigation/use-navigation.ts';
import type { StudyFilter } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';

/** Second texts beside the chapter; the reader keeps looking at the same word meanwhile. */
export function useCrossReferences(base: ReaderBase, navigation: Navigation) {
  const { store, place, view, show } = base;

  function open(crossReference: Q1Comparison) {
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
  async function follow(origin: Verse, target: Verse) {
    if (store.ready && (await navigation.goToVerse(target, { focus: true }))) {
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

  const origin = view.crossReference?.origin;
  useLayoutEffect(() => {
    if (origin) bringAbovePanel(origin);
  }, [origin]);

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

/** Both texts are to be read together, so the passage must not lie over the verse. */
function bringAbovePanel(verse: Verse): void {
  const panel = document.querySelector('.q1-preview')?.getBoundingClientRect();
  const words = document.querySelector(`.reader-card #${CSS.escape(verse.id)}`);
  const box = words?.getBoundingClientRect();
  if (!panel || !words || !box?.height) return;
  const isBeside = panel.left >= box.right || panel.right <= box.left;
  const hidden = box.bottom + 12 - panel.top;
  if (isBeside || hidden <= 0) return;
  readingPlace.capture({ box: () => words.getBoundingClientRect(), top: box.top - hidden });
}

/** The keyboard goes on at the top of the reader once a panel beside it is gone. */
function focusSearchButton(): void {
  document
    .querySelector<HTMLElement>('.reader-search-sticky button')
    ?.focus({ preventScroll: true });
}
