/**
 * The text pack: one German edition of the New Testament, or a part of it, with its study
 * material. A pack is a value. Nobody edits it in place; a change replaces it by a new one.
 */
export interface TextPack {
  schemaVersion: 1;
  /** Stays the same through all revisions of an edition. */
  id: string;
  revision: number;
  title: string;
  language: 'de';
  /** "demo" holds placeholders, "owner-provided" real content. */
  status: 'demo' | 'owner-provided';
  source: PackSource;
  frontMatter?: string[];
  signature?: PackSignature;
  /** In canonical book order, then by number. */
  chapters: Chapter[];
}

interface PackSource {
  name: string;
  attribution: string;
  license: string;
}

export interface PackSignature {
  algorithm: 'Ed25519';
  keyId: string;
  /** base64url without padding */
  value: string;
}

export interface Chapter {
  id: string;
  bookId: string;
  number: number;
  sections: Section[];
  verses: Verse[];
}

/** A reading section ("Sinnabschnitt"). Its id is unique within the chapter only. */
export interface Section {
  id: string;
  title: string;
}

export interface Verse {
  id: string;
  bookId: string;
  chapter: number;
  number: number;
  /** Id of a section of the same chapter. */
  section: string;
  parts: VersePart[];
  studies: StudyNote[];
  references: VerseReference[];
  lxxParallels?: LxxParallel[];
  /** The printed cross-reference line, for example "Lk 7:29–30". */
  referenceText?: string;
  /** The verse as its source has it, with the source's own markers; other editions may bring it. */
  sourceText?: string;
}

/** Plain reading text, or words that carry an alternative, word help or both. */
export type VersePart = string | MarkedPart;

export interface MarkedPart {
  id: string;
  text: string;
  /** May be blank when the part carries word help. */
  alternative: string;
  /** Word help for the whole part; its marker follows the text. */
  keyTerm?: KeyTerm;
  /** Word helps inside the part's text. */
  keyTerms?: KeyTermMarker[];
}

export interface KeyTerm {
  /** The Greek word as it stands in the verse. */
  greek?: string;
  /** Its dictionary form. */
  lemma?: string;
  traditional: string;
  explanation: string;
}

export interface KeyTermMarker extends KeyTerm {
  /** The marker stands after this many UTF-16 code units of the part's text. */
  offset: number;
}

export interface StudyNote {
  id: string;
  /** SN1: text-critical note, SN2: study note. */
  kind: 'SN1' | 'SN2';
  text: string;
  format?: 'markdown' | 'essay';
  typography?: 'plain';
  emphasis?: 'major-text-question';
  sources?: NoteSource[];
  /** The note this one is an attachment of. */
  sourceId?: string;
  /** The place the note refers to, as text. */
  reference?: string;
}

export interface NoteSource {
  label: string;
  /** https only */
  url: string;
}

export interface VerseReference {
  bookId: string;
  chapter: number;
  verse: number;
}

/** A Septuagint passage attached to a verse. */
export interface LxxParallel {
  id: string;
  reference: string;
  kind: 'unclassified' | 'citation' | 'allusion' | 'parallel';
  greek?: string;
  german?: string;
  annotation?: string;
  contextBefore?: string;
  contextAfter?: string;
  source?: string;
  referenceAliases?: string[];
  textVariants?: LxxTextVariant[];
}

interface LxxTextVariant {
  label: string;
  german: string;
  greek?: string;
}

/** The parts joined as they are, without any correction. */
export function plainVerseText(verse: { readonly parts: readonly VersePart[] }): string {
  return verse.parts.map((part) => (typeof part === 'string' ? part : part.text)).join('');
}
