import { useSyncExternalStore } from 'react';

/** From this width on a window has room beside the text: for the navigation and for study material. */
export const wideWindowWidth = 1151;

/** The app's body tells the styles, as `data-wide-window`. */
export function useWideWindow(): boolean {
  return useSyncExternalStore(watchWidth, () => wideWindow().matches);
}

/** Unlike the inner width, it stays the same while two fingers enlarge the page. */
const wideWindow = () => matchMedia(`(min-width: ${wideWindowWidth}px)`);

function watchWidth(onChange: () => void): () => void {
  const query = wideWindow();
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
}
