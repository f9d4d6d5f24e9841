import type { TextPack } from './text-pack.ts';
import { fitsTextPack } from './validate.ts';

/**
 * A pack as file text: indented, so that people can read it, unless the indentation alone would
 * make the file larger than the import accepts.
 */
export function serializeTextPack(pack: TextPack): string {
  const indented = JSON.stringify(pack, null, 2);
  return fitsTextPack(indented) ? indented : JSON.stringify(pack);
}
