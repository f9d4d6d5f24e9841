import { allVerses } from '../../core/references.ts';
import { rememberFor } from '../../core/remember.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { isWithoutText, positionMarkers } from '../../display/omitted-verses.ts';
import { verseTextWithHints } from '../../display/reading-text.ts';
import { classicForm } from '../words/folds.ts';
import { splitWords } from '../words/tokens.ts';
import { WordIndex } from '../words/word-index.ts';
import type { SearchScope } from './options.ts';
import { rememberedWordsOf } from './remembered-words.ts';
import { textsOfScope, traditionalWords } from './texts-beside.ts';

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
      texts = this.verses.map((verse) => classicForm(piecesOf(scope, verse).join('\n')));
      this.#texts.set(scope, texts);
    }
    return texts;
  }

  /** The same; a verse's text with the words by which readers remember it. */
  rememberedTexts(scope: SearchScope): readonly string[] {
    if (scope !== 'text') return this.texts(scope);
    return this.verses.map((verse) => {
      const { words, sayings } = rememberedWordsOf(verse.id);
      return [...piecesOf(scope, verse), ...traditionalWords(verse), words, sayings].join('\n');
    });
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
}

function piecesOf(scope: SearchScope, verse: Verse): string[] {
  const beside = textsOfScope(scope, verse).map(({ text }) => text);
  return scope === 'text' || scope === 'text-studies' ? [textOf(verse), ...beside] : beside;
}

/** Nobody looks for the words of a marker that says why a verse is missing. */
function textOf(verse: Verse): string {
  return isWithoutText(verse) ? positionMarkers.dash : verseTextWithHints(verse);
}

export const searchScopes = rememberFor((pack: TextPack) => new SearchScopes(pack));
