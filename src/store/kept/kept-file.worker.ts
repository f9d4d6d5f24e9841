import { type KeptFolder, type KeptVersion, writeKeptValue } from './kept-file.ts';
import { reserveFile, setReserveAside } from './reserve.ts';

/** Asks to write one value, or to see to the reserve; the answer carries the same number. */
export interface KeepRequest {
  id: number;
  entry: { name: string; version: KeptVersion; value: unknown } | null;
}

export interface KeepReply {
  id: number;
  /** Name of the platform's error; null when it is done. */
  fault: string | null;
}

let last: Promise<unknown> = Promise.resolve();

addEventListener('message', ({ data }: MessageEvent<KeepRequest>) => {
  last = last.then(async () => {
    const reply: KeepReply = { id: data.id, fault: null };
    try {
      await inTurn(data.entry?.name ?? reserveFile, () => write(data));
    } catch (error) {
      reply.fault = error instanceof Error ? error.name : 'Error';
    }
    postMessage(reply);
  });
});

/** Several windows write the same files. */
function inTurn(name: string, task: () => Promise<void>): Promise<void> {
  return navigator.locks ? navigator.locks.request(`brevanto-nt:${name}`, task) : task();
}

async function write({ entry }: KeepRequest): Promise<void> {
  const folder = (await navigator.storage.getDirectory()) as unknown as KeptFolder;
  if (entry) await writeKeptValue(folder, entry.name, entry.version, entry.value);
  else await setReserveAside(folder);
}
