import { formatVerseReference } from '../../core/references.ts';
import { displayVerseText } from '../../display/reading-text.ts';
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
  const highlightOptions = useHighlightOptions(panel);
  const wordNotes = note.wordNotes?.map((word) => word.text).filter(Boolean) ?? [];
  return (
    <SearchResultCard
      reference={verse ? formatVerseReference(verse) : note.reference}
      text={note.text || wordNotes.join(' · ') || 'Markierung ohne Notiz'}
      verseText={verse && displayVerseText(verse)}
      query={panel.searched}
      highlightOptions={highlightOptions}
      openVerse={verse && (() => openVerse(verse))}
      compareVerse={verse && compareVerse && (() => compareVerse(verse))}
      hint={
        verse
          ? 'Eigene Notiz · „Kopieren“ kopiert nur den zugehörigen Vers, nicht deine Notiz.'
          : 'Nicht im aktiven Textpaket enthalten'
      }
    />
  );
}
