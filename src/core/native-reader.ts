/** How the screens run: in the phone's shell or as a page. A worker is never configured. */
let nativeReader = false;
let lxxBookNames = false;

/** Called once by the start-up, before the first render. */
export function configureNativeReader(options: { lxxBookNames?: boolean } = {}): void {
  nativeReader = true;
  lxxBookNames = options.lxxBookNames ?? false;
}

export function isNativeReader(): boolean {
  return nativeReader;
}

/** Whether Septuagint books carry their own names. */
export function useNativeLxxBookNames(): boolean {
  return nativeReader && lxxBookNames;
}

/** Whether study sheets run from edge to edge, as on Android phones. */
export function isAndroidEdgeStudySheets(): boolean {
  return (
    typeof document !== 'undefined' &&
    document.documentElement.getAttribute('data-android-study-sheets') === 'edge'
  );
}
