import { ReaderApp } from './ReaderApp.tsx';

export function AppRoot({ nativeApp = false }: { nativeApp?: boolean }) {
  return <ReaderApp nativeApp={nativeApp} />;
}

/** The app as people get it, on phones and in browsers alike. */
export function NativeAppRoot() {
  return <AppRoot nativeApp />;
}
