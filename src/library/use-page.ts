import { type RefObject, useEffect, useState } from 'react';
import { type PDFDocumentProxy, type PDFPageProxy, readPageText } from './pdf-engine.ts';
import { messageOf } from './use-document.ts';

export type DocumentView = 'page' | 'text';

export interface PageRequest {
  pdf: PDFDocumentProxy | null;
  page: number;
  view: DocumentView;
  zoom: number;
  /** The whole page is to be seen at once. */
  whole: boolean;
  pane: { width: number; height: number };
  pageTexts: readonly string[] | undefined;
  /** Draws the ink only, for books whose paper has the colour of the theme. */
  inkOnly: boolean;
}

const maxPixels = 4_000_000;
const comfortableWidth = 480;

/** Shows the page asked for last: drawn on `canvas`, or as its text. */
export function usePage(canvas: RefObject<HTMLCanvasElement | null>, request: PageRequest) {
  const { pdf, page: number, view, zoom, whole, pane, pageTexts, inkOnly } = request;
  const [shown, setShown] = useState({ text: '', status: '', failure: '' });
  useEffect(() => {
    if (!pdf || pane.width === 0) return;
    let superseded = false;
    let stopDrawing = () => {};
    async function show(document: PDFDocumentProxy) {
      const page = await document.getPage(number);
      if (superseded) return '';
      if (view === 'text') return pageTexts?.[number - 1] ?? readPageText(page);
      const surface = canvas.current;
      if (!surface) return '';
      const width = displayWidth(page, pane, whole) * (zoom / 100);
      const drawing = drawPage(page, width, inkOnly);
      stopDrawing = drawing.cancel;
      const drawn = await drawing.finished;
      if (!superseded) showDrawing(surface, drawn, width);
      return '';
    }
    setShown({ text: '', status: 'Seite wird geladen …', failure: '' });
    show(pdf)
      .then((text) => !superseded && setShown({ text, status: '', failure: '' }))
      .catch((error) => {
        const failure = messageOf(error, 'Seite konnte nicht dargestellt werden.');
        if (!superseded) setShown({ text: '', status: '', failure });
      });
    return () => {
      superseded = true;
      stopDrawing();
    };
  }, [canvas, pdf, number, view, zoom, whole, pane, pageTexts, inkOnly]);
  return shown;
}

/** How wide the page stands in its pane at 100 %. */
function displayWidth(page: PDFPageProxy, pane: PageRequest['pane'], whole: boolean): number {
  const natural = page.getViewport({ scale: 1 });
  const width = Math.max(240, Math.min(pane.width, 1600));
  const height = Math.max(100, pane.height);
  const wholePage = (height * natural.width) / natural.height;
  // A page as wide as a desktop would be a few lines of huge letters.
  return Math.min(width, whole ? wholePage : Math.max(wholePage, comfortableWidth));
}

/** Draws beside the screen, so that the page before stays until this one is there. */
function drawPage(page: PDFPageProxy, width: number, inkOnly: boolean) {
  const natural = page.getViewport({ scale: 1 });
  const density = Math.min(window.devicePixelRatio || 1, 2);
  const viewport = page.getViewport({
    scale: Math.min(
      (width / natural.width) * density,
      Math.sqrt(maxPixels / (natural.width * natural.height)),
    ),
  });
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(viewport.width);
  canvas.height = Math.floor(viewport.height);
  // Links, forms and whatever else a document lays over its pages stay out.
  const task = page.render({
    // Given the canvas itself, the engine would lay a ground below everything.
    canvas: null,
    canvasContext: canvas.getContext('2d') ?? undefined,
    viewport,
    background: inkOnly ? 'transparent' : 'white',
    annotationMode: 0,
  });
  return { cancel: () => task.cancel(), finished: task.promise.then(() => canvas) };
}

function showDrawing(surface: HTMLCanvasElement, drawn: HTMLCanvasElement, width: number): void {
  surface.width = drawn.width;
  surface.height = drawn.height;
  surface.style.width = `${width}px`;
  surface.getContext('2d')?.drawImage(drawn, 0, 0);
}
