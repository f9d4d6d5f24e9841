import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { NodeCompiler } from '@myriaddreamin/typst-ts-node-compiler';
import type { Book } from './book.ts';
import { readPageTexts } from './page-texts.ts';

export interface SetBook {
  pdf: Uint8Array;
  pageTexts: string[];
  /** On which page each verse ("15,8") begins. */
  pages: Map<string, number>;
}

const { resolve } = createRequire(import.meta.url);
const faces = ['400Regular', '400Regular_Italic', '700Bold'];
const here = import.meta.dirname;

/** The same book always gives the same bytes. */
export function createTypesetter(): (book: Book) => Promise<SetBook> {
  const compiler = NodeCompiler.create({
    workspace: here,
    fontArgs: [{ fontBlobs: faces.map(readFace) }],
  });
  function compile(book: Book) {
    compiler.mapShadow(join(here, 'book.json'), Buffer.from(JSON.stringify(book)));
    const compiled = compiler.compile({ mainFilePath: join(here, 'book.typ') });
    const document = compiled.result;
    if (!document) {
      compiled.printErrors();
      throw new Error(`„${book.title}“ ließ sich nicht setzen.`);
    }
    const ask = (label: string) => compiler.query(document, { selector: label, field: 'value' })[0];
    return { document, ask };
  }

  /** Each heading that moves may move others. */
  function keepHeadings(book: Book) {
    const headed = book.parts.flatMap((part) => [
      ...(part.title ? [part] : []),
      ...part.blocks.flatMap((block) => ('runs' in block ? [] : [block])),
    ]);
    for (const heading of headed) delete heading.startsPage;
    for (;;) {
      const compiled = compile(book);
      const heading = headed[compiled.ask('<lost-headings>')[0]];
      if (!heading || heading.startsPage) return compiled;
      heading.startsPage = true;
    }
  }

  return async (source) => {
    // What is never divided: our name, and words that would begin on one page and end on the next.
    const book = { ...structuredClone(source), wholeWords: ['Brevanto'] };
    for (;;) {
      const { document, ask } = keepHeadings(book);
      const shortEnds: number[] = ask('<short-ends>');
      const short = book.parts.filter(
        ({ tightness = 0 }, index) => shortEnds.includes(index) && tightness < 5,
      );
      for (const part of short) part.tightness = (part.tightness ?? 0) + 1;
      if (short.length > 0) continue;

      // Tags would double the size, and the app draws the pages itself.
      const pdf = compiler.pdf(document, { pdfTags: false });
      const pageTexts = await readPageTexts(pdf);
      const divided = wordsOverPages(pageTexts)
        // A number or another footnote may stand between the two words.
        .map((words) => (book.wholeWords.includes(words) ? words.replace(/.* /, '') : words))
        .filter((words) => !book.wholeWords.includes(words));
      if (divided.length === 0) return { pdf, pageTexts, pages: new Map(ask('<places>')) };
      book.wholeWords.push(...divided);
    }
  };
}

/** Each with the word before it, since the same word may be divided elsewhere. */
function wordsOverPages(pageTexts: readonly string[]): string[] {
  return pageTexts.flatMap((text, index) => {
    const begun = /((?:\p{L}+ )?\p{L}+)-(?=\n\n[⁰¹²³⁴-⁹]|$)/u.exec(text)?.[1];
    const rest = /^\p{Ll}+/u.exec(pageTexts[index + 1] ?? '')?.[0];
    return begun && rest ? [begun + rest] : [];
  });
}

function readFace(name: string): Buffer {
  const folder = `@expo-google-fonts/gentium-book-plus/${name}`;
  return readFileSync(resolve(`${folder}/GentiumBookPlus_${name}.ttf`));
}
