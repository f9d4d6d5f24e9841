import { useEffect } from 'react';

/** Lets the browser ask before the window closes on words that stand nowhere else. */
export function useCloseQuestion(hasWords: boolean): void {
  useEffect(() => (hasWords ? startAsking() : undefined), [hasWords]);
}

/** The same until something is stored, which a slow disk may take seconds for. */
export function askUntilStored<Result>(storing: Promise<Result>): Promise<Result> {
  return storing.finally(startAsking());
}

function startAsking(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isReloading) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

let isReloading = false;

/** What is being written comes back after a reload by the app, so nobody is asked. */
export function reloadPage(): void {
  isReloading = true;
  location.reload();
}
