import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { expect, test } from 'vitest';

/** A folder imports only from those before it; what it needs from a later one is passed in. */
const layers = [
  'core',
  'ui',
  'review',
  'display',
  'lxx',
  'xref',
  'images',
  'store',
  'search',
  'library',
  'study',
  'workspace',
  'help',
  'shell',
];

const root = import.meta.dirname;

test('no folder imports from a later one', () => {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const modules = files.filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file));
  const wrong = modules.flatMap((file) => {
    const own = layers.indexOf(folderOf(file));
    if (own < 0) return [];
    const imports = readFileSync(join(root, file), 'utf8').matchAll(
      /(?:from |import\()'(\.[^']+)'/g,
    );
    return [...imports]
      .map(([, path = '']) => relative(root, join(root, dirname(file), path)))
      .filter((imported) => layers.indexOf(folderOf(imported)) > own)
      .map((imported) => `${file} imports ${imported}`);
  });
  expect(modules.length).toBeGreaterThan(20);
  expect(wrong).toEqual([]);
});

function folderOf(file: string): string {
  return file.split('/')[0] ?? '';
}
