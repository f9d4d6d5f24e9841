/** The page with the study workspace and the workers are never configured. */
let lxxBookNames = false;

/** Called once by the start-up, before the first render. */
export function configureNativeReader(options: { lxxBookNames: boolean }): void {
  lxxBookNames = options.lxxBookNames;
}

/** Whether Septuagint books carry their own names. */
export function showsLxxBookNames(): boolean {
  return lxxBookNames;
}

/** Whether study sheets run from edge to edge, as on Android phones. */
export function isAndroidEdgeStudySheets(): boolean {
  return (
    typeof document !== 'undefined' &&
    document.documentElement.getAttribute('data-android-study-sheets') === 'edge'
  );
}
