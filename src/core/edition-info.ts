/** Names the built-in edition without loading it. */
export const editionInfo = { id: 'ebrin-john', revision: 74 } as const;
