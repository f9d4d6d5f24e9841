import type { Plugin } from 'vite';
import { type Compilation, compileEdition, editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';
import { releaseFile } from './released.ts';

const name = 'virtual:edition';

/** Serves a file beside the app's code; gives the code for its address. */
type AddFile = (name: string, text: string) => string;

/** The compiled edition in modules, so that each is loaded when it is needed. */
const modules = new Map<string, (compilation: Compilation, addFile: AddFile) => string>([
  [name, filesModule],
  // The first chapter, which the start shows while the others are loaded.
  [
    `${name}/opening`,
    ({ pack }) =>
      `export default ${JSON.stringify({ ...pack, chapters: pack.chapters.slice(0, 1) })};`,
  ],
  [`${name}/passages`, ({ rows }) => jsonModule(rows.passages)],
  [`${name}/septuagint`, ({ septuagint }) => jsonModule(septuagint)],
  [`${name}/translations`, ({ translations }) => jsonModule(translations)],
  [`${name}/edge-paragraphs`, ({ rows }) => jsonModule(rows.edgeParagraphs)],
  [`${name}/comparisons`, ({ rows }) => jsonModule(rows.comparisons)],
  [`${name}/comparison-texts`, ({ comparisons }) => jsonModule(comparisons)],
  [`${name}/remembered`, ({ remembered }) => jsonModule(remembered)],
  [`${name}/painful`, ({ painful }) => jsonModule(painful)],
  [`${name}/pictures`, ({ pictures }) => jsonModule(pictures.images)],
  [`${name}/picture-contents`, ({ pictures }) => jsonModule(pictures.contents)],
]);

/**
 * What a start goes on to fetch lies in files: other than a module, a file can be asked for until it
 * arrives, whatever the browser.
 */
function filesModule(compilation: Compilation, addFile: AddFile): string {
  const { rows, cards } = compilation;
  const { captions, citedPassages } = rows;
  const text = [...textFiles(compilation)].map(([name, text]) => addFile(`edition-${name}`, text));
  return `export const text = [${text}];
    export const laterRows = ${addFile('rows', JSON.stringify({ captions, citedPassages }))};
    export const cards = ${addFile('cards', JSON.stringify(cards))};`;
}

/**
 * First what the books share, then a file for each book: a connection that breaks off costs those that
 * were on their way, and not all of them.
 *
 * The same word help stands beside hundreds of verses. The files have each once: gzip doesn't notice
 * what is repeated so far apart.
 */
function textFiles({ pack }: Compilation): Map<string, string> {
  const numbers = new Map<string, number>();
  const write = (value: unknown) =>
    JSON.stringify(value, (member, value) => {
      if (member !== 'keyTerm') return value;
      const term = JSON.stringify(value);
      const number = numbers.get(term) ?? numbers.size;
      numbers.set(term, number);
      return number;
    });
  const { chapters, ...rest } = pack;
  const books = [...new Set(chapters.map(({ bookId }) => bookId))].map((book) => {
    const text = write(chapters.filter(({ bookId }) => bookId === book));
    return [book, text] as const;
  });
  const shared = `{"pack":${JSON.stringify(rest)},"terms":[${[...numbers.keys()]}]}`;
  return new Map([['shared', shared], ...books]);
}

/** A text inside JSON.parse loads several times faster than the same value as code. */
function jsonModule(value: unknown): string {
  return `export default JSON.parse(${JSON.stringify(JSON.stringify(value))});`;
}

export function editionPlugin(): Plugin {
  let compilation: Compilation | null = null;
  /** Without a build they are served from here. */
  const served = new Map<string, string>();
  let isBuild = false;
  return {
    name: 'edition',
    configResolved({ command }) {
      isBuild = command === 'build';
    },
    configureServer({ watcher, moduleGraph, ws, middlewares }) {
      watcher.add(editionFolder).on('all', (_, file) => {
        if (!file.startsWith(editionFolder)) return;
        compilation = null;
        for (const id of modules.keys()) {
          const module = moduleGraph.getModuleById(`\0${id}`);
          if (module) moduleGraph.invalidateModule(module);
        }
        ws.send({ type: 'full-reload' });
      });
      middlewares.use((request, response, next) => {
        const text = served.get(request.url ?? '');
        if (text === undefined) return next();
        response.setHeader('Content-Type', 'application/json');
        response.end(text);
      });
    },
    resolveId: (id) => (modules.has(id) ? `\0${id}` : null),
    load(id) {
      const write = id.startsWith('\0') ? modules.get(id.slice(1)) : undefined;
      if (!write) return null;
      if (!compilation) {
        compilation = compileEdition();
        const mistakes = compilation.faults.filter((fault) => !fault.open);
        // The changed text would reach nobody who has the one before.
        const outdated = mistakes.filter(({ file }) => file.endsWith(releaseFile));
        if (isBuild && outdated.length > 0) this.error(describeFaults(outdated));
        if (mistakes.length > 0) this.warn(describeFaults(mistakes.slice(0, 20)));
      }
      return write(compilation, (name, source) => {
        const file = `${name}.json`;
        if (isBuild) {
          const reference = this.emitFile({ type: 'asset', name: file, source });
          return `import.meta.ROLLUP_FILE_URL_${reference}`;
        }
        served.set(`/${file}`, source);
        return JSON.stringify(`/${file}`);
      });
    },
  };
}
