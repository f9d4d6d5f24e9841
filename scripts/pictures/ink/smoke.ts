import type { Point } from '../geometry.ts';

const { hypot, round, sign, sin } = Math;

const line = (points: Point[]) => points.map((point) => point.join(' ')).join('L');
const veiled = (outline: Point[], opacity: number) =>
  `<path d="M${line(outline)}z" fill="#8f8577" fill-opacity="${`${opacity}`.slice(1)}"/>`;
const inked = (points: Point[]) =>
  `<path d="M${line(points)}" fill="none" stroke="#3d3022" stroke-opacity=".55" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Smoke in plain SVG, rising from a point of the picture: a soft veil and a few lines in it. */
export function smoke([x, y]: Point, height: number): string {
  const steps = Array.from({ length: 25 }, (_, step) => step / 24);
  const sway = (share: number) => sin(share * 7.5) * 26 * share + share * share * 60;
  const breadth = (share: number) => 22 + 80 * share + 10 * sin(share * 11);
  const at = (share: number, side: number): Point => [
    round(x + sway(share) + side * breadth(share)),
    round(y - share * height),
  ];
  const veil = (width: number, reach: number) => {
    const part = steps.map((share) => share * reach);
    const half = (share: number) => width * (1.15 - share) * (1 - (share / reach) ** 4);
    const outline = [
      ...part.map((share) => at(share, -half(share))),
      ...part.toReversed().map((share) => at(share, half(share))),
    ];
    return veiled(outline, 0.24);
  };
  const strand = (side: number, from: number, to: number) =>
    inked(
      steps.map((share) => {
        const along = from + share * (to - from);
        return at(along, side * (1.15 - along) + 0.12 * sin(along * 14 + side * 5));
      }),
    );
  return [
    veil(1, 1),
    veil(0.55, 0.8),
    strand(-0.8, 0.05, 0.62),
    strand(0.1, 0.12, 0.9),
    strand(0.75, 0.2, 0.74),
  ].join('');
}

/** Smoke that soon drifts aside, as far as `aside` says: to the left if that is negative. */
export function driftingSmoke([x, y]: Point, aside: number): string {
  const steps = Array.from({ length: 37 }, (_, step) => step / 36);
  const middle = (share: number): Point => [
    x + aside * share ** 1.6 + 16 * sin(share * 9),
    y - 235 * (1 - (1 - share) ** 3) + 14 * sin(share * 11),
  ];
  const at = (share: number, above: number): Point => {
    const [[px, py], [qx, qy]] = [middle(share), middle(share + 0.01)];
    const away = (above * sign(aside) * (14 + 105 * share ** 0.8)) / hypot(qx - px, qy - py);
    return [round(px + (qy - py) * away), round(py - (qx - px) * away)];
  };
  const veil = (low: number, high: number) =>
    veiled(
      [
        ...steps.map((share) => at(share, low + 0.14 * sin(share * 15))),
        ...steps.toReversed().map((share) => at(share, high + 0.14 * sin(share * 12 + 2))),
      ],
      0.24,
    );
  const strand = (above: number, from: number, to: number) =>
    inked(
      steps.map((share) => {
        const along = from + share * (to - from);
        return at(along, above + 0.17 * sin(along * 13 + above * 5));
      }),
    );
  return [
    veil(-1, 1),
    veil(-0.45, 0.6),
    strand(0.75, 0.12, 0.6),
    strand(0.35, 0.3, 0.95),
    strand(0.05, 0.04, 0.22),
    strand(0.65, 0.66, 1),
  ].join('');
}
