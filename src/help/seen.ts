/** The page's small storage; null where the browser refuses even to name it. */
export function pageStorage(): Storage | null {
  try {
    return localStorage;
  } catch {
    return null;
  }
}

/** Whether the reader has seen what `key` stands for. Where nothing can be read: not yet. */
export function wasSeen(storage: Storage | null, key: string): boolean {
  try {
    return storage?.getItem(key) === 'seen';
  } catch {
    return false;
  }
}

/** A full or blocked storage is no reason to trouble the reader: the help is shown once more. */
export function markSeen(storage: Storage | null, key: string): void {
  try {
    storage?.setItem(key, 'seen');
  } catch {}
}
