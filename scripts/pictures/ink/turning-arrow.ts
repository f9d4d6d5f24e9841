import type { Point } from '../geometry.ts';

/** An arrow round something that turns: an open ellipse seen from slightly above, in the accent. */
export function turningArrow([x, y]: Point, width: number, height: number): string {
  const at = (degrees: number): Point => {
    const angle = (degrees * Math.PI) / 180;
    return [Math.round(x + width * Math.cos(angle)), Math.round(y + height * Math.sin(angle))];
  };
  const [from, to] = [at(172), at(14)];
  const [tipX, tipY] = to;
  return `<path d="M${from.join(' ')}A${width} ${height} 0 0 0 ${to.join(' ')}" fill="none" stroke="#b5523b" stroke-width="9" stroke-linecap="round"/><path d="M${tipX + 12} ${tipY - 22}l-44 6 28 34z" fill="#b5523b"/>`;
}
