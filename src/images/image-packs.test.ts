import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { digestHex } from '../core/digest.ts';
import { hasImagePack, ImagePackLoader } from './image-packs.ts';

const drawing = vi.hoisted(
  () =>
    '<svg><image href="data:image/jpeg;base64,/9j/"/><image href="data:image/jpeg;base64,/9j/"/></svg>',
);
vi.mock('./image-packs.json', async () => {
  const { digestHex } = await import('../core/digest.ts');
  return { default: { '/study-images/karte.svg': digestHex(drawing) } };
});

const raster = new Uint8Array([0xff, 0xd8, 0xff]);
const sha256 = digestHex(raster);
const piece = { asset: `/study-images/shared/${sha256}.jpg`, sha256, mime: 'image/jpeg' };
const pieces = ['<svg><image href="', piece, '"/><image href="', piece, '"/></svg>'];
const pack = { version: 1, sourceSha256: digestHex(drawing), pieces };

/** What the server answers; without an answer it says that there is no such file. */
let served: Map<string, string | Uint8Array<ArrayBuffer>>;
const request = vi.fn(async (path: string, _options?: RequestInit) => {
  const body = served.get(path);
  return new Response(body, { status: body === undefined ? 404 : 200 });
});

const servePack = (content: unknown) =>
  served.set('/study-images/karte.svg.pack.json', JSON.stringify(content));
const load = (signal = new AbortController().signal) =>
  ImagePackLoader('/study-images/karte.svg', signal);

beforeEach(() => {
  vi.stubGlobal('fetch', request.mockClear());
  served = new Map([[piece.asset, raster]]);
  servePack(pack);
});
afterEach(() => vi.unstubAllGlobals());

it('puts a drawing together and asks for each picture in it once', async () => {
  const blob = await load();
  expect(blob.type).toBe('image/svg+xml');
  expect(await blob.text()).toBe(drawing);
  expect(request).toHaveBeenCalledTimes(2);
});

it('asks anew only for a pack that the browser remembers from before an update', async () => {
  request.mockResolvedValueOnce(Response.json({ ...pack, sourceSha256: sha256 }));
  expect(await (await load()).text()).toBe(drawing);
  const caches = request.mock.calls.map(([, options]) => options?.cache);
  expect(caches).toEqual([undefined, 'reload', undefined]);
});

it('knows only the drawings of its table', async () => {
  expect(hasImagePack('constructor')).toBe(false);
  const loading = ImagePackLoader('constructor', new AbortController().signal);
  await expect(loading).rejects.toThrow('Unbekanntes Studienbild.');
  expect(request).not.toHaveBeenCalled();
});

const withPiece = (changed: unknown) => ({ ...pack, pieces: ['<svg>', changed] });
const many = (count: number) => ({ ...pack, pieces: Array(count).fill('') });

it.each([
  ['null', null, 'Ungültiges Bildpaket.'],
  ['another version', { ...pack, version: '1' }, 'Ungültiges Bildpaket.'],
  ['another drawing', { ...pack, sourceSha256: sha256 }, 'Ungültiges Bildpaket.'],
  ['33 pieces', many(33), 'Ungültiges Bildpaket.'],
  ['32 pieces of another text', many(32), 'Bildpaket ist unvollständig.'],
  ['a number as piece', withPiece(7), 'Ungültiger Bildteil.'],
  ['a path elsewhere', withPiece({ ...piece, asset: '/library/a.jpg' }), 'Ungültiger Bildpfad.'],
  ['another digest', withPiece({ ...piece, sha256: 'a' }), 'Ungültiger Bildpfad.'],
  ['the ending as type', withPiece({ ...piece, mime: 'image/jpg' }), 'Ungültiger Bildpfad.'],
])('refuses a pack with %s', async (_, content, message) => {
  servePack(content);
  await expect(load()).rejects.toThrow(message);
});

it('says which file is missing or damaged', async () => {
  served.set(piece.asset, new Uint8Array([0xff, 0xd8, 0xfe]));
  await expect(load()).rejects.toThrow('Bildteil ist beschädigt.');
  served.delete(piece.asset);
  await expect(load()).rejects.toThrow('Bildteil fehlt.');
  served.clear();
  await expect(load()).rejects.toThrow('Bildpaket konnte nicht geladen werden.');
});

it('yields nothing once nobody waits for it any more', async () => {
  const waiting = new AbortController();
  const loading = load(waiting.signal);
  waiting.abort(new Error('Vorbei.'));
  await expect(loading).rejects.toThrow('Vorbei.');
});
