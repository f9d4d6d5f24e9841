/**
 * The app has two pages: the reader's own, on phones and in browsers alike, where study material opens
 * above the text; and the one for wide windows, with the study workspace beside it.
 */
export type AppPage = 'reader' | 'workspace';

/** Styles and phone shells know the pages by these names, whatever device they are on. */
const platforms = { reader: 'native', workspace: 'web' };

/** Whether this is the page, once the app has told. */
export function isOnPage(page: AppPage): boolean {
  return document.documentElement.dataset.readerPlatform === platforms[page];
}

export function markPage(page: AppPage): void {
  document.documentElement.dataset.readerPlatform = platforms[page];
}
