import type { Size } from '../geometry.ts';

/** One number for every pixel of a drawing. */
export class Field {
  readonly width: number;
  readonly height: number;
  readonly values: Float32Array;

  constructor([width, height]: Size) {
    this.width = width;
    this.height = height;
    this.values = new Float32Array(width * height);
  }

  static of(size: Size, valueAt: (pixel: number, x: number, y: number) => number): Field {
    const field = new Field(size);
    for (let y = 0, pixel = 0; y < field.height; y++)
      for (let x = 0; x < field.width; x++, pixel++) field.values[pixel] = valueAt(pixel, x, y);
    return field;
  }

  get size(): Size {
    return [this.width, this.height];
  }

  get(pixel: number): number {
    return this.values[pixel] ?? 0;
  }

  /** The value at a place, just below zero outside of the picture. */
  at(x: number, y: number): number {
    const outside = x < 0 || y < 0 || x >= this.width || y >= this.height;
    return outside ? -1e-3 : this.get(y * this.width + x);
  }

  blurred(radius: number): Field {
    const reach = Math.ceil(radius * 2.5);
    const weights = Float64Array.from({ length: 2 * reach + 1 }, (_, i) =>
      Math.exp(-((i - reach) ** 2) / 2 / radius ** 2),
    );
    const sum = weights.reduce((a, b) => a + b, 0);
    const weight = (step: number) => (weights[step + reach] ?? 0) / sum;
    const { width, height } = this;
    const across = Field.of(this.size, (pixel, x) => {
      let value = 0;
      for (let step = -reach; step <= reach; step++)
        value += weight(step) * this.get(pixel - x + Math.min(width - 1, Math.max(0, x + step)));
      return value;
    });
    return Field.of(this.size, (_, x, y) => {
      let value = 0;
      for (let step = -reach; step <= reach; step++)
        value += weight(step) * across.get(Math.min(height - 1, Math.max(0, y + step)) * width + x);
      return value;
    });
  }

  /** For every pixel how many pixels the nearest marked one (above zero) is away. */
  distanceToMarked(): Field {
    const far = 1e10;
    const squares = Field.of(this.size, (pixel) => (this.get(pixel) > 0 ? 0 : far));
    const { width, height } = this;
    for (let x = 0; x < width; x++) lowerEnvelope(squares.values, x, width, height);
    for (let y = 0; y < height; y++) lowerEnvelope(squares.values, y * width, 1, width);
    return Field.of(this.size, (pixel) => Math.sqrt(squares.get(pixel)));
  }
}

/**
 * Replaces each value of a row by the smallest of (distance to another place)² + value there. The
 * parabolas standing on the values are kept as long as some part of them is the lowest.
 */
function lowerEnvelope(values: Float32Array, start: number, stride: number, count: number): void {
  const row = Float64Array.from({ length: count }, (_, i) => values[start + i * stride] ?? 0);
  const height = (place: number) => row[place] ?? 0;
  const lowest: { place: number; from: number }[] = [{ place: 0, from: -Infinity }];
  for (let place = 1; place < count; place++) {
    let from = 0;
    for (let last = lowest.at(-1); last; last = lowest.at(-1)) {
      const rise = height(place) + place ** 2 - height(last.place) - last.place ** 2;
      from = rise / (2 * (place - last.place));
      if (from > last.from) break;
      lowest.pop();
    }
    lowest.push({ place, from });
  }
  let index = 0;
  for (let place = 0; place < count; place++) {
    while ((lowest[index + 1]?.from ?? Infinity) < place) index++;
    const foot = lowest[index]?.place ?? 0;
    values[start + place * stride] = (place - foot) ** 2 + height(foot);
  }
}
