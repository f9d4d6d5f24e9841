import { basename } from 'node:path';
import type { ImageGlossaryTerm, StudyImageAnnotation } from '../../src/images/study-images.ts';
import type { Report } from './faults.ts';
import { fieldOf, type LabelledBlock, parseLabelledBlocks } from './labelled-blocks.ts';
import { findStyleFaults } from './wording.ts';

/** A drawing, wherever it is shown. A place may say more, and a title or caption of its own. */
export interface Drawing {
  line: number;
  alt: string;
  text?: string;
  title?: string;
  caption?: string;
  limits: string[];
  annotations: StudyImageAnnotation[];
}

const drawingLabels = [
  'Zu sehen:',
  'Als Text:',
  'Ansicht:',
  'Unterschrift:',
  'Grenze:',
  'Nummer:',
] as const;

/** `drawings.txt` by file. "# …" begins a group, and a "Grenze:" below it holds for all of it. */
export function parseDrawings(source: string, report: Report): Map<string, Drawing> {
  const drawings = new Map<string, Drawing>();
  let shared: string[] = [];
  for (const block of parseLabelledBlocks(source, drawingLabels, report)) {
    const { line, head } = block;
    checkWording(block, report);
    const limits = textsOf(block, 'Grenze:');
    if (head.startsWith('# ')) {
      shared = limits;
      continue;
    }
    const alt = fieldOf(block, 'Zu sehen:');
    if (!alt || drawings.has(head))
      report(line, `„${head}“ steht einmal hier, mit einer Zeile „Zu sehen: …“.`);
    drawings.set(head, {
      line,
      alt: alt ?? '',
      text: fieldOf(block, 'Als Text:'),
      title: fieldOf(block, 'Ansicht:'),
      caption: fieldOf(block, 'Unterschrift:'),
      limits: [...shared, ...limits],
      annotations: textsOf(block, 'Nummer:').flatMap((text, index) => {
        const [, x, y, label = ''] = /^(\d+)\|(\d+) (.+)$/.exec(text) ?? [];
        if (!label) report(line, 'Erwartet: „Nummer: 33|57 Grabeingang“, die Lage in Prozent.');
        return label ? { number: index + 1, label, x: Number(x), y: Number(y) } : [];
      }),
    });
  }
  return drawings;
}

const termLabels = [
  'Was ist das?',
  'Wie funktioniert es?',
  'Warum hilft das bei diesem Vers?',
  'Einordnung:',
  'Quelle:',
] as const;

/** `terms.txt` by id: "joch · Joch" and the answers below it. */
export function parseImageTerms(
  source: string,
  report: Report,
): Map<string, { line: number; term: ImageGlossaryTerm }> {
  const terms = new Map<string, { line: number; term: ImageGlossaryTerm }>();
  for (const block of parseLabelledBlocks(source, termLabels, report)) {
    checkWording(block, report);
    const [id = '', term = ''] = block.head.split(' · ');
    const [definition = '', what = '', relevance = ''] = termLabels.map((label) =>
      fieldOf(block, label),
    );
    const uncertainty = fieldOf(block, 'Einordnung:');
    if (!term || !definition || !what || !relevance || terms.has(id))
      report(block.line, 'Erwartet: „id · Begriff“, einmal, darunter die drei Antworten.');
    const sources = textsOf(block, 'Quelle:');
    const answers = { definition, function: what, relevance, ...(uncertainty && { uncertainty }) };
    terms.set(id, { line: block.line, term: { id, term, ...answers, sources } });
  }
  return terms;
}

/** A verse's pictures as its editor writes them. */
export interface PicturePlace {
  line: number;
  /** "4:3" */
  place: string;
  id: string;
  reference: string;
  title: string;
  trigger: string;
  /** What none of the pictures claims. */
  limits: string[];
  views: PictureView[];
  explanations: string[];
  terms: { line: number; id: string; uncertainty?: string }[];
}

export interface PictureView {
  line: number;
  file: string;
  id: string;
  title?: string;
  caption?: string;
  limits: string[];
}

const placeLabels = [
  'Bezug:',
  'Titel:',
  'Auslöser:',
  'Bild:',
  'Ansicht:',
  'Kennung:',
  'Unterschrift:',
  'Grenze:',
  'Zum Bild:',
  'Begriff:',
  'Einordnung:',
  'Quelle:',
] as const;

/** Reads blocks of "4:3 id". What follows a "Bild:" or a "Begriff:" belongs to it. */
export function parsePicturePlaces(source: string, report: Report): PicturePlace[] {
  return parseLabelledBlocks(source, placeLabels, report).map((block) => {
    checkWording(block, report);
    const [place = '', id = ''] = block.head.split(' ');
    const title = fieldOf(block, 'Titel:') ?? '';
    const entry: PicturePlace = {
      line: block.line,
      place,
      id,
      reference: fieldOf(block, 'Bezug:') ?? '',
      title,
      trigger: fieldOf(block, 'Auslöser:') ?? `${title} ansehen`,
      limits: [],
      views: [],
      explanations: textsOf(block, 'Zum Bild:'),
      terms: [],
    };
    // Places that share a picture share its id: "nt-joch--gal-5-1-1" shows "nt-joch::main". Further
    // views are named after their files.
    const mainId = id.replace(/(?<=^[a-z].*)--.*/, '::main');
    const idOfView = (file: string) =>
      entry.views.some((view) => view.id === mainId)
        ? `${mainId.replace('::main', '')}::${basename(file)}`
        : mainId;
    for (const { line, label, text } of block.fields) {
      const view = entry.views.at(-1);
      const term = entry.terms.at(-1);
      if (label === 'Bild:') entry.views.push({ line, file: text, id: idOfView(text), limits: [] });
      else if (label === 'Begriff:') entry.terms.push({ line, id: text });
      else if (label === 'Grenze:') (view ?? entry).limits.push(text);
      else if (label === 'Ansicht:' && view) view.title = text;
      else if (label === 'Kennung:' && view) view.id = text;
      else if (label === 'Unterschrift:' && view) view.caption = text;
      else if (label === 'Einordnung:' && term) term.uncertainty = text;
    }
    if (!id || !title || !entry.reference || entry.views.length === 0)
      report(block.line, 'Erwartet: „4:3 id“, darunter Bezug, Titel und mindestens ein Bild.');
    if (new Set(entry.views.map((view) => view.id)).size < entry.views.length)
      report(block.line, 'Zwei Bilder haben dieselbe Kennung.');
    return entry;
  });
}

function textsOf<Label extends string>(block: LabelledBlock<Label>, label: Label): string[] {
  return block.fields.filter((field) => field.label === label).map(({ text }) => text);
}

function checkWording({ fields }: LabelledBlock<string>, report: Report): void {
  for (const { line, label, text } of fields) {
    if (label === 'Kennung:') continue;
    for (const fault of findStyleFaults(text)) report(line, fault);
  }
}
