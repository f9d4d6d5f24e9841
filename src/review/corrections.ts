import frozenBindings from '../../edition/bindings.json';
import { canonicalJson } from '../core/canonical-json.ts';
import { sha256Hex } from '../core/digest.ts';

/** Digest of what each correction was reviewed against: by kind, then by id. */
export type Bindings = Record<string, Record<string, string>>;

const all: Corrections<unknown>[] = [];

/**
 * Reviewed corrections of one kind, by the id of what they correct.
 *
 * A correction applies only where it meets exactly what it was reviewed against. A changed or
 * foreign pack therefore shows its own text, silently; our own edition is held to every one of
 * its corrections by a test.
 */
export class Corrections<Change> {
  readonly #bindings: ReadonlyMap<string, string>;

  constructor(
    readonly kind: string,
    readonly changes: ReadonlyMap<string, Change>,
    bindings: Bindings = frozenBindings,
  ) {
    this.#bindings = new Map(Object.entries(bindings[kind] ?? {}));
    all.push(this);
  }

  /**
   * Hands the change for `id` to `apply`, if `met` is what it was reviewed against. Null means that
   * nothing applies; so does a null from `apply`, when the change doesn't fit after all.
   */
  apply<Result>(id: string, met: unknown, apply: (change: Change) => Result | null): Result | null {
    const change = this.changes.get(id);
    if (change === undefined) return null;
    const digest = sha256Hex(canonicalJson(met)).slice(0, 16);
    if (!recorded && digest !== this.#bindings.get(id)) return null;
    const result = apply(change);
    if (result !== null) recorded?.(this.kind, id, digest);
    return result;
  }
}

/** The changes of one kind that a list of patches holds. */
export function correctionsOf<
  Patch extends { readonly at: string },
  Kind extends Exclude<keyof Patch, 'at'>,
>(
  patches: readonly Patch[],
  kind: Kind,
  name = String(kind),
): Corrections<NonNullable<Patch[Kind]>> {
  const changes = new Map<string, NonNullable<Patch[Kind]>>();
  for (const patch of patches) {
    const change = patch[kind];
    if (change === undefined || change === null) continue;
    if (changes.has(patch.at)) throw new Error(`Two corrections of ${name} at ${patch.at}`);
    changes.set(patch.at, change);
  }
  return new Corrections(name, changes);
}

/** Set while bindings are recorded. */
let recorded: ((kind: string, id: string, digest: string) => void) | null = null;

/**
 * Runs the chains with every correction applied, bound or not, and returns what each of them met.
 * A correction that changed nothing is missing in the result. Walk a freshly loaded pack: chains
 * remember their answers for each verse object.
 */
export function recordBindings(walk: () => void): Bindings {
  const bindings: Bindings = {};
  recorded = (kind, id, digest) => {
    bindings[kind] ??= {};
    bindings[kind][id] = digest;
  };
  try {
    walk();
  } finally {
    recorded = null;
  }
  return bindings;
}

/** Every correction that the bindings lack, as "kind id". */
export function missingCorrections(bindings: Bindings): string[] {
  return all.flatMap(({ kind, changes }) =>
    [...changes.keys()].filter((id) => !bindings[kind]?.[id]).map((id) => `${kind} ${id}`),
  );
}
