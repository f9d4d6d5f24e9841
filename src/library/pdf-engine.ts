import type { PDFDocumentLoadingTask, PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { resolveAssetPath } from '../core/asset-path.ts';
import { loadPart, MissingPartError } from '../ui/load-part.ts';
import { maxDocumentBytes } from './document-meta.ts';

export type { PDFDocumentProxy, PDFPageProxy };

const maxPages = 1000;
const openingTime = 25_000;

/** Opens a PDF in the engine's worker. `closePdfDocument` gives back what it holds. */
export async function openPdfDocument(
  bytes: Uint8Array,
  limit = maxDocumentBytes,
): Promise<PDFDocumentProxy> {
  if (bytes.length > limit)
    throw new Error(`PDF ist größer als ${Math.round(limit / 1024 / 1024)} MB.`);
  const engine = await loadEngine();
  const folder = `/pdf-engine/${engine.version}`;
  const worker = await loadPart(() => startWorker(folder)).catch(
    ({ isCutOff }: MissingPartError) => {
      // No browser remembers that one.
      throw new MissingPartError(false, isCutOff);
    },
  );
  const task = engine.getDocument({
    // The engine takes what it is given away from us.
    data: bytes.slice(),
    worker: engine.PDFWorker.create({ port: worker }),
    enableXfa: false,
    isEvalSupported: false,
    stopAtErrors: true,
    maxImageSize: 20_000_000,
    useWasm: false,
    wasmUrl: resolveAssetPath(`${folder}/decoders/`),
    cMapUrl: resolveAssetPath(`${folder}/cmaps/`),
    cMapPacked: true,
    standardFontDataUrl: resolveAssetPath(`${folder}/standard_fonts/`),
    useWorkerFetch: false,
    verbosity: engine.VerbosityLevel.ERRORS,
  });
  workers.set(task, worker);
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(reject, openingTime);
    });
    const document = await Promise.race([task.promise, timeout]);
    if (document.numPages > maxPages) throw new Error('Too many pages.');
    return document;
  } catch {
    close(task);
    throw new Error(
      'PDF konnte nicht geöffnet werden: beschädigt, geschützt oder zu aufwendig. Bitte eine ungeschützte, kleinere PDF verwenden.',
    );
  } finally {
    clearTimeout(timer);
  }
}

export function closePdfDocument(document: PDFDocumentProxy): void {
  close(document.loadingTask);
}

const workers = new WeakMap<PDFDocumentLoadingTask, Worker>();

function close(task: PDFDocumentLoadingTask): void {
  task.destroy().finally(() => workers.get(task)?.terminate());
}

/** The words of a page, a line of the page on each line. */
export async function readPageText(page: PDFPageProxy): Promise<string> {
  // Safari can't walk through a stream in a loop, as the engine's own `getTextContent` does.
  const reader = page.streamTextContent().getReader();
  let text = '';
  for (let read = await reader.read(); !read.done; read = await reader.read()) {
    // A blank is an item of its own; what has none before it belongs to the same word, as a hyphen does.
    for (const item of read.value.items as { str?: string; hasEOL?: boolean }[]) {
      text += (item.str ?? '') + (item.hasEOL ? '\n' : '');
    }
  }
  return text;
}

/** Fetches the engine while a document is still on its way. */
export function preparePdfEngine(): void {
  // A failure is told when the document opens.
  loadEngine().catch(() => {});
}

/** The build for older browsers: the oldest web view we serve lacks what the other one needs. */
function loadEngine() {
  return loadPart(() => import('pdfjs-dist/legacy/build/pdf.mjs'));
}

/** The engine would take a worker that doesn't arrive for a browser without workers, once and for all. */
function startWorker(folder: string): Promise<Worker> {
  const worker = new Worker(resolveAssetPath(`${folder}/worker.js`), { type: 'module' });
  return new Promise((resolve, reject) => {
    worker.addEventListener('message', () => resolve(worker), { once: true });
    worker.addEventListener('error', reject, { once: true });
  });
}
