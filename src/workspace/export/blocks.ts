/** A piece of what a tab shows, in the order in which one reads it. */
export type ExportBlock = { kind: 'heading' | 'paragraph'; text: string } | ImageBlock;

export interface ImageBlock {
  kind: 'image';
  src: string;
  alt: string;
  /** Numbers on the picture, which the text below it explains; their place is in percent. */
  pins: { number: string; left: number; top: number }[];
}

const maximumText = 500_000;

/**
 * Reads the headings, paragraphs and pictures off a tab, whatever it shows. What only serves the
 * screen is left out; components mark it with `data-export-omit`. What only paper needs is `hidden`
 * and marked with `data-export-keep`. A note that is read page by page has its whole text in
 * `data-study-export-note`.
 */
export function studyExportBlocks(element: Element): ExportBlock[] {
  const copy = element.cloneNode(true) as Element;
  for (const lineBreak of copy.querySelectorAll('br')) {
    lineBreak.replaceWith(lineBreak.closest('.lxx-caption') ? ' · ' : ' ');
  }
  for (const note of copy.querySelectorAll('[data-study-export-note]')) {
    note.replaceWith(wholeNote(note.getAttribute('data-study-export-note') ?? ''));
  }
  for (const control of copy.querySelectorAll(forScreenOnly)) control.remove();
  for (const button of copy.querySelectorAll('button')) replaceButton(button);
  for (const item of copy.querySelectorAll('ol > li'))
    item.prepend(`${item.getAttribute('value')}. `);
  for (const link of copy.querySelectorAll('a')) writeOutAddress(link);

  const blocks = withoutRepeatedHeadings(blocksIn(copy));
  const length = blocks.reduce(
    (sum, block) => sum + (block.kind === 'image' ? 0 : block.text.length),
    0,
  );
  if (length > maximumText) {
    throw new Error('Bitte diesen sehr großen Studienplatz in mehreren Teilen exportieren.');
  }
  return blocks;
}

/**
 * With single blanks, and without what no Word file may hold: control characters, and the sign that text
 * copied from a PDF has where a word was divided.
 */
export function normalizeExportText(text: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what it removes
  const readable = text.replace(/[\0-\x08\x0b\x0c\x0e-\x1f\ufffe\uffff]/g, '');
  return readable.replace(/\s+/g, ' ').trim();
}

const forScreenOnly = `[data-export-omit], .sr-only, nav, label, legend, input, select, textarea, output,
  svg, script, style, [role="status"]:not([data-export-keep]), [role="alert"]`;

function wholeNote(text: string): Element {
  const note = document.createElement('div');
  for (const paragraph of text.split(/\n+/)) {
    const plain = paragraph.replace(/\*\*([^*]+)\*\*/g, '$1').replace(/\*([^*]+)\*/g, '$1');
    note.append(textElement('p', plain));
  }
  return note;
}

/**
 * A row of a list becomes what it says, unless all that it leads to follows; words in a sentence or heading
 * stay, the others only do something.
 */
function replaceButton(button: HTMLButtonElement): void {
  if (button.matches('.overview-list > li > button')) {
    const excerpts = button.nextElementSibling
      ? []
      : [...button.querySelectorAll('.overview-excerpt')];
    button.replaceWith(
      textElement('h4', button.querySelector('strong, b')?.textContent ?? ''),
      ...excerpts.map(({ textContent }) => textElement('p', textContent ?? '')),
    );
  } else if (button.closest(`p, ${headings}`) || button.matches('.lxx-citation')) {
    button.replaceWith(button.textContent ?? '');
  } else button.remove();
}

/** On paper one can't follow a link. */
function writeOutAddress(link: HTMLAnchorElement): void {
  const address = link.getAttribute('href') ?? '';
  if (/^https?:\/\//i.test(address) && !link.textContent?.includes(address)) {
    link.append(` (${address})`);
  }
}

function textElement(name: string, text: string): Element {
  const element = document.createElement(name);
  element.textContent = text;
  return element;
}

const headings = 'h1, h2, h3, h4, h5, h6, summary';
const textBlocks = `${headings}, p, li, figcaption, dt, dd, blockquote`;
const containers = `${textBlocks}, div, section, article, details, img`;

function blocksIn(parent: Element): ExportBlock[] {
  return [...parent.childNodes].flatMap((node) => {
    if (node.nodeType === Node.TEXT_NODE) return textBlock('paragraph', node.textContent);
    if (!(node instanceof HTMLElement)) return [];
    if (node.hidden && !('exportKeep' in node.dataset)) return [];
    if (node.getAttribute('aria-hidden') === 'true') return [];
    if (node instanceof HTMLImageElement) {
      const { src, alt } = node;
      return node.getAttribute('src') ? [{ kind: 'image', src, alt, pins: pinsOn(node) }] : [];
    }
    if (node.matches(textBlocks) && !node.querySelector('img, p, li')) {
      return textBlock(node.matches(headings) ? 'heading' : 'paragraph', node.textContent);
    }
    return node.querySelector(containers)
      ? blocksIn(node)
      : textBlock('paragraph', node.textContent);
  });
}

/** A Septuagint passage has its address above it, and again above each verse, even the only one. */
function withoutRepeatedHeadings(blocks: readonly ExportBlock[]): ExportBlock[] {
  let heading = '';
  return blocks.filter((block) => {
    if (block.kind !== 'heading') return true;
    const isRepeated = block.text === heading;
    heading = block.text;
    return !isRepeated;
  });
}

function pinsOn(image: HTMLImageElement): ImageBlock['pins'] {
  const pins = image.parentElement?.querySelectorAll<HTMLElement>('.study-image-pin') ?? [];
  return [...pins].map(({ textContent, style }) => ({
    number: textContent,
    left: Number.parseFloat(style.left),
    top: Number.parseFloat(style.top),
  }));
}

function textBlock(kind: 'heading' | 'paragraph', content: string | null): ExportBlock[] {
  const text = normalizeExportText(content ?? '');
  return text ? [{ kind, text }] : [];
}
