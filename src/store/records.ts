import { isPlainObject } from '../core/checks.ts';

/**
 * Strict reading of records that come from a file, the network or the database. A record is a table
 * of its members and their checks; what comes out has exactly these members, in this order.
 */

export type Check<T> = (value: unknown) => value is T;

export type RecordReader<T> = (value: unknown, refusal: string) => T;

/** The reader returns a copy, or throws `refusal`, one German sentence, at the first fault. */
export function recordReader<T extends object>(
  members: {
    [Name in keyof T]-?: Check<T[Name]>;
  },
): RecordReader<T> {
  const checks = Object.entries(members) as [string, Check<unknown>][];
  return (value, refusal) => {
    if (!isPlainObject(value)) throw new Error(refusal);
    const copy: Record<string, unknown> = {};
    for (const [name, passes] of checks) {
      const member = ownMember(value, name);
      if (!passes(member)) throw new Error(refusal);
      if (member !== undefined) copy[name] = member;
    }
    return copy as T;
  };
}

export type Members = Readonly<Record<string, Check<unknown>>>;

/** For a value that is kept as it came; it may have other members, too. */
export function hasMembers(value: unknown, members: Members): boolean {
  return (
    isPlainObject(value) &&
    Object.entries(members).every(([name, passes]) => passes(ownMember(value, name)))
  );
}

/** Keys may be any id, so an inherited name such as `toString` is no entry. */
export function ownMember<T>(map: Readonly<Record<string, T>>, key: string): T | undefined {
  return Object.hasOwn(map, key) ? map[key] : undefined;
}

/** Limits count UTF-16 code units. */
export function text(maximum: number): Check<string> {
  return (value): value is string => typeof value === 'string' && value.length <= maximum;
}

/** A text without control characters; lines may end in it. */
export function shortText(maximum = 240): Check<string> {
  const fits = text(maximum);
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what it looks for
  return (value): value is string => fits(value) && !/[\0-\x08\x0b\x0c\x0e-\x1f]/.test(value);
}

export function matching(pattern: RegExp): Check<string> {
  return (value): value is string => typeof value === 'string' && pattern.test(value);
}

export function wholeNumber(minimum: number, maximum = Number.MAX_SAFE_INTEGER): Check<number> {
  return (value): value is number =>
    Number.isSafeInteger(value) && (value as number) >= minimum && (value as number) <= maximum;
}

export function oneOf<const T>(values: readonly T[]): Check<T> {
  return (value): value is T => (values as readonly unknown[]).includes(value);
}

export function optional<T>(check: Check<T>): Check<T | undefined> {
  return (value): value is T | undefined => value === undefined || check(value);
}

export function isBoolean(value: unknown): value is boolean {
  return typeof value === 'boolean';
}

export function isTime(value: unknown): value is string {
  return typeof value === 'string' && !Number.isNaN(Date.parse(value));
}

export const sha256Digest = matching(/^[0-9a-f]{64}$/);

/** Text from outside; bytes that are no UTF-8 are an error and never become other characters. */
export function decodeUtf8(bytes: BufferSource): string {
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
}

/** JSON from outside; the parser's own message is English and means nothing to a reader. */
export function parseJson(text: string, refusal: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error(refusal);
  }
}

/**
 * What a reader is told of a failure. Errors of this app carry a whole German sentence; those of
 * the platform have a name of their own and an English message, so the fallback speaks for them.
 */
export function failureSentence(error: unknown, fallback: string): string {
  return error instanceof Error && error.name === 'Error' && error.message
    ? error.message
    : fallback;
}
