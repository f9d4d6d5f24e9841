import {
  AlignmentType,
  Document,
  Footer,
  HeadingLevel,
  ImageRun,
  LineRuleType,
  Packer,
  PageNumber,
  Paragraph,
  TextRun,
} from 'docx';
import type { ExportBlock } from './blocks.ts';
import { documentAuthor, documentSubtitle, type IllustratedDocument } from './export-document.ts';

/* Lengths are twentieths of a point, letters are measured in half points. */

const page = { width: 11906, height: 16838 };
const margin = 1134;

export function writeDocx(study: IllustratedDocument): Promise<Blob> {
  const document = new Document({
    creator: documentAuthor,
    lastModifiedBy: documentAuthor,
    title: study.title,
    styles: { default: styles },
    sections: [
      {
        properties: {
          page: {
            size: page,
            margin: { top: margin, right: margin, bottom: margin, left: margin },
          },
        },
        footers: { default: new Footer({ children: [pageNumber()] }) },
        children: [
          new Paragraph({ text: study.title, heading: HeadingLevel.TITLE }),
          new Paragraph({ text: documentSubtitle, spacing: { after: 300 } }),
          ...study.sections.flatMap(({ title, blocks }) => [
            new Paragraph({ text: title, heading: HeadingLevel.HEADING_1, keepNext: true }),
            ...blocks.map((block) => paragraph(block, study.images)),
          ]),
        ],
      },
    ],
  });
  return Packer.toBlob(document);
}

function paragraph(block: ExportBlock, images: IllustratedDocument['images']): Paragraph {
  if (block.kind !== 'image') {
    const heading = block.kind === 'heading' && {
      heading: HeadingLevel.HEADING_2,
      keepNext: true,
    };
    return new Paragraph({
      ...heading,
      text: block.text,
      spacing: { after: 140 },
      widowControl: true,
    });
  }
  const image = images.get(block.src);
  if (!image) return new Paragraph('');
  const { bytes, width, height } = image;
  const scale = Math.min(1, 600 / width, 680 / height);
  return new Paragraph({
    spacing: { after: 160 },
    children: [
      new ImageRun({
        type: 'png',
        data: bytes,
        transformation: { width: width * scale, height: height * scale },
        altText: { name: 'Studienbild', title: block.alt, description: block.alt },
      }),
    ],
  });
}

function pageNumber(): Paragraph {
  return new Paragraph({
    alignment: AlignmentType.RIGHT,
    children: [new TextRun({ children: [PageNumber.CURRENT], size: 18 })],
  });
}

const heading = (size: number, before: number, after: number) => ({
  run: { size, bold: true, color: '000000' },
  paragraph: { spacing: { before, after } },
});

const styles = {
  document: {
    run: { font: 'DejaVu Sans', size: 22, color: '000000' },
    // Without the rule a line has exactly this height, also one with a picture.
    paragraph: { spacing: { line: 300, lineRule: LineRuleType.AUTO } },
  },
  title: heading(38, 0, 240),
  heading1: heading(29, 260, 160),
  heading2: heading(24, 160, 120),
};
