/** What `public/boot-library.js` has read before the app was there: finished requests. */
interface EarlyRecords {
  identity: IDBRequest;
  revision: IDBRequest;
  library: IDBRequest;
}

declare global {
  /** By name, what it has read in the private file system before it opened the database. */
  var earlyFiles: Map<string, Promise<Blob>> | undefined;
  var earlyLibrary: Promise<EarlyRecords | null> | undefined;
}

/** Hands the early records over, once: they are as large as the whole library. */
export async function takeEarlyLibrary(): Promise<EarlyRecords | null> {
  const early = globalThis.earlyLibrary;
  globalThis.earlyLibrary = undefined;
  return (await early) ?? null;
}
