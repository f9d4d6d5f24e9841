/**
 * Room set aside on the disk while there is plenty. A browser that can't write when it opens a page's
 * database clears all that the page has stored. So the reserve is given back before that, by
 * `public/boot-library.js` at each start and here as soon as the disk runs full.
 */
const fileName = 'reserve';

const reserveBytes = 3 * 1024 * 1024;

/** What a browser needs to close the app's files and to open them again. */
const marginBytes = 256 * 1024;

/** Fails with a QuotaExceededError where the disk is as good as full, and then leaves no reserve. */
export async function setReserveAside(): Promise<void> {
  // Not with the workers' handles, though more browsers have them: Chromium forgets what it wrote through
  // them, and takes it off the page's account all the same when the file goes.
  if (!('createWritable' in FileSystemFileHandle.prototype)) return;
  const folder = await navigator.storage.getDirectory();
  const handle = await folder.getFileHandle(fileName, { create: true });
  const isThere = (await handle.getFile()).size > 0;
  const file = await handle.createWritable();
  try {
    // A reserve that took the last room would do more harm than good.
    await file.write(new Uint8Array(isThere ? marginBytes : 2 * reserveBytes).fill(0x20));
    await file.truncate(reserveBytes);
    if (isThere) await file.abort();
    else await file.close();
  } catch (cause) {
    await file.abort().catch(() => {});
    await releaseReserve();
    throw Object.assign(new Error('No room for a reserve.', { cause }), {
      name: 'QuotaExceededError',
    });
  }
}

/** Gives the reserve back at once, so that a browser with a full disk can write. */
export async function releaseReserve(): Promise<void> {
  try {
    await (await navigator.storage.getDirectory()).removeEntry(fileName);
  } catch {
    // There is none, or the browser has cleared it.
  }
}
