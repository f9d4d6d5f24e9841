import { type KeptFolder, type KeptVersion, tryRoom, writeKeptValue } from './kept-file.ts';

/** Asks to write one value, or whether some bytes would fit; the answer carries the same number. */
export interface KeepRequest {
  id: number;
  task: { name: string; version: KeptVersion; value: unknown } | { bytes: number };
}

export interface KeepReply {
  id: number;
  /** Name of the platform's error; null when the value is on the disk, or would fit. */
  fault: string | null;
}

let last: Promise<unknown> = Promise.resolve();

addEventListener('message', ({ data }: MessageEvent<KeepRequest>) => {
  last = last.then(async () => {
    const reply: KeepReply = { id: data.id, fault: null };
    try {
      await perform(data.task);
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

async function perform(task: KeepRequest['task']): Promise<void> {
  const folder = (await navigator.storage.getDirectory()) as unknown as KeptFolder;
  if ('bytes' in task) return inTurn('room', () => tryRoom(folder, task.bytes));
  const { name, version, value } = task;
  await inTurn(name, () => writeKeptValue(folder, name, version, value));
}
