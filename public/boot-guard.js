/*
 * Watches the start until the app has drawn its first screen. When that takes too long or something
 * breaks, the boot screen says so and offers a restart. Runs as it is in very old web views.
 */
(() => {
  const screen = document.getElementById('zaf-boot-fallback');
  const message = document.getElementById('zaf-boot-message');
  const retry = document.getElementById('zaf-boot-retry');
  if (!screen || !message || !retry) return;

  const timer = setTimeout(reportDelay, 12000);
  retry.addEventListener('click', () => location.reload());
  // The capture phase also hears of scripts, styles and images that fail to load.
  addEventListener('error', hearError, true);
  addEventListener('unhandledrejection', reportFailure);

  function hearError({ target }) {
    reportFailure({ isFileLost: target !== window });
  }

  function reportDelay() {
    if (!isLoading()) return reportFailure({});
    // Whoever starts again begins again.
    show('Die Verbindung ist langsam, die App wird weiter geladen.');
  }

  function reportFailure({ isFileLost }) {
    clearTimeout(timer);
    removeEventListener('error', hearError, true);
    removeEventListener('unhandledrejection', reportFailure);
    const update = isAppleMobile() ? 'iOS' : 'Android System WebView bzw. Chrome';
    const remedy = isFileLost ? 'die Internetverbindung prüfen' : `${update} aktualisieren`;
    show(
      'Der Start dauert ungewöhnlich lange oder wurde unterbrochen. Bitte erneut starten. ' +
        `Falls das wieder passiert, ${remedy}.`,
    );
  }

  function show(text) {
    // The first screen of the app replaces the boot screen.
    if (!screen.isConnected) return;
    message.textContent = `${text} Deine gespeicherten Daten werden nicht gelöscht.`;
    retry.hidden = false;
  }

  /** Whether files of the app are still on their way: the browser notes each when it has ended. */
  function isLoading() {
    const files = document.querySelectorAll('script[type="module"], link[rel="modulepreload"]');
    return [...files].some(
      ({ src, href }) => performance.getEntriesByName(src || href).length === 0,
    );
  }

  function isAppleMobile() {
    const { userAgent, maxTouchPoints } = navigator;
    // An iPad calls itself a Macintosh.
    return (
      /iPad|iPhone|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)
    );
  }
})();
