import { useRef, useState } from 'react';
import type { Verse } from '../core/text-pack.ts';
import { DialogMarker } from '../ui/DialogMarker.tsx';
import { renderCitationsAsParentheses } from './citations.ts';
import { lxxEntriesNamed } from './entries.ts';
import { LxxComparisonDialog } from './LxxComparisonDialog.tsx';
import { compressLxxAddressList } from './lxx-references.ts';
import { lxxStudyTab } from './study-tab.ts';

interface LxxCitationProps {
  /** The verse that the note belongs to. */
  verse: Verse;
  /** As it stands in the note: "[vgl. LXX: Jes 53:4]". */
  text: string;
  reference: string;
}

/** A Septuagint passage that a note cites; it opens beside the note. */
export function LxxCitation({ verse, text, reference }: LxxCitationProps) {
  const [shown, setShown] = useState<number | null>(null);
  const marker = useRef<HTMLButtonElement>(null);
  const entries = lxxEntriesNamed(reference, verse);
  return (
    <>
      <DialogMarker
        ref={marker}
        className="text-button lxx-citation"
        data-study-text
        aria-label={`AT/LXX-Stelle ${compressLxxAddressList(reference)} öffnen`}
        tab={() => lxxStudyTab(entries, 0)}
        openDialog={() => setShown(0)}
      >
        {renderCitationsAsParentheses(text)}
      </DialogMarker>
      <LxxComparisonDialog
        entries={entries}
        index={shown}
        onIndexChange={setShown}
        finalFocus={() => marker.current}
      />
    </>
  );
}
