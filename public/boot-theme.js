/*
 * Gives the boot screen the colours of the page read last, so that nobody who reads at night is dazzled.
 * The app keeps that page (src/shell/start/first-page.ts).
 */
(() => {
  try {
    const { state } = JSON.parse(localStorage.getItem('brevanto-nt:first-page:v1'));
    document.documentElement.dataset.readerTheme = state.theme || 'paper';
  } catch {
    // Nothing was read yet.
  }
})();
