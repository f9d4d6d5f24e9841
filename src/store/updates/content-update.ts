import { isStableId } from '../../core/checks.ts';
import { digestHex } from '../../core/digest.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { compareTextPackUpdate } from '../../core/update-comparison.ts';
import { maxTextPackBytes, parseTextPack } from '../../core/validate.ts';
import {
  decodeUtf8,
  matching,
  oneOf,
  parseJson,
  recordReader,
  sha256Digest,
  wholeNumber,
} from '../records.ts';
import type { StoreChange, StoreSnapshot } from '../saved-store.ts';
import { knownRevision, type TextLibrary } from '../text-library.ts';
import { verifyPackSignature } from './pack-signature.ts';
import { parseUpdateChannel, type UpdateChannel } from './update-channel.ts';

export interface UpdateCheckOptions {
  signal?: AbortSignal;
  /** For the manifest and the pack together. */
  timeoutMs?: number;
  fetcher?: typeof fetch;
  verify?: (pack: TextPack) => boolean;
}

/**
 * Asks the channel for a newer revision of the current pack and returns it once size, digest,
 * signature and ids are right; null when there is none. Nothing is stored.
 */
export async function checkForContentUpdate(
  givenChannel: UpdateChannel,
  library: TextLibrary,
  options: UpdateCheckOptions = {},
): Promise<TextPack | null> {
  const channel = parseUpdateChannel(givenChannel);
  if (!channel.enabled) throw new Error('Noch kein Update-Server eingerichtet.');
  if (library.current.id !== channel.packId) {
    throw new Error('Dieser Kanal gehört nicht zur aktiven Ausgabe.');
  }

  const { signal: caller, timeoutMs = 15000 } = options;
  const own = new AbortController();
  const abort = () => own.abort();
  if (caller?.aborted) abort();
  caller?.addEventListener('abort', abort);
  const timer = setTimeout(abort, timeoutMs);
  try {
    return await findUpdate(channel, library, own.signal, options);
  } catch (error) {
    if (!own.signal.aborted) throw error;
    throw new Error(
      'Update-Prüfung abgebrochen oder Zeitlimit erreicht. Dein Textbestand bleibt erhalten.',
    );
  } finally {
    clearTimeout(timer);
    caller?.removeEventListener('abort', abort);
    // A refused answer may still be on its way.
    abort();
  }
}

async function findUpdate(
  channel: UpdateChannel,
  library: TextLibrary,
  signal: AbortSignal,
  { fetcher = fetch, verify = verifyPackSignature }: UpdateCheckOptions,
): Promise<TextPack | null> {
  async function download(address: string, maxBytes: number): Promise<Uint8Array<ArrayBuffer>> {
    signal.throwIfAborted();
    const response = await fetcher(address, {
      credentials: 'omit',
      redirect: 'error',
      cache: 'no-store',
      referrerPolicy: 'no-referrer',
      signal,
    });
    return readBoundedBody(response, maxBytes, signal);
  }

  const manifestText = decodeUtf8(await download(channel.manifestUrl, maxManifestBytes));
  const manifest = parseReleaseManifest(manifestText, channel.packId);
  if (manifest.revision <= knownRevision(library)) return null;

  const file = await download(new URL(manifest.file, channel.manifestUrl).href, manifest.bytes);
  if (file.length !== manifest.bytes || digestHex(file) !== manifest.sha256) {
    throw new Error('Prüfsumme oder Dateigröße stimmt nicht. Nichts wurde übernommen.');
  }
  const pack = parseTextPack(decodeUtf8(file));
  if (pack.id !== manifest.packId || pack.revision !== manifest.revision) {
    throw new Error('Update-Verzeichnis und Textpaket passen nicht zusammen.');
  }
  if (!verify(pack)) {
    throw new Error('Keine gültige Herausgebersignatur. Nichts wurde übernommen.');
  }
  signal.throwIfAborted();
  compareTextPackUpdate(library.current, pack);
  return pack;
}

/** Names the newest pack file; it lies in the same directory. */
interface ReleaseManifest {
  format: 'zaf-release-v1';
  packId: string;
  revision: number;
  file: string;
  sha256: string;
  bytes: number;
}

const maxManifestBytes = 16384;

const readManifest = recordReader<ReleaseManifest>({
  format: oneOf(['zaf-release-v1']),
  packId: isStableId,
  revision: wholeNumber(1),
  file: matching(/^[A-Za-z0-9][A-Za-z0-9_-]{0,150}\.json$/),
  sha256: sha256Digest,
  bytes: wholeNumber(1, maxTextPackBytes),
});

function parseReleaseManifest(text: string, packId: string): ReleaseManifest {
  if (new TextEncoder().encode(text).length > maxManifestBytes) {
    throw new Error('Update-Verzeichnis zu groß.');
  }
  const refusal = 'Ungültiges oder fremdes Update-Verzeichnis.';
  const manifest = readManifest(parseJson(text, refusal), refusal);
  if (manifest.packId !== packId) throw new Error(refusal);
  return manifest;
}

/** Reads at most `maxBytes`, whatever the server announces or sends. */
export async function readBoundedBody(
  response: Response,
  maxBytes: number,
  signal: AbortSignal,
): Promise<Uint8Array<ArrayBuffer>> {
  const { ok, redirected, headers, body } = response;
  const isJson = headers.get('content-type')?.toLowerCase().includes('application/json');
  if (!ok || redirected || !isJson || !body) {
    throw new Error('Update-Datei nicht erreichbar oder kein JSON.');
  }
  const declared = headers.get('content-length') ?? '0';
  if (!/^\d+$/.test(declared) || Number(declared) > maxBytes) {
    throw new Error('Update-Datei zu groß.');
  }

  const reader = body.getReader();
  const cancel = () => {
    reader.cancel().catch(() => {});
  };
  signal.addEventListener('abort', cancel);
  try {
    const chunks: Uint8Array[] = [];
    let size = 0;
    for (;;) {
      signal.throwIfAborted();
      const { done, value } = await reader.read();
      signal.throwIfAborted();
      if (done) return joinChunks(chunks, size);
      size += value.length;
      if (size > maxBytes) throw new Error('Update-Datei zu groß.');
      chunks.push(value);
    }
  } finally {
    signal.removeEventListener('abort', cancel);
    cancel();
    reader.releaseLock();
  }
}

function joinChunks(chunks: Uint8Array[], size: number): Uint8Array<ArrayBuffer> {
  const joined = new Uint8Array(size);
  let offset = 0;
  for (const chunk of chunks) {
    joined.set(chunk, offset);
    offset += chunk.length;
  }
  return joined;
}

/**
 * The change that installs a found update, for use inside a commit. The id and revision are those
 * of the pack that the update was checked against.
 */
export function applyContentUpdate(
  { library }: StoreSnapshot,
  pack: TextPack,
  checkedId: string,
  checkedRevision: number,
): StoreChange {
  const { current } = library;
  if (current.id !== checkedId || current.revision !== checkedRevision || pack.id !== checkedId) {
    throw new Error(
      'Der aktive Text wurde zwischenzeitlich geändert. Bitte erneut nach Updates suchen.',
    );
  }
  if (pack.revision <= knownRevision(library)) {
    throw new Error(
      'Diese Revision ist bereits bekannt. Eine zurückgenommene Fassung wird nicht erneut angeboten.',
    );
  }
  compareTextPackUpdate(current, pack);
  return { library: { current: pack, previous: current } };
}
