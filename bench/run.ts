import type { BenchRow } from './measure.ts';

/** `npm run bench` measures in this order; `npm run bench -- search` only what you name. */
const measurements: Record<string, () => Promise<{ default: () => Promise<BenchRow[]> }>> = {
  pack: () => import('./pack.ts'),
  store: () => import('./store.ts'),
  search: () => import('./search.ts'),
  typing: () => import('./search-typing.ts'),
  reader: () => import('./reader.ts'),
};

const named = process.argv.slice(2);
for (const [name, load] of Object.entries(measurements)) {
  if (named.length > 0 && !named.includes(name)) continue;
  const { default: measure } = await load();
  const rows = await measure();
  console.table(
    rows.map(({ name, value, unit, ratio, aim }) => ({
      Messung: name,
      Wert: `${value.toFixed(1)} ${unit}`,
      Verhältnis: ratio === undefined ? '' : `${ratio.toFixed(2)}-fach`,
      Ziel: aim,
    })),
  );
}
