import { useState } from 'react';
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
  const { needsRestart } = error;
  const [offline, setOffline] = useState(false);
  return (
    <div className="view-missing" role="alert">
      <p>{missingSentence(part, needsRestart && !offline)}</p>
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
