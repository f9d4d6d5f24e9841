import type { Plugin } from 'vite';
import { type Compilation, compileEdition, editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';

const name = 'virtual:edition';
const openingName = 'virtual:edition/opening';
const rowsName = 'virtual:edition/rows';
const names = [name, openingName, rowsName];

/**
 * Offers the compiled edition as a module of its own, so that the start need not wait for it, and two
 * small ones with what the start needs at once: the first chapter, and what the sources say beside the
 * verses.
 */
export function editionPlugin(): Plugin {
  let compilation: Compilation | null = null;
  const compiled = () => {
    compilation ??= compileEdition();
    return compilation;
  };
  return {
    name: 'edition',
    configureServer({ watcher, moduleGraph, ws }) {
      watcher.add(editionFolder).on('all', (_, file) => {
        if (!file.startsWith(editionFolder)) return;
        compilation = null;
        for (const id of names) {
          const module = moduleGraph.getModuleById(`\0${id}`);
          if (module) moduleGraph.invalidateModule(module);
        }
        ws.send({ type: 'full-reload' });
      });
    },
    resolveId: (id) => (names.includes(id) ? `\0${id}` : null),
    load(id) {
      if (id === `\0${openingName}`) {
        const { pack } = compiled();
        return `export default ${JSON.stringify({ ...pack, chapters: pack.chapters.slice(0, 1) })};`;
      }
      if (id === `\0${rowsName}`) return `export default ${JSON.stringify(compiled().rows)};`;
      if (id !== `\0${name}`) return null;
      const { pack, faults } = compiled();
      const mistakes = faults.filter((fault) => !fault.open);
      if (mistakes.length > 0) this.warn(describeFaults(mistakes.slice(0, 20)));
      // A text inside JSON.parse loads several times faster than the same value as code.
      return `export default JSON.parse(${JSON.stringify(JSON.stringify(pack))});`;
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
