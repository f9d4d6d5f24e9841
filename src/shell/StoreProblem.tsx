import { X } from 'lucide-react';
import { useState } from 'react';
import { saveBackup } from '../store/data-manager/personal-backup.ts';
import type { ReaderStore } from '../store/reader-store.ts';

interface StoreProblemProps {
  store: ReaderStore;
  announce(message: string): void;
}

/** Why something could not be loaded or saved; in sight wherever the page is scrolled to. */
export function StoreProblem({ store, announce }: StoreProblemProps) {
  const [dismissed, setDismissed] = useState(false);
  if (!store.error || dismissed) return null;
  return (
    <div className="store-problem" role="alert">
      <span>{store.error}</span>
      {store.remedy === 'backup' ? (
        <button
          type="button"
          className="button"
          onClick={async () => announce(await saveBackup(store))}
        >
          Sicherung herunterladen
        </button>
      ) : (
        <button type="button" className="button" onClick={() => location.reload()}>
          Neu laden
        </button>
      )}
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
