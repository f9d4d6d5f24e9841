import { useEffect, useInsertionEffect } from 'react';
import { readerFonts, standardFontSize } from '../../core/reader-settings.ts';
import { markPage } from '../../ui/app-page.ts';
import { observeReaderViewport } from '../../ui/dock/viewport.ts';
import { ignoreStrayTaps } from '../../ui/gestures/second-tap.ts';
import { keepTappedVerseInSight } from '../../ui/place/tapped-verse.ts';
import { handleReaderCopy } from '../../ui/text/clean-copy.ts';
import { useArrival } from '../navigation/arrival.ts';
import type { Reader } from '../use-reader-app.ts';

/** What the page itself has to know and do for the reader, whatever screen is shown. */
export function usePageSetup(reader: Reader): void {
  const { page, display } = reader;
  const { theme, font, size } = display;

  // Styles ask for what is written here, so it comes before anything is laid out by them.
  useInsertionEffect(() => {
    const root = document.documentElement;
    const family = (readerFonts.find(({ id }) => id === font) ?? readerFonts[0])?.family ?? '';
    markPage(page);
    root.dataset.readerTheme = theme;
    root.dataset.readerLarge = String(size > standardFontSize);
    root.classList.toggle('dark', theme === 'night');
    root.style.setProperty('--reader-font', family);
    root.style.setProperty('--reader-size', `${size / 16}rem`);
    const paper = getComputedStyle(root).getPropertyValue('--paper').trim();
    document.querySelector('meta[name="theme-color"]')?.setAttribute('content', paper);
  }, [page, theme, font, size]);

  useInsertionEffect(observeReaderViewport, []);
  useEffect(ignoreStrayTaps, []);
  useEffect(keepTappedVerseInSight, []);

  useEffect(() => {
    document.addEventListener('copy', handleReaderCopy);
    return () => document.removeEventListener('copy', handleReaderCopy);
  }, []);

  useArrival(reader);
}
