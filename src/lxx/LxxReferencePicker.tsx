import { ChevronDown } from 'lucide-react';
import { memo, useRef, useState } from 'react';
import { DialogMarker } from '../ui/DialogMarker.tsx';
import { MarkerPopup } from '../ui/MarkerPopup.tsx';
import type { LxxEntry } from './entries.ts';
import { groupLxxEntries } from './grouping.ts';
import { LxxComparisonDialog } from './LxxComparisonDialog.tsx';
import { LxxEntryOptions } from './LxxEntryOptions.tsx';
import { isPsalmsOfSolomonReference, lxxTradition } from './lxx-references.ts';
import {
  germanLxxReference,
  type LxxReferenceSummary,
  summarizeLxxReferences,
} from './reference-summary.ts';
import { isTelling, type LxxRelationship, summarizeLxxRelationships } from './relationships.ts';
import { lxxStudyTab } from './study-tab.ts';
import './lxx-reference-picker.css';

interface LxxReferencePickerProps {
  /** What the verse shows; there is at least one. */
  entries: readonly LxxEntry[];
}

/**
 * After a verse: "AT · LXX · Joel 3,1 +4 weitere Verse". A single passage opens at once; of several the
 * reader chooses one.
 */
export const LxxReferencePicker = memo(function LxxReferencePicker(props: LxxReferencePickerProps) {
  const entries = groupLxxEntries(props.entries);
  const relationship = summarizeLxxRelationships(props.entries);
  const references = entries.map(({ reference }) => reference);
  const summary = summarizeLxxReferences(references);
  const [choosing, setChoosing] = useState(false);
  const [shown, setShown] = useState<number | null>(null);
  const place = useRef<HTMLSpanElement>(null);

  const tradition = lxxTradition(references);
  const marker = <MarkerText {...{ tradition, summary, relationship }} />;
  const tab = () => lxxStudyTab(entries, 0);
  return (
    <span ref={place} className="lxx-reference-place" data-kind={relationship.kind}>
      {/* Parts it from the verse and is gone where a line begins. */}{' '}
      {entries.length === 1 ? (
        <DialogMarker
          className="lxx-reference-box"
          aria-label={nameSingle(entries, summary, relationship)}
          tab={tab}
          openDialog={() => setShown(0)}
        >
          {marker}
        </DialogMarker>
      ) : (
        <MarkerPopup
          className="lxx-reference-box lxx-study-picker-trigger"
          marker={marker}
          label={`${[
            `${tradition} · ${summary.first}`,
            summary.more,
            isTelling(relationship) && relationship.label,
          ]
            .filter(Boolean)
            .join(', ')}${toSharedScope(entries)}, Stellen aufklappen`}
          title={`${tradition} · Stellen auswählen`}
          closeLabel="LXX-Stellenauswahl schließen"
          study
          tab={tab}
          initialSize="content"
          popup={{ className: 'study-popup lxx-study-picker-popup', 'data-study-kind': 'LXX' }}
          open={choosing}
          onOpenChange={setChoosing}
        >
          <LxxEntryOptions
            entries={entries}
            onChoose={(index) => {
              setChoosing(false);
              setShown(index);
            }}
          />
        </MarkerPopup>
      )}
      <LxxComparisonDialog
        entries={entries}
        index={shown}
        onIndexChange={setShown}
        finalFocus={() => place.current?.querySelector('button') ?? null}
      />
    </span>
  );
});

function MarkerText(props: {
  tradition: string;
  summary: LxxReferenceSummary;
  relationship: LxxRelationship;
}) {
  const { first, expandable, more } = props.summary;
  return (
    <>
      {props.tradition} · {first}
      {expandable && (
        <>
          {' '}
          <ChevronDown aria-hidden size="1em" /> {more}
        </>
      )}
      {isTelling(props.relationship) && (
        <span className="lxx-kind"> {props.relationship.label}</span>
      )}
    </>
  );
}

function nameSingle(
  entries: readonly LxxEntry[],
  summary: LxxReferenceSummary,
  relationship: LxxRelationship,
): string {
  const [{ reference }] = entries as [LxxEntry];
  const address = germanLxxReference(reference);
  const historical = isPsalmsOfSolomonReference(reference);
  const what = historical
    ? `Historische Vergleichsstelle ${address}`
    : summary.expandable
      ? `LXX-Vergleich ${address}`
      : `AT/LXX-Stelle ${address}${isTelling(relationship) ? ` ${relationship.label}` : ''}`;
  return `${what}${toSharedScope(entries)} öffnen`;
}

/** " zu Offenbarung 7,16–17", where all entries are shown for the same verses. */
function toSharedScope(entries: readonly LxxEntry[]): string {
  const [scope, ...others] = new Set(entries.map((entry) => entry.scope));
  return scope && others.length === 0 ? ` zu ${scope}` : '';
}
