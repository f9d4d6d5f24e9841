import type { Point, Size } from '../geometry.ts';
import type { Solid } from './solids.ts';
import type { Vector } from './vector.ts';

/** A small model and how to look at it. */
export interface Scene {
  title: string;
  /** Pixels; 1536 by 1024 if not given. */
  size?: Size;
  camera: Camera;
  parts: Part[];
  words?: Word[];
  light?: Light;
  pen?: Pen;
  /** Plain SVG behind and before the drawing: far hills, a flame, flying chaff. */
  behind?: string;
  front?: string;
  /** How far everything runs together sideways and downwards, in pixels, as for weak eyes. */
  blur?: readonly [number, number];
}

export interface Camera {
  eye: Vector;
  at: Vector;
  /** Metres across the picture at the place looked at. */
  width: number;
  /** Without perspective, as plans and coins are drawn. */
  flat?: boolean;
}

export interface Part {
  solid: Solid;
  /** Without one, the part only catches shadows. */
  colour?: string;
  /** Endless ground, drawn without an outline. */
  ground?: boolean;
  /** Fades into the paper without an outline, like the sea. */
  open?: boolean;
  /** Where the part ends in a loose edge: positive within. `grain` is the size of its teeth. */
  edge?: Solid;
  grain?: number;
  /** Parts of one thing have finer lines between them. */
  thing?: symbol;
  /** No line towards the part it grows out of. */
  seamless?: boolean;
  /** From which bend an inner line is drawn: 1 at the slightest, -1 never. */
  crease?: number;
  /** From which step in depth an inner line is drawn, in pixels. */
  fold?: number;
  /** Direction across which the hatching runs; skin has none, only washes. */
  hatch?: Vector | false;
  /** Distance to the nearest drawn-on line: planks, seams, letters. */
  marks?: Solid;
  markWidth?: number;
  shiny?: boolean;
  /** Gives light itself, like embers: no shadow falls on it, and no paper shows at its edge. */
  glows?: boolean;
  castsNoShadow?: boolean;
}

export interface Word {
  text: string;
  /** Left end of the line on which the word stands. */
  at: Point;
  /** Place in the model to which a line leads. */
  to?: Vector;
  size?: number;
  /** The word stands on both sides of `at`. */
  centred?: boolean;
}

export interface Light {
  /** Where the sun stands for the viewer: right, up, towards the viewer. */
  sun?: Vector;
  /** Instead of the sun a lamp at this place, which lights things up to about `reach` away. */
  lamp?: { at: Vector; reach: number };
  /** Light that reaches the shadows too. */
  fill?: number;
  /** Higher numbers make shadows with sharper edges. */
  sharpness?: number;
  /** How far nearby things darken each other, in metres. */
  nearness?: number;
}

export interface Pen {
  width?: number;
  ink?: string;
  words?: string;
  shade?: string;
  /** The flat tones: light below which each is laid, and its opacity. */
  tones?: [light: number, opacity: number][];
  hatching?: { from?: number; gap?: number; opacity?: number } | false;
  /** Step in depth from which two things are parted by a strong line. */
  parting?: number;
}

/** Marks parts as one thing. */
export function oneThing(parts: Part[]): Part[] {
  const thing = Symbol();
  return parts.map((part) => ({ ...part, thing }));
}

/** The same parts larger, turned or elsewhere, with all that is drawn on them. */
export function reshaped(parts: Part[], change: (solid: Solid) => Solid): Part[] {
  return parts.map((part) => ({
    ...part,
    solid: change(part.solid),
    marks: part.marks && change(part.marks),
  }));
}

export const floor: Part = { ground: true, solid: (_x, y) => y };

export const sizeOf = (scene: Pick<Scene, 'size'>): Size => scene.size ?? [1536, 1024];
