import { allVerses } from '../../core/references.ts';
import { rememberFor } from '../../core/remember.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { displayStudyNotes } from '../../display/notes.ts';
import { buildDisplayParts } from '../../display/parts.ts';
import { verseTextWithHints } from '../../display/reading-text.ts';
import { classicForm } from '../words/folds.ts';
import { splitWords } from '../words/tokens.ts';
import { WordIndex } from '../words/word-index.ts';
import type { SearchScope } from './options.ts';

/** The verses of a pack and, for each scope searched so far, their texts in classic form. */
export class SearchScopes {
  readonly verses: readonly Verse[];
  readonly #texts = new Map<SearchScope, readonly string[]>();
  readonly #words = new Map<SearchScope, WordIndex>();

  constructor(pack: TextPack) {
    this.verses = allVerses(pack);
  }

  /** In the order of `verses`. */
  texts(scope: SearchScope): readonly string[] {
    let texts = this.#texts.get(scope);
    if (!texts) {
      texts = this.verses.map((verse) => classicForm(this.#pieces(scope, verse).join('\n')));
      this.#texts.set(scope, texts);
    }
    return texts;
  }

  /** The words of these texts, by their numbers. */
  words(scope: SearchScope): WordIndex {
    let index = this.#words.get(scope);
    if (!index) {
      index = new WordIndex();
      for (const [number, text] of this.texts(scope).entries()) index.add(number, splitWords(text));
      this.#words.set(scope, index);
    }
    return index;
  }

  #pieces(scope: SearchScope, verse: Verse): string[] {
    switch (scope) {
      case 'text':
        return [verseTextWithHints(verse)];
      case 'text-studies':
        return [verseTextWithHints(verse), ...displayStudyNotes(verse).map((note) => note.text)];
      case 'alternatives':
        return alternativesOf(verse);
      default:
        return displayStudyNotes(verse).flatMap((note) => (note.kind === scope ? note.text : []));
    }
  }
}

export const searchScopes = rememberFor((pack: TextPack) => new SearchScopes(pack));

/** The alternatives that the reader shows beside the verse. */
export function alternativesOf(verse: Verse): string[] {
  return buildDisplayParts(verse).flatMap((part) =>
    typeof part !== 'string' && part.alternative ? part.alternative : [],
  );
}
