import { X } from 'lucide-react';
import { useCallback, useEffect, useState } from 'react';
import type { MissingPartError } from '../../ui/load-part.ts';
import { MissingPart } from '../../ui/MissingPart.tsx';

/** Fetches study material once the text is there, and says so above the app when it doesn't arrive. */
export function LaterMaterial({ load }: { load: () => Promise<void> }) {
  const [error, setError] = useState<MissingPartError | null>(null);
  const fetch = useCallback(() => {
    setError(null);
    load().catch(setError);
  }, [load]);
  useEffect(fetch, [fetch]);
  if (!error) return null;
  return (
    <div className="store-problem">
      <MissingPart part="Ein Teil des Studienmaterials" error={error} onRetry={fetch} />
      <button
        type="button"
        className="icon-button"
        aria-label="Meldung schließen"
        onClick={() => setError(null)}
      >
        <X aria-hidden size={20} />
      </button>
    </div>
  );
}
