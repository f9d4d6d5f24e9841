import type { Point, Size } from '../geometry.ts';
import type { Coordinates, Frame } from './earth.ts';

/** What an author says of a map; everything else is drawn from it. */
export interface MapPlan {
  title: string;
  size: Size;
  frame: Frame;
  /** Names from the gazetteer, or more about how one is shown. */
  places?: (string | PlaceOnMap)[];
  regions?: NameOnMap[];
  waters?: NameOnMap[];
  arrows?: ArrowPlan[];
  areas?: AreaPlan[];
  legend?: LegendRow[];
  insets?: InsetPlan[];
  /** Height of the letters, where the usual one doesn't suit. */
  letterSize?: number;
  /** Hills of a close map, in place of the mountain ridges, which are too coarse for it. */
  hills?: Hill[];
  /** Rivers that only this map shows. */
  rivers?: Coordinates[][];
  /** The sea's own outlines, for a map so close that the usual coast would put harbours inland. */
  seas?: Coordinates[][];
  scaleBar?: Corner | false;
}

export type Corner = 'SW' | 'SE' | 'NW' | 'NE';
export type Side = Corner | 'N' | 'E' | 'S' | 'W';
export type MarkKind = 'town' | 'city' | 'open' | 'peak';

export interface PlaceOnMap {
  /** In the gazetteer. */
  name: string;
  /** Only a mark, without the name. */
  unnamed?: boolean;
  /** Elsewhere than the gazetteer says, such as a second proposed site. */
  at?: Coordinates;
  kind?: MarkKind;
  /** The verse speaks of it: bold, in the accent colour. */
  accent?: boolean;
  /** Accented names are bold unless this says otherwise. */
  bold?: boolean;
  /** Where the name has to stand; otherwise it looks for a free side. */
  side?: Side;
  /** Where the name stands when its mark has no room beside it; a thin line joins them. */
  apart?: Coordinates;
}

/** A region or a water. The name looks for free ground round the place wished for. */
export interface NameOnMap {
  /** A line break divides it into two lines. */
  name: string;
  near: Coordinates;
  /** Regions stand in capitals, unless they are islands or landscapes of a small map. */
  capitals?: false;
  /** Free space between letters, as a share of their size. */
  gap?: number;
  /** Degrees, for names that follow a lake or a coast. */
  turn?: number;
  /** Radians of the arc on which the letters stand. */
  bend?: number;
  size?: number;
  /** How far the name may move: 1 is two letters to each side. */
  freedom?: number;
  /** How much it minds a coast below it: 1 is usual. */
  coast?: number;
  accent?: boolean;
  /** What a name means that stands beside it: a thin line leads there. */
  pointsTo?: Coordinates;
}

export interface ArrowPlan {
  from: string | Coordinates;
  to: string | Coordinates;
  via?: Coordinates[];
  /** How far a line without `via` bends to the left, as a share of its length. */
  bend?: number;
  dashed?: boolean;
  /** Warns when the line crosses land. */
  bySea?: boolean;
  /** An arrowhead at the end; true unless said otherwise. */
  head?: boolean;
  /** A further arrowhead on the way, as a share of the length. */
  headAt?: number;
}

export interface AreaPlan {
  around: Coordinates[];
  look: 'hatched' | string;
}

/** A mark, a line or a colour with its meaning. */
export type LegendRow = [sign: MarkKind | 'dashed' | `#${string}`, meaning: string];

/** A detail drawn larger, in a free part of the map. */
export interface InsetPlan extends Omit<MapPlan, 'title' | 'size' | 'insets'> {
  at: Point;
  size: Size;
  round?: boolean;
  /** A look-out instead of a magnifying glass: it shows more than the map, so nothing joins them. */
  overview?: boolean;
}

export interface Hill {
  at: Coordinates;
  height: number;
  /** Kilometres. */
  radius: number;
}
