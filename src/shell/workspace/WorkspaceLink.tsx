import { Columns2 } from 'lucide-react';
import { classes } from '../../ui/classes.ts';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { useReader } from '../reader-context.ts';
import './workspace-link.css';

/**
 * Leads to the page with the study workspace, in browser windows that have room for it, and back from
 * there. Both pages open at the saved place, so the reader stays at the verse.
 */
export function WorkspaceLink() {
  const { workspace } = useReader();
  if (isNativeApp()) return null;
  return (
    <a
      className={classes('entry', !workspace && 'workspace-way-in')}
      href={workspace ? 'index.html' : 'studium.html'}
    >
      <Columns2 aria-hidden size={20} />
      <span>
        <strong>{workspace ? 'Studienplatz verlassen' : 'Studienplatz'}</strong>
        <small>
          {workspace ? 'Zurück zur einfachen Ansicht' : 'Suche und Vergleiche neben dem Text'}
        </small>
      </span>
    </a>
  );
}
