import type { NotePatch } from '../../src/review/note-patches.ts';

/**
 * Study notes that the screen shows otherwise than the edition has them. After a change here or in
 * one of these notes run `npm run edition:freeze`.
 */
export const notePatches: readonly NotePatch[] = [];
