import { writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { bookPosition } from '../../src/core/books.ts';
import { allVerses } from '../../src/core/references.ts';
import type { TextPack, Verse } from '../../src/core/text-pack.ts';
import { groupReferenceRanges } from '../../src/xref/ranges.ts';
import { compileEdition, editionFolder } from './compile.ts';
import { describeFaults, type Fault } from './faults.ts';
import { printPlace } from './print-place.ts';
import { describeRelease, releaseFile } from './released.ts';

const usage = `npm run edition -- OPTION

  --check              prüft die ganze Ausgabe
  --check jhn 1jn      prüft nur diese Bücher, auch solche der Septuaginta
  --show "Gal 1,15"    zeigt Verse mit allem, was neben ihnen steht
  --out DATEI          schreibt die Ausgabe als ein Textpaket
  --release            hält fest, dass Leser diese Revision bekommen`;

const { values, positionals } = readOptions();

if (values.show) {
  console.log(printPlace(values.show, compileEdition()));
  process.exit();
}

const books = values.check ? positionals : [];
// A book of the Septuagint is cited everywhere.
const isWhole = books.length === 0 || books.some((name) => bookPosition(name) < 0);
const { pack, ...compilation } = compileEdition(undefined, isWhole ? undefined : books);
const faults = books.length > 0 ? compilation.faults.filter(concernsCheck) : compilation.faults;
const mistakes = faults.filter((fault) => !fault.open);
const open = faults.filter((fault) => fault.open);

if (values.check && open.length > 0) console.log(describeFaults(open));
if (mistakes.length > 0) {
  console.error(describeFaults(mistakes));
  console.error(`\n${mistakes.length} Fehler in den Quellen der Ausgabe.`);
  process.exit(1);
}
console.log(describePack(pack));
if (open.length > 0) console.log(`${open.length} Stellen warten noch auf einen Text.`);
const { images, missing } = compilation.pictures;
console.log(`${images.length} Verse mit Bildern`);
console.log(`${compilation.cards.cards.length} Hintergrundkarten`);
if (missing.length > 0)
  console.log(`${missing.length} Bilder sind noch nicht gezeichnet: ${missing.join(', ')}`);
if (values.out) {
  const { validateTextPack } = await import('../../src/core/validate.ts');
  writeFileSync(values.out, JSON.stringify(validateTextPack(pack)));
}
if (values.release && !values.check) {
  writeFileSync(join(editionFolder, releaseFile), `${describeRelease(pack)}\n`);
}

function readOptions() {
  const options = {
    out: { type: 'string' },
    check: { type: 'boolean' },
    show: { type: 'string' },
    release: { type: 'boolean' },
    help: { type: 'boolean' },
  } as const;
  try {
    const given = parseArgs({ allowPositionals: true, options });
    if (!given.values.help) return given;
    console.log(usage);
    process.exit();
  } catch {
    console.error(usage);
    process.exit(1);
  }
}

/** The books named, with their versions, and the lists for all books; others may be half written. */
function concernsCheck({ file }: Fault): boolean {
  const [book = ''] = basename(file).split('.');
  const isList = dirname(file) === editionFolder;
  return isList || books.some((name) => book === name || book.startsWith(`${name}-`));
}

function describePack(pack: TextPack): string {
  const verses = allVerses(pack);
  const count = (listOf: (verse: Verse) => readonly unknown[]) => verses.flatMap(listOf).length;
  return [
    `${pack.chapters.length} Kapitel, ${verses.length} Verse, Revision ${pack.revision}`,
    `${count((verse) => verse.studies)} Notizen`,
    `${count((verse) => groupReferenceRanges(verse.references))} Querverweise`,
    `${count((verse) => verse.lxxParallels ?? [])} Septuaginta-Stellen`,
  ].join('\n');
}
