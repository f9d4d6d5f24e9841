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
