import type { VersePatch } from '../../src/review/verse-patches.ts';

/**
 * What the screen shows otherwise than the text of the edition has it, verse by verse. After a
 * change here or in one of these verses run `npm run edition:freeze`.
 */
export const versePatches: readonly VersePatch[] = [];
