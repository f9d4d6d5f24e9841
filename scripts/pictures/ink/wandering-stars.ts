import { noise } from './noise.ts';

const fixedStars = Array.from({ length: 46 }, (_, index) => {
  const x = Math.round(808 + 680 * Math.abs(noise(index * 7.3, 2) * 0.5 + 0.5));
  const y = Math.round(548 + 392 * Math.abs(noise(index * 5.9, 8) * 0.5 + 0.5));
  return `<circle cx="${x}" cy="${y}" r="${2 + (index % 3)}"/>`;
}).join('');
const star = (x: number, y: number, size: number) => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const reach = index % 2 ? size * 0.42 : size;
    const turn = (index / 10) * 2 * Math.PI - Math.PI / 2;
    return `${Math.round(x + reach * Math.cos(turn))} ${Math.round(y + reach * Math.sin(turn))}`;
  });
  return `<path d="M${points.join('L')}z" fill="#f6cf6b" stroke="#2a1c1a" stroke-width="3" stroke-linejoin="round"/>`;
};
const trails =
  'M850 860C900 700 1010 700 1020 780C1030 850 930 850 950 760C970 690 1060 640 1130 650M1440 590C1330 600 1250 700 1310 750C1370 790 1420 720 1350 690C1290 670 1200 740 1180 830';

/** Plain SVG for the panel at the lower right: stars that stand still and two that go astray. */
export const wanderingStars = `<g fill="#e9e2cc" fill-opacity=".7">${fixedStars}</g><path d="${trails}" fill="none" stroke="#f6cf6b" stroke-width="4" stroke-dasharray="3 13" stroke-linecap="round"/>${star(1140, 650, 34)}${star(1180, 850, 30)}`;
