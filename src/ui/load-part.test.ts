import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** `loadPart` and `laterView` take a function, so that they can ask again. */
test('nothing is imported later without a second try', () => {
  const root = join(import.meta.dirname, '..');
  const modules = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.(test|d)\.ts/.test(file),
  );
  const onceOnly = modules.filter((file) =>
    /(?<!=>\s*)import\('/.test(readFileSync(join(root, file), 'utf8')),
  );
  expect(modules.length).toBeGreaterThan(20);
  expect(onceOnly).toEqual([]);
});
