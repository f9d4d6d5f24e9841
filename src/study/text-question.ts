import type { StudyNote } from '../core/text-pack.ts';

const longestTitle = 90;

/** The first line of a disputed place names the question; the discussion follows it. */
export function textQuestionTitle({ text }: Pick<StudyNote, 'text'>): string {
  const lines = text
    .split(/\r?\n/)
    .map((line) => line.replace(/[*#_`]+/g, '').replace(/\s+/g, ' '));
  return shorten(lines.map((line) => line.trim()).find(Boolean) ?? 'Textfrage zum Vers');
}

/** The text without its first line; a single line stays. */
export function stripFirstLine({ text }: Pick<StudyNote, 'text'>): string {
  return text.replace(/^\s*[^\r\n]*(?:\r?\n)+/, '');
}

function shorten(text: string): string {
  if (text.length <= longestTitle) return text;
  const cut = text.slice(0, longestTitle - 1);
  return `${cut.replace(/\s+\S*$/, '')}…`;
}
