/**
 * Room that the app holds on the disk from its first start on. When a browser clears a page to get room, it
 * clears this too, and all notes can be written anew.
 *
 * It is written when the database is empty and at no other time: a write that fails for lack of room makes
 * Chromium clear the page. Nor with the handles of workers: Chromium forgets what it wrote through them,
 * and takes it off the page's account all the same when the file goes.
 */
const fileName = 'reserve';

const reserveBytes = 3 * 1024 * 1024;

export async function setReserveAside(): Promise<void> {
  try {
    const folder = await navigator.storage.getDirectory();
    const handle = await folder.getFileHandle(fileName, { create: true });
    if ((await handle.getFile()).size > 0) return;
    const file = await handle.createWritable();
    // Some file systems take no room for empty bytes.
    await file.write(new Uint8Array(reserveBytes).fill(0x20));
    await file.close();
  } catch {
    // The disk is full, or the browser has no such files.
  }
}

/** For a change that finds the disk full. */
export async function releaseReserve(): Promise<void> {
  try {
    await (await navigator.storage.getDirectory()).removeEntry(fileName);
  } catch {
    // There is none, or the browser has cleared it.
  }
}
