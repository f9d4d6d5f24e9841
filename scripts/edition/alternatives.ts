import type { Verse } from '../../src/core/text-pack.ts';
import { buildDisplayParts } from '../../src/display/parts.ts';
import { displaySegmentText } from '../../src/display/reading-text.ts';

/** Alternatives that give a reader nothing, since the verse on the screen says the same. */
export function findIdleAlternatives(verse: Verse): string[] {
  let offset = 0;
  return buildDisplayParts(verse).flatMap((part) => {
    const text = typeof part === 'string' ? part : part.text;
    const shown = comparable(displaySegmentText(text, offset, verse));
    offset += text.length;
    if (typeof part === 'string') return [];
    return part.alternative.split('; ').filter((words) => words && comparable(words) === shown);
  });
}

/** "Tag und Nacht" says the same as "Nacht und Tag"; a question mark makes another sentence. */
function comparable(words: string): string {
  return words
    .replace(/\s*\[w\.[^\]]*\]/g, '')
    .replace(/[⟨⟩,;]/g, '')
    .trim()
    .toLocaleLowerCase('de')
    .split(/ (?=und )|(?<=und) /)
    .filter((piece) => piece !== 'und')
    .sort()
    .join(' und ');
}
