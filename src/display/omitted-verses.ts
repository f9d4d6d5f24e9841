import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';
import { isTextCritical } from './notes.ts';

/**
 * Verse positions that only later manuscripts fill. The earliest text lacks them, the traditional
 * count has them: the pack keeps the position with a marker as its only text, and the
 * text-critical note quotes the wording that was added later.
 */

/** The markers. The edition's compiler holds its texts to them. */
export const positionMarkers = {
  dash: '—',
  mark: '— Dieser Vers fehlt in den frühesten an dieser Stelle erhaltenen griechischen Handschriften. —',
  acts: '— Siehe textkritische Notiz.',
  john: '— Dieser Vers fehlt in den frühesten erhaltenen Handschriften des Johannesevangeliums. —',
} as const;

const markersByBook = new Map<string, string>([
  ['mat', positionMarkers.dash],
  ['luk', positionMarkers.dash],
  ['rom', positionMarkers.dash],
  ['mrk', positionMarkers.mark],
]);

/** The notes on Acts quote several readings; these words stand before the one that matters. */
const actsQuotations = new Map([
  ['acts-8-37', /Laudianus \(08\) bietet dagegen: „([^“]+)“/],
  ['acts-15-34', /Bezae 05 .*?etwa: „([^“]+)“/],
  ['acts-24-7', /Langfassung fügt in 24:6b–8a hinzu: „([^“]+)“/],
  ['acts-28-29', /Angelicus 020 bietet den Zusatz: „([^“]+)“/],
]);

/** The later wording of a position without main text, or null for any other verse. */
export function additionalReadingOf(verse: Verse): string | null {
  const actsQuotation = actsQuotations.get(verse.id);
  if (actsQuotation && hasOnlyText(verse, positionMarkers.acts)) {
    const note = verse.studies.find(isTextCritical);
    return actsQuotation.exec(note?.text ?? '')?.[1] ?? null;
  }
  const marker = markersByBook.get(verse.bookId);
  if (marker === undefined || !hasOnlyText(verse, marker)) return null;
  return longestQuotation(verse.studies.filter(isTextCritical));
}

/** Whether the verse is one of the positions that the Gospel of John leaves empty. */
export function isOmittedInJohn(verse: Verse): boolean {
  return hasOnlyText(verse, positionMarkers.john);
}

/** The first verse of a chapter that has words of its own: John 8 begins with verse 12. */
export function firstShownVerse(chapter: Chapter): Verse | undefined {
  return chapter.verses.find((verse) => !isWithoutText(verse)) ?? chapter.verses[0];
}

export function isWithoutText(verse: Verse): boolean {
  return Object.values(positionMarkers).some((marker) => hasOnlyText(verse, marker));
}

export function isEmptyPosition(verse: Verse): boolean {
  return hasOnlyText(verse, positionMarkers.dash);
}

export function hasOnlyText(verse: Verse, text: string): boolean {
  return verse.parts.length === 1 && verse.parts[0] === text;
}

/** A note may quote single words too; the added verse is always the longest quotation. */
function longestQuotation(notes: readonly StudyNote[]): string | null {
  const quotations = notes.flatMap((note) => {
    // What stands behind the last “ is no quotation, however many „ it holds.
    const quoting = note.text.slice(0, note.text.lastIndexOf('“') + 1);
    return [...quoting.matchAll(/„([^“]+)“/g)].map((match) => match[1] ?? '');
  });
  return quotations.reduce<string | null>(
    (longest, text) => (text.length > (longest?.length ?? 0) ? text : longest),
    null,
  );
}
