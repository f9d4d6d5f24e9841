import type { NoteSource, StudyNote } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { isPlace } from './places.ts';

/** A study note with the line of its heading, so that later checks can name it. */
export interface SourceNote {
  line: number;
  note: StudyNote;
  /** Where its first paragraph ends on Android's edge sheets, if that is earlier than elsewhere. */
  edgeParagraph?: number;
}

/** Stands between two sentences of a long paragraph. */
const edgeMark = ' ¶ ';

/**
 * Reads "## 1:18 SN1" and the paragraphs below it into a map by "chapter:verse". "Bezug: …" and
 * "Quelle: …" may stand between the two.
 */
export function parseNotes(
  bookId: string,
  source: string,
  idOfVerse: (place: string) => string,
  report: Report,
): Map<string, SourceNote[]> {
  const notes = new Map<string, SourceNote[]>();
  const heads = [...source.matchAll(/^## (.*)$/gm)];
  const before = source.slice(0, heads[0]?.index).trim();
  if (before && !before.startsWith('# ')) report(1, 'Vor der ersten Überschrift steht nur „# …“.');
  for (const [index, head] of heads.entries()) {
    const line = source.slice(0, head.index).split('\n').length;
    const [, place = '', kind = '', question] =
      /^(\d+:\d+) (SN[12])( Textfrage)?$/.exec(head[1] ?? '') ?? [];
    const body = source.slice(head.index + head[0].length, heads[index + 1]?.index).trim();
    const { text: marked, reference, sources } = readBody(body, (message) => report(line, message));
    const text = marked.replace(edgeMark, ' ');
    const edgeParagraph = marked.indexOf(edgeMark);
    if (!isPlace(bookId, place) || !text) {
      report(line, 'Erwartet: „## 1:18 SN1“ mit einem Vers dieses Buches, darunter die Notiz.');
      continue;
    }
    const others = notes.get(place) ?? [];
    const number = others.filter(({ note }) => note.kind === kind).length + 1;
    const note: StudyNote = {
      id: `${idOfVerse(place)}-${kind.toLowerCase()}-${number}`,
      kind: kind as StudyNote['kind'],
      text,
      ...(text.includes('**') && { format: 'markdown' }),
      ...(question && { emphasis: 'major-text-question' }),
      ...(sources.length > 0 && { sources }),
      ...(reference && { reference }),
    };
    notes.set(place, [...others, { line, note, ...(edgeParagraph > 0 && { edgeParagraph }) }]);
  }
  return notes;
}

/** What stands between a heading and the text belongs to the note, not to its words. */
function readBody(body: string, fault: (message: string) => void) {
  const lines = body.split('\n');
  const sources: NoteSource[] = [];
  let reference = '';
  for (let head: RegExpExecArray | null; ; lines.shift()) {
    head = /^(Bezug|Quelle): (.+)$/.exec(lines[0] ?? '');
    if (!head) break;
    const [, label, words = ''] = head;
    const [, name, url] = /^(.+) (https:\/\/\S+)$/.exec(words) ?? [];
    if (label === 'Bezug') {
      reference = words;
      if (!/^\d+,\d/.test(words)) fault('Erwartet: „Bezug: 3,22–26“, ohne den Namen des Buches.');
    } else if (name && url) sources.push({ label: name, url });
    else fault('Erwartet: „Quelle: Bezeichnung https://…“.');
  }
  return { text: lines.join('\n').trim(), reference, sources };
}
