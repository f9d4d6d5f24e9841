import type { TextPack } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { PackCache } from '../engine/pack-cache.ts';

const corpora = new PackCache(reducePack);

/**
 * The pack with nothing but places, headings and displayed texts: quick to copy into a worker,
 * which then needs to know nothing about how a verse is assembled.
 */
export function buildWebSearchCorpus(pack: TextPack): TextPack {
  return corpora.get(pack);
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
        parts: [displayVerseText(verse)],
        studies: [],
        references: [],
      })),
    })),
  };
}
