import { expect, test } from 'vitest';
import { joinAssetPath } from './asset-path.ts';

test.each([
  ['/library/henoch/document.pdf', '/', '/library/henoch/document.pdf'],
  ['/library/henoch/document.pdf', '/app/', '/app/library/henoch/document.pdf'],
  ['/pdf-engine/cmaps/', '/app/', '/app/pdf-engine/cmaps/'],
])('%s below %s', (path, base, expected) => {
  expect(joinAssetPath(path, base)).toBe(expected);
});

test.each([
  'library/a.pdf',
  '//a.pdf',
  '/../a.pdf',
  '/a/./b',
  '/a b',
  '/a%2f',
  '/a?b',
  '/~a',
  '/a\n',
])('refuses the path %j', (path) =>
  expect(() => joinAssetPath(path)).toThrow('Ungültiger Dateipfad.'),
);

test.each(['', '/app', 'app/', '/a.b/', 'https://example.org/'])('refuses the folder %j', (base) =>
  expect(() => joinAssetPath('/a.pdf', base)).toThrow('Ungültiges App-Verzeichnis.'),
);
