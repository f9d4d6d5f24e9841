import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { BenchRow } from './measure.ts';

/** `npm run bench` runs every module of this folder whose default export gives rows. */
const files = readdirSync(import.meta.dirname).filter((file) => file.endsWith('.ts'));
const rows: BenchRow[] = [];
for (const file of files) {
  if (file === 'run.ts' || file === 'measure.ts') continue;
  const { default: measure } = await import(join(import.meta.dirname, file));
  rows.push(...(await measure()));
}
console.table(
  rows.map(({ name, value, unit, ratio, aim }) => ({
    Messung: name,
    Wert: `${value.toFixed(1)} ${unit}`,
    Verhältnis: ratio === undefined ? '' : `${ratio.toFixed(2)}-fach`,
    Ziel: aim,
  })),
);
