/** A study picture that a command can draw. */
export interface Picture {
  /** Below `public/study-images`, such as "karten/karte-kreta.svg". */
  file: string;
  origin: Origin;
  draw(options: DrawOptions): Promise<Drawing> | Drawing;
}

/** What a picture is drawn from. */
export interface Origin {
  /** Files below this folder, each with the name of what it exports: "ink/draw-scene.ts drawScene". */
  code: string[];
  /** What is handed to that code. */
  data?: unknown;
}

export interface DrawOptions {
  /** Quick and coarse, to try things out; maps are always drawn in full. */
  draft: boolean;
}

export interface Drawing {
  svg: string;
  /** What whoever changed it should look at. */
  warnings: string[];
}
