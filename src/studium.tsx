import { AppRoot } from './shell/AppRoot.tsx';
import { mountApp } from './shell/start/mount.tsx';
import { readerWorkspace } from './shell/workspace/reader-workspace.tsx';

/* The page for wide browser windows: study material stands as tabs beside the text. */
mountApp(<AppRoot workspace={readerWorkspace} />);
