/*
 * Joins the query field, the filters and the list of hits into one search view. The query belongs
 * to the caller, while filters, keyword choice and hit limit live in the search memory, which is
 * tied to the session, the pack and the query. Typing goes through search and refreshes the list;
 * submitting first tries to open a verse and falls back to search. While a query could mean a
 * place or a word, a note asking for the choice takes the place of the list.
 */
import { useId } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { classes } from '../../ui/classes.ts';
import { scrollSheetToTop } from '../../ui/StudySheet.tsx';
import { defaultSearchFilters, type WebSearchFilters } from '../engine/options.ts';
import {
  findOfferedPlace,
  findReferenceTarget,
  goToHits,
  type SubmitMode,
  versesOfRange,
} from '../query-target.ts';
import { hitPage, IndexedResultList } from './IndexedResultList.tsx';
import { NativeSearchComposer } from './NativeSearchComposer.tsx';
import { SearchFilterMenu } from './SearchFilterMenu.tsx';
import { type SearchMemory, useSearchMemory } from './search-memory.ts';
import type { HitActions } from './VerseHits.tsx';
import './search.css';

interface NativeSearchSettings {
  /**
   * Travels with the query in the search memory. A change of filters also sets the limit back to
   * one page.
   */
  filters: WebSearchFilters;
  /** The reader wants a book's name as a word. */
  keyword: boolean;
  /** Number of hits shown. */
  limit: number;
}

export interface NativeSearchMemory extends SearchMemory<NativeSearchSettings> {
  /** The notes were searched last, not the text. */
  notes?: boolean;
}

interface NativeSearchContentProps extends HitActions {
  pack: TextPack;
  /** The pack holds only a piece of the text until the whole is there. */
  isLoading?: boolean;
  query: string;
  setQuery: (query: string) => void;
  session?: React.RefObject<NativeSearchMemory | null>;
  /** In the narrow panel beside the chapter. */
  compact?: boolean;
}

const examples = ['Apg 20,7', 'Mt 4,5–10', 'Jesus Brot Lebens'];

/** Search for passages and words in the text, with filters and everything found. */
export function NativeSearchContent(props: NativeSearchContentProps) {
  const { pack, isLoading, query, setQuery, session, compact, openVerse, compareVerse } = props;
  const id = useId();
  // The object holds the starting values: default filters, no keyword choice and one page of hits.
  const { settings, change, onHitsShown } = useSearchMemory(session, pack, query, {
    filters: defaultSearchFilters(),
    keyword: false,
    limit: hitPage,
  });
  const { filters, keyword, limit } = settings;
  // Once the reader has chosen the keyword, no place is offered here any more, so the result list
  // is drawn even for a text such as a book's name.
  const offered = keyword ? null : findOfferedPlace(pack, query);

  function search(text: string, asKeyword = false) {
    // Runs for typed text and for the examples too, where asKeyword stays false. An earlier
    // keyword choice therefore ends with the next edit, and the list starts again at one page.
    change({ keyword: asKeyword, limit: hitPage });
    setQuery(text);
    // The sheet is scrolled just in the narrow panel, starting from the field that carries this
    // id.
    if (compact) scrollSheetToTop(document.getElementById(id));
  }

  function submit(text: string, mode: SubmitMode) {
    const field = document.getElementById(id);
    if (field) goToHits(field);
    // The mode decides how the text is read as a reference. Without a verse in return the text is
    // searched, and 'keyword' is kept as a setting so that the offer does not come up again for
    // the same words.
    const verse = findReferenceTarget(pack, text, mode);
    // The range goes along with the target verse, so the caller learns the whole passage and not
    // just the verse to open.
    if (verse) openVerse(verse, versesOfRange(pack, text));
    else search(text, mode === 'keyword');
  }

  return (
    <div className={classes('native-search', compact && 'native-search-compact')}>
      <NativeSearchComposer
        id={id}
        label={compact ? 'Stelle oder Wort' : 'Bibelstelle oder Wörter suchen'}
        searchLabel={compact ? 'Schnellvergleich durchsuchen' : 'Bibel durchsuchen'}
        value={query}
        onChange={search}
        onSubmit={submit}
        pack={pack}
        compact={compact}
      />
      <SearchFilterMenu
        value={filters}
        onChange={(next) => change({ filters: next, limit: hitPage })}
        pack={pack}
      />
      {!query.trim() && (
        <p className="search-examples">
          Beispiele:
          {examples.map((example) => (
            <button key={example} type="button" className="button" onClick={() => search(example)}>
              {example}
            </button>
          ))}
        </p>
      )}
      {offered ? (
        <p className="search-note">
          Wähle oben „{offered.isBook ? 'Buch' : 'Stelle'}“ zum Lesen oder „Stichwort“ für die
          Wortsuche.
        </p>
      ) : (
        <IndexedResultList
          {...{ pack, isLoading, query, filters, limit, onHitsShown, openVerse, compareVerse }}
          asWords={keyword}
          onLimit={(next) => change({ limit: next })}
          otherWay={
            filters.mode === 'classic' && (
              <button
                type="button"
                className="button search-other-way"
                onClick={() => change({ filters: { ...filters, mode: 'intelligent' } })}
              >
                Intelligente Suche versuchen
              </button>
            )
          }
        />
      )}
    </div>
  );
}
