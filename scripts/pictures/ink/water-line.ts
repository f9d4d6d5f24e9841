import { noise } from './noise.ts';

interface Reach {
  left?: number;
  right?: number;
  /** Where the water ends below, in pixels; without it, at the edge of the picture. */
  floorAt?: (x: number) => number;
}

/**
 * Water cut open, for pictures that show what lies below its surface: one layer behind everything,
 * a thin veil with the wavy surface before it.
 */
export function cutWater(
  surface: number,
  { left = 0, right = 1536, floorAt = () => 1024 }: Reach = {},
) {
  const columns = Array.from({ length: (right - left) / 16 + 1 }, (_, index) => left + index * 16);
  const waves = columns.map((x) => {
    const height = 7 * Math.sin(x / 29) + 5 * noise(x / 90, surface);
    return `${x} ${(surface + height).toFixed(1)}`;
  });
  const floor = columns.map((x) => `${x} ${floorAt(x).toFixed(1)}`).reverse();
  const area = `M${waves.join('L')}L${floor.join('L')}z`;
  return {
    behind: `<path d="${area}" fill="#bfd0cd"/>`,
    front: `<path d="${area}" fill="#a9c0c0" fill-opacity=".38"/><path d="M${waves.join('L')}" fill="none" stroke="#56706f" stroke-width="4"/>`,
  };
}
