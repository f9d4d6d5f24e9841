import { type Coordinates, readLine } from './earth.ts';

/** The lake that the Gospels speak of; its north shore is finer for the large map of it. */
export const seaOfGalilee = readLine(`
  32.892,35.602 32.892,35.609 32.889,35.617 32.885,35.624 32.878,35.632 32.870,35.638 32.861,35.643
  32.850,35.647 32.835,35.650 32.820,35.650 32.800,35.645 32.780,35.641 32.745,35.625 32.715,35.600
  32.708,35.580 32.720,35.570 32.750,35.570 32.775,35.550 32.800,35.537 32.815,35.524 32.826,35.519
  32.838,35.523 32.850,35.528 32.859,35.534 32.866,35.543 32.871,35.552 32.875,35.559 32.878,35.567
  32.880,35.576 32.883,35.584 32.887,35.593`);

const deadSea = readLine(`
  31.765,35.500 31.770,35.550 31.740,35.580 31.650,35.570 31.550,35.565 31.450,35.575 31.380,35.565
  31.330,35.540 31.350,35.490 31.270,35.440 31.220,35.470 31.220,35.530 31.100,35.500 31.020,35.460
  31.030,35.390 31.150,35.370 31.320,35.370 31.450,35.390 31.580,35.420 31.700,35.460`);

export const lakes = [seaOfGalilee, deadSea];

export interface River {
  /** From the source to the mouth. */
  course: Coordinates[];
  /** Pixels a kilometre from which on the river is drawn: smaller maps show only the great ones. */
  fromScale: number;
  /** Begins at its springs, not at a lake or a larger river. */
  rises?: boolean;
}

const jordan = 0.8;
const nile = 0.15;
const euphrates = 0.15;

export const rivers: River[] = [
  {
    course: readLine(`
      33.250,35.650 33.200,35.620 33.070,35.610 32.980,35.630 32.955,35.630 32.943,35.626
      32.930,35.625 32.921,35.619 32.911,35.620 32.902,35.614 32.895,35.616 32.889,35.614`),
    fromScale: jordan,
    rises: true,
  },
  {
    course: readLine(`
      32.708,35.575 32.62,35.565 32.50,35.555 32.35,35.565 32.20,35.55 32.10,35.53 31.95,35.54
      31.85,35.54 31.765,35.55`),
    fromScale: jordan,
  },
  {
    course: readLine(
      '24.10,32.90 25.70,32.65 26.15,32.70 26.50,31.70 27.18,31.15 28.10,30.77 29.07,31.10 30.05,31.23 30.18,31.13',
    ),
    fromScale: nile,
  },
  { course: readLine('30.18,31.13 30.60,30.83 31.00,30.75 31.46,30.37'), fromScale: nile },
  { course: readLine('30.18,31.13 30.72,31.25 31.05,31.39 31.52,31.84'), fromScale: nile },
  {
    course: readLine(`
      39.95,41.30 39.75,39.50 39.30,38.60 38.80,38.75 37.95,38.60 37.00,38.00 36.30,38.10 35.95,39.00
      35.33,40.14 34.45,40.92 34.13,42.38 33.35,43.78 32.54,44.40 31.32,45.28 31.04,46.25 31.00,47.43
      30.50,47.85 29.95,48.55`),
    fromScale: euphrates,
    rises: true,
  },
  // The Tigris, which joins it.
  {
    course: readLine(`
      38.40,39.50 37.90,40.24 37.33,42.19 36.35,43.13 35.50,43.25 34.60,43.68 33.32,44.39 32.50,45.82
      31.85,47.14 31.00,47.43`),
    fromScale: euphrates,
    rises: true,
  },
];
