import type { Chapter, KeyTerm, Verse, VersePart } from '../core/text-pack.ts';
import { buildDisplayParts } from './parts.ts';

/** One place of the text that carries word help. */
interface KeyTermOccurrence {
  id: string;
  term: KeyTerm;
  verseNumber: number;
}

/** A term of a chapter with every verse and every rendering in which it stands. */
export interface KeyTermEntry {
  /** Id of its first occurrence. */
  id: string;
  term: KeyTerm;
  verseNumbers: number[];
  labels: string[];
}

/** Names a place by position: the n-th term of the m-th part, or the part's own word help. */
export function keyTermOccurrenceId(verseId: string, part: number, term?: number): string {
  return JSON.stringify([verseId, part, term ?? 'end']);
}

/**
 * The places of a book that show a marker: each explanation once a book, so that a page doesn't
 * fill up with the same hint. Takes the book's chapters in order.
 */
export function selectKeyTermOccurrences(chapters: readonly Chapter[]): Set<string> {
  const marked = new Set<string>();
  const known = new Map<string, Set<string>>();
  for (const chapter of chapters) {
    const composed = composedKeyTermIds(chapter);
    const keys = known.get(chapter.bookId) ?? new Set();
    known.set(chapter.bookId, keys);
    for (const { id, term } of keyTermOccurrences(chapter)) {
      if (composed.has(id)) continue;
      const key = keyTermDedupKey(term);
      if (key !== null && keys.has(key)) continue;
      if (key !== null) keys.add(key);
      marked.add(id);
    }
  }
  return marked;
}

/** Every term of a chapter, in the order of its first occurrence. */
export function chapterKeyTermLegend(chapter: Chapter): KeyTermEntry[] {
  const entries = new Map<string, KeyTermEntry>();
  for (const { id, term, verseNumber } of keyTermOccurrences(chapter)) {
    const key = keyTermDedupKey(term) ?? id;
    const entry = entries.get(key) ?? { id, term, verseNumbers: [], labels: [] };
    entries.set(key, entry);
    if (!entry.verseNumbers.includes(verseNumber)) entry.verseNumbers.push(verseNumber);
    if (!entry.labels.includes(term.traditional)) entry.labels.push(term.traditional);
  }
  return [...entries.values()];
}

/** All word help of a chapter in reading order. */
function keyTermOccurrences(chapter: Chapter): KeyTermOccurrence[] {
  return chapter.verses.flatMap(verseOccurrences);
}

/**
 * Explanations without a Greek word of their own that only string together those of other terms
 * of the verse. They would say everything twice.
 */
function composedKeyTermIds(chapter: Chapter): Set<string> {
  const composed = new Set<string>();
  for (const verse of chapter.verses) {
    const occurrences = verseOccurrences(verse);
    const known = new Set(
      occurrences
        .filter(({ term }) => hasGreek(term))
        .map(({ term }) => normalizeExplanation(term.explanation)),
    );
    const longestFirst = [...known].sort((a, b) => b.length - a.length);
    for (const { id, term } of occurrences) {
      if (!hasGreek(term) && isComposed(normalizeExplanation(term.explanation), longestFirst)) {
        composed.add(id);
      }
    }
  }
  return composed;
}

/** Equal for terms that say the same, or null for a term that says too little to compare. */
function keyTermDedupKey(term: KeyTerm): string | null {
  const head = [term.lemma, term.greek, term.traditional]
    .map((word) => normalizeExplanation(word ?? ''))
    .find((word) => word !== '');
  const explanation = normalizeExplanation(term.explanation);
  if (!head || !explanation) return null;
  return JSON.stringify([head.toLocaleLowerCase('de'), explanation]);
}

const normalized = new Map<string, string>();

/** A book repeats a few hundred explanations thousands of times. */
function normalizeExplanation(text: string): string {
  const known = normalized.get(text);
  if (known !== undefined) return known;
  const answer = text.normalize('NFC').replace(/\s+/g, ' ').trim();
  normalized.set(text, answer);
  return answer;
}

function verseOccurrences(verse: Verse): KeyTermOccurrence[] {
  return buildDisplayParts(verse).flatMap((part, index) =>
    termsOf(part).map(({ term, position }) => ({
      id: keyTermOccurrenceId(verse.id, index, position),
      term,
      verseNumber: verse.number,
    })),
  );
}

/** Word help inside a part comes before the help for the whole part. */
function termsOf(part: VersePart): { term: KeyTerm; position?: number }[] {
  if (typeof part === 'string') return [];
  const inside = (part.keyTerms ?? []).map((term, position) => ({ term, position }));
  return part.keyTerm ? [...inside, { term: part.keyTerm }] : inside;
}

function hasGreek(term: KeyTerm): boolean {
  return Boolean(term.lemma || term.greek);
}

function isComposed(explanation: string, known: readonly string[]): boolean {
  let rest = explanation;
  let pieces = 0;
  while (rest) {
    const piece = known.find((text) => text && (rest === text || rest.startsWith(`${text} `)));
    if (!piece) return false;
    rest = rest.slice(piece.length).trimStart();
    pieces += 1;
  }
  return pieces >= 2;
}
