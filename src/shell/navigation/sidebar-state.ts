import { useSyncExternalStore } from 'react';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { useWideWindow } from '../../ui/wide-window.ts';

/** The navigation at the side, where there is one; the reader may fold it to its icons. */
export function useSidebar(): { open: boolean; toggle: () => void } {
  const isShown = useWideWindow();
  const isFolded = useSyncExternalStore(watch, () => folded);
  return { open: isShown && !isFolded, toggle: toggleSidebar };
}

const key = 'brevanto-nt:sidebar-folded:v1';

/** Remembered on this device. */
let folded = readFolded();
const watchers = new Set<() => void>();

function toggleSidebar(): void {
  // The text beside it gets another width.
  readingPlace.capture();
  folded = !folded;
  for (const onChange of watchers) onChange();
  try {
    localStorage.setItem(key, String(folded));
  } catch {
    // Without room or permission the choice holds until the app closes.
  }
}

function watch(onChange: () => void): () => void {
  watchers.add(onChange);
  return () => watchers.delete(onChange);
}

function readFolded(): boolean {
  try {
    return localStorage.getItem(key) === 'true';
  } catch {
    return false;
  }
}
