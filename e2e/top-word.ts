import type { Page } from '@playwright/test';

interface Word {
  verse: string;
  /** Its first letter among those of the verse. */
  letter: number;
  /** How far it stands below all that lies over the text. */
  below: number;
}

/** The first word that can be read, or the one known from before, where it stands now. */
export function topWord(page: Page, known?: Word | null): Promise<Word | null> {
  return page.evaluate((known) => {
    const covers = [
      ...document.querySelectorAll('.reader-search-sticky, .native-reader-mode-tabs'),
    ];
    const line = Math.max(...covers.map((cover) => cover.getBoundingClientRect().bottom));
    const range = document.createRange();
    for (const verse of document.querySelectorAll(known ? `#${known.verse}` : '.verse')) {
      let letter = 0;
      const words = document.createTreeWalker(verse, NodeFilter.SHOW_TEXT);
      while (words.nextNode()) {
        const node = words.currentNode as Text;
        if (!node.parentElement?.closest('.reading-verse-text')) continue;
        for (let index = 0; index < node.length; index++, letter++) {
          range.setStart(node, index);
          range.setEnd(node, index + 1);
          const { width, top } = range.getBoundingClientRect();
          if (known ? letter < known.letter : !width || top < line - 1) continue;
          return { verse: verse.id, letter, below: Math.round(top - line) };
        }
      }
    }
    return null;
  }, known);
}
