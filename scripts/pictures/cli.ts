import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { pictures } from './catalogue.ts';
import { drawAll } from './painters.ts';
import { findOutdated, recordOrigin, removeUnusedRasters, shipPicture } from './shipped.ts';
import { drawThumbnail, openThumbnailBrowser } from './thumbnails.ts';

/**
 * `npm run pictures` draws the study pictures that no longer fit their source, `npm run pictures kreta
 * rom` those whose names hold one of these words. With `--draft FOLDER` they go there and the app
 * keeps its own. With `--same` nothing is drawn: the pictures count as those of the present source.
 */
const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { draft: { type: 'string' }, same: { type: 'boolean' } },
});
const folder = values.draft;

const named = pictures.filter(({ file }) => words.some((word) => file.includes(word)));
if (words.length > 0 && named.length === 0) {
  console.error(`No picture is called ${words.join(' or ')}.`);
  process.exit(1);
}
const wanted = words.length > 0 ? named : findOutdated(pictures);

if (values.same) {
  wanted.forEach(recordOrigin);
  process.exit();
}

const browser = folder === undefined ? await openThumbnailBrowser() : null;
await drawAll(wanted, { draft: folder !== undefined }, async (picture, { svg, warnings }) => {
  console.log(`${picture.file}  ${Math.round(svg.length / 1024)} KB`);
  for (const warning of warnings) console.warn(`  ${warning}`);
  if (browser) shipPicture(picture, svg, await drawThumbnail(browser, svg));
  else if (folder) writeDraft(join(folder, picture.file), svg);
});
if (browser) {
  removeUnusedRasters();
  await browser.close();
}

function writeDraft(path: string, svg: string) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, svg);
}
