import type { KeptFolder, SyncAccess } from './kept-file.ts';

/**
 * Room set aside on the disk while there is plenty. A browser that can't write when it opens a page's
 * database clears all that the page has stored. So the reserve is given back before that, by
 * `public/boot-library.js` at each start and here as soon as the disk runs full.
 */
export const reserveFile = 'reserve';

const reserveBytes = 3 * 1024 * 1024;

/** What a browser needs to close the app's files and to open them again. */
const marginBytes = 256 * 1024;

/** For workers. Fails on a disk that has no room for a reserve, and then leaves none. */
export async function setReserveAside(folder: KeptFolder): Promise<void> {
  const handle = await folder.getFileHandle(reserveFile, { create: true });
  const access = await handle.createSyncAccessHandle?.();
  if (!access) return;
  try {
    const size = access.getSize();
    // One that took the last room would do more harm than good.
    const margin = size < reserveBytes ? reserveBytes : marginBytes;
    const hasRoom = grow(access, size, reserveBytes + margin);
    access.truncate(hasRoom ? reserveBytes : 0);
    access.flush();
    if (!hasRoom) throw new DOMException('No room for a reserve.', 'QuotaExceededError');
  } finally {
    access.close();
  }
}

function grow(access: SyncAccess, from: number, to: number): boolean {
  try {
    // Some file systems take no room for empty bytes.
    const bytes = new Uint8Array(to - from).fill(0x20);
    const isWhole = access.write(bytes, { at: from }) === bytes.length;
    access.flush();
    return isWhole;
  } catch {
    return false;
  }
}
