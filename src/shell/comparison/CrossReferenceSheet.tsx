import { ArrowRight, X } from 'lucide-react';
import { formatVerseReference } from '../../core/references.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { StudyResizeHandle, StudySheetContent } from '../../ui/StudySheet.tsx';
import { describeComparison, referenceCaption } from '../../xref/captions.ts';
import { formatReferenceRange, referenceRangeKey } from '../../xref/ranges.ts';
import { useReader } from '../reader-context.ts';
import type { CrossReference } from '../reader-view.ts';
import './cross-reference-sheet.css';

/** A passage beside the verse that refers to it. */
export function CrossReferenceSheet({ crossReference }: { crossReference: CrossReference }) {
  const { crossReferences, place } = useReader();
  const { origin, range, targets } = crossReference;
  const [first] = targets;
  const caption = referenceCaption(origin, range, place.verses);
  return (
    <aside
      className="q1-preview"
      data-study-resizable="q1"
      data-study-kind="Q1"
      aria-label={`Querverweis zu ${formatVerseReference(origin)}`}
    >
      <StudyResizeHandle label="Q1" onDismiss={crossReferences.close} />
      <StudySheetContent>
        <header className="q1-preview-header">
          <div>
            <small>Zu {formatVerseReference(origin)}</small>
            <h2>{formatReferenceRange(range)}</h2>
          </div>
          <button
            type="button"
            className="icon-button"
            aria-label="Querverweis schließen"
            onClick={crossReferences.close}
          >
            <X aria-hidden size={20} />
          </button>
        </header>
        <div className="q1-preview-verses">
          {targets.map((verse) => (
            <p key={verse.id}>
              <b>{verse.number}</b> {renderCitationsAsParentheses(displayVerseText(verse))}
            </p>
          ))}
        </div>
        {caption && (
          <details
            className="q1-comparison-notice"
            key={`${origin.id} ${referenceRangeKey(range)}`}
          >
            <summary>Hinweis zum Vergleich</summary>
            <p>{describeComparison(caption, targets)}</p>
          </details>
        )}
        {targets.length < range.references.length && (
          <p className="q1-preview-missing">
            Nicht alle Verse dieses Bereichs stehen in dieser Textausgabe.
          </p>
        )}
        {first && (
          <button type="button" className="button" onClick={() => crossReferences.follow(first)}>
            Zur Vergleichsstelle im Haupttext <ArrowRight aria-hidden size={18} />
          </button>
        )}
      </StudySheetContent>
    </aside>
  );
}
