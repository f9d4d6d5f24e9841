import { canFit } from './kept-values.ts';

/**
 * Room that the app holds on the disk as soon as there are notes. On a full disk the key-value store loses
 * what was written last, and at its next start the browser clears everything else, because it can't open
 * its files. So the app gives the reserve back when a note finds the disk full.
 *
 * A worker tries beforehand whether there is room: where this kind of write fails, Chromium clears the page
 * at once. The reserve itself isn't written by the worker: Chromium forgets how long such a file is, but
 * takes its length off the page's account when it goes, and then refuses to store anything.
 */
const fileName = 'reserve';

const reserveBytes = 3 * 1024 * 1024;

/** What a browser needs to close the app's files and to open them again. */
const marginBytes = 256 * 1024;

/** Fails with a QuotaExceededError on a disk that is as good as full, and then leaves no reserve. */
export async function keepReserve(): Promise<void> {
  if (!('createWritable' in FileSystemFileHandle.prototype)) return;
  const folder = await navigator.storage.getDirectory();
  const handle = await folder.getFileHandle(fileName, { create: true });
  const isThere = (await handle.getFile()).size > 0;
  // A reserve that took the last room would do more harm than good.
  if (!(await canFit(isThere ? marginBytes : 2 * reserveBytes))) {
    await releaseReserve();
    throw new DOMException('No room for a reserve.', 'QuotaExceededError');
  }
  if (isThere) return;
  const file = await handle.createWritable();
  await file.write(new Uint8Array(reserveBytes).fill(0x20));
  await file.close();
}

export async function releaseReserve(): Promise<void> {
  try {
    await (await navigator.storage.getDirectory()).removeEntry(fileName);
  } catch {
    // There is none, or the browser has cleared it.
  }
}
