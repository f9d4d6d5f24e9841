import { hasImagePack, loadImagePack } from './image-packs.ts';

/*
 * A packed drawing needs more steps than a plain file. It makes up for them by starting with the tap,
 * while the dialog and its code are still on their way.
 */

let expected: { asset: string; drawing: Promise<Blob> } | null = null;

/** Begins to load the drawing that is shown next. */
export function expectDrawing(asset: string): void {
  if (!hasImagePack(asset)) return;
  const drawing = loadImagePack(asset, new AbortController().signal);
  // Whoever shows it says what went wrong; perhaps nobody does.
  drawing.catch(() => {});
  expected = { asset, drawing };
}

/** A packed drawing, the expected one if it is that. */
export function takeDrawing(asset: string, signal: AbortSignal): Promise<Blob> {
  const drawing = expected?.asset === asset ? expected.drawing : loadImagePack(asset, signal);
  expected = null;
  return drawing;
}
