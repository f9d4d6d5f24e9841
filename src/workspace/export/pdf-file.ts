import { PDFDocument, type PDFFont, type PDFPage, rgb } from '@cantoo/pdf-lib';
import regularAddress from 'dejavu-fonts-ttf/ttf/DejaVuSans.ttf?url';
import boldAddress from 'dejavu-fonts-ttf/ttf/DejaVuSans-Bold.ttf?url';
import { loadPart } from '../../ui/load-part.ts';
import type { ExportBlock } from './blocks.ts';
import { documentAuthor, documentSubtitle, type IllustratedDocument } from './export-document.ts';
import type { ExportImage } from './image.ts';

/* Lengths are points; y runs upwards. */

const page = { width: 595.28, height: 841.89 };
const margin = 56.7;
const textWidth = page.width - 2 * margin;
/** Below it stands the page number. */
const lowest = 78.7;
const ink = rgb(0.08, 0.08, 0.08);
const faint = rgb(0.4, 0.4, 0.4);

export async function writePdf(study: IllustratedDocument): Promise<Blob> {
  const [document, { default: fontkit }, regularFile, boldFile] = await Promise.all([
    PDFDocument.create(),
    loadPart(() => import('@cantoo/fontkit')),
    loadFont(regularAddress),
    loadFont(boldAddress),
  ]);
  document.registerFontkit(fontkit);
  document.setTitle(study.title);
  document.setCreator(documentAuthor);
  const sheets = new Sheets(
    document,
    await document.embedFont(regularFile, { subset: true }),
    await document.embedFont(boldFile, { subset: true }),
  );
  sheets.write(study.title, 21, true);
  sheets.write(documentSubtitle, 10);
  sheets.skip(10);
  for (const { title, blocks } of study.sections) {
    const picture = firstImage(blocks.slice(0, 4), study.images);
    sheets.ensure(picture ? drawnSize(picture).height + 110 : 31 + leastBeginning(blocks));
    sheets.write(title, 15, true);
    for (const [index, block] of blocks.entries()) {
      const image = block.kind === 'image' && study.images.get(block.src);
      if (image) await sheets.draw(image);
      else if (block.kind === 'heading') {
        sheets.ensure(leastBeginning(blocks.slice(index)));
        sheets.write(block.text, 12, true);
      } else if (block.kind === 'paragraph') sheets.write(block.text, 11);
    }
  }
  sheets.number();
  return new Blob([new Uint8Array(await document.save())], { type: 'application/pdf' });
}

/** Fills one page after the other from top to bottom. */
class Sheets {
  readonly #document: PDFDocument;
  readonly #regular: Face;
  readonly #bold: Face;
  #sheet: PDFPage;
  #y = page.height - margin;

  constructor(document: PDFDocument, regular: PDFFont, bold: PDFFont) {
    this.#document = document;
    this.#regular = faceOf(regular);
    this.#bold = faceOf(bold);
    this.#sheet = document.addPage([page.width, page.height]);
  }

  /** Begins a new page where the rest of this one is lower. */
  ensure(height: number): void {
    if (this.#y - height >= lowest) return;
    this.#sheet = this.#document.addPage([page.width, page.height]);
    this.#y = page.height - margin;
  }

  skip(height: number): void {
    this.#y -= height;
  }

  write(text: string, size: number, isHeading = false): void {
    const words = text.normalize('NFC');
    const font = this.#fontFor(words, isHeading);
    const lines = breakLines(words, (part) => font.widthOfTextAtSize(part, size));
    const first = Math.min(3, lines.length);
    if (isHeading) this.ensure(first * size * 1.4 + 35);
    this.ensure(first * size * 1.45);
    for (const [index, line] of lines.entries()) {
      // No last line stands alone on its page.
      if (index === lines.length - 2) this.ensure(size * 2.9);
      this.ensure(size * 1.45);
      this.skip(size * 1.4);
      this.#sheet.drawText(line, { x: margin, y: this.#y, size, font, color: ink });
    }
    this.skip(isHeading ? 10 : 7);
  }

  async draw(image: ExportImage): Promise<void> {
    const size = drawnSize(image);
    this.ensure(size.height);
    this.skip(size.height);
    const picture = await this.#document.embedPng(image.bytes);
    this.#sheet.drawImage(picture, { x: margin, y: this.#y, ...size });
    this.skip(12);
  }

  /** "1 / 3" */
  number(): void {
    const sheets = this.#document.getPages();
    for (const [index, sheet] of sheets.entries()) {
      sheet.drawText(`${index + 1} / ${sheets.length}`, {
        x: page.width - margin - 40,
        y: 30,
        size: 9,
        font: this.#regular.font,
        color: faint,
      });
    }
  }

  /** A heading with a sign that only the regular font has is written in that one. */
  #fontFor(text: string, isHeading: boolean): PDFFont {
    if (isHeading && !missingSign(this.#bold, text)) return this.#bold.font;
    const missing = missingSign(this.#regular, text);
    if (missing) {
      throw new Error(
        `Das Zeichen „${missing}“ ist in der PDF-Schrift nicht enthalten. Bitte Word-Export verwenden.`,
      );
    }
    return this.#regular.font;
  }
}

interface Face {
  font: PDFFont;
  characters: ReadonlySet<number>;
}

function faceOf(font: PDFFont): Face {
  return { font, characters: new Set(font.getCharacterSet()) };
}

function missingSign({ characters }: Face, text: string): string | undefined {
  return [...text].find((sign) => !characters.has(sign.codePointAt(0) ?? 0));
}

/** Only a word that is wider than the page is divided. */
export function breakLines(text: string, widthOf: (text: string) => number): string[] {
  const blank = widthOf(' ');
  const lines: string[] = [];
  let line = '';
  let width = 0;
  function add(part: string, partWidth: number, gap: string) {
    const gapWidth = line && gap ? blank : 0;
    if (line && width + gapWidth + partWidth > textWidth) {
      lines.push(line);
      line = part;
      width = partWidth;
    } else {
      line += line ? gap + part : part;
      width += gapWidth + partWidth;
    }
  }
  for (const word of text.split(' ')) {
    const wordWidth = widthOf(word);
    if (wordWidth <= textWidth) {
      add(word, wordWidth, ' ');
      continue;
    }
    if (line) lines.push(line);
    line = '';
    width = 0;
    for (const sign of word) add(sign, widthOf(sign), '');
  }
  return line ? [...lines, line] : lines;
}

function drawnSize({ width, height }: ExportImage) {
  const scale = Math.min(1, textWidth / width, 510 / height);
  return { width: width * scale, height: height * scale };
}

/** Headings in a row never part from each other, nor from the first lines below them. */
function leastBeginning(blocks: readonly ExportBlock[]): number {
  const headings = blocks.findIndex(({ kind }) => kind !== 'heading');
  return Math.max(0, headings) * 27 + 48;
}

function firstImage(blocks: readonly ExportBlock[], images: IllustratedDocument['images']) {
  const block = blocks.find(({ kind }) => kind === 'image');
  return block?.kind === 'image' ? images.get(block.src) : undefined;
}

async function loadFont(address: string): Promise<ArrayBuffer> {
  const response = await fetch(address).catch(() => null);
  if (!response?.ok) throw new Error('Export-Schrift konnte nicht geladen werden.');
  return response.arrayBuffer();
}
