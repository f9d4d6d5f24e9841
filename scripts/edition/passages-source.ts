import { lxxBookList } from '../../src/lxx/book-tables.ts';
import type { PassageKind } from '../../src/review/edition-rows.ts';
import { type Report, unwritten } from './faults.ts';
import { expandVerses, isPlace } from './places.ts';
import { findStyleFaults } from './wording.ts';

/** A Septuagint passage beside a verse, as `edition/passages` names it. */
export interface PassageLink {
  line: number;
  /** "Num" */
  book: string;
  chapter: number;
  /** As written: "8–11.31–35". */
  verses: string;
  kind: PassageKind;
  /** Greek versions by the names of their files, such as OG and TH; empty for the only one. */
  versions: string[];
  sideBySide: boolean;
  /** What these versions are called here, where that isn't their own name. */
  versionNames: string[];
  /** Paragraphs on the passage as this verse takes it up. */
  notes: string[];
  /** What stands above them, where it isn't "Anmerkung". */
  heading: string;
  /** Why the passage stands here. */
  hint: string;
  /** The verse that shows it, "21:5". */
  shownAt: string;
  /** Numbers of the verses that share it, `shownAt` among them. */
  sharedBy: number[];
}

const kinds = new Map<string, PassageKind>([
  ['Z', 'citation'],
  ['A', 'allusion'],
  ['P', 'parallel'],
  ['M', 'possible-parallel'],
  ['K', 'context'],
]);

const noteLine = /^(Anmerkung|Zum Bezug|Zu den Textfassungen|Zuordnung|Fassungen): (.+)$/;

const books = new Set(lxxBookList.map(([abbreviations]) => abbreviations.split(' / ')[0]));

/**
 * Reads "21:5 [21:4–5] Jes 62:11 Z; Sach 9:9 Z" and the notes below a passage into a map by
 * "chapter:verse". A verse may have several lines.
 */
export function parsePassages(
  bookId: string,
  source: string,
  report: Report,
): Map<string, PassageLink[]> {
  const verses = new Map<string, PassageLink[]>();
  let latest: PassageLink[] = [];
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const fault = (message: string) => report(index + 1, message);
    const [, label, words = ''] = noteLine.exec(text) ?? [];
    if (label) {
      addNote(latest, label, words, fault);
      if (words === unwritten) report(index + 1, `Die ${label} fehlt noch.`, true);
      continue;
    }
    const [, place = '', shared, passages = ''] =
      /^(\d+:\d+) (?:\[([\d:–.]+)\] )?(.+)$/.exec(text) ?? [];
    if (!isPlace(bookId, place)) {
      fault('Erwartet: „21:5 [21:4–5] Jes 62:11 Z“ mit einem Vers dieses Buches.');
      continue;
    }
    const sharedBy = readScope(place, shared, fault);
    latest = passages.split('; ').map((passage) => ({
      ...parsePassage(passage, fault),
      ...withoutWords(),
      line: index + 1,
      shownAt: place,
      sharedBy,
    }));
    verses.set(place, [...(verses.get(place) ?? []), ...latest]);
  }
  for (const passages of verses.values()) checkPassages(passages, report);
  return verses;
}

/** A passage that a study note names, "Jes 42,1–4", as if it stood beside the verse. */
export function passageNamed(address: string, line: number, report: Report): PassageLink {
  const passage = parsePassage(`${address.replace(',', ':')} P`, (message) =>
    report(line, message),
  );
  return { ...passage, ...withoutWords(), line, shownAt: '', sharedBy: [] };
}

/** Words are added to these lists. */
function withoutWords(): Pick<PassageLink, 'versionNames' | 'notes' | 'heading' | 'hint'> {
  return { versionNames: [], notes: [], heading: '', hint: '' };
}

/** A note belongs to the one passage of the line above, and so do names of its versions. */
function addNote(
  [passage, further]: readonly PassageLink[],
  label: string,
  words: string,
  fault: (message: string) => void,
) {
  if (!passage || further)
    fault(`Die ${label} gehört zu einer einzelnen Stelle; gib dieser eine Zeile für sich.`);
  for (const slip of findStyleFaults(words)) fault(slip);
  if (label === 'Zuordnung' && passage) passage.hint = words;
  else if (label === 'Fassungen' && passage) passage.versionNames = words.split(' | ');
  else if (passage && words !== unwritten) {
    passage.notes.push(words);
    if (label !== 'Anmerkung') passage.heading = label;
  }
}

/** The verses that "[21:4–5]" names; the verse itself is one of them. */
function readScope(place: string, shared: string | undefined, fault: (message: string) => void) {
  const [chapter, own] = place.split(':');
  if (shared === undefined) return [Number(own)];
  const [scopeChapter, scope = ''] = shared.split(':');
  const verses = expandVerses(scope).map(Number);
  if (scopeChapter !== chapter || !verses.includes(Number(own)) || verses.length < 2)
    fault(`„[${shared}]“ nennt die Verse, die eine Stelle teilen, auch ${place} selbst.`);
  return verses;
}

function parsePassage(text: string, fault: (message: string) => void) {
  const [, book = '', chapter, verses = '', versions = '', kind = ''] =
    /^(.+?) (\d+):([\da-z–.]+)(?: \[([\p{L}\d+|]+)\])? ([ZAPMK])$/u.exec(text) ?? [];
  if (!books.has(book) || expandVerses(verses).length === 0)
    fault(`Keine Stelle der Septuaginta: „${text}“. Erwartet wird etwas wie „Jes 40:3–5.9 Z“.`);
  return {
    book,
    chapter: Number(chapter),
    verses,
    kind: kinds.get(kind) ?? 'parallel',
    versions: versions.split(/[+|]/).filter(Boolean),
    sideBySide: versions.includes('|'),
  };
}

/** What only the whole list of a verse shows. The context of a quotation may cover it. */
function checkPassages(passages: readonly PassageLink[], report: Report) {
  const seen = new Set<string>();
  for (const { book, chapter, verses, kind, hint, line } of passages) {
    if (kind === 'possible-parallel' && !hint)
      report(line, `${book} ${chapter}:${verses} M braucht darunter eine „Zuordnung: …“.`);
    if (kind === 'context') continue;
    for (const verse of expandVerses(verses)) {
      const address = `${book} ${chapter}:${verse}`;
      if (seen.has(address)) report(line, `${address} steht an diesem Vers zweimal.`);
      seen.add(address);
    }
  }
}
