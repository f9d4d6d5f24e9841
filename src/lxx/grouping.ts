import type { LxxEntry } from './entries.ts';
import { expandLxxReference, joinVerseNumbers } from './lxx-references.ts';

interface Group {
  /** The chapter and the verses it is shown for. */
  place: string;
  chapter: string;
  verses: number[];
  members: LxxEntry[];
}

/** Passages of one Septuagint chapter become one entry: "Ps 2:1" and "Ps 2:7" are "Ps 2:1,7". */
export function groupLxxEntries(entries: readonly LxxEntry[]): LxxEntry[] {
  const groups: Group[] = [];
  for (const entry of entries) {
    const { chapter, verses } = joinableVerses(entry);
    const place = `${chapter} ${entry.scope ?? ''}`;
    const group = groups.find((other) => chapter && other.place === place);
    if (!group || verses.some((verse) => group.verses.includes(verse))) {
      groups.push({ place, chapter, verses, members: [entry] });
    } else {
      group.verses.push(...verses);
      group.members.push(entry);
    }
  }
  return groups.map(joinMembers);
}

function joinMembers({ chapter, verses, members }: Group): LxxEntry {
  const [first] = members as [LxxEntry];
  if (members.length === 1) return first;
  const { verseId, scope } = first;
  const rising = [...verses].sort((a, b) => a - b);
  const firstVerse = (member: LxxEntry) => Math.min(...joinableVerses(member).verses);
  return {
    reference: `${chapter}:${joinVerseNumbers(rising).join(',')}`,
    verseId,
    ...(scope && { scope }),
    members: [...members].sort((a, b) => firstVerse(a) - firstVerse(b)),
  };
}

const alone = { chapter: '', verses: [] };

/** Daniel and Judges have several Greek versions, so their passages stay apart, like all that have. */
function joinableVerses({ reference, parallel }: LxxEntry): { chapter: string; verses: number[] } {
  const keys = expandLxxReference(reference) ?? [];
  const chapter = keys[0]?.split(':')[0] ?? '';
  const isWhole = parallel?.greek && parallel.german && !parallel.textVariants;
  if (!isWhole || /^(?:Dan|Ri) /.test(chapter)) return alone;
  const verses = keys.map((key) => (key.startsWith(`${chapter}:`) ? key.split(':')[1] : ''));
  return verses.every((verse) => /^\d+$/.test(verse ?? ''))
    ? { chapter, verses: verses.map(Number) }
    : alone;
}
