/*
 * Turns one unchecked verse into a new Verse that holds just the members copied here, or throws a
 * German sentence at the first fault. validateVerse leads: it measures number, chapter and section
 * against a ChapterProgress kept for one chapter, then hands parts, notes, references and
 * Septuagint passages to their own validators. SeenInPack outlives the chapter and is changed in
 * place, so ids, the verse count and the pool of word helps carry over to the next one. Verses
 * must therefore come in reading order, and after a throw both state objects stay partly advanced.
 */
import {
  isBlank,
  isStableId,
  requireBookId,
  requireList,
  requireObject,
  requirePositiveInteger,
  requireText,
} from './checks.ts';
import type {
  KeyTerm,
  KeyTermMarker,
  LxxParallel,
  MarkedPart,
  StudyNote,
  Verse,
  VersePart,
  VerseReference,
} from './text-pack.ts';

/** What counts over the whole pack. */
export interface SeenInPack {
  /** Ids of chapters, verses, parts, notes and Septuagint passages share one space. */
  ids: Set<string>;
  /**
   * Raised when a verse is begun, so one that then fails is counted too.
   */
  verses: number;
  /** The different word helps, by their explanation. */
  terms: Map<string, KeyTerm[]>;
}

/** How far the reading order of the verse's chapter has come. */
export interface ChapterProgress {
  /**
   * Each verse must repeat book and chapter exactly; "1" as text doesn't match chapter 1.
   */
  readonly bookId: string;
  readonly chapter: number;
  /** Position of each section in the chapter's list. */
  readonly sections: ReadonlyMap<string, number>;
  /**
   * Starts at -1, so that a first verse in the section at position 0 passes, and never goes back.
   */
  lastSection: number;
  lastNumber: number;
}

const maxVerses = 30000;
/**
 * In UTF-16 code units, measured over the joined parts of a verse.
 */
const maxWordLength = 500;

/** "[od." in any spelling: an alternative that somebody forgot to mark up. */
const rawAlternative = /\[\s*od\./i;

/**
 * Changes progress and seen while it runs but leaves the input alone. The order of the checks
 * decides which of several faults is reported.
 */
export function validateVerse(value: unknown, progress: ChapterProgress, seen: SeenInPack): Verse {
  // Counted before anything else is looked at: this bounds the work on a hostile file.
  seen.verses += 1;
  if (seen.verses > maxVerses) throw new Error('Zu viele Verse im Textpaket.');

  const verse = requireObject(value, 'Vers');
  // Taken before the parts and notes are read: if one of them repeats the id of its own verse, the
  // message names the part or note.
  const id = registerId(verse.id, 'Vers', seen.ids);
  const number = requirePositiveInteger(verse.number, 'Versnummer', 500);
  // Refuses repeats as well as steps back, while gaps pass: after 3, both 3 and 2 throw, but 7 is
  // fine.
  if (number <= progress.lastNumber) {
    throw new Error('Verse müssen eindeutig und in aufsteigender Reihenfolge vorliegen.');
  }
  progress.lastNumber = number;
  const { bookId, chapter } = progress;
  if (verse.chapter !== chapter || verse.bookId !== bookId) {
    throw new Error('Vers und Kapitel passen nicht zusammen.');
  }
  const section = requireText(verse.section, 'Abschnitt-ID', 120);
  // An unknown section becomes -1 and needs its own test. For the first verse lastSection is -1 as
  // well, so the comparison of positions alone would let it through.
  const position = progress.sections.get(section) ?? -1;
  if (position < 0 || position < progress.lastSection) {
    throw new Error('Sinnabschnitte fehlen oder sind nicht in Lesereihenfolge.');
  }
  // Neighbouring verses may share a section. Sections a, b, a give the positions 0, 1, 0, and the
  // third verse throws.
  progress.lastSection = position;

  const parts = requireList(verse.parts, 'Textteile', 300).map((part) =>
    typeof part === 'string' ? validateReadingText(part) : validateMarkedPart(part, seen),
  );
  // Runs on the checked copies, where each part is a string or has a text.
  refuseBlankOrLong(parts);

  // Null or a missing list of notes or references becomes an empty list here. The optional members
  // further down are left out instead when they are undefined.
  const copy: Verse = {
    id,
    bookId,
    chapter,
    number,
    section,
    parts,
    studies: requireList(verse.studies ?? [], 'Studiennotizen', 40, true).map((note) =>
      validateNote(note, seen.ids),
    ),
    references: requireList(verse.references ?? [], 'Querverweise', 100, true).map(
      validateReference,
    ),
  };
  // An empty list is dropped, so a verse with no parallels looks the same whether or not it had
  // the member.
  if (verse.lxxParallels !== undefined) {
    const parallels = requireList(verse.lxxParallels, 'LXX-Parallelen', 30, true);
    if (parallels.length > 0) {
      copy.lxxParallels = parallels.map((parallel) => validateParallel(parallel, seen.ids));
    }
  }
  if (verse.referenceText !== undefined) {
    copy.referenceText = requireText(verse.referenceText, 'Q1-Querverweistext', 3000);
  }
  if (verse.sourceText !== undefined) {
    copy.sourceText = requireText(verse.sourceText, 'Originalvers');
  }
  return copy;
}

/** Takes an id for the whole pack; the label names its owner when it is bad or taken. */
export function registerId(id: unknown, label: string, ids: Set<string>): string {
  // The id is added after both tests have passed, so a refused one never enters the set.
  if (!isStableId(id) || ids.has(id)) {
    throw new Error(`${label}: ungültige oder doppelte stabile ID.`);
  }
  ids.add(id);
  return id;
}

function validateReadingText(text: string): string {
  // The pattern has no global flag, so each test starts at the beginning of the text although all
  // calls share one constant. It matches "[ OD." but not "[w. Fels]".
  if (rawAlternative.test(text)) {
    throw new Error(
      'Rohe [od.]-Alternativen müssen in strukturierte Wortvarianten umgewandelt werden.',
    );
  }
  // A single piece may be blank, such as the gap between two marked parts; refuseBlankOrLong
  // judges the verse as a whole.
  return requireText(text, 'Lesetext', 20000, true);
}

/**
 * The limits of single parts don't bound their sum: two texts of 15000 characters pass alone but
 * make a verse of 30000, which is refused here.
 */
function refuseBlankOrLong(parts: readonly VersePart[]): void {
  let length = 0;
  let blank = true;
  for (const part of parts) {
    const text = typeof part === 'string' ? part : part.text;
    length += text.length;
    blank &&= isBlank(text);
  }
  if (blank || length > 20000) throw new Error('Ein Vers muss 1 bis 20000 Zeichen enthalten.');
  // A verse of at most 500 characters can't hold a longer word, so it is spared the joining and
  // splitting.
  if (length > maxWordLength) refuseEndlessWord(parts);
}

/** Browsers need minutes to break long lines that have no place for it. */
function refuseEndlessWord(parts: readonly VersePart[]): void {
  // Joined without a separator, because a word may run across parts: 300 and 201 digits make one
  // word of 501. A no-break space doesn't end a word here, as the split knows blank, tab and line
  // feed.
  const text = parts.map((part) => (typeof part === 'string' ? part : part.text)).join('');
  if (text.split(/[ \t\n]/).some((word) => word.length > maxWordLength)) {
    throw new Error(`Ein Wort im Verstext ist länger als ${maxWordLength} Zeichen.`);
  }
}

function validateMarkedPart(value: unknown, { ids, terms }: SeenInPack): MarkedPart {
  const part = requireObject(value, 'Alternative');
  const text = requireText(part.text, 'Wortlaut', 1000);
  if (rawAlternative.test(text)) throw new Error('Rohe [od.]-Alternative im Wortlaut.');
  const hasWordHelp = part.keyTerm !== undefined || part.keyTerms !== undefined;
  // A missing, null or empty alternative is refused unless the part has word help. The same flag
  // then tells requireText that the alternative may be empty.
  if (!part.alternative && !hasWordHelp) {
    throw new Error('Textteil ohne Alternative oder Begriffshinweis.');
  }
  const copy: MarkedPart = {
    id: registerId(part.id, 'Alternative', ids),
    text,
    alternative: requireText(part.alternative, 'Alternative', 2000, hasWordHelp),
  };
  if (part.keyTerm !== undefined) copy.keyTerm = validateKeyTerm(part.keyTerm, terms);
  if (part.keyTerms !== undefined) copy.keyTerms = validateMarkers(part.keyTerms, text, terms);
  return copy;
}

/**
 * Offsets count from 1 up to the length of the text and must rise strictly. For "Wort", 4 passes,
 * 5 lies outside, and 2 followed by 2 is refused.
 */
function validateMarkers(
  value: unknown,
  text: string,
  terms: SeenInPack['terms'],
): KeyTermMarker[] {
  let lastOffset = 0;
  return requireList(value, 'Begriffsmarkierungen', 20).map((marker) => {
    const offset = requirePositiveInteger(
      requireObject(marker, 'Begriffsmarkierung').offset,
      'Markerposition',
    );
    if (offset > text.length) throw new Error('Markerposition außerhalb des Wortlauts.');
    if (offset <= lastOffset) {
      throw new Error('Begriffsmarkierungen müssen in Lesereihenfolge stehen.');
    }
    lastOffset = offset;
    // The offset goes on a fresh object. Set on the shared term, it would change all other places
    // that use the same term.
    return { ...validateKeyTerm(marker, terms), offset };
  });
}

/** Filled member by member: there are many thousands, and spreading objects is far slower. */
function validateKeyTerm(value: unknown, terms: SeenInPack['terms']): KeyTerm {
  const { greek, lemma, traditional, explanation } = requireObject(value, 'Vessilbegriff');
  // The cast becomes true once traditional and explanation are set below; if either is bad, the
  // half-filled object is dropped with the throw.
  const copy = {} as KeyTerm;
  if (greek !== undefined) copy.greek = requireText(greek, 'Griechische Wortform', 100);
  if (lemma !== undefined) copy.lemma = requireText(lemma, 'Griechische Grundform', 100);
  copy.traditional = requireText(traditional, 'Traditionelle Wiedergabe', 200);
  copy.explanation = requireText(explanation, 'Worterklärung', 3000);
  return sharedTerm(copy, terms);
}

/**
 * The same object for equal word help, which stands in a book hundreds of times. The database keeps
 * one object once, so that a start reads a third less.
 */
function sharedTerm(term: KeyTerm, terms: SeenInPack['terms']): KeyTerm {
  // Looks in the bucket of the same explanation and compares the other three members. A missing
  // greek or lemma equals another missing one, as both read as undefined.
  const { greek, lemma, traditional, explanation } = term;
  const alike = terms.get(explanation) ?? [];
  const equal = alike.find(
    (other) => other.greek === greek && other.lemma === lemma && other.traditional === traditional,
  );
  // A word has some dozens of forms; a hostile pack may have any number.
  if (!equal && alike.length < 100) terms.set(explanation, [...alike, term]);
  // Once a bucket holds 100 terms, a new one is returned without being stored. It stays valid and
  // just isn't shared.
  return equal ?? term;
}

function validateNote(value: unknown, ids: Set<string>): StudyNote {
  const note = requireObject(value, 'Studiennotiz');
  const { kind, format, typography, emphasis, sourceId } = note;
  if (kind !== 'SN1' && kind !== 'SN2') throw new Error('Studiennotiz muss SN1 oder SN2 sein.');
  const copy: StudyNote = {
    id: registerId(note.id, 'Studiennotiz', ids),
    kind,
    text: requireText(note.text, 'Studiennotiz'),
  };
  if (format !== undefined) {
    if (format !== 'markdown' && format !== 'essay') throw new Error('Unbekanntes Notizformat.');
    copy.format = format;
  }
  if (typography !== undefined) {
    if (typography !== 'plain') throw new Error('Unbekannte Notiztypografie.');
    copy.typography = typography;
  }
  if (emphasis !== undefined) {
    if (emphasis !== 'major-text-question') {
      throw new Error('Unbekannte Hervorhebung der Studiennotiz.');
    }
    copy.emphasis = emphasis;
  }
  if (note.sources !== undefined) {
    // Unlike the parallels of a verse, an empty list of sources is kept.
    copy.sources = requireList(note.sources, 'Notizquellen', 8, true).map(validateNoteSource);
  }
  if (sourceId !== undefined) {
    // Checked for its form but not registered, so several notes may name the same source id.
    if (!isStableId(sourceId)) throw new Error('Ungültige Notiz-Quellen-ID.');
    copy.sourceId = sourceId;
  }
  if (note.reference !== undefined) {
    copy.reference = requireText(note.reference, 'Notizbezug', 300);
  }
  return copy;
}

function validateNoteSource(value: unknown): { label: string; url: string } {
  const source = requireObject(value, 'Notizquelle');
  const url = requireText(source.url, 'Quellenlink', 500);
  if (!/^https:\/\/\S+$/.test(url)) throw new Error('Quellenlinks müssen HTTPS verwenden.');
  return { label: requireText(source.label, 'Quellenbezeichnung', 150), url };
}

/**
 * Checks form and ranges without looking the verse up, so a reference may lead to a verse that the
 * pack doesn't hold.
 */
function validateReference(value: unknown): VerseReference {
  const reference = requireObject(value, 'Querverweis');
  return {
    bookId: requireBookId(reference.bookId),
    chapter: requirePositiveInteger(reference.chapter, 'Kapitel', 200),
    verse: requirePositiveInteger(reference.verse, 'Vers', 500),
  };
}

/**
 * The order of the rows sets both the order of the checks and that of the members in the copy.
 */
const parallelTexts = [
  ['greek', 'Griechischer LXX-Text', 20000],
  ['german', 'Deutscher LXX-Auszug', 20000],
  ['annotation', 'LXX-Anmerkung', 12000],
  ['contextBefore', 'LXX-Kontext davor', 20000],
  ['contextAfter', 'LXX-Kontext danach', 20000],
  ['source', 'LXX-Quelle', 2000],
] as const;

function validateParallel(value: unknown, ids: Set<string>): LxxParallel {
  const parallel = requireObject(value, 'LXX-Parallele');
  const { kind } = parallel;
  if (
    kind !== 'unclassified' &&
    kind !== 'citation' &&
    kind !== 'allusion' &&
    kind !== 'parallel'
  ) {
    throw new Error('Ungültige Einordnung der LXX-Parallele.');
  }
  // The texts are tested before id and address, which stand first in the copy.
  const copy: LxxParallel = { id: '', reference: '', kind };
  // An empty text is not a missing one: it reaches requireText and is refused there.
  for (const [member, label, maximum] of parallelTexts) {
    if (parallel[member] !== undefined)
      copy[member] = requireText(parallel[member], label, maximum);
  }
  if (parallel.referenceAliases !== undefined) {
    const aliases = requireList(parallel.referenceAliases, 'Frühere LXX-Adressen', 20, true);
    if (aliases.length > 0) {
      copy.referenceAliases = aliases.map((alias) =>
        requireText(alias, 'Frühere LXX-Adresse', 300),
      );
    }
  }
  if (parallel.textVariants !== undefined) {
    const variants = requireList(parallel.textVariants, 'LXX-Textfassungen', 4, true);
    if (variants.length > 0) copy.textVariants = variants.map(validateTextVariant);
  }
  // Assigning to a member that exists keeps its place, so id and reference still come first when
  // the copy is written as JSON.
  copy.id = registerId(parallel.id, 'LXX-Parallele', ids);
  copy.reference = requireText(parallel.reference, 'LXX-Stelle', 300);
  return copy;
}

function validateTextVariant(value: unknown): { label: string; german: string; greek?: string } {
  const variant = requireObject(value, 'LXX-Textfassung');
  // Tested before label and german but placed last in the copy. Null stands for a missing text,
  // and spreading the resulting false adds no member.
  const greek =
    variant.greek === undefined
      ? null
      : requireText(variant.greek, 'Griechische Textfassung', 20000);
  return {
    label: requireText(variant.label, 'Bezeichnung der Textfassung', 150),
    german: requireText(variant.german, 'Deutsche Textfassung'),
    ...(greek !== null && { greek }),
  };
}
