import type { Plugin } from 'vite';
import type { TextPack } from '../../src/core/text-pack.ts';
import { type Compilation, compileEdition, editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';

const name = 'virtual:edition';

/** The compiled edition in modules, so that each is loaded when it is needed. */
const modules = new Map<string, (compilation: Compilation) => string>([
  [name, ({ pack }) => packModule(pack)],
  // The first chapter, which the start shows while the others are loaded.
  [
    `${name}/opening`,
    ({ pack }) =>
      `export default ${JSON.stringify({ ...pack, chapters: pack.chapters.slice(0, 1) })};`,
  ],
  [`${name}/passages`, ({ rows }) => jsonModule(rows.passages)],
  [`${name}/captions`, ({ rows }) => jsonModule(rows.captions)],
  [`${name}/cited-passages`, ({ rows }) => jsonModule(rows.citedPassages)],
  [`${name}/septuagint`, ({ septuagint }) => jsonModule(septuagint)],
  [`${name}/translations`, ({ translations }) => jsonModule(translations)],
  [`${name}/edge-paragraphs`, ({ rows }) => jsonModule(rows.edgeParagraphs)],
  [`${name}/comparisons`, ({ rows }) => jsonModule(rows.comparisons)],
  [`${name}/comparison-texts`, ({ comparisons }) => jsonModule(comparisons)],
  [`${name}/remembered`, ({ remembered }) => jsonModule(remembered)],
  [`${name}/pictures`, ({ pictures }) => jsonModule(pictures.images)],
  [`${name}/picture-contents`, ({ pictures }) => jsonModule(pictures.contents)],
  [`${name}/cards`, ({ cards }) => jsonModule(cards)],
]);

/**
 * The same word help stands beside hundreds of verses. The module has each once: a first visit waits for
 * all of it, and gzip doesn't notice what is repeated so far apart.
 */
function packModule(pack: TextPack): string {
  const numbers = new Map<string, number>();
  const text = JSON.stringify(pack, (member, value) => {
    if (member !== 'keyTerm') return value;
    const term = JSON.stringify(value);
    const number = numbers.get(term) ?? numbers.size;
    numbers.set(term, number);
    return number;
  });
  const json = `{"terms":[${[...numbers.keys()]}],"pack":${text}}`;
  return `
    const { terms, pack } = JSON.parse(${JSON.stringify(json)});
    for (const part of pack.chapters.flatMap(({ verses }) => verses.flatMap(({ parts }) => parts))) {
      if (part.keyTerm !== undefined) part.keyTerm = terms[part.keyTerm];
    }
    export default pack;`;
}

/** A text inside JSON.parse loads several times faster than the same value as code. */
function jsonModule(value: unknown): string {
  return `export default JSON.parse(${JSON.stringify(JSON.stringify(value))});`;
}

export function editionPlugin(): Plugin {
  let compilation: Compilation | null = null;
  return {
    name: 'edition',
    configureServer({ watcher, moduleGraph, ws }) {
      watcher.add(editionFolder).on('all', (_, file) => {
        if (!file.startsWith(editionFolder)) return;
        compilation = null;
        for (const id of modules.keys()) {
          const module = moduleGraph.getModuleById(`\0${id}`);
          if (module) moduleGraph.invalidateModule(module);
        }
        ws.send({ type: 'full-reload' });
      });
    },
    resolveId: (id) => (modules.has(id) ? `\0${id}` : null),
    load(id) {
      const write = id.startsWith('\0') ? modules.get(id.slice(1)) : undefined;
      if (!write) return null;
      if (!compilation) {
        compilation = compileEdition();
        const mistakes = compilation.faults.filter((fault) => !fault.open);
        if (mistakes.length > 0) this.warn(describeFaults(mistakes.slice(0, 20)));
      }
      return write(compilation);
    },
    generateBundle(_, bundle) {
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== 'chunk' || !chunk.moduleIds.includes(`\0${name}`)) continue;
        chunk.code = chunk.code.replace(/(?<=JSON\.parse\()`(?:[^`\\]|\\.)*`/, quoteTemplate);
      }
    },
  };
}

/** The minifier writes the text as a template, and browsers read those at half the speed. */
function quoteTemplate(template: string): string {
  const text = template.slice(1, -1).replace(/\\.|'/g, (piece) => {
    if (piece === "'") return "\\'";
    return piece === '\\`' || piece === '\\$' ? piece.slice(1) : piece;
  });
  return `'${text}'`;
}
