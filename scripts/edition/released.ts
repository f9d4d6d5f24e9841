import { createHash } from 'node:crypto';
import { canonicalJson } from '../../src/core/canonical-json.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';

/** Names the edition that readers have; written when a revision is given out. */
export const releaseFile = 'released.txt';

/** Revision and digest of an edition. */
export function describeRelease(pack: TextPack): string {
  return `${pack.revision} ${createHash('sha256').update(canonicalJson(pack)).digest('hex')}`;
}

/** Readers keep the edition they have until one comes with a higher revision. */
export function checkRevision(released: string, pack: TextPack, report: Report): void {
  if (!released || pack.revision > Number.parseInt(released, 10)) return;
  if (released.trim() === describeRelease(pack)) return;
  report(
    1,
    `Die Ausgabe hat sich geändert, seit Revision ${Number.parseInt(released, 10)} ausgegeben ist: In src/core/edition-info.ts gehört eine höhere.`,
  );
}
