import { useLayoutEffect } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import type { Q1Comparison } from '../../xref/range-list.ts';
import { currentVerse } from '../navigation/open-chapter.ts';
import type { Navigation } from '../navigation/use-navigation.ts';
import type { ReaderBase } from '../reader-base.ts';
import type { StudyFilter } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';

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
    if (store.ready && (await navigation.goToVerse(target))) {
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
  useLayoutEffect(() => (origin ? keepAbovePanel(origin) : undefined), [origin]);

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

/**
 * Both texts are to be read together, so the passage must not lie over the verse: neither when it opens
 * nor when it gets higher, unless the reader has left the verse meanwhile.
 */
function keepAbovePanel(verse: Verse): (() => void) | undefined {
  const panel = document.querySelector('.q1-preview');
  const words = document.querySelector(`.reader-card #${CSS.escape(verse.id)}`);
  if (!panel || !words) return;
  let panelTop = Number.POSITIVE_INFINITY;
  const keep = () => {
    const box = words.getBoundingClientRect();
    const { left, right, top } = panel.getBoundingClientRect();
    const isBeside = left >= box.right || right <= box.left;
    const hidden = box.bottom + 12 - top;
    const wasSeen = box.height > 0 && box.top < panelTop;
    panelTop = top;
    if (isBeside || hidden <= 0 || !wasSeen || panel.matches('[aria-modal]')) return;
    readingPlace.capture({ box: () => words.getBoundingClientRect(), top: box.top - hidden });
    readingPlace.settle();
  };
  keep();
  const sizes = new ResizeObserver(keep);
  sizes.observe(panel);
  return () => sizes.disconnect();
}

/** The keyboard goes on at the top of the reader once a panel beside it is gone. */
function focusSearchButton(): void {
  document
    .querySelector<HTMLElement>('.reader-search-sticky button')
    ?.focus({ preventScroll: true });
}
