import { PDFDocument, type PDFRef, PDFString } from '@cantoo/pdf-lib';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { expect, test } from 'vitest';
import { readPageLinks } from './page-links.ts';

test('only places of the document itself are links', async () => {
  const links = await linksOf((second) => [
    { Rect: [20, 160, 80, 170], Dest: [second, 'XYZ', 0, 100, null] },
    { Rect: [150, 160, 180, 170], Dest: [second, 'XYZ', 0, 100, null] },
    { Rect: [20, 100, 80, 110], A: { S: 'URI', URI: PDFString.of('https://example.org/') } },
    { Rect: [20, 80, 80, 90], A: { S: 'JavaScript', JS: PDFString.of('app.alert(1)') } },
    { Rect: [20, 60, 80, 70], A: { S: 'GoToR', F: PDFString.of('other.pdf'), D: [0, 'Fit'] } },
    { Rect: [20, 40, 80, 50], Dest: PDFString.of('nowhere') },
  ]);
  // Title and page number of a line are one.
  expect(links).toEqual([{ page: 2, left: 10, top: 15, width: 80, height: 5 }]);
});

async function linksOf(
  annotations: (second: PDFRef) => Parameters<PDFDocument['context']['obj']>[0][],
) {
  const document = await PDFDocument.create();
  const first = document.addPage([200, 200]);
  const second = document.addPage([200, 200]);
  for (const annotation of annotations(second.ref)) {
    const link = { Type: 'Annot', Subtype: 'Link', ...annotation };
    first.node.addAnnot(document.context.register(document.context.obj(link)));
  }
  const pdf = await getDocument({ data: await document.save(), verbosity: 0 }).promise;
  return readPageLinks(pdf, await pdf.getPage(1));
}
