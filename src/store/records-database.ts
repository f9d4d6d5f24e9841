import { deleteDB, type IDBPDatabase, type IDBPObjectStore, openDB } from 'idb';

const databaseName = 'vessil-nt-reader';
const storeName = 'records';

/** The records of the reader's database, by name. */
export type Records = IDBPObjectStore<unknown, [typeof storeName], typeof storeName, 'readwrite'>;

/**
 * Runs `body` in one transaction: all that it writes is stored, or nothing of it. The result comes
 * once everything has reached the disk. The body may await requests on `records` and nothing else,
 * because a transaction ends as soon as it has nothing to do.
 */
export async function runRecordsTransaction<T>(body: (records: Records) => Promise<T>): Promise<T> {
  try {
    return await openAndComplete(body);
  } catch (error) {
    if (!(error instanceof DOMException) || !vagueFaults.has(error.name)) {
      throw describeStorageFault(error);
    }
  }
  // A browser that fails to write closes its database first, and gives the reason when asked again.
  return openAndComplete(body).catch((error) => {
    throw describeStorageFault(error);
  });
}

const vagueFaults = new Set(['AbortError', 'UnknownError']);

async function openAndComplete<T>(body: (records: Records) => Promise<T>): Promise<T> {
  const database = await openReaderDatabase();
  try {
    return await completeTransaction(database, body);
  } finally {
    database.close();
  }
}

async function completeTransaction<T>(
  database: IDBPDatabase,
  body: (records: Records) => Promise<T>,
): Promise<T> {
  // Readers trust that a saved note is saved, so a power cut must not take it back.
  const transaction = database.transaction(storeName, 'readwrite', { durability: 'strict' });
  const completed = transaction.done.then(
    () => null,
    (error: unknown) => ({ error }),
  );
  try {
    const result = await body(transaction.store);
    const failure = await completed;
    if (failure) throw failure.error;
    return result;
  } catch (error) {
    try {
      transaction.abort();
    } catch {
      // The database has ended it already.
    }
    await completed;
    throw error;
  }
}

async function openReaderDatabase(): Promise<IDBPDatabase> {
  const database = await openDatabase();
  if (database.objectStoreNames.length > 0) return database;
  // Making it was cut off, and browsers don't go on with that by themselves. It has nothing to lose.
  database.close();
  await deleteDB(databaseName);
  return openDatabase();
}

function openDatabase(): Promise<IDBPDatabase> {
  if (!globalThis.indexedDB) return Promise.reject(new Error(noLocalStorage));
  return new Promise((resolve, reject) => {
    let refused = false;
    openDB(databaseName, 1, {
      upgrade: (database) => {
        database.createObjectStore(storeName);
      },
      blocked: () => {
        refused = true;
        reject(new Error('Bitte andere Brevanto-NT-Fenster schließen und neu laden.'));
      },
      blocking: (_current, _blocked, event) => (event.target as IDBDatabase).close(),
    }).then((database) => (refused ? database.close() : resolve(database)), reject);
  });
}

const noLocalStorage =
  'Dieser Browser erlaubt keinen lokalen Speicher. Bitte einen normalen Browsermodus verwenden.';

/** The disk is full, or the browser gives the app no more of it. */
export class StorageFullError extends Error {
  constructor(options?: ErrorOptions) {
    super('Der Speicherplatz auf diesem Gerät reicht nicht aus.', options);
  }
}

/** A later version of the app has written the data, and this one doesn't know what they mean. */
export class LaterVersionError extends Error {
  constructor(options?: ErrorOptions) {
    super(
      'Dieses Fenster zeigt eine ältere Version der App; deine Daten hat schon eine neuere gespeichert. Sie bleiben unverändert. Schließe alle Fenster von Brevanto NT und öffne es neu, oder aktualisiere die App.',
      options,
    );
  }
}

/** Chromium speaks of the data when a record of many notes doesn't fit on the disk. */
const fullDiskFaults = new Set(['QuotaExceededError', 'DataError']);

function describeStorageFault(error: unknown): unknown {
  if (!(error instanceof Error)) return error;
  if (fullDiskFaults.has(error.name)) return new StorageFullError({ cause: error });
  if (error.name === 'VersionError') return new LaterVersionError({ cause: error });
  // Chromium, where cookies are blocked, only says so in the message.
  const isRefused = error.name === 'SecurityError' || /denied permission/i.test(error.message);
  return isRefused ? new Error(noLocalStorage, { cause: error }) : error;
}
