interface TouchPoint {
  clientX: number;
  clientY: number;
}

/** Which way a finished one-finger stroke turns the page: 1 next, -1 previous, 0 no swipe. */
export function swipeDirection(dx: number, dy: number, milliseconds: number): 1 | -1 | 0 {
  if (![dx, dy, milliseconds].every(Number.isFinite)) return 0;
  if (milliseconds < 0 || milliseconds > 900) return 0;
  if (Math.abs(dx) < 50 || Math.abs(dx) <= 1.5 * Math.abs(dy)) return 0;
  return dx < 0 ? 1 : -1;
}

/** Steps an index and stays within a list of `count` entries. */
export function stepWithin(index: number, step: number, count: number): number {
  return Math.max(0, Math.min(index + step, count - 1));
}

export function touchDistance(a: TouchPoint, b: TouchPoint): number {
  return Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY);
}

/** Zoom of pages and pictures, up to 300 percent. */
export function pinchZoomPercent(
  start: number,
  startDistance: number,
  distance: number,
  least = 100,
): number {
  const measurable = [startDistance, distance].every((px) => px > 0 && Number.isFinite(px));
  if (!measurable) return start;
  const percent = Math.round((start * distance) / startDistance);
  return Math.max(least, Math.min(percent, 300));
}

/** Words of the page: what is selected in a field counts only for the field. */
export function hasSelectedText(): boolean {
  const selection = document.getSelection();
  return selection !== null && !selection.isCollapsed;
}

/** Gestures end with a click from the lifted finger; it belongs to nobody for this long. */
export const clickAfterGesture = 700;
