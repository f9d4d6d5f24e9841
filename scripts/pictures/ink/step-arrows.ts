interface Arrow {
  /** Its middle, in pixels. */
  x: number;
  y: number;
  /** Degrees; without them it points to the right. */
  turn?: number;
}

/** Arrows from one step to the next, in the accent. */
export function stepArrows(...arrows: Arrow[]): string {
  const paths = arrows.map(
    ({ x, y, turn = 0 }) =>
      `<path transform="translate(${x} ${y}) rotate(${turn})" d="M-45 0h90m-28 -23l30 23 -30 23"/>`,
  );
  return `<g fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g>`;
}
