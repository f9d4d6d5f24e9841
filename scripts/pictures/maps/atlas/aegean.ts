import { type Coordinates, type Frame, readLine } from '../earth.ts';
import type { MapPlan } from '../plan.ts';

const northernGreece: Frame = [21.85, 39.9, 24.85, 41.7];
const greece: Frame = [20.6, 36.9, 25.4, 41.6];

const macedonia: Coordinates[] = [
  [41.35, 21.6],
  [41.45, 23.2],
  [41.35, 24.7],
  [40.9, 24.75],
  [40.1, 24.2],
  [39.95, 23.2],
  [40.05, 22.2],
  [40.2, 21.4],
];
const achaia: Coordinates[] = [
  [38.9, 21.2],
  [38.9, 23.0],
  [38.3, 24.1],
  [37.6, 24.0],
  [36.5, 23.2],
  [36.5, 21.6],
  [37.8, 21.1],
];

/** Greece and the coasts opposite. */
export const aegean: Record<string, MapPlan> = {
  'karte-philippi-beroea': {
    title: 'Von Philippi nach Beröa',
    size: [1080, 960],
    frame: northernGreece,
    places: [
      { name: 'Philippi', accent: true },
      'Amphipolis',
      'Apollonia',
      { name: 'Thessalonich', accent: true },
      'Beröa',
    ],
    regions: [{ name: 'Mazedonien', near: [41.3, 22.9] }],
    arrows: [
      { from: 'Philippi', to: 'Amphipolis', bend: 0.1 },
      { from: 'Amphipolis', to: 'Apollonia', bend: 0.1 },
      { from: 'Apollonia', to: 'Thessalonich', bend: 0.1 },
      { from: 'Thessalonich', to: 'Beröa', via: [[40.68, 22.6]] },
    ],
    legend: [['open', 'Lage nicht sicher']],
  },

  'karte-timotheus': {
    title: 'Timotheus geht nach Thessalonich',
    size: [1080, 1290],
    frame: greece,
    places: [
      { name: 'Athen', bold: true },
      { name: 'Thessalonich', accent: true },
    ],
    regions: [
      { name: 'Mazedonien', near: [41.2, 22.5], gap: 0.7, bend: 0.12 },
      { name: 'Achaia', near: [38.5, 22.2], gap: 0.7 },
    ],
    arrows: [{ from: 'Athen', to: 'Thessalonich', dashed: true, bend: 0.1 }],
  },

  'karte-hilfe-aus-philippi': {
    title: 'Hilfe aus Philippi',
    size: [1080, 960],
    frame: northernGreece,
    places: [
      { name: 'Philippi', accent: true },
      { name: 'Thessalonich', bold: true },
    ],
    regions: [{ name: 'Mazedonien', near: [41.3, 22.9] }],
    arrows: [{ from: 'Philippi', to: 'Thessalonich', dashed: true, bend: 0.08 }],
  },

  'karte-mazedonien-achaia': {
    title: 'Mazedonien und Achaia',
    size: [1080, 1290],
    frame: greece,
    places: ['Philippi', { name: 'Thessalonich', accent: true }, 'Beröa', 'Athen', 'Korinth'],
    regions: [
      { name: 'Mazedonien', near: [41.2, 22.5], gap: 0.7, bend: 0.12 },
      { name: 'Achaia', near: [38.5, 22.2], gap: 0.7 },
    ],
  },

  'karte-mazedonien-korinth': {
    title: 'Mazedonien und Korinth',
    size: [1080, 1630],
    frame: [20.8, 37.1, 25.0, 41.7],
    places: ['Philippi', 'Thessalonich', 'Beröa', { name: 'Korinth', accent: true }],
    regions: [
      { name: 'Mazedonien', near: [41.2, 22.6], gap: 0.6 },
      { name: 'Achaia', near: [38.4, 22.0], gap: 0.5 },
    ],
    arrows: [
      {
        from: [40.3, 22.35],
        to: 'Korinth',
        via: [
          [39.5, 22.3],
          [38.7, 22.55],
        ],
      },
    ],
  },

  'karte-reiseplan-korinth': {
    title: 'Der Reiseplan nach Korinth',
    size: [1080, 1380],
    frame: [21.2, 36.4, 28.4, 41.9],
    places: [
      { name: 'Ephesus', bold: true },
      { name: 'Korinth', accent: true },
    ],
    regions: [{ name: 'Mazedonien', near: [41.25, 23.0], gap: 0.4 }],
    waters: [{ name: 'Ägäis', near: [39.7, 24.05], freedom: 0.4 }],
    areas: [{ look: 'hatched', around: macedonia }],
    arrows: [
      {
        from: 'Ephesus',
        to: [40.75, 24.0],
        via: [
          [38.6, 26.0],
          [39.6, 25.0],
        ],
        dashed: true,
      },
      {
        from: [40.5, 22.9],
        to: 'Korinth',
        via: [
          [39.4, 22.2],
          [38.6, 22.3],
        ],
        dashed: true,
      },
    ],
    legend: [['dashed', 'geplant']],
  },

  'karte-gabe-fuer-jerusalem': {
    title: 'Eine Gabe für Jerusalem',
    size: [1080, 1224],
    frame: [19.6, 30.0, 36.8, 42.6],
    places: [{ name: 'Jerusalem', kind: 'city', accent: true, apart: [32.7, 31.8] }],
    regions: [
      { name: 'Mazedonien', near: [41.4, 23.0], gap: 0.1 },
      { name: 'Achaia', near: [35.9, 21.6], gap: 0.1, coast: 3, pointsTo: [37.4, 22.1] },
    ],
    waters: [{ name: 'Mittelmeer', near: [33.6, 27.5], gap: 0.4 }],
    areas: [
      { look: '#c07f1f', around: macedonia },
      { look: '#c07f1f', around: achaia },
      {
        look: '#a2361f',
        around: [
          [32.4, 34.7],
          [32.4, 35.8],
          [31.2, 35.8],
          [31.2, 34.7],
        ],
      },
    ],
    legend: [
      ['#c07f1f', 'Geber'],
      ['#a2361f', 'Empfänger'],
    ],
  },

  'karte-korinth-kenchreae': {
    title: 'Korinth und seine Häfen',
    size: [1200, 800],
    frame: [22.72, 37.78, 23.16, 38.02],
    letterSize: 40,
    places: [
      { name: 'Korinth', kind: 'city', bold: true },
      { name: 'Kenchreä', accent: true },
      'Lechaion',
    ],
    regions: [{ name: 'Landenge', near: [37.945, 22.985], capitals: false, gap: 0.06, turn: -38 }],
    waters: [
      { name: 'Richtung\nItalien', near: [37.99, 22.9] },
      { name: 'Richtung\nÄgäis', near: [37.91, 23.09] },
    ],
    seas: [
      readLine(`
        38.100,22.600 37.985,22.700 37.970,22.760 37.955,22.810 37.943,22.850 37.935,22.880
        37.937,22.905 37.942,22.930 37.953,22.953 37.970,22.972 37.990,22.972 38.010,22.960
        38.025,22.920 38.035,22.850 38.120,22.800`),
      readLine(`
        37.760,23.110 37.800,23.075 37.835,23.030 37.860,23.003 37.875,22.995 37.889,22.993
        37.903,23.004 37.914,23.013 37.919,23.040 37.922,23.080 37.925,23.130 37.940,23.190
        37.950,23.300 37.760,23.300`),
    ],
    hills: [
      { at: [37.885, 22.868], height: 0.55, radius: 1.2 },
      { at: [37.83, 22.8], height: 0.6, radius: 3 },
      { at: [37.82, 22.93], height: 0.5, radius: 2.6 },
      { at: [38.01, 23.05], height: 1.2, radius: 4 },
    ],
    arrows: [
      { from: [37.96, 22.89], to: [38.01, 22.8], bend: -0.08, bySea: true },
      { from: [37.885, 23.02], to: [37.872, 23.14], bend: -0.12, bySea: true },
    ],
  },

  'karte-nikopolis': {
    title: 'Nikopolis in Epirus',
    size: [1080, 960],
    frame: [19.5, 36.45, 24.4, 40.0],
    places: [{ name: 'Nikopolis', accent: true }, 'Korinth'],
    regions: [
      { name: 'Epirus', near: [39.6, 20.8], gap: 0.3 },
      { name: 'nach Kreta', near: [36.95, 23.78], capitals: false, turn: 35, freedom: 0.1 },
    ],
    arrows: [{ from: [37.07, 23.3], to: [36.55, 24.17], bend: 0 }],
  },
};
