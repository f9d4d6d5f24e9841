import { X } from 'lucide-react';
import { useState } from 'react';
import { saveBackup } from '../store/data-manager/personal-backup.ts';
import { restartApp } from '../ui/restart.ts';
import { useReader } from './reader-context.ts';

/** Why something could not be loaded or saved; in sight wherever the page is scrolled to. */
export function StoreProblemNotice() {
  const { error } = useReader().store;
  const [dismissed, setDismissed] = useState(false);
  if (!error || dismissed) return null;
  return (
    <div className="store-problem" role="alert">
      <span>{error}</span>
      <StoreRemedy />
      <button
        type="button"
        className="icon-button"
        aria-label="Meldung schließen"
        onClick={() => setDismissed(true)}
      >
        <X aria-hidden size={20} />
      </button>
    </div>
  );
}

/** The same in a dialog, which covers the notice. */
export function DialogStoreProblem() {
  const { error } = useReader().store;
  if (!error) return null;
  return (
    <>
      <p className="dialog-problem" role="alert">
        {error}
      </p>
      <StoreRemedy />
    </>
  );
}

/** What helps against the problem. Where a reload would cost something, it is a backup. */
function StoreRemedy() {
  const { store, announce } = useReader();
  const restart = async () => {
    if (!(await restartApp())) announce('Neu laden geht erst, wenn die Verbindung wieder da ist.');
  };
  if (store.remedy === 'none') return null;
  if (store.remedy === 'reload') {
    return (
      <button type="button" className="button" onClick={restart}>
        Neu laden
      </button>
    );
  }
  return (
    <button
      type="button"
      className="button"
      onClick={async () => announce(await saveBackup(store))}
    >
      Sicherung herunterladen
    </button>
  );
}
