import images from 'virtual:edition/pictures';
import { AppRoot } from './shell/AppRoot.tsx';
import { mountApp } from './shell/start/mount.tsx';
import { readerWorkspace } from './shell/workspace/reader-workspace.tsx';

/** The whip of John 2:15, drawn freely for readers of the app, belongs to their page alone. */
const readersOwn = 'nt-cord-whip-john-2-15-20261016';

/* The page for wide browser windows: study material stands as tabs beside the text. */
mountApp(
  <AppRoot workspace={readerWorkspace} />,
  images.filter(({ id }) => id !== readersOwn),
);
