import { ReaderApp } from './ReaderApp.tsx';
import type { ReaderWorkspace } from './reader-base.ts';

interface AppRootProps {
  /** The reader's own page, on phones and in browsers alike. */
  nativeApp?: boolean;
  workspace?: ReaderWorkspace;
}

export function AppRoot({ nativeApp = false, workspace }: AppRootProps) {
  return <ReaderApp page={nativeApp ? 'reader' : 'workspace'} workspace={workspace} />;
}

/** The app as people get it, on phones and in browsers alike. */
export function NativeAppRoot() {
  return <AppRoot nativeApp />;
}
