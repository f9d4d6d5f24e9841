import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { allVerses } from '../../src/core/references.ts';
import { validateTextPack } from '../../src/core/validate.ts';
import { displayVerseText } from '../../src/display/reading-text.ts';
import type { Bindings } from '../../src/review/corrections.ts';
import { currentBindings } from './bindings.ts';
import { compileEdition, editionFolder } from './compile.ts';
import { describeQuotations, quotationsFile } from './quotations.ts';

/**
 * `npm run edition:freeze` binds every correction to the text as it stands now, and prints what
 * the newly bound verses read on the screen. Read them: from now on they count as reviewed. It also
 * records which words of verses are quoted in notes.
 */
const file = join(editionFolder, 'bindings.json');
const before: Bindings = JSON.parse(readFileSync(file, 'utf8'));
const edition = validateTextPack(compileEdition().pack);
const { bindings: after, misfits } = currentBindings(edition);
writeFileSync(file, `${JSON.stringify(after, null, 2)}\n`);

writeFileSync(join(editionFolder, quotationsFile), describeQuotations(edition));

const verses = new Map(allVerses(edition).map((verse) => [verse.id, verse]));
for (const [kind, bindings] of Object.entries(after)) {
  for (const [id, digest] of Object.entries(bindings)) {
    if (digest === before[kind]?.[id]) continue;
    const verse = verses.get(id);
    console.log(`${kind} ${id}${verse ? `: ${displayVerseText(verse)}` : ''}`);
  }
}
if (misfits.length > 0) {
  console.error(`Passt nicht zum Text der Ausgabe:\n  ${misfits.join('\n  ')}`);
  process.exitCode = 1;
}
