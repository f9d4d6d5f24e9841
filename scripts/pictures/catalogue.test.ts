import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { pictures } from './catalogue.ts';

it('has every picture drawn, with its small version', () => {
  const files = pictures.flatMap(({ file }) => [
    `public/study-images/${file}`,
    `public/study-thumbnails/${file.replace('.svg', '.webp')}`,
  ]);
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
});
