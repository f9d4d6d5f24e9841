import type { ImageBlock } from './blocks.ts';

export interface ExportImage {
  /** A PNG file. */
  bytes: Uint8Array<ArrayBuffer>;
  width: number;
  height: number;
}

const longestSide = 1800;

/**
 * A picture as paper needs it. It is read through an image element, as the screen does it: the page's
 * security policy lets nobody fetch the `blob:` addresses that some pictures have.
 */
export async function loadExportImage({ src: address, pins }: ImageBlock): Promise<ExportImage> {
  const { origin } = new URL(address, document.baseURI);
  if (origin !== location.origin) {
    throw new Error('Ein Bild stammt nicht aus dem lokalen App-Bestand.');
  }
  const image = new Image();
  image.src = address;
  await image.decode().catch(() => {
    throw new Error('Ein Studienbild konnte nicht geladen werden. Bitte erneut versuchen.');
  });

  const { naturalWidth, naturalHeight } = image;
  const scale = Math.min(1, longestSide / Math.max(naturalWidth, naturalHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(naturalWidth * scale));
  canvas.height = Math.max(1, Math.round(naturalHeight * scale));
  const surface = canvas.getContext('2d');
  if (!surface) throw new Error('Bildexport ist in diesem Browser nicht verfügbar.');
  surface.fillStyle = 'white';
  surface.fillRect(0, 0, canvas.width, canvas.height);
  surface.drawImage(image, 0, 0, canvas.width, canvas.height);
  for (const pin of pins) drawPin(surface, pin);

  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  if (!file) throw new Error('Bild konnte nicht exportiert werden.');
  const { width, height } = canvas;
  return { bytes: new Uint8Array(await file.arrayBuffer()), width, height };
}

function drawPin(surface: CanvasRenderingContext2D, pin: ImageBlock['pins'][number]): void {
  const { width, height } = surface.canvas;
  const x = (pin.left / 100) * width;
  const y = (pin.top / 100) * height;
  const radius = width / 45;
  surface.beginPath();
  surface.arc(x, y, radius, 0, 2 * Math.PI);
  surface.fillStyle = 'black';
  surface.fill();
  surface.fillStyle = 'white';
  surface.font = `bold ${radius * 1.2}px sans-serif`;
  surface.textAlign = 'center';
  surface.textBaseline = 'middle';
  surface.fillText(pin.number, x, y);
}
