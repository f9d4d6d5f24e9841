import type { MapPlan } from '../plan.ts';

const galilee = { name: 'Galiläa', near: [33.0, 35.36] } as const;
const seaOfGalilee = { name: 'See von\nGaliläa', near: [32.8, 35.83] } as const;

/** From Tyre to the Dead Sea and the desert beyond the Jordan. */
export const holyLand: Record<string, MapPlan> = {
  'karte-galilaea-samaria-judaea': {
    title: 'Galiläa, Samaria und Judäa',
    size: [1080, 1440],
    frame: [34.25, 31.12, 36.2, 33.42],
    places: ['Nazareth', 'Kapernaum', { name: 'Jerusalem', kind: 'city', bold: true }],
    regions: [
      galilee,
      { name: 'Samaria', near: [32.42, 35.22] },
      { name: 'Judäa', near: [31.5, 35.0] },
    ],
    waters: [
      seaOfGalilee,
      { name: 'Jordan', near: [32.0, 35.7] },
      { name: 'Totes Meer', near: [31.55, 35.491], turn: -84, gap: 0.02, freedom: 0.1 },
    ],
    legend: [['open', 'Lage nicht sicher']],
    insets: [
      {
        at: [36, 36],
        size: [390, 390],
        round: true,
        frame: [35.254, 32.183, 35.314, 32.234],
        hills: [
          { at: [32.197, 35.272], height: 1, radius: 1 },
          { at: [32.193, 35.258], height: 0.7, radius: 1 },
          { at: [32.235, 35.274], height: 1.1, radius: 0.9 },
          { at: [32.236, 35.256], height: 0.8, radius: 0.9 },
          { at: [32.178, 35.28], height: 0.6, radius: 0.8 },
          { at: [32.232, 35.318], height: 0.5, radius: 0.9 },
        ],
        places: [
          // The village that is usually proposed, a little north of the well.
          { name: 'Sychar', at: [32.217, 35.29], accent: true, bold: false, side: 'N' },
          { name: 'Jakobsbrunnen', accent: true, bold: false, side: 'S' },
          { name: 'Garizim', kind: 'peak', accent: true, bold: false, side: 'S' },
        ],
      },
    ],
  },

  'karte-staedte-in-galilaea': {
    title: 'Städte in Galiläa und an der Küste',
    size: [1080, 1440],
    frame: [34.95, 32.5, 35.98, 33.66],
    places: [
      'Sidon',
      'Tyrus',
      { name: 'Chorazin', accent: true },
      { name: 'Betsaida', accent: true },
      { name: 'Kapernaum', accent: true },
    ],
    waters: [seaOfGalilee],
    legend: [['open', 'Lage nicht sicher']],
  },

  'karte-seeufer': {
    title: 'Chorazin, Betsaida und Kapernaum',
    size: [1080, 1080],
    frame: [35.522, 32.822, 35.672, 32.948],
    places: [
      { name: 'Chorazin', accent: true },
      { name: 'Kapernaum', accent: true },
      { name: 'Betsaida', accent: true },
      // The second mound that is proposed, by the shore.
      { name: 'Betsaida', at: [32.893, 35.6195], unnamed: true, accent: true },
    ],
    waters: [
      { name: 'Jordan', near: [32.935, 35.638] },
      { name: 'See von Galiläa', near: [32.845, 35.59] },
    ],
    hills: [
      { at: [32.932, 35.56], height: 0.9, radius: 3 },
      { at: [32.945, 35.585], height: 0.8, radius: 2 },
      { at: [32.9, 35.53], height: 0.6, radius: 2 },
      { at: [32.868, 35.505], height: 0.5, radius: 2 },
      { at: [32.94, 35.67], height: 1.1, radius: 2.6 },
      { at: [32.905, 35.69], height: 1.1, radius: 2.8 },
      { at: [32.86, 35.69], height: 1.2, radius: 2.6 },
    ],
    legend: [['open', 'mögliche Lage von Betsaida']],
  },

  'karte-dekapolis': {
    title: 'Die Dekapolis',
    size: [1080, 1440],
    frame: [35.05, 31.8, 36.8, 33.7],
    places: [
      'Sidon',
      'Tyrus',
      'Damaskus',
      'Hippos',
      'Gadara',
      'Skythopolis',
      'Pella',
      'Gerasa',
      'Philadelphia',
      'Kanatha',
    ],
    regions: [{ name: 'Dekapolis', near: [32.5, 36.2], accent: true }],
    waters: [
      { name: 'See von\nGaliläa', near: [32.9, 35.35] },
      { name: 'Jordan', near: [32.1, 35.4] },
    ],
  },

  'karte-herkunft-der-menge': {
    title: 'Woher die Menge kam',
    size: [1080, 1440],
    frame: [34.2, 31.0, 36.6, 33.75],
    places: ['Sidon', 'Tyrus', { name: 'Jerusalem', kind: 'city', side: 'S' }],
    regions: [
      { name: 'Galiläa', near: [32.68, 35.12], gap: 0.1, freedom: 0.4 },
      { name: 'Judäa', near: [31.5, 35.08], gap: 0.1, freedom: 0.4 },
      { name: 'Idumäa', near: [31.27, 34.8], gap: 0.3, freedom: 0.4 },
      { name: 'jenseits des\nJordans', near: [31.85, 36.05], capitals: false },
    ],
    waters: [{ name: 'See von\nGaliläa', near: [32.85, 35.95] }],
    arrows: [
      { from: 'Sidon', to: [32.915, 35.585], via: [[33.25, 35.52]] },
      { from: 'Tyrus', to: [32.895, 35.545], via: [[33.08, 35.4]] },
      { from: [32.76, 35.15], to: [32.83, 35.5] },
      { from: [31.37, 34.75], to: [32.77, 35.51], via: [[32.1, 34.92]] },
      { from: [31.6, 34.97], to: [32.72, 35.54], via: [[32.15, 35.12]] },
      { from: 'Jerusalem', to: [32.67, 35.58], via: [[32.2, 35.37]] },
      { from: [32.0, 35.95], to: [32.7, 35.64], via: [[32.35, 35.86]] },
    ],
  },

  'karte-kindheitsorte': {
    title: 'Bethlehem, Ägypten und Nazareth',
    size: [1080, 1290],
    frame: [30.3, 28.6, 36.1, 33.5],
    places: [
      { name: 'Nazareth', accent: true, apart: [32.75, 33.3] },
      { name: 'Jerusalem', kind: 'city', apart: [32.25, 33.0] },
      { name: 'Bethlehem', accent: true, apart: [31.75, 32.7] },
    ],
    regions: [
      { name: 'Galiläa', near: [33.25, 33.6], gap: 0.1, pointsTo: [32.85, 35.35] },
      { name: 'Judäa', near: [31.3, 35.0], gap: 0.1 },
      { name: 'Ägypten', near: [29.3, 31.9], gap: 0.1, accent: true, freedom: 0.4 },
    ],
  },
};
