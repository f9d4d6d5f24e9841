import type { TextPack, Verse } from '../src/core/text-pack.ts';

const noteText =
  'Der Codex Sinaiticus (01) und der Codex Vaticanus (03) lesen hier anders als die meisten Handschriften. ';
const greek = 'ἐν ἀρχῇ ἐποίησεν ὁ θεὸς τὸν οὐρανὸν καὶ τὴν γῆν ';
const german = 'Im Anfang machte Gott den Himmel und die Erde. ';

/**
 * The edition as large as it will be once its study material is written: a note at every fifth verse,
 * cross-references at every second, Septuagint passages at every eighth.
 */
export function growEdition(pack: TextPack): TextPack {
  let place = 0;
  const grow = (verse: Verse): Verse => {
    place += 1;
    const { id, studies, references, lxxParallels = [] } = verse;
    return {
      ...verse,
      ...(place % 5 === 0 && {
        studies: [...studies, { id: `${id}-grown`, kind: 'SN2', text: noteText.repeat(4) }],
      }),
      ...(place % 2 === 0 && {
        references: [
          ...references,
          ...[3, 4, 5, 16].map((verse) => ({ bookId: 'jhn', chapter: 3, verse })),
        ],
        referenceText: 'Joh 3:3–5.16',
      }),
      ...(place % 8 === 0 && {
        lxxParallels: [
          ...lxxParallels,
          {
            id: `lxx-${id}-grown`,
            reference: 'Gen 1:1',
            kind: 'citation',
            greek: greek.repeat(3),
            german: german.repeat(3),
          },
        ],
      }),
    };
  };
  const chapters = pack.chapters.map((chapter) => ({
    ...chapter,
    verses: chapter.verses.map(grow),
  }));
  return { ...pack, chapters };
}
