import { digestHex } from '../core/digest.ts';
import { isAndroidEdgeStudySheets } from '../core/native-reader.ts';
import { type LxxParallel, plainVerseText, type Verse } from '../core/text-pack.ts';

/**
 * What the edition's editors say beside a verse and a text pack has no place for. The compiler makes
 * these rows from `edition/`.
 */
export interface EditionRows {
  /** By verse id and range: "gal-1-15 luk.1.15-15". */
  captions: readonly (readonly [key: string, caption: CaptionRow])[];
  /** By verse id and address: "mat-2-6 Mi 5:1". */
  passages: readonly (readonly [key: string, passage: PassageRow])[];
  /** Septuagint passages that notes name and their verses don't show, by address. */
  citedPassages: readonly (readonly [reference: string, passage: LxxParallel])[];
  /** By verse id. */
  comparisons: readonly (readonly [verseId: string, comparison: ComparisonRow])[];
  /** By the digest of a note's text: where its first paragraph ends on an edge sheet. */
  edgeParagraphs: readonly (readonly [textDigest: string, end: number])[];
}

/** What a verse and a passage it refers to have in common. */
export interface CaptionRow {
  text: string;
  /** Digest of the verse and of the passage. In a pack that reads otherwise, the caption is silent. */
  boundTo: string;
}

/** How a verse takes up a Septuagint passage. */
export interface PassageRow {
  kind: PassageKind;
  /** What stands above the notes on the passage, where it isn't "Anmerkung". */
  heading?: string;
  /** Why the passage stands here, shown under "Hinweis zur Zuordnung". */
  hint?: string;
  /** Its Greek versions stand side by side, not one below the other. */
  sideBySide?: true;
  /** Names of Greek versions that belong here and lack the passage in our editions. */
  lacking?: readonly string[];
  /** Several verses share the passage, and one of them shows it for all. */
  shared?: SharedPassage;
}

export type PassageKind = 'citation' | 'allusion' | 'parallel' | 'possible-parallel' | 'context';

interface SharedPassage {
  /** Numbers of the verses, all of one chapter. */
  verses: readonly number[];
  shownAt: number;
  /** Digest of these verses. Where one of them reads otherwise, each shows its own passages. */
  boundTo: string;
}

/** The way from a verse to an early writing that is compared with it. */
export interface ComparisonRow {
  /** What the marker shows: "Henoch 1,9". It also finds the `HistoricalComparison`. */
  marker: string;
  /** "1. Henoch 1,9" */
  name: string;
  /** The compared verses, where they are more than the one with the marker. */
  scope?: string;
  /** Digest of the verse. In a pack that reads otherwise, there is no marker. */
  boundTo: string;
}

/** What the marker opens. */
export interface HistoricalComparison extends Omit<ComparisonRow, 'boundTo'> {
  /** Name of the writing among the edition's sources, such as "barnabas". */
  writing: string;
  /** Verses of the writing, word for word: "15,8" and its text. */
  quotation: { place: string; text: string }[];
  /** Only the words that the writing quotes itself. */
  isExcerpt?: true;
  why?: string;
  relationship?: string;
  /** In short: "ca. 70–132 n. Chr. · Datierung umstritten". */
  dating?: string;
  /** Paragraphs on when and by whom it was written; with `dating`, the second is on the author. */
  about: string[];
  openLabel?: string;
}

let captions = new Map<string, CaptionRow>();
let passages = new Map<string, PassageRow>();
let citedPassages = new Map<string, LxxParallel>();
let comparisons = new Map<string, ComparisonRow>();
let edgeParagraphs = new Map<string, number>();

/** The start-up provides first what the page needs at once, the other rows when the text is there. */
export function provideEditionRows(rows: Partial<EditionRows>): void {
  if (rows.captions) captions = new Map(rows.captions);
  if (rows.passages) passages = new Map(rows.passages);
  if (rows.citedPassages) citedPassages = new Map(rows.citedPassages);
  if (rows.comparisons) comparisons = new Map(rows.comparisons);
  if (rows.edgeParagraphs) edgeParagraphs = new Map(rows.edgeParagraphs);
}

/** `range` is named as `referenceRangeKey` does it. */
export function captionRow(verseId: string, range: string): CaptionRow | null {
  return captions.get(`${verseId} ${range}`) ?? null;
}

/** `reference` is the address that the pack's passage has. */
export function passageRow(verseId: string, reference: string): PassageRow | null {
  return passages.get(`${verseId} ${reference}`) ?? null;
}

/** The texts of a passage that a note names, by its normalised address. */
export function citedPassage(reference: string): LxxParallel | null {
  return citedPassages.get(reference) ?? null;
}

/** Only where the verse reads as the comparison knows it. */
export function comparisonRow(verse: Verse): ComparisonRow | null {
  const row = comparisons.get(verse.id);
  return row && digestOfVerses([verse]) === row.boundTo ? row : null;
}

/**
 * Android's edge sheets open to the end of the first paragraph. A long one ends earlier there, so that
 * the verse stays in sight; nothing is left out.
 */
export function mapTextForEdgeSheets(text: string): string {
  if (!isAndroidEdgeStudySheets() || edgeParagraphs.size === 0) return text;
  const end = edgeParagraphs.get(digestOfText(text));
  return end ? `${text.slice(0, end)}\n\n${text.slice(end).trimStart()}` : text;
}

/** A digest of the words of these verses, as they are stored. */
export function digestOfVerses(verses: readonly Verse[]): string {
  return digestOfText(verses.map(plainVerseText).join('\n'));
}

export function digestOfText(text: string): string {
  return digestHex(text).slice(0, 16);
}
