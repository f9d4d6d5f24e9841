/**
 * Asks once more for the style sheets that didn't arrive: nothing else would, and the app would go on as a
 * heap of words. Fails when one is still missing.
 */
export async function fetchLostStyles(): Promise<void> {
  const sheets = document.querySelectorAll<HTMLLinkElement>('link[rel="stylesheet"]');
  // Extensions of the browser add some, which are no matter of ours.
  const ours = [...sheets].filter(({ href }) => href.startsWith(location.origin));
  await Promise.all(ours.filter(isLost).map(fetchAgain));
}

/** Chromium has a sheet for what never came, too, and lets nobody look into it. */
function isLost({ sheet }: HTMLLinkElement): boolean {
  try {
    return !sheet?.cssRules.length;
  } catch {
    return true;
  }
}

function fetchAgain(lost: HTMLLinkElement): Promise<void> {
  const link = lost.cloneNode() as HTMLLinkElement;
  return new Promise((resolve, reject) => {
    link.addEventListener('load', () => {
      lost.remove();
      resolve();
    });
    link.addEventListener('error', () => {
      link.remove();
      reject(new Error(`Missing: ${link.href}`));
    });
    lost.after(link);
  });
}
