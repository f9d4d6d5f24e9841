import { compileEdition } from '../scripts/edition/compile.ts';
import { formatChapterReference } from '../src/core/references.ts';
import { parseTextPack, validateTextPack } from '../src/core/validate.ts';
import { chapterView } from '../src/shell/chapter/chapter-view.ts';
import { type BenchRow, lastingTime, shortestTime } from './measure.ts';

const longestChapters = ['luk 1', 'mat 26', '1co 15'];

/** Loading the edition, and all that the reader needs to draw its longest chapters. */
export default async function measurePack(): Promise<BenchRow[]> {
  const edition = validateTextPack(compileEdition().pack);
  const text = JSON.stringify(edition);
  const parse = lastingTime(() => JSON.parse(text));
  const load = lastingTime(() => parseTextPack(text));

  const drawn = edition.chapters.filter(({ bookId, number }) =>
    longestChapters.includes(`${bookId} ${number}`),
  );
  return [
    {
      name: `Ausgabe laden und prüfen (${(text.length / 1e6).toFixed(1)} Mio. Zeichen)`,
      value: load,
      unit: 'ms',
      ratio: load / parse,
      aim: 'höchstens 4-mal JSON.parse',
    },
    ...drawn.map((chapter) => ({
      name: `${formatChapterReference(chapter)} aufbauen`,
      // Answers are remembered for each verse object, so that every turn takes a new chapter.
      value: shortestTime(
        () => structuredClone(chapter),
        (copy) => chapterView(copy, [copy]),
      ),
      unit: 'ms',
      aim: 'unter 16 ms',
    })),
  ];
}
