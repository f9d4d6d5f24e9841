/*
 * Reads the text library while the app's code is still on its way: it is by far the largest record, and
 * every start waits for it. The app takes it over in src/store/early-library.ts.
 *
 * The copies of the notes are read before: where a browser has no room to open the database, it clears
 * them together with it.
 */
(() => {
  const readFile = async (name) => {
    const folder = await navigator.storage.getDirectory();
    const file = await (await folder.getFileHandle(name)).getFile();
    return new Blob([await file.arrayBuffer()]);
  };
  window.earlyFiles = new Map(
    ['entries-1.json', 'entries-2.json'].map((name) => [name, readFile(name)]),
  );
  const readLibrary = (resolve) => {
    const opening = indexedDB.open('vessil-nt-reader');
    // Before the first start there is no database, and creating one is the app's task.
    opening.onupgradeneeded = () => opening.transaction.abort();
    opening.onerror = (event) => {
      event.preventDefault();
      resolve(null);
    };
    opening.onsuccess = () => {
      const database = opening.result;
      try {
        const transaction = database.transaction('records');
        const [identity, revision, library] = ['identity', 'revision', 'library'].map((name) =>
          transaction.objectStore('records').get(name),
        );
        transaction.onabort = () => resolve(null);
        transaction.oncomplete = () => resolve({ identity, revision, library });
      } catch {
        // Nobody has finished making it, or the browser is about to clear it. The app sees to that.
        resolve(null);
      }
      // Closes as soon as the transaction is over.
      database.close();
    };
  };
  window.earlyLibrary = Promise.allSettled(window.earlyFiles.values())
    .then(() => new Promise(readLibrary))
    .catch(() => null);
})();
