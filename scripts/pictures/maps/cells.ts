import { contours } from 'd3-contour';
import { type Box, edges, type Point, ringArea, type Size, thinRing } from '../geometry.ts';
import { smoothPath } from '../svg.ts';

/** Pixels to a side of one cell. */
const side = 4;
/** Cells beyond each edge of the picture. */
const beyond = 6;

/** A net of square cells over a picture, each with one number: land or water, a height, a slope. */
export class Cells {
  readonly columns: number;
  readonly rows: number;
  readonly #values: Float32Array;
  readonly #size: Size;

  constructor(size: Size, valueAt: (point: Point) => number = () => 0) {
    this.#size = size;
    this.columns = Math.ceil(size[0] / side) + 2 * beyond;
    this.rows = Math.ceil(size[1] / side) + 2 * beyond;
    this.#values = new Float32Array(this.columns * this.rows);
    this.#values.forEach((_, index) => {
      this.#values[index] = valueAt(
        this.#pointOf(index % this.columns, (index / this.columns) | 0),
      );
    });
  }

  /** Cells beyond the edge count as the ones at the edge. */
  get(column: number, row: number): number {
    const x = Math.min(this.columns - 1, Math.max(0, column));
    const y = Math.min(this.rows - 1, Math.max(0, row));
    return this.#values[y * this.columns + x] ?? 0;
  }

  at([x, y]: Point): number {
    return this.get(Math.floor(x / side) + beyond, Math.floor(y / side) + beyond);
  }

  /** New cells of the same size. */
  map(cellOf: (column: number, row: number) => number): Cells {
    const cells = new Cells(this.#size);
    cells.#values.forEach((_, index) => {
      cells.#values[index] = cellOf(index % this.columns, (index / this.columns) | 0);
    });
    return cells;
  }

  /** Gives all cells inside the outlines the same number; an outline within another is a hole. */
  fill(rings: readonly Point[][], value: number) {
    const sides = rings.flatMap(edges);
    for (let row = 0; row < this.rows; row++) {
      const y = this.#pointOf(0, row)[1] + 0.01;
      const crossings = sides
        .filter(([a, b]) => a[1] > y !== b[1] > y)
        .map(([a, b]) => a[0] + ((y - a[1]) * (b[0] - a[0])) / (b[1] - a[1]))
        .sort((a, b) => a - b);
      for (let index = 0; index + 1 < crossings.length; index += 2) {
        const [from = 0, to = 0] = crossings.slice(index, index + 2);
        const first = Math.max(0, Math.ceil(from / side - 0.5) + beyond);
        const end = Math.min(this.columns, Math.ceil(to / side - 0.5) + beyond);
        this.#values.fill(
          value,
          row * this.columns + first,
          row * this.columns + Math.max(first, end),
        );
      }
    }
  }

  /** For each level the outline of all that lies above it, as one path. */
  bands(levels: readonly number[], { tolerance, smallest }: BandOptions): string[] {
    const trace = contours()
      .size([this.columns, this.rows])
      .thresholds([...levels]);
    return trace(this.#values as unknown as number[]).map(({ coordinates }) =>
      coordinates
        .flat()
        .map((ring) =>
          ring
            .slice(0, -1)
            .map(([x = 0, y = 0]): Point => [(x - beyond) * side, (y - beyond) * side]),
        )
        .filter((ring) => ringArea(ring) > smallest)
        .map((ring) => smoothPath(thinRing(ring, tolerance), 1))
        .join(''),
    );
  }

  #pointOf(column: number, row: number): Point {
    return [(column - beyond + 0.5) * side, (row - beyond + 0.5) * side];
  }
}

interface BandOptions {
  /** Pixels by which an outline may be off. */
  tolerance: number;
  /** Outlines round fewer square pixels are left out. */
  smallest: number;
}

/** Answers at once how much the cells within a box add up to. */
export class CellSums {
  readonly #sums: Float64Array;
  readonly #columns: number;
  readonly #rows: number;

  constructor(cells: Cells) {
    this.#columns = cells.columns;
    this.#rows = cells.rows;
    this.#sums = new Float64Array((cells.columns + 1) * (cells.rows + 1));
    for (let row = 0; row < cells.rows; row++) {
      let sum = 0;
      for (let column = 0; column < cells.columns; column++) {
        sum += cells.get(column, row);
        this.#sums[(row + 1) * (cells.columns + 1) + column + 1] =
          sum + this.#until(column + 1, row);
      }
    }
  }

  within([left, top, right, bottom]: Box): number {
    const column = (x: number) =>
      Math.max(0, Math.min(this.#columns, Math.round(x / side) + beyond));
    const row = (y: number) => Math.max(0, Math.min(this.#rows, Math.round(y / side) + beyond));
    const [x0, y0, x1, y1] = [column(left), row(top), column(right), row(bottom)];
    return this.#until(x1, y1) - this.#until(x1, y0) - this.#until(x0, y1) + this.#until(x0, y0);
  }

  /** The average of the cells in a box. */
  share(box: Box): number {
    const [left, top, right, bottom] = box;
    return this.within(box) / Math.max(1, ((right - left) * (bottom - top)) / side ** 2);
  }

  #until(column: number, row: number): number {
    return this.#sums[row * (this.#columns + 1) + column] ?? 0;
  }
}
