import { useEffect, useEffectEvent, useState } from 'react';
import { onServerReturn } from './app-files.ts';
import { type MissingPartError, missingSentence } from './load-part.ts';
import { restartApp } from './restart.ts';
import './missing-part.css';

export interface MissingPartProps {
  error: MissingPartError;
  onRetry: () => void;
}

/** Stands where a part of the app is missing, with what helps. */
export function MissingPart(props: MissingPartProps & { part?: string }) {
  const { part = 'Dieser Teil der App', error, onRetry } = props;
  const { needsRestart, isCutOff } = error;
  const [offline, setOffline] = useState(false);
  const retry = useEffectEvent(onRetry);
  // Nobody needs to tap again and again on a train.
  useEffect(() => (error.isCutOff ? onServerReturn(() => retry()) : undefined), [error]);
  return (
    <div className="view-missing" role="alert">
      <p>
        {isCutOff
          ? `${part} fehlt noch, weil die Verbindung unterbrochen ist. Sobald sie wieder da ist, geht es von selbst weiter.`
          : missingSentence(part, needsRestart && !offline)}
      </p>
      <button
        type="button"
        className="button"
        onClick={needsRestart ? async () => setOffline(!(await restartApp())) : onRetry}
      >
        {needsRestart ? 'App neu laden' : 'Noch einmal versuchen'}
      </button>
    </div>
  );
}
