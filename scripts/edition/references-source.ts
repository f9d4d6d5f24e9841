import { bookShortLabel, findBook } from '../../src/core/books.ts';
import { verseKey } from '../../src/core/references.ts';
import type { VerseReference } from '../../src/core/text-pack.ts';
import { groupReferenceRanges, referenceRangeKey } from '../../src/xref/ranges.ts';
import { type Report, unwritten } from './faults.ts';
import { expandVerses, isPlace } from './places.ts';
import { hasVerse } from './versification.ts';
import { findStyleFaults } from './wording.ts';

/** The cross-references of one verse. */
export interface VerseLinks {
  line: number;
  references: VerseReference[];
  /** What the verse and a passage have in common, by the passage's range; „…“ where it isn't written. */
  captions: Map<string, string>;
}

export interface Passage {
  references: VerseReference[];
  printed: string;
  caption: string | null;
}

/** Reads lines such as "1:15 Apg 13,2; Lk 1,15 „Beide Male …“" into a map by "chapter:verse". */
export function parseReferences(
  bookId: string,
  source: string,
  report: Report,
): Map<string, VerseLinks> {
  const verses = new Map<string, VerseLinks>();
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const fault = (message: string) => report(index + 1, message);
    const [, place = '', passages = ''] = /^(\d+:\d+) (.+)$/.exec(text) ?? [];
    if (!isPlace(bookId, place)) {
      fault('Erwartet: „1:23 Mt 3,3; Mk 1,3“ mit einem Vers dieses Buches.');
      continue;
    }
    if (verses.has(place)) fault(`Vers ${place} steht zweimal da.`);
    const list = parsePassageList(passages, fault);
    for (const { caption, printed } of list) {
      if (caption === unwritten) report(index + 1, `Der Hinweis zu ${printed} fehlt noch.`, true);
      else if (caption !== null) checkCaption(caption, fault);
    }
    const links = { line: index + 1, ...linkPassages(list, fault) };
    refuseRepetitions(`${bookId}.${place.replace(':', '.')}`, links.references, fault);
    verses.set(place, links);
  }
  return verses;
}

/** Gives each caption to the range that the screen makes of its passage. */
export function linkPassages(
  passages: readonly Passage[],
  fault: (message: string) => void,
): Omit<VerseLinks, 'line'> {
  const references = passages.flatMap((passage) => passage.references);
  const shown = new Set(groupReferenceRanges(references).map(referenceRangeKey));
  const captions = new Map<string, string>();
  for (const { caption, printed, references: own } of passages) {
    if (caption === null) continue;
    const [range, ...further] = groupReferenceRanges(own);
    const key = range ? referenceRangeKey(range) : '';
    if (further.length > 0 || !shown.has(key))
      fault(`„${printed}“ ist auf dem Schirm keine Stelle für sich, ihr Hinweis fiele weg.`);
    captions.set(key, caption);
  }
  return {
    references,
    captions,
  };
}

/** Passages separated by semicolons; one without a book stands in the book before it. */
export function parsePassageList(text: string, fault: (message: string) => void): Passage[] {
  let book = '';
  return (text.match(/(?:„[^“]*“|[^;])+/g) ?? []).map((item) => {
    const [, passage = '', caption = null] = /^(.*?)(?: „([^“]*)“)?$/.exec(item.trim()) ?? [];
    book = /^(.+?) \d+[,:]/.exec(passage)?.[1] ?? book;
    return { ...parsePassage(book, passage, fault), caption: caption || null };
  });
}

function parsePassage(book: string, text: string, fault: (message: string) => void) {
  const [, chapter = '', verses = ''] = /(?:^|\s)(\d+)[,:]([\d–.]+)$/.exec(text) ?? [];
  const bookId = findBook(book) ?? '';
  const numbers = expandVerses(verses).map(Number);
  const exists = numbers.every((verse) => hasVerse(bookId, Number(chapter), verse));
  if (numbers.length === 0 || !exists) fault(`Keine Stelle im Neuen Testament: „${text}“.`);
  return {
    references: numbers.map((verse) => ({ bookId, chapter: Number(chapter), verse })),
    printed: `${bookShortLabel(bookId)} ${chapter}:${verses}`,
  };
}

function checkCaption(caption: string, fault: (message: string) => void) {
  for (const slip of findStyleFaults(caption)) fault(`Hinweis „${caption}“: ${slip}`);
  if (caption.endsWith('.')) fault(`Hinweis „${caption}“: Am Ende steht kein Punkt.`);
}

function refuseRepetitions(
  own: string,
  references: readonly VerseReference[],
  fault: (message: string) => void,
) {
  const seen = new Set<string>();
  for (const reference of references) {
    const key = verseKey(reference);
    const printed = `${bookShortLabel(reference.bookId)} ${reference.chapter},${reference.verse}`;
    if (key === own) fault('Der Vers verweist auf sich selbst.');
    if (seen.has(key)) fault(`${printed} steht zweimal da.`);
    seen.add(key);
  }
}
