import { useLayoutEffect, useRef } from 'react';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import { scrollSheetToTop } from '../ui/StudySheet.tsx';
import {
  findAdjacentQ1Range,
  formatMissingVerses,
  formatQ1RangeOption,
  type Q1RangeEntry,
} from './range-list.ts';
import { formatReferenceRange, type ReferenceRange } from './ranges.ts';
import './cross-reference-sheet.css';

interface Q1RangeNavigatorProps {
  /** All passages that the verse refers to. */
  entries: readonly Q1RangeEntry[];
  /** The passage shown. */
  range: ReferenceRange;
  onSelect: (entry: Q1RangeEntry) => void;
}

/** Leads through the passages of a verse. */
export function Q1RangeNavigator({ entries, range, onSelect }: Q1RangeNavigatorProps) {
  const position = entries.findIndex((entry) => entry.range === range);
  const entry = entries[position];
  const navigation = useRef<HTMLDivElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another passage begins at its top
  useLayoutEffect(() => scrollSheetToTop(navigation.current), [range]);

  // A position without main text may name a verse that is no passage of its own in this list.
  if (!entry) {
    return (
      <div className="q1-preview-navigation">
        <p className="q1-preview-position">{formatReferenceRange(range)}</p>
      </div>
    );
  }

  return (
    <div ref={navigation} className="q1-preview-navigation">
      <StepNavigation
        className="q1-preview-controls"
        label="Zwischen Querverweisen wechseln"
        previous={{ label: 'Vorheriger Querverweis', end: 'Erster Querverweis' }}
        next={{ label: 'Nächster Querverweis', end: 'Letzter Querverweis' }}
        placeAt={(step) => findAdjacentQ1Range(entries, position, step)}
        nameOf={({ range }) => formatReferenceRange(range)}
        onStep={(_, entry) => onSelect(entry)}
      >
        <select
          className="field"
          aria-label="Vergleichsstelle auswählen"
          value={position}
          onChange={(event) => {
            const chosen = entries[Number(event.target.value)];
            if (chosen?.targets.length) onSelect(chosen);
          }}
        >
          {entries.map((option, index) => (
            <option
              key={entries.indexOf(option)}
              value={index}
              disabled={option.targets.length === 0}
            >
              {formatQ1RangeOption(option)}
            </option>
          ))}
        </select>
      </StepNavigation>
      {entries.length > 1 && (
        <p className="q1-preview-position" role="status" aria-atomic>
          {position + 1} von {entries.length} · {formatReferenceRange(range)}
        </p>
      )}
      {entry.missing.length > 0 && (
        <p className="q1-preview-missing" role="status">
          Dieser Bereich ist unvollständig. Nicht verfügbar: {formatMissingVerses(entry.missing)}.
        </p>
      )}
    </div>
  );
}
