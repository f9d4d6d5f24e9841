import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { compileEdition } from './compile.ts';

const name = 'virtual:edition/compilation';
const moduleId = `\0${name}`;
const compiler = join(import.meta.dirname, 'compile.ts');

/**
 * One compilation of the whole edition for all tests. They read it from a file: a module with so long
 * a text would take more time than compiling it again.
 */
export function sharedCompilation(): Plugin {
  const file = join(tmpdir(), `brevanto-edition-${process.pid}.json`);
  let compile = async () => compileEdition();
  return {
    name: 'shared-compilation',
    apply: 'serve',
    configureServer(server) {
      // Any file may belong to the edition or to its compiler, which is then another one than ours.
      server.watcher.on('all', () => {
        compile = async () => (await server.ssrLoadModule(compiler)).compileEdition();
        const module = server.moduleGraph.getModuleById(moduleId);
        if (module) server.moduleGraph.invalidateModule(module);
      });
    },
    resolveId: (id) => (id === name ? moduleId : null),
    async load(id) {
      if (id !== moduleId) return null;
      writeFileSync(file, JSON.stringify(await compile()));
      return `import { readFileSync } from 'node:fs';
        export default JSON.parse(readFileSync(${JSON.stringify(file)}, 'utf8'));`;
    },
    closeBundle: () => rmSync(file, { force: true }),
  };
}
