/*
 * Reads the text library while the app's code is still on its way: it is by far the largest record, and
 * every start waits for it. The app takes it over in src/store/early-library.ts.
 */
(() => {
  window.earlyLibrary = new Promise((resolve) => {
    const opening = indexedDB.open('vessil-nt-reader');
    // Before the first start there is no database, and creating one is the app's task.
    opening.onupgradeneeded = () => opening.transaction.abort();
    opening.onerror = (event) => {
      event.preventDefault();
      resolve(null);
    };
    opening.onsuccess = () => {
      const database = opening.result;
      const transaction = database.transaction('records');
      const [identity, revision, library] = ['identity', 'revision', 'library'].map((name) =>
        transaction.objectStore('records').get(name),
      );
      transaction.onabort = () => resolve(null);
      transaction.oncomplete = () => resolve({ identity, revision, library });
      // Closes as soon as the transaction is over.
      database.close();
    };
  }).catch(() => null);
})();
