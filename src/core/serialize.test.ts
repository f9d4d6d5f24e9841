import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from './fixtures.ts';
import { serializeTextPack } from './serialize.ts';
import type { VerseReference } from './text-pack.ts';
import { maxTextPackBytes, parseTextPack } from './validate.ts';

/** A pack with many cross-references, which indentation makes almost three times as large. */
function packWithReferences(chapters: number) {
  const references: VerseReference[] = Array.from({ length: 50 }, (_, index) => ({
    bookId: 'rom',
    chapter: 8,
    verse: index + 1,
  }));
  return makePack(
    Array.from({ length: chapters }, (_, chapter) =>
      makeChapter(
        Array.from({ length: 100 }, (_, verse) =>
          makeVerse({ chapter: chapter + 1, number: verse + 1, references }),
        ),
      ),
    ),
  );
}

test('a file is indented while the import accepts it', () => {
  const pack = packWithReferences(1);
  expect(serializeTextPack(pack)).toContain('\n  "id": "test-pack"');
});

test('a large pack is written compactly, so that the app can read its own file', () => {
  const pack = packWithReferences(45);
  expect(JSON.stringify(pack, null, 2).length).toBeGreaterThan(maxTextPackBytes);
  expect(parseTextPack(serializeTextPack(pack)).chapters).toHaveLength(45);
});
