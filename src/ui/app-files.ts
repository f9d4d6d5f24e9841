/*
 * The app's files come from a server, and a phone on a train reaches it now and then only. Some networks
 * answer every address with a page of their own, so that only a file's content says what it is.
 */

/** How long a connection may say nothing before it counts as broken. */
const patience = 20_000;

/** Too many requests, or nobody there for the moment. A faulty server (500) doesn't mend itself. */
const busyStatus = new Set([429, 502, 503, 504]);

/** The connection has broken off, and who asked for a file can do without it. */
class CutOffError extends Error {}

interface FileRequest {
  signal?: AbortSignal;
  /** Then a broken connection isn't waited for: it fails with a `CutOffError`. */
  isOptional?: boolean;
  /** Hears when the connection has broken off, and when the file is here after all. */
  onCutOff?(isCutOff: boolean): void;
}

/**
 * Fetches a file of the app, and asks again until it is there; a busy server is waited for as well. `read`
 * throws when it is given something else, and an empty file where the server has none; what is wrong on the
 * server itself fails.
 */
export async function fetchAppFile<Content>(
  address: string,
  read: (bytes: Uint8Array) => Content,
  { signal, isOptional, onCutOff }: FileRequest = {},
): Promise<Content> {
  const pause = growingPause();
  for (let isAgain = false; ; isAgain = true) {
    const bytes = await download(address, isAgain ? 'reload' : 'default', signal).catch(() => null);
    signal?.throwIfAborted();
    try {
      if (bytes) {
        const content = read(bytes);
        if (isAgain) onCutOff?.(false);
        return content;
      }
    } catch (error) {
      if (isAgain && (await isServerThere())) throw error;
    }
    if (isOptional) throw new CutOffError();
    onCutOff?.(true);
    await pause();
  }
}

export function readJson<Value>(bytes: Uint8Array): Value {
  return JSON.parse(new TextDecoder().decode(bytes));
}

/** Whether a reload would bring the app back: without its server, it would end it. */
export async function isServerThere(): Promise<boolean> {
  try {
    const page = await download(location.pathname, 'no-store');
    return new TextDecoder().decode(page).includes('id="zaf-boot-fallback"');
  } catch {
    return false;
  }
}

/** Calls `then` once the server can be reached again. Gives what ends the waiting. */
export function onServerReturn(then: () => void): () => void {
  let isWanted = true;
  insist(async () => {
    if (isWanted && !(await isServerThere())) throw new Error('Not yet.');
  }).then(() => isWanted && then());
  return () => {
    isWanted = false;
  };
}

/** Does a task again and again until it succeeds. */
export async function insist(task: () => Promise<void>): Promise<void> {
  for (const pause = growingPause(); ; await pause()) {
    try {
      return await task();
    } catch {
      // The next turn may do better.
    }
  }
}

/** Waits between two tries, longer each time; at once when the device is online again. */
function growingPause(): () => Promise<void> {
  let delay = 250;
  return () => {
    delay = Math.min(delay * 2, 8000);
    return new Promise((resolve) => {
      const end = () => {
        clearTimeout(timer);
        removeEventListener('online', end);
        resolve();
      };
      const timer = setTimeout(end, delay);
      addEventListener('online', end);
    });
  };
}

async function download(
  address: string,
  cache: RequestCache,
  signal?: AbortSignal,
): Promise<Uint8Array> {
  signal?.throwIfAborted();
  const connection = new AbortController();
  const end = () => connection.abort();
  signal?.addEventListener('abort', end);
  let timer = setTimeout(end, patience);
  try {
    const { body, ok, status } = await fetch(address, { cache, signal: connection.signal });
    if (busyStatus.has(status)) throw new Error('The server is busy.');
    // What a server says of its troubles is no file, though it may read like one.
    if (!ok) return new Uint8Array();
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = body?.getReader();
    for (let read = await reader?.read(); read && !read.done; read = await reader?.read()) {
      clearTimeout(timer);
      timer = setTimeout(end, patience);
      pieces.push(read.value);
    }
    return new Uint8Array(await new Blob(pieces).arrayBuffer());
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  }
}
