/** A ruler below a thing, one tick for each millimetre. */
export function ruler(left: number, top: number, millimetres: number, perMillimetre: number) {
  const ticks = Array.from({ length: millimetres + 1 }, (_, at) => {
    const length = at % 10 === 0 ? 30 : at % 5 === 0 ? 24 : 14;
    return `M${(left + at * perMillimetre).toFixed(1)} ${top}v${length}`;
  });
  const width = millimetres * perMillimetre;
  const line = `M${left.toFixed(1)} ${top}h${width.toFixed(1)}`;
  return `<path d="${line}${ticks.join('')}" fill="none" stroke="#3d3022" stroke-width="3"/><text x="${Math.round(left + width / 2)}" y="${top + 80}" text-anchor="middle" font-size="46" fill="#3d3022">${millimetres} mm</text>`;
}
