import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { NodeCompiler } from '@myriaddreamin/typst-ts-node-compiler';
import type { Book } from './book.ts';

/** A set book, and on which page each of its verses ("15,8") begins. */
export interface SetBook {
  pdf: Uint8Array;
  pages: Map<string, number>;
}

const { resolve } = createRequire(import.meta.url);
const faces = ['400Regular', '400Regular_Italic', '700Bold'];
const here = import.meta.dirname;

/** The same book always gives the same bytes. */
export function createTypesetter(): (book: Book) => SetBook {
  const compiler = NodeCompiler.create({
    workspace: here,
    fontArgs: [{ fontBlobs: faces.map(readFace) }],
  });
  function compile(book: Book) {
    compiler.mapShadow(join(here, 'book.json'), Buffer.from(JSON.stringify(book)));
    const compiled = compiler.compile({ mainFilePath: join(here, 'book.typ') });
    if (compiled.result) return compiled.result;
    compiled.printErrors();
    throw new Error(`„${book.title}“ ließ sich nicht setzen.`);
  }
  return (source) => {
    const book = structuredClone(source);
    const headed = book.parts.flatMap((part) => [
      ...(part.title ? [part] : []),
      ...part.blocks.flatMap((block) => ('runs' in block ? [] : [block])),
    ]);
    let document = compile(book);
    const ask = (label: string) => compiler.query(document, { selector: label, field: 'value' })[0];
    // Each heading that moves may move others.
    for (let lost = ask('<lost-headings>'); lost.length > 0; lost = ask('<lost-headings>')) {
      const heading = headed[lost[0]];
      if (!heading || heading.startsPage) break;
      heading.startsPage = true;
      document = compile(book);
    }
    // Tags would double the size, and the app draws the pages itself.
    return { pdf: compiler.pdf(document, { pdfTags: false }), pages: new Map(ask('<places>')) };
  };
}

function readFace(name: string): Buffer {
  const folder = `@expo-google-fonts/gentium-book-plus/${name}`;
  return readFileSync(resolve(`${folder}/GentiumBookPlus_${name}.ttf`));
}
