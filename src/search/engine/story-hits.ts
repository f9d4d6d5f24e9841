import type { TextPack, Verse } from '../../core/text-pack.ts';
import { buildPassage, type Passage } from '../../display/passages.ts';

/** A section whose verses answer the query together, shown as one hit. */
export interface StoryHit {
  title: string;
  /** The whole section; its rows are only the best of the verses found. */
  passage: Passage;
  verses: Verse[];
}

/** Of a long story the best verses are enough to know it by. */
const shownVerses = 4;

/** Puts the found verses of a story into the place of the best of them, whose id stands for all. */
export function foldStories(
  pack: TextPack,
  found: readonly Verse[],
  storyIds: readonly string[] = [],
): { hits: Verse[]; stories: ReadonlyMap<string, StoryHit> } {
  const isStory = new Set(found.filter(({ id }) => storyIds.includes(id)).map(sectionKey));
  const stories = new Map<string, Verse[]>();
  const hits = found.filter((verse) => {
    const key = sectionKey(verse);
    if (!isStory.has(key)) return true;
    const others = stories.get(key);
    others?.push(verse);
    if (!others) stories.set(key, [verse]);
    return !others;
  });
  const folded = [...stories.values()].flatMap((verses) => {
    const story = storyHit(pack, verses);
    return story ? [[verses[0]?.id ?? '', story] as const] : [];
  });
  return { hits, stories: new Map(folded) };
}

function sectionKey({ bookId, chapter, section }: Verse): string {
  return `${bookId} ${chapter} ${section}`;
}

function storyHit(pack: TextPack, found: readonly Verse[]): StoryHit | null {
  const [best] = found;
  const chapter = pack.chapters.find(
    ({ bookId, number }) => bookId === best?.bookId && number === best.chapter,
  );
  const verses = chapter?.verses.filter(({ section }) => section === best?.section) ?? [];
  const passage = buildPassage(verses);
  if (!passage) return null;
  const shown = new Set(found.slice(0, shownVerses).map(({ id }) => id));
  return {
    title: chapter?.sections.find(({ id }) => id === best?.section)?.title ?? '',
    passage: { ...passage, rows: passage.rows.filter(({ id }) => shown.has(id)) },
    verses,
  };
}
