import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vite';

/**
 * Puts what the PDF engine loads by itself among the app's own files, below `/pdf-engine/`: its worker,
 * character maps, the standard fonts and the decoder that needs no WebAssembly. Each version has a folder
 * of its own, because it refuses the worker of another that a browser still remembers.
 */
export function pdfEngineFiles(): Plugin {
  const require = createRequire(import.meta.url);
  const engine = dirname(require.resolve('pdfjs-dist/package.json'));
  const ownFolder = `pdf-engine/${require('pdfjs-dist/package.json').version}`;
  const folder = (name: string, from: string) =>
    readdirSync(join(engine, from)).map((file) => [`${name}/${file}`, join(engine, from, file)]);
  const files = new Map([
    // A phone's web view may not know what an .mjs file is.
    ['worker.js', join(engine, 'legacy/build/pdf.worker.min.mjs')],
    ...folder('cmaps', 'cmaps'),
    ...folder('standard_fonts', 'standard_fonts'),
    ...folder('decoders', 'wasm').filter(([name]) => !name?.endsWith('.wasm')),
  ] as [string, string][]);
  return {
    name: 'pdf-engine-files',
    configureServer({ middlewares }) {
      middlewares.use(`/${ownFolder}`, (request, response, next) => {
        const file = files.get(request.url?.slice(1).split('?')[0] ?? '');
        if (!file) return next();
        if (/\.m?js$/.test(file)) response.setHeader('Content-Type', 'text/javascript');
        response.end(readFileSync(file));
      });
    },
    generateBundle() {
      for (const [name, file] of files)
        this.emitFile({
          type: 'asset',
          fileName: `${ownFolder}/${name}`,
          source: readFileSync(file),
        });
    },
  };
}
