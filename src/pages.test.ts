import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const page = (name: string) => readFileSync(join(import.meta.dirname, '..', name), 'utf8');

test('both pages have the same security policy and the same boot screen', () => {
  const withoutOwnParts = (html: string) =>
    html.replace(/<title>.*<\/title>/, '').replace(/src="\/src\/\w+\.tsx"/, '');
  expect(withoutOwnParts(page('studium.html'))).toBe(withoutOwnParts(page('index.html')));
});
