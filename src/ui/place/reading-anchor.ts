import { pixels } from '../sheet/measure.ts';
import { characterRange, type TextAnchor } from './text-anchor.ts';

/**
 * A character of a verse. Offsets count the verse's own words only, so the place outlives markers and
 * notes that come and go around them.
 */
export interface ReadingAnchor extends TextAnchor {
  verseId: string;
  offset: number;
}

/** The word at the top of the visible Bible text. */
export function findReadingAnchor(): ReadingAnchor | null {
  const line = coveringHeight() + 4;
  const bottom = window.innerHeight;
  for (const verse of document.querySelectorAll('.reader-card .verse')) {
    const box = verse.getBoundingClientRect();
    if (!box.height || box.bottom <= line) continue;
    if (box.top >= bottom) break;
    const first = firstCharacterBelow(readingTextNodes(verse), line, bottom);
    if (first) return readingAnchor({ verseId: verse.id, ...first });
  }
  return null;
}

/** The anchor at a place, such as one that was kept as plain data. */
export function readingAnchor({ verseId, offset, top }: Omit<ReadingAnchor, 'box'>): ReadingAnchor {
  return {
    ...{ verseId, offset, top },
    box() {
      const verse = document.querySelector(`.reader-card .verse#${CSS.escape(verseId)}`);
      return verse && (characterBox(verse, offset) ?? verse.getBoundingClientRect());
    },
  };
}

/** Height of what stays at the top of the window while the text scrolls under it. */
export function stickyChromeHeight(): number {
  const search = document.querySelector('.reader-search-sticky');
  const tabs = document.querySelector('.native-reader-mode-tabs');
  const searchTop = search ? Math.max(0, pixels(getComputedStyle(search).top)) : 0;
  return searchTop + height(search) + height(tabs);
}

/** As much of it as covers the text now: the tabs may have made room. */
export function coveringHeight(): number {
  const hiddenTabs = document.querySelector('.native-reader-mode-tabs[data-hidden="true"]');
  return stickyChromeHeight() - height(hiddenTabs);
}

const height = (element: Element | null) => element?.getBoundingClientRect().height ?? 0;

function* readingTextNodes(verse: Element): Generator<Text> {
  const walker = document.createTreeWalker(verse, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    if (node.parentElement?.closest('.reading-verse-text')) yield node;
  }
}

function characterBox(verse: Element, offset: number): DOMRect | null {
  let start = 0;
  for (const node of readingTextNodes(verse)) {
    if (offset < start + node.length) {
      return characterRange(node, offset - start).getBoundingClientRect();
    }
    start += node.length;
  }
  return null;
}

function firstCharacterBelow(
  nodes: Iterable<Text>,
  line: number,
  bottom: number,
): { offset: number; top: number } | null {
  let start = 0;
  for (const node of nodes) {
    for (let index = firstIndexBelow(node, line); index < node.length; index++) {
      const box = characterRange(node, index).getBoundingClientRect();
      if (box.top >= bottom) return null;
      const visible = box.width > 0 && box.height > 0 && box.top >= line;
      if (visible && node.data.charAt(index).trim()) return { offset: start + index, top: box.top };
    }
    start += node.length;
  }
  return null;
}

/** Text runs downwards, so a few probes find the first character whose top is not above the line. */
function firstIndexBelow(node: Text, line: number): number {
  let low = 0;
  let high = node.length;
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if (characterRange(node, middle).getBoundingClientRect().top < line) low = middle + 1;
    else high = middle;
  }
  return low;
}
