/** Weights from 1 to 255 for some of many docs: read like an array, walked like a list. */
export class DocWeights {
  /** Those that have a weight, in the order in which they got it. */
  readonly docs: number[] = [];
  readonly #weights: Uint8Array;

  constructor(count: number) {
    this.#weights = new Uint8Array(count);
  }

  /** 0 for a doc without a weight. */
  of(doc: number): number {
    return this.#weights[doc] ?? 0;
  }

  /** Of several weights for a doc, the highest counts. */
  raise(doc: number, weight: number): void {
    const known = this.#weights[doc] ?? 0;
    if (known >= weight) return;
    if (known === 0) this.docs.push(doc);
    this.#weights[doc] = weight;
  }
}
