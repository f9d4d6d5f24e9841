import { useEffect, useState } from 'react';
import type { PDFDocumentProxy, PDFPageProxy } from './pdf-engine.ts';

/** A place on a page that leads to another page of the same document. Lengths are percent of the page. */
export interface PageLink {
  page: number;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The links of the page shown; none until they are read. */
export function usePageLinks(pdf: PDFDocumentProxy | null, page: number): readonly PageLink[] {
  const [read, setRead] = useState<{ page: number; links: PageLink[] }>();
  useEffect(() => {
    let superseded = false;
    async function readLinks(document: PDFDocumentProxy) {
      const links = await readPageLinks(document, await document.getPage(page));
      if (!superseded) setRead({ page, links });
    }
    // A page without its links can still be read.
    if (pdf) readLinks(pdf).catch(() => {});
    return () => {
      superseded = true;
    };
  }, [pdf, page]);
  return read?.page === page ? read.links : [];
}

/** Web addresses, files, forms and scripts that a document lays over its pages stay out. */
export async function readPageLinks(
  pdf: PDFDocumentProxy,
  page: PDFPageProxy,
): Promise<PageLink[]> {
  const viewport = page.getViewport({ scale: 1 });
  const { width, height } = viewport;
  const links: PageLink[] = [];
  for (const { subtype, rect, dest, url, unsafeUrl } of await page.getAnnotations()) {
    if (subtype !== 'Link' || !dest || url || unsafeUrl) continue;
    const target = await pageOf(pdf, dest);
    if (target === null || target === page.pageNumber) continue;
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = viewport.convertToViewportRectangle(rect);
    add(links, {
      page: target,
      left: (Math.min(x1, x2) / width) * 100,
      top: (Math.min(y1, y2) / height) * 100,
      width: (Math.abs(x2 - x1) / width) * 100,
      height: (Math.abs(y2 - y1) / height) * 100,
    });
  }
  return links;
}

/** A destination is a list that begins with its page, or the name of such a list. */
async function pageOf(pdf: PDFDocumentProxy, destination: unknown): Promise<number | null> {
  try {
    const list =
      typeof destination === 'string' ? await pdf.getDestination(destination) : destination;
    const [target] = list as Parameters<PDFDocumentProxy['getPageIndex']>;
    const index = typeof target === 'number' ? target : await pdf.getPageIndex(target);
    return index >= 0 && index < pdf.numPages ? index + 1 : null;
  } catch {
    return null;
  }
}

/** In a table of contents, title and page number are one link with the dots between them. */
function add(links: PageLink[], link: PageLink): void {
  const before = links.at(-1);
  const middle = link.top + link.height / 2;
  const isSameLine = before && middle > before.top && middle < before.top + before.height;
  if (!isSameLine || before.page !== link.page) {
    links.push(link);
    return;
  }
  const left = Math.min(before.left, link.left);
  before.width = Math.max(before.left + before.width, link.left + link.width) - left;
  before.left = left;
}
