import '../ui/choice-list.css';
import type { LxxEntry } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { germanLxxReference } from './reference-summary.ts';
import { lxxRelationshipRows } from './relationships.ts';

interface LxxEntryOptionsProps {
  entries: readonly LxxEntry[];
  onChoose: (index: number) => void;
}

/** The passages of a verse to choose from, each with how the verse takes it up. */
export function LxxEntryOptions(props: LxxEntryOptionsProps) {
  return (
    <ul className="choice-list lxx-study-picker-options">
      {props.entries.map((entry, index) => {
        const rows = lxxRelationshipRows(entry);
        return (
          <li key={entry.reference}>
            <button type="button" onClick={() => props.onChoose(index)}>
              <LxxBookTitle
                reference={entry.reference}
                fallback={germanLxxReference(entry.reference)}
              />
              <small>{rows.map(({ label }) => label).join(' · ')}</small>
              {entry.scope && <small>zu {entry.scope}</small>}
            </button>
          </li>
        );
      })}
    </ul>
  );
}
