import type { TextPack, Verse, VersePart } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { PackCache } from '../engine/pack-cache.ts';
import { otherWordings } from '../engine/texts-beside.ts';

const corpora = new PackCache(reducePack);
const preparations = new PackCache(assembleTexts);

/**
 * The pack with nothing but places, headings and displayed texts: quick to copy into a worker,
 * which then needs to know nothing about how a verse is assembled.
 */
export function buildWebSearchCorpus(pack: TextPack): TextPack {
  return corpora.get(pack);
}

/**
 * Assembles the displayed texts ahead of the corpus. That takes an old phone a second, so it is
 * done in slices between which the reader can go on typing.
 */
export function prepareWebSearchCorpus(pack: TextPack): Promise<void> {
  return preparations.get(pack);
}

const slice = 8;

async function assembleTexts({ chapters }: TextPack): Promise<void> {
  let end = performance.now() + slice;
  for (const { verses } of chapters) {
    // Each verse remembers its text.
    for (const verse of verses) displayVerseText(verse);
    if (performance.now() < end) continue;
    await new Promise((resolve) => setTimeout(resolve));
    end = performance.now() + slice;
  }
}

function reducePack({ id, revision, title, status, chapters }: TextPack): TextPack {
  return {
    schemaVersion: 1,
    id,
    revision,
    title,
    language: 'de',
    status,
    source: { name: '', attribution: '', license: '' },
    chapters: chapters.map(({ id, bookId, number, sections, verses }) => ({
      id,
      bookId,
      number,
      sections: sections.map(({ id, title }) => ({ id, title })),
      verses: verses.map((verse) => ({
        id: verse.id,
        bookId: verse.bookId,
        chapter: verse.chapter,
        number: verse.number,
        section: verse.section,
        parts: reduceParts(verse),
        studies: [],
        references: [],
      })),
    })),
  };
}

/** The displayed text, and what else is known of it in a part that adds no text. */
function reduceParts(verse: Verse): VersePart[] {
  const text = displayVerseText(verse);
  const alternative = otherWordings(verse)
    .map((beside) => beside.text)
    .join('\n');
  return alternative ? [text, { id: verse.id, text: '', alternative }] : [text];
}
