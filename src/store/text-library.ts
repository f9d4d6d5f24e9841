import { demoTextPack } from '../core/demo-pack.ts';
import type { Chapter, TextPack } from '../core/text-pack.ts';
import { validateTextPackObject } from '../core/validate.ts';

export interface TextLibrary {
  /** The pack that is read. */
  current: TextPack;
  /** The one before it, kept for switching back. */
  previous: TextPack | null;
  /** The start has found a newer edition for it, which isn't installed yet. Never stored. */
  awaitsEdition?: boolean;
}

/** What a start knows about the edition that ships with the app. */
export interface EditionRecords {
  /** Null when the start could do without loading it. */
  edition: TextPack | null;
  /** Id of the edition that an earlier start has offered. */
  seen: unknown;
  /** The edition as it was last installed; undefined when there is no record of it. */
  baseline: unknown;
}

/**
 * The library after a start. A newer edition is installed only where it takes nothing from the
 * reader: over the untouched older one, over a part of itself, or over the demo at first sight. Own
 * packs and own edits of the edition stay. Without a change the very same library is returned.
 */
export function upgradeLibrary(stored: TextLibrary, records: EditionRecords): TextLibrary {
  const library = upgradeDemo(stored);
  const { edition, seen, baseline } = records;
  if (!edition) return library;
  const { current, previous } = library;

  if (current.id === edition.id && current.revision < edition.revision) {
    const reserveIsFree = previous === null || previous.status === 'demo';
    if (isSamePack(baseline, current) || (reserveIsFree && isPackExtension(current, edition))) {
      return { current: edition, previous: current };
    }
  }
  if (seen !== edition.id && isDemo(current) && previous === null) {
    return { current: edition, previous: current };
  }
  return library;
}

/** Whether the candidate is the same edition with more chapters and not one other change. */
function isPackExtension(current: TextPack, candidate: TextPack): boolean {
  if (
    current.id !== candidate.id ||
    current.status !== 'owner-provided' ||
    candidate.revision <= current.revision ||
    candidate.chapters.length <= current.chapters.length
  ) {
    return false;
  }
  const chapters = new Map(candidate.chapters.map((chapter) => [chapter.id, chapter]));
  return current.chapters.every((chapter) => {
    const match = chapters.get(chapter.id);
    return match !== undefined && holdsChapter(match, chapter);
  });
}

/** The highest revision of the current edition that the reader has had, also if switched back. */
export function knownRevision({ current, previous }: TextLibrary): number {
  const reserve = previous?.id === current.id ? previous.revision : 0;
  return Math.max(current.revision, reserve);
}

export function isSameText(pack: TextPack, other: TextPack): boolean {
  return pack.revision === other.revision && JSON.stringify(pack) === JSON.stringify(other);
}

function holdsChapter(candidate: Chapter, chapter: Chapter): boolean {
  if (candidate.bookId !== chapter.bookId || candidate.number !== chapter.number) return false;
  const verses = new Map(candidate.verses.map((verse) => [verse.id, verse]));
  return chapter.verses.every(
    (verse) => JSON.stringify(verses.get(verse.id)) === JSON.stringify(verse),
  );
}

function upgradeDemo(library: TextLibrary): TextLibrary {
  const isOld = (pack: TextPack | null) =>
    pack !== null && isDemo(pack) && pack.revision < demoTextPack.revision;
  const { current, previous } = library;
  if (!isOld(current) && !isOld(previous)) return library;
  return {
    current: isOld(current) ? demoTextPack : current,
    previous: isOld(previous) ? demoTextPack : previous,
  };
}

function isDemo(pack: TextPack): boolean {
  return pack.id === demoTextPack.id && pack.status === 'demo';
}

/** An unreadable baseline matches nothing, and so the reader's pack stays. */
function isSamePack(baseline: unknown, pack: TextPack): boolean {
  if (baseline === undefined) return false;
  try {
    return JSON.stringify(validateTextPackObject(baseline)) === JSON.stringify(pack);
  } catch {
    return false;
  }
}
