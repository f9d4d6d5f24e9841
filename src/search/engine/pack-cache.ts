import type { TextPack } from '../../core/text-pack.ts';

/** Keeps what was worked out for a pack until the pack is dropped or carries another text. */
export class PackCache<Value> {
  readonly #make: (pack: TextPack) => Value;
  readonly #entries = new WeakMap<TextPack, { state: PackState; value: Value }>();

  constructor(make: (pack: TextPack) => Value) {
    this.#make = make;
  }

  get(pack: TextPack): Value {
    const known = this.#entries.get(pack);
    if (known && isCurrent(known.state)) return known.value;
    const entry = { state: packState(pack), value: this.#make(pack) };
    this.#entries.set(pack, entry);
    return entry.value;
  }
}

/** Which text a pack held at a certain moment. */
export interface PackState {
  pack: TextPack;
  revision: number;
  chapters: TextPack['chapters'];
}

export function packState(pack: TextPack): PackState {
  return { pack, revision: pack.revision, chapters: pack.chapters };
}

export function isCurrent({ pack, revision, chapters }: PackState): boolean {
  return pack.revision === revision && pack.chapters === chapters;
}
