import { isPlainObject, type JsonObject } from '../core/checks.ts';
import { packRules, validateTextPack, validateTextPackObject } from '../core/validate.ts';
import type { Records } from './records-database.ts';
import type { TextLibrary } from './text-library.ts';

/**
 * All packs pass the gate before they are stored, and the record says under which rules. Windows that know
 * only commits before `revision` take the text over.
 */
export function putLibrary(
  records: Records,
  { current, previous }: TextLibrary,
  revision?: number,
): Promise<unknown> {
  return Promise.all([
    records.put({ current, previous, rules: packRules }, 'library'),
    revision && records.put(revision, 'library-revision'),
    records.delete('bundled-declined'),
  ]);
}

/** Looking through a whole library again would delay every start. */
export function checkLibrary({ current, previous, rules }: JsonObject): TextLibrary {
  const isChecked =
    rules === packRules && isPlainObject(current) && Array.isArray(current.chapters);
  if (isChecked) return { current, previous } as unknown as TextLibrary;
  return {
    current: validateTextPack(current),
    previous: previous === null ? null : validateTextPack(previous),
  };
}

/** A copy through the gate that files pass, so that no pack is stored that a start would refuse. */
export function copyLibrary({ current, previous }: TextLibrary): TextLibrary {
  return {
    current: validateTextPackObject(current),
    previous: previous && validateTextPackObject(previous),
  };
}
