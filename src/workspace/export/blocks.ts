/** A piece of what a tab shows, in the order in which one reads it. */
export type ExportBlock =
  { kind: 'heading' | 'paragraph'; text: string } | { kind: 'image'; src: string; alt: string };

const maximumText = 500_000;

/**
 * Reads the headings, paragraphs and pictures off a tab, whatever it shows. What only serves the
 * screen is left out; components mark it with `data-export-omit`. A note that is read page by page
 * has its whole text in `data-study-export-note`.
 */
export function studyExportBlocks(element: Element): ExportBlock[] {
  const copy = element.cloneNode(true) as Element;
  for (const lineBreak of copy.querySelectorAll('br')) {
    lineBreak.replaceWith(lineBreak.closest('.lxx-verse-pairs-caption') ? ' · ' : ' ');
  }
  for (const note of copy.querySelectorAll('[data-study-export-note]')) {
    note.replaceWith(wholeNote(note.getAttribute('data-study-export-note') ?? ''));
  }
  for (const control of copy.querySelectorAll(forScreenOnly)) control.remove();
  for (const button of copy.querySelectorAll('button')) replaceButton(button);
  for (const link of copy.querySelectorAll('a')) writeOutAddress(link);

  const blocks = blocksIn(copy);
  const length = blocks.reduce(
    (sum, block) => sum + (block.kind === 'image' ? 0 : block.text.length),
    0,
  );
  if (length > maximumText) {
    throw new Error('Bitte diesen sehr großen Studienplatz in mehreren Teilen exportieren.');
  }
  return blocks;
}

/** Without control characters, and with single blanks. */
export function normalizeExportText(text: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what it removes
  const readable = text.replace(/[\0-\x08\x0b\x0c\x0e-\x1f]/g, '');
  return readable.replace(/\s+/g, ' ').trim();
}

const forScreenOnly = `[data-export-omit], .sr-only, nav, input, select, textarea, output, svg, script, style,
  [role="status"], [role="alert"]`;

function wholeNote(text: string): Element {
  const note = document.createElement('div');
  for (const paragraph of text.split(/\n+/)) {
    const plain = paragraph.replace(/\*\*([^*]+)\*\*/g, '$1').replace(/\*([^*]+)\*/g, '$1');
    note.append(textElement('p', plain));
  }
  return note;
}

/** A row of a list becomes what it says, a citation stays in its sentence, the others only do something. */
function replaceButton(button: HTMLButtonElement): void {
  if (button.matches('.overview-list > li > button')) {
    const excerpts = [...button.querySelectorAll('.overview-excerpt')];
    button.replaceWith(
      textElement('h4', button.querySelector('strong, b')?.textContent ?? ''),
      ...excerpts.map(({ textContent }) => textElement('p', textContent ?? '')),
    );
  } else if (button.matches('p button, .lxx-citation, .lxx-study-reference')) {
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

const textBlocks = 'h1, h2, h3, h4, h5, h6, p, li, summary, figcaption, dt, dd, blockquote';
const containers = 'p, h1, h2, h3, h4, h5, h6, div, section, article, ul, ol, li, details, img';

function blocksIn(parent: Element): ExportBlock[] {
  return [...parent.childNodes].flatMap((node) => {
    if (node.nodeType === Node.TEXT_NODE) return textBlock('paragraph', node.textContent);
    if (!(node instanceof HTMLElement)) return [];
    if (node.hidden || node.getAttribute('aria-hidden') === 'true') return [];
    if (node instanceof HTMLImageElement) {
      return node.getAttribute('src') ? [{ kind: 'image', src: node.src, alt: node.alt }] : [];
    }
    if (node.matches(textBlocks) && !node.querySelector('img, p, li')) {
      const isHeading = node.matches('h1, h2, h3, h4, h5, h6, summary');
      return textBlock(isHeading ? 'heading' : 'paragraph', node.textContent);
    }
    return node.querySelector(containers)
      ? blocksIn(node)
      : textBlock('paragraph', node.textContent);
  });
}

function textBlock(kind: 'heading' | 'paragraph', content: string | null): ExportBlock[] {
  const text = normalizeExportText(content ?? '');
  if (!text) return [];
  // On paper the description stands below its heading.
  return [{ kind, text: text === 'Bildbeschreibung lesen' ? 'Bildbeschreibung' : text }];
}
