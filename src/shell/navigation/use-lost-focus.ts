import { useEffect } from 'react';
import { openSurface } from '../../ui/escape-layers.ts';
import { focusText, shownIn, tabStops } from '../../ui/tab-order.ts';
import { focusHeading, focusVerse } from './arrival.ts';

/** Dialogs, panels and screens of controls. What stands in none of them belongs to the chapter. */
const surfaces = `${openSurface}, aside, .screen`;

/**
 * What tells where one is, and an empty field: a second press of Enter does nothing there. After a tap a field
 * would open the phone's keyboard.
 */
const texts =
  ':is(h1, h2, h3, h4, legend, li, article, [role="status"]):not(:empty, button *), ' +
  ':root:not([data-reader-input="touch"]) input:placeholder-shown';

/** Where a control stands, or stood: a range stays there when its contents go. */
interface Place {
  surface: Element | null;
  range: Range;
}

/**
 * Whoever used a control that is gone goes on at the text that took its place, or else at the nearest one of
 * the same surface; if that is gone, too, then in the one used before. In the chapter it is the verse that the
 * control stood at, else the heading. Browsers would begin at the top of the page again.
 */
export function useLostFocus(): void {
  useEffect(() => {
    /** Used last, be it with a finger: not every browser gives a pressed button the focus. */
    let control: Element | null = null;
    let verse: Element | null = null;
    /** One for each open surface, the latest first. */
    let places: Place[] = [];
    let timer: ReturnType<typeof setTimeout>;

    function remember({ target }: Event) {
      // A popup's last stop may be gone when it is told of.
      if (!(target instanceof Element && target.isConnected)) return;
      const used = target.closest(tabStops) ?? target;
      // A dialog has the focus itself when its text was tapped or the control used in it is gone.
      if (used.matches(openSurface)) return;
      control = used;
      const surface = used.closest(surfaces);
      if (!surface) verse = verseAround(used);
      const others = places.filter((place) => place.surface !== surface && isThere(place));
      places = [{ surface, range: placeOf(used) }, ...others];
    }

    function isLost() {
      const { activeElement, body } = document;
      return (
        control?.isConnected === false &&
        (activeElement === body || activeElement === places[0]?.surface)
      );
    }

    function goOn() {
      if (!isLost()) return;
      const text = textAt(places.find(isThere));
      if (text) return focusText(text);
      const element = verse?.isConnected
        ? verse.querySelector<HTMLElement>('.verse')
        : document.querySelector<HTMLElement>('.scripture .verse-active');
      if (element) focusVerse(element);
      else focusHeading();
    }

    // A surface that closes may know itself where the focus goes.
    const removals = new MutationObserver(() => {
      if (!isLost()) return;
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

const isThere = ({ surface }: Place) => surface?.isConnected !== false;

/** It begins where the control's neighbour ends: further hits join the list above their button. */
function placeOf(control: Element): Range {
  const range = document.createRange();
  range.selectNode(control);
  let before = control.previousSibling;
  while (before?.lastChild) before = before.lastChild;
  if (before) range.setStartAfter(before);
  return range;
}

function textAt(place: Place | undefined): HTMLElement | undefined {
  if (!place?.surface) return;
  const { surface, range } = place;
  let group = range.commonAncestorContainer as HTMLElement | null;
  while (group && surface.contains(group)) {
    const shown = shownIn(group, texts);
    const next = shown.find((text) => range.comparePoint(text, 0) >= 0) ?? shown.at(-1);
    if (next || group === surface || group.matches(texts)) return next ?? group;
    group = group.parentElement;
  }
}

/** The actions of a selected verse stand behind it. */
function verseAround(control: Element): Element | null {
  const actions = control.closest('.study-verse-actions');
  return actions ? actions.previousElementSibling : control.closest('.verse-unit');
}
