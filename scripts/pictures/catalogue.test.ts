import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, it } from 'vitest';
import { pictures } from './catalogue.ts';
import { digestOfPicture } from './origin.ts';
import { findOutdated, publicFolder } from './shipped.ts';

it('every picture fits its source; if not, run "npm run pictures"', () => {
  expect(findOutdated(pictures).map(({ file }) => file)).toEqual([]);
});

it('every picture has its small version', () => {
  const files = pictures.map(({ file }) => `study-thumbnails/${file.replace('.svg', '.webp')}`);
  expect(files.filter((file) => !existsSync(join(publicFolder, file)))).toEqual([]);
});

it('a picture is outdated by the code that draws it, and by no other', () => {
  const kit = `
    import { colour } from './colours.ts';
    const side = 2;
    export const house = (wall = 4) => side * wall + colour;
    export const tree = () => 5;`;
  const colours = 'export const colour = 1;';
  const digest = (kit: string, colours: string, data = 1) => {
    const folder = mkdtempSync(join(tmpdir(), 'origin-'));
    writeFileSync(join(folder, 'kit.ts'), kit);
    writeFileSync(join(folder, 'colours.ts'), colours);
    const code = [`${relative(import.meta.dirname, folder)}/kit.ts house`];
    const found = digestOfPicture({ code, data }, '<svg/>');
    rmSync(folder, { recursive: true });
    return found;
  };
  const house = digest(kit, colours);
  expect(digest(kit.replace('5', '6'), `// All of them.\n${colours}`)).toBe(house);
  expect(digest(kit.replaceAll('wall', 'length'), colours)).toBe(house);
  const changes = [
    digest(kit.replace('2', '3'), colours),
    digest(kit, colours.replace('1', '2')),
    digest(kit, colours, 2),
  ];
  expect(changes).not.toContain(house);
});
