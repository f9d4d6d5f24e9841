/** Names the built-in edition without loading it. */
export const editionInfo = { id: 'ebrin-john', revision: 74 } as const;

/** The year of this revision, for those who cite it. */
export const editionYear = 2027;
