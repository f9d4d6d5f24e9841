import { digestHex } from '../../src/core/digest.ts';
import type { ImagePack } from '../../src/images/image-packs.ts';

export interface PackedDrawing {
  pack: ImagePack;
  /** The raster pictures of the drawing by their addresses. */
  rasters: Map<string, Uint8Array>;
}

const rasterUrl = /(data:image\/(?:jpeg|png|webp);base64,[\w+/=]+)/;

/** Cuts a drawing round its raster pictures, so that each of them is a file of its own. */
export function packDrawing(svg: string): PackedDrawing {
  const rasters = new Map<string, Uint8Array>();
  const pieces = svg.split(rasterUrl).map((piece) => {
    if (!rasterUrl.test(piece)) return piece;
    const [mime = '', base64 = ''] = piece.slice('data:'.length).split(';base64,');
    const bytes = Buffer.from(base64, 'base64');
    const sha256 = digestHex(bytes);
    const ending = mime.replace('image/', '').replace('jpeg', 'jpg');
    const asset = `/study-images/shared/${sha256}.${ending}`;
    rasters.set(asset, bytes);
    return { asset, sha256, mime };
  });
  return { pack: { version: 1, sourceSha256: digestHex(svg), pieces }, rasters };
}

/** The whole drawing again. */
export function unpackDrawing(
  { pieces }: ImagePack,
  readRaster: (asset: string) => Buffer,
): string {
  return pieces
    .map((piece) =>
      typeof piece === 'string'
        ? piece
        : `data:${piece.mime};base64,${readRaster(piece.asset).toString('base64')}`,
    )
    .join('');
}
