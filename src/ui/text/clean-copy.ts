const copyAreas = '.scripture, [data-study-text]';
const editableAreas = 'input, textarea, [contenteditable]:not([contenteditable="false"])';
const leftOut =
  'script, style, svg, select, input, textarea, [hidden], [aria-hidden="true"], .sr-only, nav, .study-verse-actions';
const blocks = 'p, div, section, article, blockquote, h1, h2, h3, h4, h5, h6, li';

/**
 * What the reader selected, as text to paste elsewhere: verse numbers stay, markers and buttons go.
 * `null` leaves the copying to the browser.
 */
export function cleanSelectionText(selection: Selection | null): string | null {
  if (!selection || selection.isCollapsed || selection.rangeCount === 0) return null;
  const start = elementOfNode(selection.anchorNode);
  const end = elementOfNode(selection.focusNode);
  if (![start, end].every((at) => at?.closest(copyAreas) && !at.closest(editableAreas)))
    return null;
  const verseEnd = start?.closest('.scripture.verse-lines') ? '\n' : ' ';
  const ranges = Array.from({ length: selection.rangeCount }, (_, index) =>
    textOf(selection.getRangeAt(index).cloneContents(), verseEnd),
  );
  return normalizeCopiedText(ranges.join('\n')) || null;
}

/** Puts the cleaned text on the clipboard in place of what the browser would copy. */
export function handleReaderCopy(event: ClipboardEvent): void {
  if (event.defaultPrevented || !event.clipboardData) return;
  const text = cleanSelectionText(document.getSelection());
  if (text === null) return;
  event.clipboardData.clearData();
  event.clipboardData.setData('text/plain', text);
  event.preventDefault();
}

function elementOfNode(node: Node | null): Element | null {
  return node instanceof Element ? node : (node?.parentElement ?? null);
}

function textOf(node: Node, verseEnd: string): string {
  if (node instanceof Text) return node.data;
  const inside = () => [...node.childNodes].map((child) => textOf(child, verseEnd)).join('');
  if (!(node instanceof Element)) return inside();
  if (node.matches(leftOut)) return '';
  if (node.matches('details:not([open])')) {
    return [...node.querySelectorAll(':scope > summary')]
      .map((summary) => textOf(summary, verseEnd))
      .join('');
  }
  // A passage that a note names in a sentence is a button, but a part of the text.
  if (node.matches('button:not([data-study-text])')) {
    return node.matches('.verse-number') ? `${inside()} ` : '';
  }
  if (node.matches('br')) return '\n';
  if (node.matches(blocks)) return `\n${inside()}\n`;
  if (node.matches('.verse-unit')) return inside() + verseEnd;
  return inside();
}

export function normalizeCopiedText(text: string): string {
  return text
    .replace(/\r\n?/g, '\n')
    .replace(/[\u00a0\u202f]/g, ' ')
    .replace(/[\u00ad\u200b\ufeff]/g, '')
    .replace(/[\t ]+/g, ' ')
    .replace(/ ?\n ?/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}
