import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { resolveAssetPath } from '../core/asset-path.ts';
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
  const task = engine.getDocument({
    // The engine takes what it is given away from us.
    data: bytes.slice(),
    enableXfa: false,
    isEvalSupported: false,
    stopAtErrors: true,
    maxImageSize: 20_000_000,
    useWasm: false,
    wasmUrl: resolveAssetPath('/pdf-engine/decoders/'),
    cMapUrl: resolveAssetPath('/pdf-engine/cmaps/'),
    cMapPacked: true,
    standardFontDataUrl: resolveAssetPath('/pdf-engine/standard_fonts/'),
    useWorkerFetch: false,
    verbosity: engine.VerbosityLevel.ERRORS,
  });
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(reject, openingTime);
    });
    const document = await Promise.race([task.promise, timeout]);
    if (document.numPages > maxPages) throw new Error('Too many pages.');
    return document;
  } catch {
    task.destroy();
    throw new Error(
      'PDF konnte nicht geöffnet werden: beschädigt, geschützt oder zu aufwendig. Bitte eine ungeschützte, kleinere PDF verwenden.',
    );
  } finally {
    clearTimeout(timer);
  }
}

export function closePdfDocument(document: PDFDocumentProxy): void {
  document.loadingTask.destroy();
}

/** The words of a page, a line of the page on each line. */
export async function readPageText(page: PDFPageProxy): Promise<string> {
  // Safari can't walk through a stream in a loop, as the engine's own `getTextContent` does.
  const reader = page.streamTextContent().getReader();
  let text = '';
  for (let read = await reader.read(); !read.done; read = await reader.read()) {
    for (const item of read.value.items as { str?: string; hasEOL?: boolean }[]) {
      if (item.str || item.hasEOL) text += (item.str ?? '') + (item.hasEOL ? '\n' : ' ');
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
async function loadEngine() {
  const engine = await import('pdfjs-dist/legacy/build/pdf.mjs');
  engine.GlobalWorkerOptions.workerSrc = resolveAssetPath('/pdf-engine/worker.js');
  return engine;
}
