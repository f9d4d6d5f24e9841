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

/** What the same edition's sources say beside the verses and a text pack has no place for. */
declare module 'virtual:edition/rows' {
  const rows: import('./review/edition-rows.ts').EditionRows;
  export default rows;
}
