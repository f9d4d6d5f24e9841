import { type Coordinates, readCoordinates } from './earth.ts';

export interface Place {
  at: Coordinates;
  /** Nobody knows for certain where it lay: an open circle. */
  uncertain: boolean;
}

/** Every place that a map names: latitude, longitude; a question mark where the site is not certain. */
const list = `
Galilee to Judea
Sidon         33.560,35.370
Tyrus         33.270,35.200
Damaskus      33.510,36.310
Chorazin      32.911,35.563
Betsaida?     32.910,35.631
Kapernaum     32.881,35.575
Nazareth      32.700,35.300
Sychar?       32.210,35.290
Jakobsbrunnen 32.210,35.285
Garizim       32.200,35.270
Cäsarea       32.500,34.890
Joppe         32.050,34.750
Jerusalem     31.780,35.230
Bethlehem     31.700,35.200

Decapolis
Hippos        32.780,35.660
Gadara        32.655,35.680
Skythopolis   32.500,35.500
Pella         32.450,35.610
Gerasa        32.280,35.890
Philadelphia  31.950,35.930
Kanatha       32.755,36.620

Round the Aegean
Philippi      41.010,24.290
Amphipolis    40.820,23.850
Apollonia?    40.630,23.450
Thessalonich  40.640,22.940
Beröa         40.520,22.200
Athen         37.970,23.720
Korinth       37.910,22.880
Kenchreä      37.880,22.990
Lechaion      37.930,22.880
Nikopolis     39.010,20.730
Ephesus       37.940,27.340
Laodizea      37.840,29.110
Hierapolis    37.920,29.130
Kolossä       37.790,29.260

Crete and the voyage to Rome
Kydonia       35.520,24.020
Knossos       35.300,25.160
Gortyn        35.060,24.950
Gute_Häfen    34.930,24.800
Phönix        35.200,24.080
Salmone       35.310,26.310
Kauda         34.840,24.080
Knidos        36.690,27.370
Myra          36.250,29.980
Malta         35.900,14.420
Syrakus       37.060,15.290
Rhegion       38.110,15.650
Puteoli       40.820,14.120
Rom           41.890,12.480

Further away
Antiochia     36.200,36.160
Tarsus        36.920,34.900
Petra         30.330,35.440
Kyrene        32.820,21.860`;

export const gazetteer = new Map<string, Place>(
  [...list.matchAll(/^(\S+?)(\??) +([\d.]+,[\d.]+)$/gm)].map(
    ([, name = '', doubt, at = '']): [string, Place] => [
      name.replace('_', ' '),
      { at: readCoordinates(at), uncertain: doubt === '?' },
    ],
  ),
);

export function findPlace(name: string): Place {
  const place = gazetteer.get(name);
  if (!place) throw new Error(`The gazetteer has no "${name}".`);
  return place;
}
