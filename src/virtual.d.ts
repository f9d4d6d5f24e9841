/** The compiled edition as a bare JSON value; the build makes it from `edition/`. */
declare module 'virtual:edition' {
  const edition: unknown;
  export default edition;
}
