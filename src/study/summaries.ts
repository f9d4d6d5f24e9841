import type { StudyNote } from '../core/text-pack.ts';
import { isTextQuestion } from '../display/notes.ts';

const longestTitle = 90;
const longestPreview = 160;
/** A shorter paragraph is a heading or leads in; it says little about the question. */
const tellingLength = 70;

/** What a list says of notes. */
export interface NoteSummary {
  title: string;
  preview?: string;
}

/** The notes of one group. A text question is named by its title, others by how they begin. */
export function summarizeNotes(notes: readonly StudyNote[]): NoteSummary {
  const question = notes.find(isTextQuestion);
  if (question) return summarizeTextQuestion(question.text);
  return { title: notes.map(({ text }) => noteLine(text)).join(' · ') };
}

/** A note as one line, without its signs for headings and emphasis. */
export function noteLine(text: string): string {
  return text.replaceAll('*', '').replace(/\s+/g, ' ').trim();
}

/**
 * The note on a disputed place may begin with a line that names the question. A longer first line is
 * already the discussion.
 */
export function splitTextQuestion(text: string): { title: string | null; discussion: string } {
  const [, firstLine = '', rest = ''] =
    /^([^\r\n]*)(?:\r?\n)+([\s\S]*)$/.exec(text.trimStart()) ?? [];
  const title = plainLine(firstLine);
  const isTitle = title !== '' && title.length <= longestTitle;
  return isTitle ? { title, discussion: rest } : { title: null, discussion: text };
}

/** What the question is called, and the first thing said about it. */
function summarizeTextQuestion(text: string): NoteSummary {
  const [title = 'Textfrage zum Vers', ...discussion] = text
    .split('\n')
    .map(plainLine)
    .filter((line) => line !== '');
  const preview = discussion.find((line) => line.length > tellingLength) ?? discussion[0] ?? '';
  return { title: shorten(title, longestTitle), preview: shorten(preview, longestPreview) };
}

function plainLine(line: string): string {
  return line
    .replace(/[*#_`]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();
}

function shorten(text: string, length: number): string {
  if (text.length <= length) return text;
  const cut = text.slice(0, length - 1);
  const lastBlank = cut.lastIndexOf(' ');
  return `${lastBlank > 0 ? cut.slice(0, lastBlank) : cut}…`;
}
