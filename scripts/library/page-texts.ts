import { getDocument, type PDFPageProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

/** A line of a page, as it stands there. */
interface Line {
  text: string;
  left: number;
  right: number;
  /** Height of its baseline above the lower edge, and its letter size. */
  baseline: number;
  size: number;
}

/** Of a page, in points: the margins with running titles and numbers, and the letters of footnotes. */
const layout = { top: 42, bottom: 39, noteSize: 10.5 };

/**
 * The words of each page, to be searched and read: paragraphs instead of lines, divided words joined,
 * small numbers raised, and without what stands in the margins above and below.
 */
export async function readPageTexts(pdf: Uint8Array): Promise<string[]> {
  const task = getDocument({ data: Uint8Array.from(pdf), verbosity: 0 });
  const document = await task.promise;
  const texts: string[] = [];
  for (let number = 1; number <= document.numPages; number++) {
    const page = await document.getPage(number);
    const { height } = page.getViewport({ scale: 1 });
    const lines = (await readLines(page)).filter(
      ({ baseline }) => baseline < height - layout.top && baseline > layout.bottom,
    );
    texts.push(joinLines(lines));
  }
  await task.destroy();
  return texts;
}

async function readLines(page: PDFPageProxy): Promise<Line[]> {
  const lines: Line[] = [];
  for (const item of (await page.getTextContent()).items) {
    if (!('str' in item) || item.str === '') continue;
    const [, , , , left, baseline] = item.transform as number[];
    if (left === undefined || baseline === undefined) continue;
    const line = lines.at(-1);
    const right = left + item.width;
    const isBlank = !item.str.trim();
    const text = item.str;
    // Small numbers are raised; one that stands lower belongs to the footnote below.
    const isNextNote = line && item.height < line.size && baseline < line.baseline;
    const isOff = line && Math.abs(line.baseline - baseline) > 0.7 * line.size;
    if (!line || (!isBlank && (isNextNote || isOff))) {
      if (!isBlank) lines.push({ text, left, right, baseline, size: item.height });
      continue;
    }
    if (!isBlank) line.right = right;
    if (isBlank || item.height > 0.75 * line.size) {
      // A line that began with a raised number has its size from its words.
      const isRaised = item.height > 1.3 * line.size;
      line.text = (isRaised ? raise(line.text) : line.text) + text;
      if (isRaised) Object.assign(line, { baseline, size: item.height });
    } else line.text += raise(text);
  }
  return lines;
}

function raise(text: string): string {
  return text.replace(/\d/g, (digit) => '⁰¹²³⁴⁵⁶⁷⁸⁹'[Number(digit)] ?? digit);
}

function joinLines(lines: readonly Line[]): string {
  let text = '';
  for (const [index, line] of lines.entries()) {
    const before = lines[index - 1];
    const isNote = Math.abs(line.size - layout.noteSize) < 0.1 && /^[⁰¹²³⁴-⁹]/.test(line.text);
    // An indent begins a paragraph, except in lines that are centred.
    const isCentred = before && Math.abs(line.left + line.right - before.left - before.right) < 3;
    const goesOn =
      before &&
      !isNote &&
      before.baseline - line.baseline < 1.4 * before.size &&
      Math.abs(before.size - line.size) < 0.5 &&
      (isCentred || line.left < before.left + 4);
    // A line may also end in the hyphen of "AT-Zitat" or "Ver- und Zusagen".
    const isDivided = text.endsWith('-') && !/^(?:und|oder|bis)\b/.test(line.text);
    if (goesOn && isDivided) text = /^\p{Lu}/u.test(line.text) ? text : text.slice(0, -1);
    else if (goesOn) text = `${text.trimEnd()} `;
    else if (before) text = `${text.trimEnd()}\n\n`;
    text += line.text;
  }
  return text.trim();
}
