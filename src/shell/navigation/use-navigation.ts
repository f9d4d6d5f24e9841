import { useEffect, useRef, useState } from 'react';
import { verseAt } from '../../core/references.ts';
import type { Verse, VerseReference } from '../../core/text-pack.ts';
import { firstShownVerse } from '../../display/omitted-verses.ts';
import { positionIn, withPosition } from '../../store/personal-entries.ts';
import { keepWindowPlace } from '../../store/window-place.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { chapterHitIds } from '../../ui/reader/chapter-hits.ts';
import { useKeeping } from '../../ui/restart.ts';
import type { ReaderBase } from '../reader-base.ts';
import {
  type Arrival,
  nothingBeside,
  type ReaderScreen,
  type ReadingMode,
  type VersePopup,
} from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';
import { isScreenBehindDialog } from './arrival.ts';
import { keepPage, keptPage } from './kept-page.ts';
import { chapterIndexOf, verseToReadOn } from './open-chapter.ts';
import { verseReadSince } from './sight.ts';

interface Destination {
  /** Stays as it is when not given. */
  mode?: ReadingMode;
  /** Puts the verse below the search bar instead of into the middle. */
  alignTop?: boolean;
  /** Other verses found together with this one; the chapter marks them. */
  targets?: readonly Verse[];
  /** The keyboard goes on there; at a verse by default. */
  focus?: boolean;
  /** The chapter's page as it was left, instead of its top. */
  page?: Partial<Arrival> | null;
}

/** How long a tapped verse waits before it becomes the saved place. */
const savingDelay = 300;

export type Navigation = ReturnType<typeof useNavigation>;

/** Going to chapters, verses and screens. The screen changes once the new place is saved. */
export function useNavigation({ page, store, save, place, view, show }: ReaderBase) {
  const { pack } = place;
  const pendingSave = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [pageBefore] = useState(keptPage);
  const leftPage = useRef(pageBefore);
  /** The page from which the last turn led here. */
  const turnedFrom = useRef<Partial<Arrival> | null>(null);
  useKeeping('page', () => (view.screen === 'Bibel' ? pageNow() : leftPage.current));
  const isOnReader = page === 'reader';
  const closesPopup = usePressesBesidePopups(isOnReader);
  useEffect(() => () => clearTimeout(pendingSave.current), []);

  function savePosition(packId: string, chapterId: string, verseId: string | undefined) {
    return save(
      ({ state }) => ({ state: withPosition(state, packId, { chapterId, verseId }) }),
      'go to a place',
    );
  }

  /** True when the chapter is open; a place that can't be saved changes nothing. */
  async function goToChapter(index: number, verseId?: string, destination: Destination = {}) {
    const chapter = pack.chapters[index];
    if (!chapter) return false;
    clearTimeout(pendingSave.current);
    const wasBehindDialog = isScreenBehindDialog();
    if (!(await savePosition(pack.id, chapter.id, verseId ?? firstShownVerse(chapter)?.id)))
      return false;

    turnedFrom.current = null;
    // On a slow disk the reader has begun something else meanwhile, and isn't taken away from that.
    const isBusy = isScreenBehindDialog() && !wasBehindDialog;

    const { mode, alignTop = false, targets = [], focus = false, page } = destination;
    const verse = isOnReader && chapter.verses.find(({ id }) => id === verseId);
    const ids = verse ? chapterHitIds(pack, verse, targets) : [];
    const here = { packId: pack.id, chapterId: chapter.id };
    const align = alignTop ? 'top' : 'middle';
    const arrival: Arrival = { ...page, ...here, verseId: verseId ?? null, align, focus };
    // Whoever looks at another screen finds the verse on the way back, also after a restart.
    leftPage.current = arrival;
    keepPage(arrival);
    show((now) => ({
      ...nothingBeside,
      quickSearchOpen: now.quickSearchOpen && !view.quickSearchOpen,
      pickerOpen: now.pickerOpen && !view.pickerOpen,
      ...(mode && { mode }),
      screen: isBusy || now.screen !== view.screen ? now.screen : 'Bibel',
      activeVerseId: verseId ?? null,
      highlight: ids.length > 0 ? { ...here, ids } : null,
      arrival,
    }));
    return true;
  }

  /** Turns the page to a neighbour. Whoever turns straight back finds the line that was read. */
  async function turnTo(index: number, { focus }: Pick<Destination, 'focus'> = {}) {
    const left = pageNow();
    const before = turnedFrom.current;
    const isWayBack = before?.packId === pack.id && before.chapterId === pack.chapters[index]?.id;
    const page = isWayBack ? before : null;
    const hasTurned = await goToChapter(index, undefined, { page, focus });
    if (hasTurned) turnedFrom.current = left;
  }

  function goToVerse(verse: Verse, destination: Destination = {}) {
    const index = chapterIndexOf(pack, verse);
    // The interlinear view has no verses yet.
    const mode = view.mode === 'interlinear' ? 'lesen' : undefined;
    return goToChapter(index, verse.id, { mode, alignTop: true, focus: true, ...destination });
  }

  function pageNow(): Partial<Arrival> {
    return {
      packId: pack.id,
      chapterId: place.chapter.id,
      scrollTop: window.scrollY,
      word: readingPlace.home() ?? readingPlace.current(),
    };
  }

  /** The chapter's top, if `page` is one of another chapter. */
  function arrivalAt(page: Partial<Arrival>): Arrival {
    const here = { packId: pack.id, chapterId: place.chapter.id };
    const left = page.chapterId === here.chapterId ? page : {};
    return { verseId: null, align: 'top', ...left, ...here, focus: false };
  }

  /** To where the page was before the app restarted itself. */
  function returnToPage() {
    if (view.screen === 'Bibel') show({ arrival: arrivalAt(leftPage.current) });
  }

  /** To the line that was read before this start, or else to the saved verse. */
  function returnToLine(verseId: string) {
    const here = { packId: pack.id, chapterId: place.chapter.id };
    const { word, ...left } = leftPage.current;
    const isHere = left.packId === here.packId && left.chapterId === here.chapterId;
    show({
      arrival:
        word && isHere
          ? arrivalAt(leftPage.current)
          : { ...here, verseId, align: 'middle', focus: false },
    });
  }

  /** Screens begin at their top; the chapter is where the reader left it. */
  function goToScreen(screen: ReaderScreen) {
    const arrival =
      screen === 'Bibel' ? arrivalAt(view.screen === 'Bibel' ? {} : leftPage.current) : null;
    if (view.screen === 'Bibel') {
      leftPage.current = pageNow();
      savePlaceInSight();
    }
    show({ ...nothingBeside, screen, arrival });
    if (screen !== 'Bibel') window.scrollTo({ top: 0, behavior: 'instant' });
  }

  function toggleVerse(verse: Verse, keyboard = false) {
    // Someone who selects words to copy them, or taps a popup away, doesn't mean the verse.
    const isMeant =
      keyboard || !(closesPopup.current || document.getSelection()?.toString().trim());
    if (!isMeant) return;
    show(({ activeVerseId }) => ({
      highlight: null,
      versePopup: null,
      activeVerseId: activeVerseId === verse.id ? null : verse.id,
    }));
    const [packId, chapterId] = [pack.id, place.chapter.id];
    clearTimeout(pendingSave.current);
    pendingSave.current = setTimeout(() => savePosition(packId, chapterId, verse.id), savingDelay);
  }

  /** Whoever reads on without tapping comes back to the place, too. */
  function savePlaceInSight({ isLeaving = true } = {}) {
    if (!store.ready || view.screen !== 'Bibel') return;
    const page = pageNow();
    if (page.word) keepPage(page);
    const verseId = verseReadSince(place.position?.verseId ?? firstShownVerse(place.chapter)?.id);
    if (!verseId) return;
    const position = { chapterId: place.chapter.id, verseId };
    // A page that is being reloaded doesn't wait for the database.
    keepWindowPlace({ ...store, state: withPosition(store.state, pack.id, position) });
    // Saving would take away what the reader is being told, or say it anew at every rest.
    const isFree = !store.error || (isLeaving && store.remedy === 'none');
    if (!isFree) return;
    // The next chapter may be on its way already; nobody is taken back from it.
    save(({ state }) =>
      positionIn(state, pack.id)?.chapterId === place.position?.chapterId
        ? { state: withPosition(state, pack.id, position) }
        : {},
    );
  }

  function showVersePopup(verse: Verse, kind: VersePopup['kind'], open: boolean) {
    if (open) {
      const activeVerse = kind === 'actions' ? { activeVerseId: verse.id } : {};
      show({ ...activeVerse, versePopup: { verseId: verse.id, kind } });
    } else {
      show(({ versePopup }) =>
        versePopup?.verseId === verse.id && versePopup.kind === kind ? { versePopup: null } : {},
      );
    }
  }

  /** Remembers the way back, unless a jump before this one has already done so. */
  function rememberOrigin(verse: Verse) {
    show(({ returnTarget, mode }) =>
      returnTarget?.packId === pack.id ? {} : { returnTarget: { packId: pack.id, verse, mode } },
    );
  }

  async function returnToOrigin() {
    const { returnTarget } = view;
    if (returnTarget?.packId !== pack.id) return;
    const { verse, mode } = returnTarget;
    if (!(await goToVerse(verse, { mode, alignTop: false }))) return;
    show((now) => (now.returnTarget === returnTarget ? { returnTarget: null } : {}));
  }

  function continueReading() {
    const verse = place.position && verseToReadOn(place);
    return verse ? goToVerse(verse) : goToScreen('Bibel');
  }

  /** Opens the verse that the page's address names. False when the text doesn't have it. */
  async function openDeepLink(named: VerseReference) {
    const verse = verseAt(pack, named);
    return verse !== undefined && goToVerse(verse, { alignTop: false });
  }

  return useStableActions({
    goToChapter,
    turnTo,
    goToVerse,
    goToScreen,
    returnToPage,
    returnToLine,
    toggleVerse,
    savePlaceInSight,
    showVersePopup,
    rememberOrigin,
    returnToOrigin,
    continueReading,
    openDeepLink,
  });
}

/**
 * Whether the press that is under way began while a popup was open; that press closes it. On the page
 * for wide windows study material stays open, and the text beside it can be used.
 */
function usePressesBesidePopups(isOnReader: boolean) {
  const beside = useRef(false);
  useEffect(() => {
    // One that is fading out has closed already.
    const popup = `[data-slot="popover-content"]:not([data-closed])${isOnReader ? '' : ':not([data-study-resizable])'}`;
    const press = () => {
      beside.current = document.querySelector(popup) !== null;
    };
    document.addEventListener('pointerdown', press, { capture: true, passive: true });
    return () => document.removeEventListener('pointerdown', press, { capture: true });
  }, [isOnReader]);
  return beside;
}
