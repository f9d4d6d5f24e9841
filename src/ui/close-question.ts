import { useEffect } from 'react';

/** Lets the browser ask before the window closes on words that stand nowhere else. */
export function useCloseQuestion(hasWords: boolean): void {
  useEffect(() => {
    if (!hasWords) return;
    const ask = (event: BeforeUnloadEvent) => {
      if (!isReloading) event.preventDefault();
    };
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [hasWords]);
}

let isReloading = false;

/** What is being written comes back after a reload by the app, so nobody is asked. */
export function reloadPage(): void {
  isReloading = true;
  location.reload();
}
