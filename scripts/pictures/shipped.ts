import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { digestOfPicture } from './origin.ts';
import { packDrawing, unpackDrawing } from './packs.ts';
import type { Picture } from './picture.ts';

const project = join(import.meta.dirname, '../..');
export const publicFolder = join(project, 'public');

/** Digests by the names of files. */
type Digests = Record<string, string | undefined>;
/** What each picture was drawn from. */
const originsFile = join(import.meta.dirname, 'drawn.json');
/** The drawings that ship as packs, for the app. */
const packsFile = join(project, 'src/images/image-packs.json');

/** Puts a finished drawing where the app looks for it. */
export function shipPicture({ file, origin }: Picture, svg: string, thumbnail: Uint8Array) {
  const asset = `/study-images/${file}`;
  const { pack, rasters } = packDrawing(svg);
  const isPacked = rasters.size > 0;
  for (const [name, bytes] of rasters) writePublic(name, bytes);
  rmSync(join(publicFolder, isPacked ? asset : `${asset}.pack.json`), { force: true });
  if (isPacked) writePublic(`${asset}.pack.json`, JSON.stringify(pack));
  else writePublic(asset, svg);
  writePublic(`/study-thumbnails/${file.replace(/svg$/, 'webp')}`, thumbnail);
  record(packsFile, asset, isPacked ? pack.sourceSha256 : undefined);
  record(originsFile, file, digestOfPicture(origin, svg));
}

/** Takes over that the shipped picture is what its source draws, for changes that can't be seen. */
export function recordOrigin({ file, origin }: Picture) {
  const svg = readShipped(`/study-images/${file}`);
  if (svg !== null) record(originsFile, file, digestOfPicture(origin, svg));
}

/** Those that their source would draw otherwise by now, or that somebody has changed by hand. */
export function findOutdated(pictures: readonly Picture[]): Picture[] {
  const digests = new Map(Object.entries(readDigests(originsFile)));
  return pictures.filter(({ file, origin }) => {
    const svg = readShipped(`/study-images/${file}`);
    return svg === null || digests.get(file) !== digestOfPicture(origin, svg);
  });
}

function readShipped(asset: string): string | null {
  const read = (name: string) => readFileSync(join(publicFolder, name));
  if (existsSync(join(publicFolder, asset))) return read(asset).toString();
  const pack = `${asset}.pack.json`;
  if (!existsSync(join(publicFolder, pack))) return null;
  return unpackDrawing(JSON.parse(read(pack).toString()), read);
}

/** Raster pictures are named by what they show: those of a map drawn anew take no old one's place. */
export function removeUnusedRasters() {
  const packs = Object.keys(readDigests(packsFile)).map((asset) =>
    readFileSync(join(publicFolder, `${asset}.pack.json`), 'utf8'),
  );
  const folder = join(publicFolder, 'study-images/shared');
  for (const name of readdirSync(folder))
    if (!packs.some((pack) => pack.includes(name))) rmSync(join(folder, name));
}

function writePublic(name: string, content: string | Uint8Array) {
  const path = join(publicFolder, name);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

const readDigests = (file: string): Digests => JSON.parse(readFileSync(file, 'utf8'));

function record(file: string, name: string, digest: string | undefined) {
  const digests = Object.entries({ ...readDigests(file), [name]: digest }).sort();
  writeFileSync(file, `${JSON.stringify(Object.fromEntries(digests), null, 2)}\n`);
}
