import frozenBindings from '../../edition/bindings.json' with { type: 'json' };
import { canonicalJson } from '../core/canonical-json.ts';
import { digestHex } from '../core/digest.ts';

/** Digest of what each correction was reviewed against: by kind, then by id. */
export type Bindings = Record<string, Record<string, string>>;

/** Thrown by a correction that finds something else than it was written for; says so to editors. */
export class Misfit extends Error {}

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
   * What `apply` makes of the change for `id`, or null where none applies. `met` names what the
   * change relies on, and nothing else: whatever it holds unbinds the correction when it changes.
   */
  apply<Result>(
    id: string,
    met: (change: Change) => unknown,
    apply: (change: Change) => Result,
  ): Result | null {
    const change = this.changes.get(id);
    if (change === undefined) return null;
    const digest = digestHex(canonicalJson(met(change))).slice(0, 16);
    if (!recording && digest !== this.#bindings.get(id)) return null;
    try {
      const result = apply(change);
      recording?.bind(this.kind, id, digest);
      return result;
    } catch (error) {
      if (!(error instanceof Misfit)) throw error;
      recording?.misfits.set(`${this.kind} ${id}`, error.message);
      return null;
    }
  }
}

interface Recording {
  bind: (kind: string, id: string, digest: string) => void;
  /** By "kind id". */
  misfits: Map<string, string>;
}

/** Set while bindings are recorded. */
let recording: Recording | null = null;

/**
 * Runs the chains with every correction applied, bound or not, and returns what each of them met.
 * Those that changed nothing are named in `misfits`, with the reason. Walk a freshly loaded pack:
 * chains remember their answers for each verse object.
 */
export function recordBindings(walk: () => void): { bindings: Bindings; misfits: string[] } {
  const bindings: Bindings = {};
  const misfits = new Map<string, string>();
  recording = {
    misfits,
    bind(kind, id, digest) {
      bindings[kind] ??= {};
      bindings[kind][id] = digest;
    },
  };
  try {
    walk();
  } finally {
    recording = null;
  }
  const unbound = all.flatMap(({ kind, changes }) =>
    [...changes.keys()].filter((id) => !bindings[kind]?.[id]).map((id) => `${kind} ${id}`),
  );
  return {
    bindings,
    misfits: unbound.map((name) => `${name}: ${misfits.get(name) ?? 'Gibt es nicht.'}`),
  };
}
