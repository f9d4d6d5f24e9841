import { type ReadingAnchor, readingAnchor } from '../../ui/place/reading-anchor.ts';
import { keptValue } from '../../ui/restart.ts';
import type { Arrival } from '../reader-view.ts';

const key = 'brevanto-nt:page-read:v1';

/** In both stores: a reload shows the window's own page, a new window the one read last. */
const stores = () => [sessionStorage, localStorage];

/**
 * Keeps the page with the line being read. Browsers load a page anew and phones end an app whenever they
 * like, and the saved verse may be anywhere in the window.
 */
export function keepPage(page: Partial<Arrival>): void {
  try {
    const text = JSON.stringify(page);
    for (const store of stores()) store.setItem(key, text);
  } catch {
    // Then the next start goes to the saved verse.
  }
}

/** The page before this start; a restart by the app itself has handed it over. */
export function keptPage(): Partial<Arrival> {
  const { word, ...page } = keptValue<KeptPage>('page') ?? readPage() ?? {};
  // The word was kept as plain data. Places that are no word's have only their height.
  return word?.verseId ? { ...page, word: readingAnchor(word) } : page;
}

type KeptPage = Partial<Arrival> & { word?: ReadingAnchor };

function readPage(): KeptPage | null {
  try {
    const [own, last] = stores().map((store) => store.getItem(key));
    return JSON.parse(own ?? last ?? 'null');
  } catch {
    return null;
  }
}
