/**
 * A value that survives crashes, power cuts and a full disk. Two files in the browser's private file
 * system take turns: while one is written, the other holds the value before. A file counts only with
 * its header, which is wiped first and written last.
 */

/** Which state of which database a value belongs to. */
export interface KeptVersion {
  identity: string;
  revision: number;
}

export interface KeptValue extends KeptVersion {
  /** The value itself; it was taken out of the file when that was found. */
  read(): unknown;
}

interface Header extends KeptVersion {
  /** Counts the writes to both files; the higher one is the latest. */
  turn: number;
  /** Length of the JSON text behind the header; what follows is room for more. */
  bytes: number;
}

/** The parts of a folder in the private file system that are used here. */
export interface KeptFolder {
  getFileHandle(name: string, options?: { create: boolean }): Promise<KeptFileHandle>;
}

interface KeptFileHandle {
  getFile(): Promise<Blob>;
  /** Workers only. */
  createSyncAccessHandle?(): Promise<SyncAccess>;
}

export interface SyncAccess {
  write(bytes: Uint8Array, options: { at: number }): number;
  flush(): void;
  truncate(size: number): void;
  getSize(): number;
  close(): void;
}

const headerBytes = 256;

/** The value and the one before it, latest first. Fails when the files can't be read. */
export async function findKeptValues(folder: KeptFolder, name: string): Promise<KeptValue[]> {
  return Promise.all(
    (await findFiles(folder, name)).map(async ({ identity, revision, bytes, file }) => {
      const body = await file.slice(headerBytes, headerBytes + bytes).arrayBuffer();
      return { identity, revision, read: () => JSON.parse(new TextDecoder().decode(body)) };
    }),
  );
}

/** What `read` makes of the first value that it can read; undefined when there is none. */
export function readFirst<T>(
  values: Pick<KeptValue, 'read'>[],
  read: (value: unknown) => T,
): T | undefined {
  for (const value of values) {
    try {
      return read(value.read());
    } catch {
      // A damaged file must not hide a whole one.
    }
  }
  return undefined;
}

/** For workers, and for one at a time. A late write never replaces a newer state. */
export async function writeKeptValue(
  folder: KeptFolder,
  name: string,
  { identity, revision }: KeptVersion,
  value: unknown,
): Promise<void> {
  const [latest] = await findFiles(folder, name);
  if (latest?.identity === identity && latest.revision > revision) return;

  const body = new TextEncoder().encode(JSON.stringify(value));
  const header = { identity, revision, turn: (latest?.turn ?? 0) + 1, bytes: body.length };
  const other = latest?.fileName === fileNames(name)[0] ? 1 : 0;
  const handle = await folder.getFileHandle(fileNames(name)[other], { create: true });
  const access = await handle.createSyncAccessHandle?.();
  if (!access) throw new Error('Files are written by workers.');
  try {
    writeWhole(access, encodeHeader(null), 0);
    access.flush();
    writeWhole(access, withRoom(body, access.getSize()), headerBytes);
    access.flush();
    writeWhole(access, encodeHeader(header), 0);
    access.flush();
  } finally {
    access.close();
  }
}

/** For workers. Fails where the disk has no room for so many bytes; none of them stays. */
export async function tryRoom(folder: KeptFolder, bytes: number): Promise<void> {
  const handle = await folder.getFileHandle('room', { create: true });
  const access = await handle.createSyncAccessHandle?.();
  if (!access) return;
  try {
    // Some file systems take no room for empty bytes.
    writeWhole(access, new Uint8Array(bytes).fill(0x20), 0);
    access.flush();
  } catch {
    // Browsers name this fault in their own ways.
    throw new DOMException('There is no room.', 'QuotaExceededError');
  } finally {
    access.truncate(0);
    access.close();
  }
}

const fileNames = (name: string) => [`${name}-1.json`, `${name}-2.json`] as const;

async function findFiles(folder: KeptFolder, name: string) {
  const files = await Promise.all(
    fileNames(name).map(async (fileName) => {
      const file = await openFile(folder, fileName);
      const header = file && decodeHeader(await file.slice(0, headerBytes).text());
      return file && header ? { ...header, file, fileName } : null;
    }),
  );
  return files.filter((file) => file !== null).sort((one, other) => other.turn - one.turn);
}

async function openFile(folder: KeptFolder, fileName: string): Promise<Blob | null> {
  try {
    return await (await folder.getFileHandle(fileName)).getFile();
  } catch (error) {
    if (error instanceof Error && error.name === 'NotFoundError') return null;
    throw error;
  }
}

function encodeHeader(header: Header | null): Uint8Array {
  const text = header ? JSON.stringify(header) : '';
  return new TextEncoder().encode(`${text.padEnd(headerBytes - 1)}\n`);
}

function decodeHeader(text: string): Header | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/**
 * A file that has to grow takes twice the room it needs. Later values then fit into what it has, also
 * on a full disk, where the database can't take another byte.
 */
function withRoom(body: Uint8Array, fileSize: number): Uint8Array {
  if (headerBytes + body.length <= fileSize) return body;
  const room = new Uint8Array(Math.max(2 * body.length, 64 * 1024)).fill(0x20);
  room.set(body);
  return room;
}

function writeWhole(access: SyncAccess, bytes: Uint8Array, at: number): void {
  if (access.write(bytes, { at }) < bytes.length) {
    throw new DOMException('The file could not grow.', 'QuotaExceededError');
  }
}
