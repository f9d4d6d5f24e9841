import { StudyDocument } from '../ui/workspace/StudyDocument.tsx';
import { useStudyWorkspace } from '../ui/workspace/workspace.ts';
import type { LxxEntry } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { LxxEntryNavigation } from './LxxEntryNavigation.tsx';
import { LxxPassage } from './LxxPassage.tsx';
import { lxxComparisonTitle } from './lxx-references.ts';
import { lxxStudyTab } from './study-tab.ts';
import './lxx-comparison.css';

interface LxxWorkspaceTabProps {
  /** The passages to step through. */
  entries: readonly LxxEntry[];
  /** The one shown. */
  index: number;
  /** The verses that share these passages: "Offenbarung 7,16–17". */
  referenceScope?: string;
}

/** A Septuagint passage as a tab; each step opens the tab of the next passage. */
export function LxxWorkspaceTab({ entries, index, referenceScope }: LxxWorkspaceTabProps) {
  const workspace = useStudyWorkspace();
  const entry = entries[index];
  if (!entry) return null;
  const isSingle = entries.length < 2;
  function show(next: number) {
    if (entries[next]) workspace.open(lxxStudyTab(entries, next, referenceScope));
  }

  return (
    <StudyDocument
      label="LXX"
      heading={lxxComparisonTitle(entry.reference)}
      onSwipe={isSingle ? undefined : (step) => show(index + step)}
    >
      {isSingle && (
        <p className="lxx-window-reference">
          <LxxBookTitle reference={entry.reference} />
        </p>
      )}
      <LxxEntryNavigation entries={entries} index={index} onSelect={show} />
      <LxxPassage entry={{ scope: referenceScope, ...entry }} />
    </StudyDocument>
  );
}
