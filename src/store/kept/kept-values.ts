import { runRecordsTransaction } from '../records-database.ts';
import {
  findKeptValues,
  type KeptFolder,
  type KeptValue,
  type KeptVersion,
  readFirst,
} from './kept-file.ts';
import type { KeepReply, KeepRequest } from './kept-file.worker.ts';

/** Private windows and very old browsers have no private file system. */
export function canKeepValues(): boolean {
  return typeof globalThis.navigator?.storage?.getDirectory === 'function';
}

export async function readKeptValues(name: string): Promise<KeptValue[]> {
  return findKeptValues({ getFileHandle: (file) => takeEarlyFile(file) ?? openFile(file) }, name);
}

async function openFile(name: string) {
  const folder = (await navigator.storage.getDirectory()) as unknown as KeptFolder;
  return folder.getFileHandle(name);
}

/** The start of the page has read some files, and since then the browser may have cleared them. */
function takeEarlyFile(name: string) {
  const early = globalThis.earlyFiles?.get(name);
  globalThis.earlyFiles?.delete(name);
  return early && Promise.resolve({ getFile: () => early });
}

/** Done once the value is on the disk. Fails with the name of the platform's error. */
export function keepValue(name: string, version: KeptVersion, value: unknown): Promise<void> {
  return askWorker({ name, version, value });
}

/** Whether the disk has room for so many bytes more. */
export async function canFit(bytes: number): Promise<boolean> {
  try {
    await askWorker({ bytes });
    return true;
  } catch (error) {
    if (error instanceof Error && error.name === 'QuotaExceededError') return false;
    throw error;
  }
}

function askWorker(task: KeepRequest['task']): Promise<void> {
  return new Promise((resolve, reject) => {
    const id = ++requests;
    pending.set(id, (fault) => {
      if (fault) reject(Object.assign(new Error(), { name: fault }));
      else resolve();
    });
    const request: KeepRequest = { id, task };
    worker ??= startWorker();
    worker.postMessage(request);
  });
}

/** For a single value without a history: on the disk at once, wherever this browser can write. */
export async function keepAlone(name: string, value: unknown): Promise<void> {
  if (canKeepValues()) await keepValue(name, { identity: '', revision: 0 }, value);
  else await runRecordsTransaction((records) => records.put(value, name));
}

export async function readAlone(name: string): Promise<unknown> {
  if (canKeepValues()) return readFirst(await readKeptValues(name), (value) => value);
  return runRecordsTransaction((records) => records.get(name));
}

let requests = 0;
let worker: Worker | null = null;
const pending = new Map<number, (fault: string | null) => void>();

/** Browsers have long written such files from workers only. */
function startWorker(): Worker {
  const started = new Worker(new URL('./kept-file.worker.ts', import.meta.url), { type: 'module' });
  started.onmessage = ({ data }: MessageEvent<KeepReply>) => {
    pending.get(data.id)?.(data.fault);
    pending.delete(data.id);
  };
  started.onerror = () => {
    worker = null;
    for (const settle of pending.values()) settle('WorkerError');
    pending.clear();
  };
  return started;
}
