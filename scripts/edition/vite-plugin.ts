import type { Plugin } from 'vite';
import { compileEdition, editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';

const name = 'virtual:edition';
const openingName = 'virtual:edition/opening';

/**
 * Offers the compiled edition as a module of its own, so that the start need not wait for it, and its
 * first chapter as a small one, which the start can show meanwhile.
 */
export function editionPlugin(): Plugin {
  return {
    name: 'edition',
    configureServer({ watcher, moduleGraph, ws }) {
      watcher.add(editionFolder).on('change', (file) => {
        if (!file.startsWith(editionFolder)) return;
        for (const id of [name, openingName]) {
          const module = moduleGraph.getModuleById(`\0${id}`);
          if (module) moduleGraph.invalidateModule(module);
        }
        ws.send({ type: 'full-reload' });
      });
    },
    resolveId: (id) => (id === name || id === openingName ? `\0${id}` : null),
    load(id) {
      if (id === `\0${openingName}`) {
        const { pack } = compileEdition();
        return `export default ${JSON.stringify({ ...pack, chapters: pack.chapters.slice(0, 1) })};`;
      }
      if (id !== `\0${name}`) return null;
      const { pack, faults } = compileEdition();
      if (faults.length > 0) this.warn(describeFaults(faults.slice(0, 20)));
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
