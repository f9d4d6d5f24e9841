import { ReaderApp } from './ReaderApp.tsx';
import type { ReaderPage } from './reader-base.ts';

export function AppRoot({ nativeApp = false, workspace }: Partial<ReaderPage>) {
  return <ReaderApp {...{ nativeApp, workspace }} />;
}

/** The app as people get it, on phones and in browsers alike. */
export function NativeAppRoot() {
  return <AppRoot nativeApp />;
}
