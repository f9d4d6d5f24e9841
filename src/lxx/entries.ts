import { formatChapterReference, formatVerseReference } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { Chapter, LxxParallel, Verse } from '../core/text-pack.ts';
import {
  citedPassage,
  digestOfVerses,
  type PassageRow,
  passageRow,
} from '../review/edition-rows.ts';
import { splitLxxCitations } from './citations.ts';
import {
  expandLxxReference,
  normalizeLxxReference,
  splitLxxReferenceList,
} from './lxx-references.ts';

/** A Septuagint passage as a verse shows it. */
export interface LxxEntry {
  reference: string;
  /** Missing for a cited passage without a text, and for a group. */
  parallel?: LxxParallel;
  /** The New Testament verse the entry belongs to. */
  verseId: string;
  /** The verses that it is shown for, if there are several: "Offenbarung 7,16–17". */
  scope?: string;
  /** Of the context of a quotation: what of it is quoted, and where. */
  quoted?: { verses: readonly string[]; at: string; continuedAt: string };
  /** The entries of one Septuagint chapter that are shown as this one. */
  members?: LxxEntry[];
}

/** The Septuagint passages shown after a verse. What several verses share stands at one of them. */
export function lxxEntriesForVerse(verse: Verse, chapter: Chapter): LxxEntry[] {
  return lxxEntriesOfVerse(verse).flatMap((entry) => {
    const quoted = quotedIn(entry, verse, chapter);
    const shared = passageOf(entry)?.shared;
    const sharing = chapter.verses.filter(({ number }) => shared?.verses.includes(number));
    // In a text that reads otherwise each verse shows its own passages.
    if (!shared || digestOfVerses(sharing) !== shared.boundTo) return [{ ...entry, ...quoted }];
    if (shared.shownAt === verse.number) {
      const scope = `${formatChapterReference(chapter)},${shared.verses[0]}–${shared.verses.at(-1)}`;
      return [{ ...entry, ...quoted, scope }];
    }
    const shower = sharing.find(({ number }) => number === shared.shownAt);
    const isShownThere = shower && lxxEntriesOfVerse(shower).some((other) => holds(other, entry));
    return isShownThere ? [] : [{ ...entry, ...quoted }];
  });
}

/** All passages of a verse: first those that its text cites. None stands there twice. */
export const lxxEntriesOfVerse = rememberFor((verse: Verse): readonly LxxEntry[] => {
  const parallels = verse.lxxParallels ?? [];
  const entries = new Map<string, LxxEntry>();
  const add = (reference: string, parallel?: LxxParallel) => {
    const key = normalizeLxxReference(reference);
    const known = entries.get(key);
    if (known && textCount(known.parallel) >= textCount(parallel)) return;
    entries.set(key, { reference, ...(parallel && { parallel }), verseId: verse.id });
  };
  for (const cited of citedReferences(verse)) {
    const named = parallelsNamed(cited, parallels);
    for (const parallel of named) add(parallel.reference, parallel);
    if (named.length === 0) add(cited);
  }
  for (const parallel of parallels) add(parallel.reference, parallel);
  const all = [...entries.values()];
  return all.filter(
    (entry, place) =>
      !all.some((other, otherPlace) => {
        if (other === entry || !holds(other, entry)) return false;
        // Of two that hold each other the first stays.
        return otherPlace < place || !holds(entry, other);
      }),
  );
});

/** The passages that a text beside the verse cites, with their texts where the verse or the edition has them. */
export function lxxEntriesNamed(cited: string, verse: Verse): LxxEntry[] {
  const verseId = verse.id;
  return splitLxxReferenceList(cited).flatMap((reference) => {
    const named = parallelsNamed(reference, verse.lxxParallels ?? []);
    const cited = citedPassage(normalizeLxxReference(reference));
    if (named.length === 0 && cited) named.push(cited);
    return named.length > 0
      ? named.map((parallel) => ({ reference: parallel.reference, parallel, verseId }))
      : [{ reference, verseId }];
  });
}

/** What the edition says about the entry's place at its verse. */
export function passageOf({ verseId, reference }: LxxEntry): PassageRow | null {
  return passageRow(verseId, normalizeLxxReference(reference));
}

function citedReferences({ parts }: Verse): string[] {
  return parts
    .flatMap((part) => splitLxxCitations(typeof part === 'string' ? part : part.text))
    .flatMap((segment) =>
      segment.kind === 'citation' ? splitLxxReferenceList(segment.reference) : [],
    );
}

/** A passage may be cited by the address that it had in an earlier edition. */
function parallelsNamed(cited: string, parallels: readonly LxxParallel[]): LxxParallel[] {
  const key = normalizeLxxReference(cited);
  const isNamed = (reference: string) => normalizeLxxReference(reference) === key;
  const renamed = parallels.filter(({ referenceAliases }) => referenceAliases?.some(isNamed));
  return renamed.length > 0 ? renamed : parallels.filter(({ reference }) => isNamed(reference));
}

function textCount(parallel: LxxParallel | undefined): number {
  if (!parallel) return 0;
  const { greek, german, textVariants } = parallel;
  return 1 + (german ? 2 : 0) + (greek ? 1 : 0) + (textVariants?.length ? 3 : 0);
}

const versesOf = rememberFor(({ reference }: LxxEntry) => expandLxxReference(reference));

/** Whether the wider entry shows every verse and every word of the narrower one. */
function holds(wider: LxxEntry, narrower: LxxEntry): boolean {
  const verses = versesOf(wider);
  const wanted = versesOf(narrower);
  if (!verses || !wanted?.every((verse) => verses.includes(verse))) return false;
  const { parallel: text } = wider;
  const { parallel: part } = narrower;
  const isIn = (piece: string | undefined, whole: string | undefined) =>
    !piece || whole?.includes(piece) === true;
  return (
    isIn(part?.greek, text?.greek) &&
    isIn(part?.german, text?.german) &&
    isIn(part?.annotation, text?.annotation) &&
    (part?.textVariants ?? []).every(({ german }) =>
      text?.textVariants?.some((variant) => isIn(german, variant.german)),
    )
  );
}

/** A context names the verses of it that a verse before quotes. */
function quotedIn(entry: LxxEntry, verse: Verse, chapter: Chapter): Pick<LxxEntry, 'quoted'> {
  if (passageOf(entry)?.kind !== 'context') return {};
  const context = expandLxxReference(entry.reference) ?? [];
  for (const before of chapter.verses.filter(({ number }) => number < verse.number).reverse()) {
    const verses = lxxEntriesOfVerse(before)
      .filter((other) => passageOf(other)?.kind === 'citation')
      .flatMap(({ reference }) => expandLxxReference(reference) ?? [])
      .filter((key) => context.includes(key));
    const at = formatVerseReference(before);
    if (verses.length > 0)
      return { quoted: { verses, at, continuedAt: formatVerseReference(verse) } };
  }
  return {};
}
