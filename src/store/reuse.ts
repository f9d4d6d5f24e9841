/**
 * `next`, with everything in it that reads as in `known` taken from there: screens and searches remember
 * what they know of an object, and needn't work it out again.
 */
export function reuse<T>(known: unknown, next: T): T {
  if (!isContainer(known) || !isContainer(next) || Array.isArray(known) !== Array.isArray(next)) {
    return next;
  }
  if (known === next) return next;
  const before = Object.keys(known);
  const names = Object.keys(next);
  const values = names.map((name) => reuse(known[name], next[name]));
  const isSame =
    names.length === before.length &&
    names.every((name, index) => name === before[index] && Object.is(values[index], known[name]));
  if (isSame) return known as T;
  if (Array.isArray(next)) return values as T;
  return Object.fromEntries(names.map((name, index) => [name, values[index]])) as T;
}

function isContainer(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
