import type { ReferenceCaption } from '../../src/xref/captions.ts';

/** What a verse and a passage it refers to have in common. */
export const captions: readonly ReferenceCaption[] = [];
