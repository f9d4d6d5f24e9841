/** How far a window was moved from the place where it opened, in CSS pixels. */
export interface Offset {
  x: number;
  y: number;
}

const margin = 8;

/**
 * The offset at which a window stays inside the viewport. `box` is where it would stand; of one that is
 * too large the beginning stays in sight.
 */
export function clampToViewport(
  { x, y }: Offset,
  box: Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>,
  viewport: { width: number; height: number },
): Offset {
  const correction = (start: number, end: number, size: number) =>
    Math.max(margin - start, Math.min(size - margin - end, 0));
  return {
    x: x + correction(box.left, box.right, viewport.width),
    y: y + correction(box.top, box.bottom, viewport.height),
  };
}
