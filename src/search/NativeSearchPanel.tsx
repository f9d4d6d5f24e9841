import { type RefObject, useState } from 'react';
import type { TextPack, Verse } from '../core/text-pack.ts';
import type { PersonalData } from '../store/personal-data.ts';
import SearchPanel from './SearchPanel.tsx';
import { NativeSearchContent, type NativeSearchMemory } from './screen/NativeSearchContent.tsx';
import { useReadyField } from './screen/ready-field.ts';
import { useSearchTextZoom } from './screen/search-text-zoom.ts';
import type { SearchPanelMemory } from './screen/use-search-panel.ts';

interface NativeSearchPanelProps {
  pack: TextPack;
  /** The pack holds only a piece of the text until the whole is there. */
  isLoading?: boolean;
  state: PersonalData;
  query: string;
  setQuery: (query: string) => void;
  openVerse: (verse: Verse, verses?: Verse[]) => void;
  compareVerse: (verse: Verse) => void;
  comparePassage?: (verses: Verse[]) => void;
  session?: RefObject<NativeSearchMemory | null>;
  notesSession?: RefObject<SearchPanelMemory | null>;
}

/** The screen "Suche": the Bible text, or study notes and the reader's own. */
export default function NativeSearchPanel(props: NativeSearchPanelProps) {
  const { pack, query, setQuery, openVerse, compareVerse, comparePassage, session } = props;
  const [inNotes, setInNotes] = useState(session?.current?.notes ?? false);
  const zoom = useSearchTextZoom();
  useReadyField();

  function searchNotes(notes: boolean) {
    setInNotes(notes);
    if (session?.current) session.current.notes = notes;
  }

  return (
    <section
      ref={zoom.bind}
      className="utility-view native-search-panel"
      data-searching={query.trim() !== ''}
    >
      <header className="search-panel-heading">
        <div>
          <p className="eyebrow">IM TEXT FINDEN</p>
          <h1>Suche</h1>
        </div>
        {zoom.percent !== 100 && (
          <button
            type="button"
            className="button"
            aria-label={`Suchtreffer: Textgröße ${zoom.percent} Prozent, zurücksetzen`}
            onClick={zoom.reset}
          >
            {zoom.percent}%
          </button>
        )}
      </header>
      <fieldset className="search-area-choice segments" aria-label="Suchbereich">
        <button type="button" aria-pressed={!inNotes} onClick={() => searchNotes(false)}>
          Bibeltext
        </button>
        <button type="button" aria-pressed={inNotes} onClick={() => searchNotes(true)}>
          Studien & eigene Notizen
        </button>
      </fieldset>
      {inNotes ? (
        <SearchPanel {...props} session={props.notesSession} notesOnly embedded />
      ) : (
        <NativeSearchContent
          {...{ pack, query, setQuery, session, openVerse }}
          isLoading={props.isLoading}
          compareVerse={(verse, verses) =>
            verses && comparePassage ? comparePassage(verses) : compareVerse(verse)
          }
        />
      )}
    </section>
  );
}
