import { type RefObject, useEffect, useState } from 'react';
import { failureSentence } from '../store/records.ts';
import { type PDFDocumentProxy, type PDFPageProxy, readPageText } from './pdf-engine.ts';

export type DocumentView = 'page' | 'text';

export interface PageRequest {
  pdf: PDFDocumentProxy | null;
  page: number;
  view: DocumentView;
  zoom: number;
  pane: { width: number; height: number };
  pageTexts: readonly string[] | undefined;
  /** Draws the ink only, for books whose paper has the colour of the theme. */
  inkOnly: boolean;
}

const maxPixels = 4_000_000;
/** More than phones have upright, so that a page grows when one of them is turned. */
const comfortableWidth = 480;

/** Shows the page asked for last: drawn on `canvas`, or as its text. */
export function usePage(canvas: RefObject<HTMLCanvasElement | null>, request: PageRequest) {
  const { pdf, page: number, view, zoom, pane, pageTexts, inkOnly } = request;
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
      // Whole pixels keep the letters sharp, and a page that fits from being a hair too high.
      const width = Math.floor(displayWidth(page, pane) * (zoom / 100));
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
        const failure = failureSentence(error, 'Seite konnte nicht dargestellt werden.');
        if (!superseded) setShown({ text: '', status: '', failure });
      });
    return () => {
      superseded = true;
      stopDrawing();
    };
  }, [canvas, pdf, number, view, zoom, pane, pageTexts, inkOnly]);
  return shown;
}

/** How wide the page stands in its pane at 100 %: all of it, unless that would be too small to read. */
function displayWidth(page: PDFPageProxy, pane: PageRequest['pane']): number {
  const natural = page.getViewport({ scale: 1 });
  const width = Math.max(240, Math.min(pane.width, 1600));
  const wholePage = (Math.max(100, pane.height) * natural.width) / natural.height;
  return Math.min(width, Math.max(wholePage, comfortableWidth));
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
  canvas.width = Math.round(viewport.width);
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
  surface.toggleAttribute('data-wide', drawn.width > drawn.height);
  surface.getContext('2d')?.drawImage(drawn, 0, 0);
}
