import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type {
  StudyImage,
  StudyImageContent,
  StudyImageView,
} from '../../src/images/study-images.ts';
import type { Report } from './faults.ts';
import {
  type Drawing,
  type PicturePlace,
  type PictureView,
  parseDrawings,
  parseImageTerms,
  parsePicturePlaces,
} from './picture-sources.ts';
import { isPlace } from './places.ts';
import type { Sources } from './sources.ts';

export interface Pictures {
  /** Places of which at least one picture is drawn. */
  images: StudyImage[];
  /** What they show, in the same order. */
  contents: StudyImageContent[];
  /** Files that places ask for and nobody has drawn yet. */
  missing: string[];
}

const pictureFolder = join(import.meta.dirname, '../../public/study-images');

/** Joins the editors' records with the drawings that exist. */
export function compilePictures(
  sources: Pick<Sources, 'read' | 'reportIn'>,
  bookIds: readonly string[],
  folder = pictureFolder,
): Pictures {
  const drawings = sources.read('pictures/drawings.txt', parseDrawings);
  const terms = sources.read('pictures/terms.txt', parseImageTerms);
  const missing = new Set<string>();
  const shown = new Set<string>();
  const pictures: Pictures = { images: [], contents: [], missing: [] };

  const ids = new Set<string>();
  for (const bookId of bookIds) {
    const path = `pictures/${bookId}.txt`;
    const report = sources.reportIn(path);
    for (const entry of sources.read(path, parsePicturePlaces)) {
      if (!isPlace(bookId, entry.place)) report(entry.line, `Kein Vers: ${entry.place}.`);
      if (ids.has(entry.id)) report(entry.line, `„${entry.id}“ steht zweimal da.`);
      ids.add(entry.id);

      const views = entry.views.flatMap((view) => {
        const drawing = drawings.get(view.file);
        shown.add(view.file);
        if (!drawing) report(view.line, `„${view.file}“ steht nicht in drawings.txt.`);
        else if (!(view.caption ?? drawing.caption)) report(view.line, 'Die Unterschrift fehlt.');
        const size = sizeOf(join(folder, `${view.file}.svg`));
        if (!size) missing.add(view.file);
        return drawing && size ? joinView(entry, view, drawing, size) : [];
      });
      const explained = entry.terms.flatMap(({ line, id, uncertainty }) => {
        const term = terms.get(id);
        shown.add(id);
        if (!term) report(line, `Der Begriff „${id}“ steht nicht in terms.txt.`);
        return term ? { ...term.term, ...(uncertainty && { uncertainty }) } : [];
      });
      const [first] = views;
      if (!first) continue;
      const { id, title, trigger, reference, explanations } = entry;
      const [chapter = 0, verse = 0] = entry.place.split(':').map(Number);
      pictures.images.push({
        ...{ id, bookId, chapter, verse, reference, title, trigger, file: first.file },
      });
      pictures.contents.push({ id, views, explanations, terms: explained });
    }
  }
  reportUnused(drawings, shown, sources.reportIn('pictures/drawings.txt'));
  reportUnused(terms, shown, sources.reportIn('pictures/terms.txt'));
  return { ...pictures, missing: [...missing] };
}

function reportUnused(
  entries: ReadonlyMap<string, { line: number }>,
  shown: ReadonlySet<string>,
  report: Report,
): void {
  for (const [name, { line }] of entries)
    if (!shown.has(name)) report(line, `Kein Vers zeigt „${name}“.`);
}

function joinView(
  entry: PicturePlace,
  view: PictureView,
  { alt, text, annotations, ...drawing }: Drawing,
  size: { width: number; height: number },
): StudyImageView {
  const limit = [...drawing.limits, ...entry.limits, ...view.limits].join(' ');
  return {
    id: view.id,
    title: view.title ?? drawing.title ?? entry.title,
    file: view.file,
    ...size,
    alt,
    ...(text && { text }),
    caption: view.caption ?? drawing.caption ?? '',
    ...(limit && { limit }),
    annotations,
  };
}

/** The size that a drawing names in its first tag, or null where there is no such drawing. */
function sizeOf(file: string): { width: number; height: number } | null {
  const start = readStart(file);
  if (start === null) return null;
  const [tag = ''] = /<svg[^>]*>/.exec(start) ?? [];
  const numberIn = (name: string) => Number(new RegExp(` ${name}="(\\d+)`).exec(tag)?.[1]);
  return { width: numberIn('width'), height: numberIn('height') };
}

/** The SVG file, or the first piece of the pack that it ships as. */
function readStart(file: string): string | null {
  if (existsSync(file)) return readFileSync(file, 'utf8');
  const pack = `${file}.pack.json`;
  return existsSync(pack) ? JSON.parse(readFileSync(pack, 'utf8')).pieces[0] : null;
}
