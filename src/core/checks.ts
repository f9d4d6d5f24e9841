import { bookPosition } from './books.ts';

/**
 * The checks that every validator is made of. Each returns its value when it passes and otherwise
 * throws an error whose message is one German sentence for the reader.
 */

export type JsonObject = Record<string, unknown>;

export function isPlainObject(value: unknown): value is JsonObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Ids that readers' notes, links and corrections may hold on to. */
export function isStableId(value: unknown): value is string {
  return (
    typeof value === 'string' &&
    /^[A-Za-z0-9][A-Za-z0-9._-]{0,119}$/.test(value) &&
    value !== 'constructor' &&
    value !== 'prototype'
  );
}

export function requireObject(value: unknown, label: string): JsonObject {
  if (!isPlainObject(value)) throw new Error(`${label}: Objekt erwartet.`);
  return value;
}

export function requireText(
  value: unknown,
  label: string,
  maximum = 20000,
  blankAllowed = false,
): string {
  const passes =
    typeof value === 'string' && value.length <= maximum && (blankAllowed || !isBlank(value));
  if (!passes) throw new Error(`${label}: Text fehlt oder ist zu lang (max. ${maximum} Zeichen).`);
  return value;
}

export function requirePositiveInteger(value: unknown, label: string, maximum = 1000): number {
  const passes =
    typeof value === 'number' && Number.isInteger(value) && value >= 1 && value <= maximum;
  if (!passes) throw new Error(`${label}: positive ganze Zahl bis ${maximum} erwartet.`);
  return value;
}

export function requireList(
  value: unknown,
  label: string,
  maximum: number,
  emptyAllowed = false,
): unknown[] {
  const minimum = emptyAllowed ? 0 : 1;
  if (!Array.isArray(value) || value.length < minimum || value.length > maximum) {
    throw new Error(`${label}: Liste mit ${minimum} bis ${maximum} Einträgen erwartet.`);
  }
  return value;
}

export function requireBookId(value: unknown): string {
  if (typeof value === 'string' && bookPosition(value) >= 0) return value;
  const shown = typeof value === 'string' || typeof value === 'number' ? value : 'keine Angabe';
  throw new Error(`Unbekanntes NT-Buch: ${shown}`);
}

export function isBlank(text: string): boolean {
  return !/\S/.test(text);
}
