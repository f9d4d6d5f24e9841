import { useMemo } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { listedVerseText } from '../../display/reading-text.ts';
import { notedVerse, notedWord } from '../../store/noted-words.ts';
import type { PersonalNote } from '../../store/personal-data.ts';
import { findExcerpt } from '../engine/excerpt.ts';
import type { TextBeside } from '../engine/texts-beside.ts';
import { noteWordMatcher } from '../personal-notes.ts';
import { useIsComparable } from '../reading-verse.ts';
import { useHighlightOptions } from './highlight-options.ts';
import { SearchResultCard } from './SearchResultCard.tsx';
import type { NoteHit, SearchPanelState } from './use-search-panel.ts';

/** The reader's own notes that hold the query. */
export function FoundNotes({ panel }: { panel: SearchPanelState }) {
  const { noteHits, settings, show } = panel;
  return (
    <div className="results personal-search-results">
      <p className="eyebrow">TREFFER IN DEINEN NOTIZEN</p>
      {noteHits.slice(0, settings.personalLimit).map((hit) => (
        <FoundNote key={hit.key} hit={hit} panel={panel} />
      ))}
      {noteHits.length > settings.personalLimit && (
        <button
          type="button"
          className="button search-more"
          onClick={() => show({ personalLimit: settings.personalLimit + 25 })}
        >
          Weitere 25 Notizen anzeigen
        </button>
      )}
    </div>
  );
}

function FoundNote({ hit, panel }: { hit: NoteHit; panel: SearchPanelState }) {
  const { note, verse } = hit;
  const { openVerse, compareVerse } = panel.props;
  const isComparable = useIsComparable(verse);
  const panelOptions = useHighlightOptions(panel);
  const { searched, wordStarts, settings } = panel;
  const highlightOptions = useMemo(
    () =>
      settings.searchMode === 'classic'
        ? { isFound: noteWordMatcher(searched, wordStarts) }
        : panelOptions,
    [settings.searchMode, searched, wordStarts, panelOptions],
  );
  const wordNotes = note.wordNotes?.map((word) => word.text).filter(Boolean) ?? [];
  const text = note.text || wordNotes.join(' · ') || 'Markierung ohne Notiz';
  return (
    <SearchResultCard
      reference={verse ? formatVerseReference(verse) : note.reference}
      text={text}
      excerpt={findExcerpt(searched, text, textsBesideNote(note, verse))}
      verseText={verse && listedVerseText(verse)}
      query={searched}
      highlightOptions={highlightOptions}
      openVerse={verse && (() => openVerse(verse))}
      compareVerse={verse && isComparable && compareVerse ? () => compareVerse(verse) : undefined}
      hint={
        verse
          ? 'Eigene Notiz · „Kopieren“ kopiert nur den zugehörigen Vers, nicht deine Notiz.'
          : 'Nicht im aktiven Textpaket enthalten'
      }
    />
  );
}

/** A note is also found by the words that it marks and by what it says about each. */
function textsBesideNote(note: PersonalNote, verse: Verse | undefined): TextBeside[] {
  return [
    ...(note.wordNotes ?? []).map((word) => ({
      label: notedWord(note, word, verse),
      text: word.text,
    })),
    { label: 'Markiert', text: notedVerse(note, verse) },
  ];
}
