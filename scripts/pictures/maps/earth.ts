import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import {
  type GeoIdentityTransform,
  type GeoProjection,
  geoArea,
  geoConicConformal,
  geoIdentity,
  geoPath,
} from 'd3-geo';
import type { Polygon } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Point, Size } from '../geometry.ts';

/** Degrees, in the order in which people name them. */
export type Coordinates = readonly [latitude: number, longitude: number];
/** The part of the world that a map shows, in degrees. */
export type Frame = readonly [west: number, south: number, east: number, north: number];

export const kmPerDegree = 111.2;
/** So far beyond its edges a map is still drawn, that no soft line or glow ends inside it. */
const margin = 90;

export function readCoordinates(text: string): Coordinates {
  const [latitude = 0, longitude = 0] = text.split(',').map(Number);
  return [latitude, longitude];
}

/** "31.78,35.23 31.70,35.20": a line of places. */
export const readLine = (text: string) => text.trim().split(/\s+/).map(readCoordinates);

/** Lays a part of the world onto a picture. */
export class Projection {
  readonly pixelsPerKm: number;
  readonly #project: GeoProjection;

  constructor(frame: Frame, [width, height]: Size) {
    const [west, south, east, north] = frame;
    const middle = (west + east) / 2;
    const sixth = (north - south) / 6;
    // Points, never an outline: one that runs the wrong way round means the rest of the globe.
    const corners = [west, middle, east].flatMap((longitude) => [
      [longitude, south],
      [longitude, north],
    ]);
    const inside: [[number, number], [number, number]] = [
      [0, 0],
      [width, height],
    ];
    this.#project = geoConicConformal()
      // The coast has points enough; none need to be put between them.
      .precision(0)
      .rotate([-middle, 0])
      .parallels([south + sixth, north - sixth])
      .fitExtent(inside, { type: 'MultiPoint', coordinates: corners })
      .clipExtent([
        [-margin, -margin],
        [width + margin, height + margin],
      ]);
    const [latitude, longitude] = this.placeAt([width / 2, height / 2]);
    const [, upper] = this.toPoint([latitude + 0.05, longitude]);
    const [, lower] = this.toPoint([latitude - 0.05, longitude]);
    this.pixelsPerKm = (lower - upper) / (0.1 * kmPerDegree);
  }

  toPoint([latitude, longitude]: Coordinates): Point {
    return this.#project([longitude, latitude]) ?? [0, 0];
  }

  placeAt([x, y]: Point): Coordinates {
    const [longitude, latitude] = this.#project.invert?.([x, y]) ?? [0, 0];
    return [latitude, longitude];
  }

  /** The outlines of all land on this map, in pixels. */
  landRings(): Point[][] {
    return land.flatMap((outline) => traceRings(this.#project, outline));
  }
}

/** The rings of an outline as they come out of a projection, cut at its edge. */
function traceRings(projection: GeoProjection | GeoIdentityTransform, outline: Polygon): Point[][] {
  const rings: Point[][] = [];
  const pen = {
    beginPath() {},
    moveTo: (x: number, y: number) => rings.push([[x, y]]),
    lineTo: (x: number, y: number) => rings.at(-1)?.push([x, y]),
    closePath() {},
    arc() {},
  };
  geoPath(projection, pen)(outline);
  return rings;
}

/** Three islets of the package are wound the wrong way and would flood the world with land. */
const halfGlobe = 6.3;
/** From the Atlantic to India: what lies beyond would only cost time on every map. */
const knownWorld = geoIdentity().clipExtent([
  [-15, 10],
  [75, 60],
]);
const land = readLand();

function readLand(): Polygon[] {
  const file = createRequire(import.meta.url).resolve('world-atlas/land-10m.json');
  const topology: Topology<{ land: GeometryCollection }> = JSON.parse(readFileSync(file, 'utf8'));
  return feature(topology, topology.objects.land)
    .features.flatMap(({ geometry }) => {
      if (geometry.type === 'Polygon') return [geometry.coordinates];
      return geometry.type === 'MultiPolygon' ? geometry.coordinates : [];
    })
    .map((coordinates): Polygon => ({ type: 'Polygon', coordinates }))
    .filter((outline) => geoArea(outline) < halfGlobe)
    .map((outline) => traceRings(knownWorld, outline))
    .filter((rings) => rings.length > 0)
    .map((rings) => ({
      type: 'Polygon',
      coordinates: rings.map((ring) => [...ring, ...ring.slice(0, 1)].map(([x, y]) => [x, y])),
    }));
}
