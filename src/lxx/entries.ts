import type { Chapter, LxxParallel, Verse } from '../core/text-pack.ts';
import { digestOfVerses, passageRow } from '../review/edition-rows.ts';

/** A Septuagint passage as a verse shows it. */
export interface LxxEntry {
  reference: string;
  /** Missing for a cited passage without a text. */
  parallel?: LxxParallel;
  /** The New Testament verse the entry belongs to. */
  verseId: string;
  /** The entries merged into this one. */
  members?: LxxEntry[];
}

/** The Septuagint passages shown after a verse. What several verses share stands at one of them. */
export function lxxEntriesForVerse(verse: Verse, chapter: Chapter): LxxEntry[] {
  return (verse.lxxParallels ?? [])
    .filter((parallel) => hasText(parallel) && !isShownElsewhere(verse, chapter, parallel))
    .map((parallel) => ({ reference: parallel.reference, parallel, verseId: verse.id }));
}

/** A passage that is only named has nothing to compare. */
function hasText({ greek, german, textVariants }: LxxParallel): boolean {
  return Boolean(greek || german || textVariants?.length);
}

/** Only where the other verse is sure to show the passage, in a chapter that reads as ours. */
function isShownElsewhere(verse: Verse, chapter: Chapter, { reference }: LxxParallel): boolean {
  const shared = passageRow(verse.id, reference)?.shared;
  if (!shared || shared.shownAt === verse.number) return false;
  const sharing = chapter.verses.filter(({ number }) => shared.verses.includes(number));
  const shower = sharing.find(({ number }) => number === shared.shownAt);
  return (
    digestOfVerses(sharing) === shared.boundTo &&
    shower?.lxxParallels?.some((parallel) => parallel.reference === reference) === true
  );
}
