import { allVerses, verseKey } from '../../src/core/references.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { digestOfVerses } from '../../src/review/edition-rows.ts';
import type { BackgroundCard, BackgroundCards } from '../../src/study/background-cards.ts';
import { groupReferenceRanges, referenceRangeKey } from '../../src/xref/ranges.ts';
import { fieldOf, parseLabelledBlocks } from './labelled-blocks.ts';
import { parsePassageList } from './references-source.ts';
import type { Sources } from './sources.ts';
import { findStyleFaults } from './wording.ts';

const texts = ['Titel:', 'Überblick:', 'Hintergrund:', 'Grenze:'] as const;
const labels = [...texts, 'Verse:', 'Stellen:'] as const;

/** Reads the cards of all books and binds them to the present wording of their verses. */
export function compileCards(
  sources: Pick<Sources, 'read'>,
  bookIds: readonly string[],
  pack: TextPack,
): BackgroundCards {
  const ids = new Set<string>();
  const cards = bookIds.flatMap((bookId) =>
    sources.read(`cards/${bookId}.txt`, (source, report) =>
      parseLabelledBlocks(source, labels, report).map((block): BackgroundCard => {
        const { line, head: id } = block;
        const fault = (message: string) => report(line, `${id}: ${message}`);
        const rangesOf = (label: 'Verse:' | 'Stellen:') =>
          parsePassageList(fieldOf(block, label) ?? '', fault).flatMap(({ references }) =>
            groupReferenceRanges(references),
          );
        const [title = '', summary = '', background = '', limit = ''] = texts.map((label) =>
          fieldOf(block, label),
        );
        const anchors = rangesOf('Verse:').flatMap(({ references }) => references.map(verseKey));
        const refs = rangesOf('Stellen:').map(referenceRangeKey);
        if (!title || !summary || !background || !limit || !anchors.length || !refs.length)
          fault(`Erwartet werden ${labels.join(' ')}`);
        if (ids.has(id)) fault('Die Karte steht zweimal da.');
        ids.add(id);
        for (const { line, text } of block.fields)
          for (const slip of findStyleFaults(text)) report(line, slip);
        return { id, anchors, title, summary, background, limit, refs };
      }),
    ),
  );
  const anchors = new Set(cards.flatMap((card) => card.anchors));
  return {
    cards,
    boundTo: allVerses(pack)
      .filter((verse) => anchors.has(verseKey(verse)))
      .map((verse) => [verseKey(verse), digestOfVerses([verse])]),
  };
}
