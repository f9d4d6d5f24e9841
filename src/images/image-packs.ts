import { resolveAssetPath } from '../core/asset-path.ts';
import { digestHex } from '../core/digest.ts';
import digests from './image-packs.json' with { type: 'json' };

/**
 * A drawing with raster pictures in it. They are files of their own, named by their digests; the
 * pieces joined are the whole drawing.
 */
export interface ImagePack {
  version: 1;
  /** Of the whole drawing. */
  sourceSha256: string;
  pieces: (string | RasterPiece)[];
}

interface RasterPiece {
  asset: string;
  sha256: string;
  mime: string;
}

const mostPieces = 32;
const rasterPath = /^\/study-images\/shared\/([0-9a-f]{64})\.(jpg|png|webp)$/;

/** Drawings that ship as packs, with the digest of each. */
const packedDrawings = new Map<string, string>(Object.entries(digests));

export const hasImagePack = (asset: string) => packedDrawings.has(asset);

/** Puts a packed drawing together again, and proves that it is whole. */
export async function ImagePackLoader(asset: string, signal: AbortSignal): Promise<Blob> {
  const digest = packedDrawings.get(asset);
  if (digest === undefined) throw new Error('Unbekanntes Studienbild.');
  const failure = 'Bildpaket konnte nicht geladen werden.';
  const loadPack = async (cache?: RequestCache) =>
    (await request(`${asset}.pack.json`, failure, { signal, cache })).json();
  let pack = await loadPack();
  // After an update the browser may remember the pack of the drawing before.
  if (pack?.sourceSha256 !== digest) pack = await loadPack('reload');
  const pieces = readPieces(pack, digest);

  const rasters = new Map<string, Promise<string>>();
  const texts = pieces.map((piece) => {
    if (typeof piece === 'string') return piece;
    const text = rasters.get(piece.asset) ?? loadRaster(piece, signal);
    rasters.set(piece.asset, text);
    return text;
  });
  const drawing = new TextEncoder().encode((await Promise.all(texts)).join(''));
  if (digestHex(drawing) !== digest) throw new Error('Bildpaket ist unvollständig.');
  signal.throwIfAborted();
  return new Blob([drawing], { type: 'image/svg+xml' });
}

function readPieces(pack: unknown, digest: string): ImagePack['pieces'] {
  const { version, sourceSha256, pieces } = (pack ?? {}) as Record<keyof ImagePack, unknown>;
  const isPack = version === 1 && sourceSha256 === digest && Array.isArray(pieces);
  if (!isPack || pieces.length > mostPieces) throw new Error('Ungültiges Bildpaket.');
  return pieces.map(readPiece);
}

function readPiece(piece: unknown): string | RasterPiece {
  if (typeof piece === 'string') return piece;
  if (typeof piece !== 'object' || piece === null) throw new Error('Ungültiger Bildteil.');
  const { asset: path, sha256, mime } = piece as RasterPiece;
  const [asset, digest, ending] = rasterPath.exec(path) ?? [];
  const isSound = digest === sha256 && mime === `image/${ending === 'jpg' ? 'jpeg' : ending}`;
  if (!asset || !isSound) throw new Error('Ungültiger Bildpfad.');
  return { asset, sha256, mime };
}

async function loadRaster({ asset, sha256, mime }: RasterPiece, signal: AbortSignal) {
  const response = await request(asset, 'Bildteil fehlt.', { signal });
  const bytes = new Uint8Array(await response.arrayBuffer());
  if (digestHex(bytes) !== sha256) throw new Error('Bildteil ist beschädigt.');
  return `data:${mime};base64,${bytesToBase64(bytes)}`;
}

async function request(asset: string, failure: string, options: RequestInit): Promise<Response> {
  const response = await fetch(resolveAssetPath(asset), options);
  if (!response.ok) throw new Error(failure);
  return response;
}

function bytesToBase64(bytes: Uint8Array): string {
  // No call takes endlessly many arguments.
  const slice = 16_384;
  let characters = '';
  for (let start = 0; start < bytes.length; start += slice)
    characters += String.fromCharCode(...bytes.subarray(start, start + slice));
  return btoa(characters);
}
