import type { Point } from '../geometry.ts';

const { round, sin } = Math;

/** Smoke in plain SVG, rising from a point of the picture: a soft veil and a few lines in it. */
export function smoke([x, y]: Point, height: number): string {
  const steps = Array.from({ length: 25 }, (_, step) => step / 24);
  const sway = (share: number) => sin(share * 7.5) * 26 * share + share * share * 60;
  const breadth = (share: number) => 22 + 80 * share + 10 * sin(share * 11);
  const at = (share: number, side: number): Point => [
    round(x + sway(share) + side * breadth(share)),
    round(y - share * height),
  ];
  const line = (points: Point[]) => points.map((point) => point.join(' ')).join('L');
  const veil = (width: number, reach: number) => {
    const part = steps.map((share) => share * reach);
    const outline = [
      ...part.map((share) => at(share, -width * (1.15 - share))),
      ...part.toReversed().map((share) => at(share, width * (1.15 - share))),
    ];
    return `<path d="M${line(outline)}z" fill="#8f8577" fill-opacity=".24"/>`;
  };
  const strand = (side: number, from: number, to: number) => {
    const points = steps.map((share) => {
      const along = from + share * (to - from);
      return at(along, side * (1.15 - along) + 0.12 * sin(along * 14 + side * 5));
    });
    return `<path d="M${line(points)}" fill="none" stroke="#3d3022" stroke-opacity=".55" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`;
  };
  return [
    veil(1, 1),
    veil(0.55, 0.8),
    strand(-0.8, 0.05, 0.62),
    strand(0.1, 0.12, 0.9),
    strand(0.75, 0.2, 0.74),
  ].join('');
}
