/** A study picture that a command can draw. */
export interface Picture {
  /** Below `public/study-images`, such as "karten/karte-kreta.svg". */
  file: string;
  draw(options: DrawOptions): Promise<Drawing> | Drawing;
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
