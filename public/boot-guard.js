/*
 * Watches the start until the app has drawn its first screen. When that takes too long or something
 * breaks, the boot screen says so and offers a restart. Runs as it is in very old web views.
 */
(() => {
  const screen = document.getElementById('zaf-boot-fallback');
  const message = document.getElementById('zaf-boot-message');
  const retry = document.getElementById('zaf-boot-retry');
  if (!screen || !message || !retry) return;

  const timer = setTimeout(reportFailure, 12000);
  retry.addEventListener('click', () => location.reload());
  // The capture phase also hears of scripts, styles and images that fail to load.
  addEventListener('error', hearError, true);
  addEventListener('unhandledrejection', reportFailure);

  function hearError({ target }) {
    // The deferred scripts only prepare the start; the app opens without them, too.
    if (!target.defer) reportFailure();
  }

  function reportFailure() {
    clearTimeout(timer);
    removeEventListener('error', hearError, true);
    removeEventListener('unhandledrejection', reportFailure);
    // The first screen of the app replaces the boot screen.
    if (!screen.isConnected) return;
    const update = isAppleMobile() ? 'iOS' : 'Android System WebView bzw. Chrome';
    message.textContent =
      'Der Start dauert ungewöhnlich lange oder wurde unterbrochen. Bitte erneut starten. ' +
      `Falls das wieder passiert, ${update} aktualisieren. ` +
      'Deine gespeicherten Daten werden nicht gelöscht.';
    retry.hidden = false;
  }

  function isAppleMobile() {
    const { userAgent, maxTouchPoints } = navigator;
    // An iPad calls itself a Macintosh.
    return (
      /iPad|iPhone|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)
    );
  }
})();
