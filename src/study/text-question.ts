const longestTitle = 90;

/**
 * The note on a disputed place may begin with a line that names the question. A longer first line is
 * already the discussion.
 */
export function splitTextQuestion(text: string): { title: string | null; discussion: string } {
  const [, firstLine = '', rest = ''] =
    /^([^\r\n]*)(?:\r?\n)+([\s\S]*)$/.exec(text.trimStart()) ?? [];
  const title = firstLine
    .replace(/[*#_`]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  const isTitle = title !== '' && title.length <= longestTitle;
  return isTitle ? { title, discussion: rest } : { title: null, discussion: text };
}
