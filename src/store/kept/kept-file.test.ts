import { expect, test } from 'vitest';
import {
  findKeptValues,
  type KeptFolder,
  type SyncAccess,
  tryRoom,
  writeKeptValue,
} from './kept-file.ts';

/** A folder on a small disk, whose writer can be stopped before any of its steps. */
class FakeFolder implements KeptFolder {
  files = new Map<string, Uint8Array<ArrayBuffer>>();
  /** Bytes by which files can still grow. */
  free = Number.POSITIVE_INFINITY;
  steps = Number.POSITIVE_INFINITY;

  async getFileHandle(name: string, options?: { create: boolean }) {
    if (!this.files.has(name)) {
      if (!options?.create) throw Object.assign(new Error(), { name: 'NotFoundError' });
      this.files.set(name, new Uint8Array());
    }
    return {
      getFile: async () => new Blob([this.files.get(name) ?? '']),
      createSyncAccessHandle: async () => this.#access(name),
    };
  }

  #access(name: string): SyncAccess {
    const step = () => {
      this.steps -= 1;
      if (this.steps < 0) throw new Error('Killed');
    };
    const read = () => this.files.get(name) ?? new Uint8Array();
    return {
      getSize: () => read().length,
      flush: step,
      close: () => {},
      truncate: (size) => {
        this.free += read().length - size;
        this.files.set(name, read().slice(0, size));
      },
      write: (bytes, { at }) => {
        step();
        const size = Math.min(
          Math.max(read().length, at + bytes.length),
          read().length + this.free,
        );
        this.free -= size - read().length;
        const file = new Uint8Array(size);
        file.set(read());
        const written = bytes.subarray(0, Math.max(size - at, 0));
        file.set(written, at);
        this.files.set(name, file);
        return written.length;
      },
    };
  }
}

const write = (folder: KeptFolder, revision: number, value: unknown, identity = 'a') =>
  writeKeptValue(folder, 'notes', { identity, revision }, value);

const read = async (folder: KeptFolder) => (await findKeptValues(folder, 'notes'))[0]?.read();

test('whenever a write is cut short, the value before it stays', async () => {
  const folder = new FakeFolder();
  expect(await findKeptValues(folder, 'notes')).toEqual([]);
  await write(folder, 1, 'Grüße 1');
  // The sixth step flushes a file that is whole by then.
  for (let steps = 0; steps < 5; steps += 1) {
    folder.steps = steps;
    await expect(write(folder, 2, 'Grüße 2')).rejects.toThrow('Killed');
    expect(await read(folder)).toBe('Grüße 1');
  }
  folder.steps = Number.POSITIVE_INFINITY;
  await write(folder, 2, 'Grüße 2');
  expect(await read(folder)).toBe('Grüße 2');
});

test('a full disk has room for some more, and never costs the value that is there', async () => {
  const folder = new FakeFolder();
  await write(folder, 1, 'eins');
  await write(folder, 2, 'zwei');
  folder.free = 0;
  await write(folder, 3, 'x'.repeat(60_000));
  await write(folder, 4, 'vier');
  await expect(write(folder, 5, 'x'.repeat(70_000))).rejects.toThrow('could not grow');
  expect(await read(folder)).toBe('vier');
});

test('a late write replaces no newer state, but another database begins anew', async () => {
  const folder = new FakeFolder();
  await write(folder, 7, 'neu');
  await write(folder, 6, 'alt');
  expect(await read(folder)).toBe('neu');
  await write(folder, 1, 'anders', 'b');
  expect(await findKeptValues(folder, 'notes')).toMatchObject([
    { identity: 'b', revision: 1 },
    { identity: 'a', revision: 7 },
  ]);
});

test('whoever asks for room leaves all of it', async () => {
  const folder = new FakeFolder();
  folder.free = 1000;
  await tryRoom(folder, 1000);
  await expect(tryRoom(folder, 1001)).rejects.toThrow('no room');
  expect(folder.free).toBe(1000);
});
