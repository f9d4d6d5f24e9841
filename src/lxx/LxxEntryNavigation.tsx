import { useId, useLayoutEffect, useRef, useState } from 'react';
import { showsLxxBookNames } from '../core/native-reader.ts';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import { scrollSheetToTop } from '../ui/StudySheet.tsx';
import type { LxxEntry } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { compressLxxAddressList } from './lxx-references.ts';
import './lxx-entry-navigation.css';

interface LxxEntryNavigationProps {
  entries: readonly LxxEntry[];
  index: number;
  onSelect: (index: number) => void;
}

/** Leads through the passages of a verse. */
export function LxxEntryNavigation({ entries, index, onSelect }: LxxEntryNavigationProps) {
  const [open, setOpen] = useState(false);
  const listId = useId();
  const navigation = useRef<HTMLElement>(null);
  const chooser = useRef<HTMLButtonElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another passage begins at its top
  useLayoutEffect(() => scrollSheetToTop(navigation.current), [index]);
  const entry = entries[index];
  if (entries.length < 2 || !entry) return null;

  function select(next: number) {
    setOpen(false);
    onSelect(next);
  }

  return (
    <>
      <StepNavigation
        ref={navigation}
        className="lxx-reference-navigation"
        label="Zwischen LXX-Stellen wechseln"
        previous={{ label: 'Vorherige LXX-Stelle', end: 'Erste LXX-Stelle' }}
        next={{ label: 'Nächste LXX-Stelle', end: 'Letzte LXX-Stelle' }}
        placeAt={(step) => entries[index + step]}
        nameOf={({ reference }) => compressLxxAddressList(reference)}
        onStep={(step) => select(index + step)}
      >
        {showsLxxBookNames() ? (
          <button
            ref={chooser}
            type="button"
            className="lxx-entry-chooser"
            aria-label={`LXX-Stelle auswählen: ${compressLxxAddressList(entry.reference)}`}
            aria-expanded={open}
            aria-controls={open ? listId : undefined}
            onClick={() => setOpen(!open)}
          >
            <LxxBookTitle reference={entry.reference} />
            <small role="status">
              {index + 1} / {entries.length}
            </small>
          </button>
        ) : (
          <div className="lxx-entry-select">
            <span role="status">
              LXX-Stelle {index + 1} von {entries.length}
            </span>
            <select
              className="field"
              aria-label="LXX-Stelle auswählen"
              value={index}
              onChange={(event) => select(Number(event.target.value))}
            >
              {entries.map(({ reference }, place) => (
                <option key={reference} value={place}>
                  {compressLxxAddressList(reference)}
                </option>
              ))}
            </select>
          </div>
        )}
      </StepNavigation>
      {open && (
        <ul id={listId} className="lxx-entry-options" aria-label="LXX-Stellen">
          {entries.map((option, place) => (
            <li key={option.reference}>
              <button
                type="button"
                aria-current={place === index ? 'true' : undefined}
                onClick={() => {
                  chooser.current?.focus({ preventScroll: true });
                  select(place);
                }}
              >
                <LxxBookTitle reference={option.reference} />
              </button>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
