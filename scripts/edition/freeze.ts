import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { validateTextPack } from '../../src/core/validate.ts';
import { type Bindings, missingCorrections } from '../../src/review/corrections.ts';
import { currentBindings } from './bindings.ts';
import { compileEdition, editionFolder } from './compile.ts';

/**
 * `npm run edition:freeze` binds every correction to the text as it stands now. Read the verses
 * it names: from now on their corrections are taken as reviewed against this text.
 */
const file = join(editionFolder, 'bindings.json');
const before: Bindings = JSON.parse(readFileSync(file, 'utf8'));
const after = currentBindings(validateTextPack(compileEdition().pack));
writeFileSync(file, `${JSON.stringify(after, null, 2)}\n`);

for (const [kind, bindings] of Object.entries(after)) {
  const fresh = Object.keys(bindings).filter((id) => bindings[id] !== before[kind]?.[id]);
  if (fresh.length > 0) console.log(`Neu gebunden, ${kind}: ${fresh.join(', ')}`);
}
const missing = missingCorrections(after);
if (missing.length > 0) {
  console.error(`Ohne Wirkung im Text der Ausgabe:\n  ${missing.join('\n  ')}`);
  process.exitCode = 1;
}
