import { downloadBlob } from '../../ui/download.ts';
import { loadPart } from '../../ui/load-part.ts';
import { type ExportBlock, normalizeExportText } from './blocks.ts';
import { type ExportImage, loadExportImage } from './image.ts';

export interface ExportedDocument {
  title: string;
  sections: { title: string; blocks: ExportBlock[] }[];
}

/** A document with its pictures, by their addresses. */
export interface IllustratedDocument extends ExportedDocument {
  images: ReadonlyMap<string, ExportImage>;
}

export type ExportFormat = 'docx' | 'pdf';

export const documentAuthor = 'Brevanto NT';
export const documentSubtitle = 'Brevanto NT · Studienauszug';

/** Fails with a sentence for the reader; then nothing is downloaded. */
export async function exportStudyDocument(
  { title, sections }: ExportedDocument,
  format: ExportFormat,
): Promise<void> {
  if (sections.length === 0) throw new Error('Bitte zuerst einen Studieninhalt öffnen.');
  const study = {
    title: normalizeExportText(title),
    sections: sections.map(withoutRepeatedTitle).map(withFirmNumbers),
  };
  const illustrated = { ...study, images: await loadImages(study) };
  const file =
    format === 'docx'
      ? await (await loadPart(() => import('./docx-file.ts'))).writeDocx(illustrated)
      : await (await loadPart(() => import('./pdf-file.ts'))).writePdf(illustrated);
  downloadBlob(file, `${exportFileName(title)}.${format}`);
}

export function exportFileName(title: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: no file system takes them
  return (title.trim() || 'Studienplatz').replace(/[<>:"/\\|?*\0-\x1f]/g, '-').slice(0, 90);
}

type Section = ExportedDocument['sections'][number];

/** No line ends within "1. Thessalonicher". */
function withFirmNumbers({ title, blocks }: Section): Section {
  const firm = (text: string) =>
    normalizeExportText(text).replace(/\b([1-3]\.) (?=\p{Lu})/gu, '$1\u00a0');
  return {
    title: firm(title),
    blocks: blocks.map((block) =>
      block.kind === 'image' ? block : { ...block, text: firm(block.text) },
    ),
  };
}

/** Most tabs begin with the words that name them. */
function withoutRepeatedTitle(section: Section): Section {
  const [first, ...others] = section.blocks;
  const isTitle =
    first && first.kind !== 'image' && first.text === normalizeExportText(section.title);
  return isTitle ? { ...section, blocks: others } : section;
}

/** One after the other: each takes several megabytes while it is drawn. */
async function loadImages({ sections }: ExportedDocument): Promise<Map<string, ExportImage>> {
  const images = new Map<string, ExportImage>();
  for (const block of sections.flatMap(({ blocks }) => blocks)) {
    if (block.kind !== 'image' || images.has(block.src)) continue;
    images.set(block.src, await loadExportImage(block));
  }
  return images;
}
