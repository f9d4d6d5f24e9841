import { ArrowRight } from 'lucide-react';
import { bookName } from '../../core/books.ts';
import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import '../../ui/choice-list.css';
import { referenceLine } from '../../xref/captions.ts';
import { buildQ1RangeList } from '../../xref/range-list.ts';
import { formatReferenceRange, type ReferenceRange } from '../../xref/ranges.ts';
import { q1StudyTab } from '../../xref/study-tab.ts';
import { useReader } from '../reader-context.ts';
import type { VerseView } from './chapter-view.ts';
import type { VerseHandlers } from './verse-handlers.ts';

interface CrossReferenceMarkerProps {
  view: VerseView;
  open: boolean;
  handlers: VerseHandlers;
}

/** "Q1": the passages that speak of the same thing. */
export function CrossReferenceMarker({ view, open, handlers }: CrossReferenceMarkerProps) {
  const { verse, referenceRanges } = view;
  return (
    <MarkerPopup
      className="study-marker note-q1"
      marker="Q1"
      label={`Q1: Querverweise zu Vers ${verse.number}`}
      title="Q1 · Querverweise"
      closeLabel="Querverweise schließen"
      study
      tab={() => q1StudyTab(verse, referenceRanges[0] as ReferenceRange)}
      open={open}
      onOpenChange={(next) => handlers.showVersePopup(verse, 'references', next)}
      popup={{ className: 'study-popup note-q1', 'data-study-kind': 'Q1' }}
    >
      <ReferenceList verse={verse} />
    </MarkerPopup>
  );
}

function ReferenceList({ verse }: { verse: Verse }) {
  const { place, store, crossReferences } = useReader();
  const reference = formatVerseReference(verse);
  const entries = buildQ1RangeList(verse, place.pack);
  return (
    <>
      <p className="note-reference">
        {isAndroidEdgeStudySheets() ? reference : `Verknüpfte Bereiche zu Vers ${verse.number}`}
      </p>
      <ul
        className="choice-list q1-reference-list"
        aria-label={`Verknüpfte Bibelstellen zu ${reference}`}
      >
        {entries.map((entry) => {
          const { range, targets } = entry;
          const available = targets.length > 0;
          const count = range.references.length;
          return (
            // A verse may name the same passage twice.
            <li key={entries.indexOf(entry)}>
              <button
                type="button"
                disabled={!available || !store.ready}
                onClick={() => crossReferences.open({ origin: verse, ...entry })}
              >
                <span>{formatReferenceRange(range)}</span> <ArrowRight aria-hidden size={16} />
                <small>
                  {!available
                    ? `${bookName(range.bookId)} wird verfügbar, sobald das Buch eingebunden ist.`
                    : count > 1
                      ? `${count} Verse · im Vergleich lesen`
                      : 'Im Vergleich lesen'}
                </small>
              </button>
            </li>
          );
        })}
      </ul>
      <details>
        <summary>Verweisangabe</summary>
        <p>({referenceLine(verse, place.pack)})</p>
      </details>
    </>
  );
}
