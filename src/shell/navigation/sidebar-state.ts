import { useState, useSyncExternalStore } from 'react';
import { readingPlace } from '../../ui/place/reading-place.ts';

/** The same width from which on study material docks beside the text; sidebar.css has it, too. */
const wideWindow = '(width >= 1151px)';

/** Whether the navigation stands at the side. */
export function useSidebar(): boolean {
  return useSyncExternalStore(watch, () => matchMedia(wideWindow).matches);
}

function watch(onChange: () => void): () => void {
  const query = matchMedia(wideWindow);
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
}

const key = 'brevanto-nt:sidebar-folded:v1';

/** Whether the reader has folded the sidebar to its icons; remembered on this device. */
export function useFolded(): [boolean, () => void] {
  const [folded, setFolded] = useState(readFolded);
  function toggle() {
    // The text beside it gets another width.
    readingPlace.capture();
    setFolded(!folded);
    try {
      localStorage.setItem(key, String(!folded));
    } catch {
      // Without room or permission the choice holds until the app closes.
    }
  }
  return [folded, toggle];
}

function readFolded(): boolean {
  try {
    return localStorage.getItem(key) === 'true';
  } catch {
    return false;
  }
}
