import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { classes } from '../classes.ts';
import { createFrameRefresh } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { readingPlace } from '../place/reading-place.ts';
import { pixels } from '../sheet/measure.ts';
import { scrollTabs, tabsShownAt } from './tabs-visibility.ts';
import './mode-tabs.css';

interface NativeModeTabsProps {
  native: boolean;
  /** The tab buttons. */
  children: ReactNode;
  caption?: ReactNode;
  captionAction?: ReactNode;
}

/** The reading modes. In the phone app they stick below the search bar and make room for the text. */
export function NativeModeTabs({ native, children, caption, captionAction }: NativeModeTabsProps) {
  const tabs = useRef<HTMLDivElement>(null);
  const origin = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (native && tabs.current && origin.current) return followScroll(tabs.current, origin.current);
  }, [native]);

  if (!native) {
    return (
      <div className="reader-tabs segments">
        {children}
        {caption}
      </div>
    );
  }
  return (
    <>
      <div ref={origin} className="reader-mode-origin" aria-hidden="true" />
      <div ref={tabs} className="reader-tabs native-reader-mode-tabs segments" data-hidden="false">
        {children}
      </div>
      <div className={classes('native-reader-mode-caption', captionAction != null && 'has-action')}>
        {caption}
        {captionAction}
      </div>
    </>
  );
}

function followScroll(tabs: HTMLElement, origin: HTMLElement): () => void {
  const root = document.documentElement;
  const search = document.querySelector('.reader-search-sticky');
  let width = window.innerWidth;
  let pinnedOffset = 0;
  let state = tabsShownAt(0);

  const show = (hidden: boolean) => write(tabs, 'data-hidden', hidden);

  function scroll() {
    const longest = Math.max(0, root.scrollHeight - window.innerHeight);
    // Beyond its ends the page only bounces.
    const y = Math.max(0, Math.min(window.scrollY, longest));
    const pinned = origin.getBoundingClientRect().top < pinnedOffset - 1;
    write(tabs, 'data-pinned', pinned);
    const staysShown =
      !pinned ||
      root.dataset.readerTablet !== undefined ||
      root.classList.contains('reader-position-lock') ||
      tabs.querySelector(':focus-visible') !== null;
    // Where the app has moved the page, the reader hasn't scrolled.
    if (readingPlace.home()) state = { ...state, last: y, turn: y };
    state = staysShown ? tabsShownAt(y) : scrollTabs(state, y);
    show(state.hidden);
  }

  function place() {
    const top = search ? Math.max(0, pixels(getComputedStyle(search).top)) : 0;
    pinnedOffset = top + (search?.getBoundingClientRect().height ?? 0);
    tabs.style.setProperty('--reader-mode-top', `${pinnedOffset}px`);
  }

  function measure() {
    place();
    state = tabsShownAt(window.scrollY);
    show(false);
  }

  function resize() {
    // Only the height: an address bar comes or goes while somebody reads.
    if (window.innerWidth === width) return place();
    width = window.innerWidth;
    measure();
  }

  const frame = createFrameRefresh((isFirst) => {
    if (isFirst) measure();
    scroll();
  });
  const teardown = createTeardown();
  teardown.listen(window, 'scroll', () => frame.queue(), { passive: true });
  teardown.listen(window, 'resize', resize);
  teardown.listen(tabs, 'focusin', () => {
    state = tabsShownAt(window.scrollY);
    show(false);
  });
  const sizes = new ResizeObserver(measure);
  for (const element of [search, tabs]) if (element) sizes.observe(element);
  const attributes = new MutationObserver(measure);
  attributes.observe(root, { attributeFilter: ['data-reader-tablet', 'data-reader-keyboard'] });
  // With the next frame: asked now, the browser would lay out a page that isn't finished yet.
  frame.queue(true);
  return () => {
    teardown.end();
    sizes.disconnect();
    attributes.disconnect();
    frame.cancel();
  };
}

function write(element: HTMLElement, name: string, value: boolean): void {
  if (element.getAttribute(name) !== String(value)) element.setAttribute(name, String(value));
}
