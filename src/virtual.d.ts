/** The compiled edition as a bare JSON value; the build makes it from `edition/`. */
declare module 'virtual:edition' {
  const edition: unknown;
  export default edition;
}

/** The same edition with its first chapter only. */
declare module 'virtual:edition/opening' {
  const edition: unknown;
  export default edition;
}

/** How the same edition's verses take up Septuagint passages. */
declare module 'virtual:edition/passages' {
  const passages: import('./review/edition-rows.ts').EditionRows['passages'];
  export default passages;
}

/** What its verses and the passages they refer to have in common. */
declare module 'virtual:edition/captions' {
  const captions: import('./review/edition-rows.ts').EditionRows['captions'];
  export default captions;
}
