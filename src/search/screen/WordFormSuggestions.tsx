import { useMemo } from 'react';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import type { VerseSearchOptions } from '../engine/options.ts';
import { useVerseSearch } from '../use-verse-search.ts';
import { wordFamilyKey } from '../words/families.ts';
import { foldForSearch } from '../words/folds.ts';

interface WordFormSuggestionsProps {
  pack: TextPack;
  query: string;
  onChoose: (form: string) => void;
  /** The word itself was found. Longer ones, such as "verlorenes" after "verloren", lead to more. */
  found?: boolean;
}

const options: VerseSearchOptions = { content: 'text', mode: 'intelligent', allTerms: true };
const longerWords: VerseSearchOptions = { ...options, prefixTerms: true };

/** Offers other forms of a word, because the classic search finds only the one that was typed. */
export function WordFormSuggestions(props: WordFormSuggestionsProps) {
  const word = props.query.trim();
  return /^[\p{L}\p{M}]{4,}$/u.test(word) && <WordForms {...props} query={word} />;
}

function WordForms({ pack, query: word, onChoose, found = false }: WordFormSuggestionsProps) {
  const search = useVerseSearch(pack, word, found ? longerWords : options);
  const { found: verses, pending } = search;
  const forms = useMemo(() => otherForms(word, verses, found), [word, verses, found]);
  if (pending || forms.length === 0) return null;
  return (
    <div className="search-recovery" data-export-omit>
      <p>Passende Wortformen im Text:</p>
      <div className="search-suggestions">
        {forms.map((form) => (
          <button key={form} type="button" className="button" onClick={() => onChoose(form)}>
            {form}
          </button>
        ))}
      </div>
    </div>
  );
}

/** Up to five, in the order in which the verses hold them. */
function otherForms(word: string, verses: readonly Verse[], longer: boolean): string[] {
  const folded = foldForSearch(word);
  const family = wordFamilyKey(word);
  const forms = new Map<string, string>();
  for (const verse of verses) {
    for (const form of displayVerseText(verse).match(/[\p{L}\p{M}]+/gu) ?? []) {
      const key = foldForSearch(form);
      const isForm = wordFamilyKey(form) === family || (longer && key.startsWith(folded));
      if (key !== folded && isForm) forms.set(key, form);
    }
  }
  return [...forms.values()].slice(0, 5);
}
