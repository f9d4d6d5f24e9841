import type { FilteredSearchIndex } from './filtered-index.ts';
import { matchesTermSequence, type SearchTerm } from './query-language.ts';
import { tellingOf, type Wanted } from './wanted.ts';

/** What a word counts for a doc when another verse of its section has it. */
const aroundShare = 0.4;
/** Among how many of the best docs those of one story are looked for. */
const comparedDocs = 12;
/** A doc that has more than this of what its story has stands for itself. */
const mostOfStory = 0.8;
/** So many docs of one story are one hit for two words that aren't quoted: "verlorener Sohn". */
const manyDocs = 4;
/** How much of the query a story must have. */
const leastOfQuery = 0.75;

/** For words that the doc lacks and its section has: readers remember a story, not its verses. */
export function storyBonus(
  { sectionOf }: FilteredSearchIndex,
  doc: number,
  wanted: readonly Wanted[],
): number {
  const section = sectionOf[doc] ?? 0;
  let bonus = 0;
  for (const { found, above, around, rarity } of wanted) {
    const known = Math.max(found.of(doc), above.of(doc));
    bonus += Math.max(0, around.of(section) * aroundShare - known) * rarity;
  }
  return bonus;
}

/**
 * The best doc of each section whose docs have the words of the query only together: "kluge und
 * törichte Jungfrauen" stand in several verses of one story.
 */
export function findStories(
  { docs, sectionOf }: FilteredSearchIndex,
  ranked: readonly number[],
  wanted: readonly Wanted[],
  asTyped: SearchTerm,
): number[] {
  const telling = tellingOf(wanted).filter(({ answers }) => answers.size > 0);
  const isTyped = (story: readonly number[]) =>
    story.some((doc) => matchesTermSequence(docs[doc]?.words ?? [], asTyped));
  const sections = new Map<number, number[]>();
  for (const doc of ranked.slice(0, comparedDocs)) {
    const section = sectionOf[doc] ?? 0;
    sections.set(section, [...(sections.get(section) ?? []), doc]);
  }
  return [...sections].flatMap(([section, story]) => {
    if (story.length === 1) return [];
    const known = telling.filter(({ around }) => around.of(section) > 0);
    if (weightOf(known) < leastOfQuery * weightOf(telling)) return [];
    const held = story.map((doc) =>
      telling.filter(({ answers }) => docs[doc]?.words.some((word) => answers.has(word))),
    );
    const together = weightOf([...new Set(held.flat())]);
    const best = Math.max(...held.map(weightOf));
    const isTopic = story.length >= manyDocs && telling.length === 2 && !isTyped(story);
    return isTopic || best < mostOfStory * together ? story.slice(0, 1) : [];
  });
}

/** How much words say together. */
function weightOf(wanted: readonly Wanted[]): number {
  return wanted.reduce((sum, { rarity }) => sum + rarity, 0);
}
