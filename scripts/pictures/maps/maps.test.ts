import { describe, expect, it } from 'vitest';
import type { Box } from '../geometry.ts';
import { dispersion } from './atlas/east.ts';
import { plans } from './maps.ts';
import { type Label, settleLabels } from './placement.ts';
import { findGeographicFaults } from './routes.ts';

describe('maps', () => {
  it('finds a town in the sea and a ship on land', () => {
    const faults = findGeographicFaults({
      size: [400, 400],
      frame: [23, 34.5, 26.5, 36.2],
      places: ['Gortyn', { name: 'Knossos', at: [36, 25] }],
      arrows: [
        { from: 'Kydonia', to: 'Gute Häfen', bySea: true },
        { from: [35.8, 23.2], to: [35.8, 26.4], bySea: true },
      ],
    });
    expect(faults).toEqual([
      'Knossos lies in the water.',
      expect.stringMatching(/^The ship from Kydonia to Gute Häfen crosses land at 35\./),
    ]);
  });

  it.each(Object.entries(plans))('%s has its towns on land and its ships at sea', (_, plan) => {
    expect(findGeographicFaults(plan)).toEqual([]);
  });

  it('karte-zerstreuung has its towns on land, too', () => {
    const faults = dispersion.flatMap(({ map, height }) =>
      findGeographicFaults({ ...map, size: [1080, height] }),
    );
    expect(faults).toEqual([]);
  });
});

describe('settleLabels', () => {
  const label = (name: string, ...lefts: number[]): Label => ({
    name,
    coast: 1,
    spots: lefts.map((left, cost) => ({
      cost,
      margin: 0,
      boxes: [[left, 10, left + 80, 40]],
      draw: () => name,
    })),
  });
  const ground = { size: [400, 100] as const, coastIn: () => 0 };

  it('moves a word aside for one that has no choice, and off obstacles', () => {
    const mark = { box: [210, 20, 220, 30] as Box, weight: 1 };
    const labels = [label('free', 100, 200, 300), label('bound', 100)];
    const { spots, warnings } = settleLabels(labels, { ...ground, obstacles: [mark] });
    expect(spots.map(({ boxes }) => boxes[0]?.[0])).toEqual([300, 100]);
    expect(warnings).toEqual([]);
  });

  it('says which words cover each other', () => {
    const labels = [label('one', 100), label('two', 120)];
    const { warnings } = settleLabels(labels, { ...ground, obstacles: [] });
    expect(warnings).toEqual(['"one" touches another word.', '"two" touches another word.']);
  });
});
