import type { Block, Book, Part, Run } from './book.ts';

/** What stands above the first part. */
const fields = new Map<string, Exclude<keyof Book, 'parts'>>([
  ['Titel', 'title'],
  ['Kurztitel', 'shortTitle'],
  ['Untertitel', 'subtitle'],
  ['Quelle', 'source'],
  ['Rechte', 'rights'],
  ['Regal', 'collection'],
  ['Kennung', 'id'],
]);

/** Reads a writing of `edition/library` into the parts that the typesetter sets. */
export function parseWriting(source: string): Book {
  const book: Book = {
    title: '',
    shortTitle: '',
    subtitle: '',
    source: '',
    rights: '',
    collection: '',
    id: '',
    parts: [],
  };
  let part: Part | undefined;
  /** Verses of a section follow each other in one paragraph. */
  let verses: Run[] | null = null;
  const addBlock = (block: Block) => {
    if (!part) {
      part = { title: '', chapter: null, blocks: [] };
      book.parts.push(part);
    }
    part.blocks.push(block);
  };
  for (const [index, line] of source.split('\n').entries()) {
    const [, label = '', words = ''] = /^([A-Z][a-z]+): (.+)$/.exec(line) ?? [];
    const field = part ? undefined : fields.get(label);
    const [, marks, heading = ''] = /^(##?) (.+)$/.exec(line) ?? [];
    const [, number, verse = ''] = /^(\d+) (.+)$/.exec(line) ?? [];
    if (field) book[field] = words;
    else if (marks === '#') {
      const isChapter = /^\d+$/.test(heading);
      part = { title: heading, chapter: isChapter ? Number(heading) : null, blocks: [] };
      book.parts.push(part);
      verses = null;
    } else if (marks) {
      addBlock({ heading });
      verses = null;
    } else if (number && part?.chapter != null) {
      if (!verses) {
        verses = [];
        addBlock({ runs: verses });
      }
      verses.push({ verse: `${part.chapter},${number}` }, ...parseRuns(verse));
    } else if (number) {
      throw new Error(`Zeile ${index + 1}: Vers ${number} steht in keinem Kapitel.`);
    } else if (line.trim()) {
      addBlock({ runs: parseRuns(line) });
      verses = null;
    }
  }
  book.shortTitle ||= book.title;
  return book;
}

/** A text with its footnotes `{…}` and emphasised words `*…*`. */
function parseRuns(text: string): Run[] {
  return text
    .split(/( ?\{[^{}]+\}|\*[^*]+\*)/)
    .filter(Boolean)
    .map((piece) => {
      if (/^ ?\{/.test(piece)) return { note: piece.trim().slice(1, -1) };
      return piece.startsWith('*') ? { strong: piece.slice(1, -1) } : { text: piece };
    });
}
