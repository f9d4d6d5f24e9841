/**
 * The strips at the edges of the page that a phone has its clock and its camera on. Styles know them as
 * `env(safe-area-inset-…)`, and the theme hands them on to scripts.
 */
export function safeArea(): { top: number; left: number; right: number } {
  const style = getComputedStyle(document.documentElement);
  const strip = (side: string) =>
    Number.parseFloat(style.getPropertyValue(`--safe-area-${side}`)) || 0;
  return { top: strip('top'), left: strip('left'), right: strip('right') };
}
