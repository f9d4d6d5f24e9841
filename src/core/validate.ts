import { bookPosition } from './books.ts';
import {
  isStableId,
  requireBookId,
  requireList,
  requireObject,
  requirePositiveInteger,
  requireText,
} from './checks.ts';
import { config } from './config.ts';
import type { Chapter, PackSignature, Section, TextPack } from './text-pack.ts';
import {
  type ChapterProgress,
  registerId,
  type SeenInPack,
  validateVerse,
} from './validate-verse.ts';

/** The largest number of UTF-8 bytes that a pack may have as JSON text. */
export const maxTextPackBytes = 20 * 1024 * 1024;

/**
 * Counts the states of the rules below. Raise it with every rule that becomes stricter: a start trusts
 * the packs that were stored under the same rules.
 */
export const packRules = 1;

/** A pack from a file or from the network. */
export function parseTextPack(text: string): TextPack {
  refuseOversize(text);
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new Error('Die Datei enthält kein gültiges JSON.');
  }
  return validateTextPack(value);
}

/** A pack that is already in memory, such as a stored one. */
export function validateTextPackObject(value: unknown): TextPack {
  refuseOversize(compactJson(value));
  return validateTextPack(value);
}

/**
 * The gate that every pack passes. Returns a new pack with a fixed order of members and nothing
 * that the format doesn't know; the first fault throws a German sentence.
 *
 * The order of the checks decides which fault a reader is told of: chapters come before the title.
 */
export function validateTextPack(value: unknown): TextPack {
  const pack = requireObject(value, 'Textpaket');
  const { status } = pack;
  if (
    pack.schemaVersion !== 1 ||
    pack.language !== 'de' ||
    (status !== 'demo' && status !== 'owner-provided')
  ) {
    throw new Error('Unbekanntes Textformat, Sprache oder Quellenstatus.');
  }
  if (!isStableId(pack.id)) throw new Error('Ungültige Paket-ID.');
  const source = requireObject(pack.source, 'Quelle');
  const signature = pack.signature === undefined ? null : validateSignature(pack.signature);
  const chapters = validateChapters(requireList(pack.chapters, 'Kapitel', 2000));

  return {
    schemaVersion: 1,
    id: pack.id,
    revision: requirePositiveInteger(pack.revision, 'Revision', 1000000),
    title: requireText(pack.title, 'Titel', 200),
    language: 'de',
    status,
    source: {
      name: requireText(source.name, 'Quellenname', 1000),
      attribution: requireText(source.attribution, 'Quellenangabe', 10000),
      license: requireText(source.license, 'Nutzungshinweis', 10000),
    },
    ...(pack.frontMatter !== undefined && { frontMatter: validateFrontMatter(pack.frontMatter) }),
    ...(signature && { signature }),
    chapters,
  };
}

function validateSignature(value: unknown): PackSignature {
  const { algorithm, keyId, value: signature } = requireObject(value, 'Signatur');
  if (
    algorithm !== 'Ed25519' ||
    // Without a configured key no signature can be the publisher's.
    !keyId ||
    keyId !== config.publisher.keyId ||
    typeof signature !== 'string' ||
    !/^[A-Za-z0-9_-]{80,100}$/.test(signature)
  ) {
    throw new Error('Ungültige Paketsignatur.');
  }
  return { algorithm, keyId: config.publisher.keyId, value: signature };
}

function validateFrontMatter(value: unknown): string[] {
  return requireList(value, 'Ausgabenhinweise', 1000, true).map((entry) =>
    requireText(entry, 'Ausgabenhinweis'),
  );
}

function validateChapters(values: unknown[]): Chapter[] {
  const seen = {
    ids: new Set<string>(),
    places: new Set<string>(),
    verses: 0,
    terms: new Map(),
  };
  return values
    .map((value, index) => validateChapter(value, `Kapitel ${index + 1}`, seen))
    .sort((a, b) => bookPosition(a.bookId) - bookPosition(b.bookId) || a.number - b.number);
}

interface Seen extends SeenInPack {
  /** Book and number of every chapter so far. */
  places: Set<string>;
}

function validateChapter(value: unknown, label: string, seen: Seen): Chapter {
  const chapter = requireObject(value, label);
  const bookId = requireBookId(chapter.bookId);
  const number = requirePositiveInteger(chapter.number, 'Kapitelnummer', 200);
  const place = `${bookId}.${number}`;
  if (seen.places.has(place)) throw new Error(`Doppeltes Kapitel ${place}.`);
  seen.places.add(place);
  const id = registerId(chapter.id, place, seen.ids);

  const sections = validateSections(requireList(chapter.sections, 'Sinnabschnitte', 300));
  const progress: ChapterProgress = {
    bookId,
    chapter: number,
    sections: new Map(sections.map((section, position) => [section.id, position])),
    lastSection: -1,
    lastNumber: 0,
  };
  const verses = requireList(chapter.verses, 'Verse', 500).map((verse) =>
    validateVerse(verse, progress, seen),
  );
  if (new Set(verses.map((verse) => verse.section)).size < sections.length) {
    throw new Error('Ein Sinnabschnitt enthält keine Verse.');
  }
  return { id, bookId, number, sections, verses };
}

function validateSections(values: unknown[]): Section[] {
  const ids = new Set<string>();
  return values.map((value) => {
    const { id, title } = requireObject(value, 'Sinnabschnitt');
    if (!isStableId(id) || ids.has(id)) {
      throw new Error('Ungültige oder doppelte Abschnitt-ID.');
    }
    ids.add(id);
    return { id, title: requireText(title, 'Überschrift', 300, true) };
  });
}

function refuseOversize(json: string): void {
  if (!fitsTextPack(json)) throw new Error('Das Textpaket ist größer als 20 MB.');
}

/** Whether a pack may have this JSON text. */
export function fitsTextPack(json: string): boolean {
  // A code unit takes at most three bytes, so most texts need no counting.
  return json.length * 3 <= maxTextPackBytes || countBytes(json) <= maxTextPackBytes;
}

/** The number of UTF-8 bytes, without ever holding all of them. */
function countBytes(text: string): number {
  const encoder = new TextEncoder();
  const buffer = new Uint8Array(1 << 16);
  let bytes = 0;
  for (let start = 0; start < text.length; ) {
    // A character of two code units stays in one piece.
    const isSplit = (text.codePointAt(start + 19_999) ?? 0) > 0xffff;
    const piece = text.slice(start, start + (isSplit ? 20_001 : 20_000));
    bytes += encoder.encodeInto(piece, buffer).written;
    start += piece.length;
  }
  return bytes;
}

function compactJson(value: unknown): string {
  let json: string | undefined;
  try {
    json = JSON.stringify(value);
  } catch {
    // A cycle or a value that JSON doesn't know.
  }
  if (json === undefined) throw new Error('Ungültiges Textpaket.');
  return json;
}
