import { hasImagePack, ImagePackLoader } from './image-packs.ts';

/*
 * A packed drawing needs more steps than a plain file. It makes up for them by starting with the tap,
 * while the dialog and its code are still on their way.
 */

interface Loading {
  asset: string;
  /** The drawing's address in this page. Who takes it revokes it in the end. */
  address: Promise<string>;
  /** The same once it is there, else empty. */
  ready: string;
}

let expected: Loading | null = null;

/** Begins to load the drawing that is shown next. */
export function expectDrawing(asset: string): void {
  if (!hasImagePack(asset) || expected?.asset === asset) return;
  if (expected) releaseDrawing(expected.address);
  const loading = { asset, ready: '', address: load(asset, new AbortController().signal) };
  loading.address.then(
    (address) => {
      loading.ready = address;
    },
    // The next attempt begins anew.
    () => {
      if (expected === loading) expected = null;
    },
  );
  expected = loading;
}

/** The expected drawing's address, if it is that one and already there. */
export const readyDrawing = (asset: string) => (expected?.asset === asset ? expected.ready : '');

export function takeDrawing(asset: string, signal: AbortSignal): Promise<string> {
  if (expected?.asset !== asset) return load(asset, signal);
  const { address } = expected;
  expected = null;
  return address;
}

export function releaseDrawing(address: Promise<string>): void {
  address.then(URL.revokeObjectURL, () => {});
}

const load = async (asset: string, signal: AbortSignal) =>
  URL.createObjectURL(await ImagePackLoader(asset, signal));
