import { type KeptFolder, type KeptVersion, writeKeptValue } from './kept-file.ts';

/** Asks to write one value; the answer carries the same number. */
export interface KeepRequest {
  id: number;
  name: string;
  version: KeptVersion;
  value: unknown;
}

export interface KeepReply {
  id: number;
  /** Name of the platform's error; null when the value is on the disk. */
  fault: string | null;
}

let last: Promise<unknown> = Promise.resolve();

addEventListener('message', ({ data }: MessageEvent<KeepRequest>) => {
  last = last.then(async () => {
    const reply: KeepReply = { id: data.id, fault: null };
    try {
      await inTurn(data.name, () => write(data));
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

async function write({ name, version, value }: KeepRequest): Promise<void> {
  const folder = await navigator.storage.getDirectory();
  await writeKeptValue(folder as unknown as KeptFolder, name, version, value);
}
