import * as files from 'virtual:edition';
import { X } from 'lucide-react';
import { useCallback, useEffect, useState } from 'react';
import { config } from '../../core/config.ts';
import { type EditionRows, provideEditionRows } from '../../review/edition-rows.ts';
import { type BackgroundCards, provideBackgroundCards } from '../../study/background-cards.ts';
import { fetchAppFile, readJson } from '../../ui/app-files.ts';
import { MissingPartError } from '../../ui/load-part.ts';
import { MissingPart } from '../../ui/MissingPart.tsx';

/** Fetches study material, and says so above the app when it doesn't arrive. */
export function LaterMaterial() {
  const [error, setError] = useState<MissingPartError | null>(null);
  const fetch = useCallback(() => {
    setError(null);
    provideLaterMaterial().catch(setError);
  }, []);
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

/** Nobody misses it before the first passage or list is opened, and these open without it, too. */
async function provideLaterMaterial(): Promise<void> {
  try {
    provideEditionRows(await fetchAppFile(files.laterRows, readJson<Partial<EditionRows>>));
    if (!config.backgroundCards) return;
    provideBackgroundCards(await fetchAppFile(files.cards, readJson<BackgroundCards>));
  } catch {
    // The server has those of another version.
    throw new MissingPartError(true);
  }
}
