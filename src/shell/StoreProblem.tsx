import { X } from 'lucide-react';
import { useState } from 'react';

/** Why something could not be loaded or saved; in sight wherever the page is scrolled to. */
export function StoreProblem({ error }: { error: string }) {
  const [dismissed, setDismissed] = useState(false);
  if (!error || dismissed) return null;
  return (
    <div className="store-problem" role="alert">
      <span>{error}</span>
      <button type="button" className="button" onClick={() => location.reload()}>
        Neu laden
      </button>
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
