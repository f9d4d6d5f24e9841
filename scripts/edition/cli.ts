import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { requireBookId } from '../../src/core/checks.ts';
import { compileEdition } from './compile.ts';
import { describeFaults } from './faults.ts';

/** `npm run edition -- --out FILE` writes the pack; `--check jhn` only checks the books named. */
const { values } = parseArgs({
  options: { out: { type: 'string' }, check: { type: 'string', multiple: true } },
});

const { pack, faults } = compileEdition(undefined, values.check?.map(requireBookId));
if (faults.length > 0) {
  console.error(describeFaults(faults));
  console.error(`\n${faults.length} Fehler in den Quellen der Ausgabe.`);
  process.exit(1);
}
const verses = pack.chapters.reduce((sum, chapter) => sum + chapter.verses.length, 0);
console.log(`${pack.chapters.length} Kapitel, ${verses} Verse, Revision ${pack.revision}`);
if (values.out) {
  const { validateTextPack } = await import('../../src/core/validate.ts');
  writeFileSync(values.out, JSON.stringify(validateTextPack(pack)));
}
