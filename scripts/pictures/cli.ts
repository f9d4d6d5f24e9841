import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { pictures } from './catalogue.ts';
import { writeThumbnails } from './thumbnails.ts';

/**
 * `npm run pictures` draws all study pictures again, `npm run pictures kreta rom` those whose names
 * hold one of these words. With `--draft FOLDER` they go there and the app keeps its own.
 */
const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { draft: { type: 'string' } },
});

const wanted = pictures.filter(
  ({ file }) => words.length === 0 || words.some((word) => file.includes(word)),
);
if (wanted.length === 0) {
  console.error(`No picture is called ${words.join(' or ')}.`);
  process.exit(1);
}

const drawings = new Map<string, string>();
for (const picture of wanted) {
  const { svg, warnings } = await picture.draw({ draft: values.draft !== undefined });
  const path = join(values.draft ?? 'public/study-images', picture.file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, svg);
  drawings.set(picture.file, svg);
  console.log(`${path}  ${Math.round(svg.length / 1024)} KB`);
  for (const warning of warnings) console.warn(`  ${warning}`);
}
if (values.draft === undefined) await writeThumbnails('public/study-thumbnails', drawings);
