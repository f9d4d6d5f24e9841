import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { requireBookId } from '../../src/core/checks.ts';
import { allVerses } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { groupReferenceRanges } from '../../src/xref/ranges.ts';
import { compileEdition, editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';
import { printPlace } from './print-place.ts';
import { describeRelease, releaseFile } from './released.ts';

/**
 * `npm run edition -- --out FILE` writes the pack, `--check jhn` only checks the books named,
 * `--show "Gal 1,15"` prints verses with all that stands beside them, and `--release` records that
 * readers get this revision.
 */
const { values } = parseArgs({
  options: {
    out: { type: 'string' },
    check: { type: 'string', multiple: true },
    show: { type: 'string' },
    release: { type: 'boolean' },
  },
});

if (values.show) {
  console.log(printPlace(values.show, compileEdition()));
  process.exit();
}

const { pack, faults } = compileEdition(undefined, values.check?.map(requireBookId));
const mistakes = faults.filter((fault) => !fault.open);
const open = faults.filter((fault) => fault.open);
if (values.check && open.length > 0) console.log(describeFaults(open));
if (mistakes.length > 0) {
  console.error(describeFaults(mistakes));
  console.error(`\n${mistakes.length} Fehler in den Quellen der Ausgabe.`);
  process.exit(1);
}
console.log(describePack(pack));
if (open.length > 0) console.log(`${open.length} Stellen warten noch auf einen anderen Text.`);
if (values.out) {
  const { validateTextPack } = await import('../../src/core/validate.ts');
  writeFileSync(values.out, JSON.stringify(validateTextPack(pack)));
}
if (values.release && !values.check) {
  writeFileSync(join(editionFolder, releaseFile), `${describeRelease(pack)}\n`);
}

function describePack(pack: TextPack): string {
  const verses = allVerses(pack);
  const count = (list: (verse: (typeof verses)[number]) => readonly unknown[] | undefined) =>
    verses.reduce((sum, verse) => sum + (list(verse)?.length ?? 0), 0);
  return [
    `${pack.chapters.length} Kapitel, ${verses.length} Verse, Revision ${pack.revision}`,
    `${count((verse) => verse.studies)} Notizen`,
    `${count((verse) => groupReferenceRanges(verse.references))} Querverweise`,
    `${count((verse) => verse.lxxParallels)} Septuaginta-Stellen`,
  ].join('\n');
}
