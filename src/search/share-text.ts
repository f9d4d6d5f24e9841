import { renderCitationsAsParentheses } from '../lxx/citations.ts';

/** What leaves the app: the reference, the text and, when wanted, the reader's own note. */
export function buildShareText(
  reference: string,
  text: string,
  note = '',
  withNote = false,
): string {
  const shared = `${reference.trim()}\n${renderCitationsAsParentheses(text.trim())}`;
  if (!withNote || !note.trim()) return shared;
  return `${shared}\n\nMeine persönliche Notiz:\n${note.trim()}`;
}
