import { formatVerseReference } from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { StudyDocument } from '../ui/workspace/StudyDocument.tsx';
import { useStudyWorkspace } from '../ui/workspace/workspace.ts';
import { Q1PassageBlock } from './Q1PassageBlock.tsx';
import { Q1RangeNavigator } from './Q1RangeNavigator.tsx';
import { buildQ1RangeList, findAdjacentQ1Range, type Q1RangeEntry } from './range-list.ts';
import { type ReferenceRange, referenceRangeKey } from './ranges.ts';
import { q1StudyTab } from './study-tab.ts';

interface Q1WorkspaceDocumentProps {
  origin: Verse;
  /** The passage shown. A saved tab brings its own copy of it. */
  initialRange: ReferenceRange;
  pack: TextPack;
  /** Opens a verse in the main text. */
  onGo: (target: Verse) => void;
}

/** A passage that a verse refers to, as a tab; each step opens the tab of the next passage. */
export function Q1WorkspaceDocument(props: Q1WorkspaceDocumentProps) {
  const { origin, initialRange, pack, onGo } = props;
  const workspace = useStudyWorkspace();
  const entries = buildQ1RangeList(origin, pack);
  const position = positionOf(initialRange, entries);
  const range = entries[position]?.range ?? initialRange;
  const show = (entry: Q1RangeEntry) => workspace.open(q1StudyTab(origin, entry.range));

  function turn(step: 1 | -1) {
    const entry = findAdjacentQ1Range(entries, position, step);
    if (entry) show(entry);
  }

  return (
    <StudyDocument
      label="Querverweis"
      heading={`Q1 · Zu ${formatVerseReference(origin)}`}
      onSwipe={turn}
    >
      <Q1RangeNavigator {...{ entries, range }} onSelect={show} />
      <div className="q1-preview-verses">
        <Q1PassageBlock {...{ origin, range, pack, onGo }} showHeading={false} />
      </div>
    </StudyDocument>
  );
}

/** A verse may name a passage twice, so the passage itself comes before one of the same verses. */
function positionOf(range: ReferenceRange, entries: readonly Q1RangeEntry[]): number {
  const position = entries.findIndex((entry) => entry.range === range);
  if (position >= 0) return position;
  const key = referenceRangeKey(range);
  return entries.findIndex((entry) => referenceRangeKey(entry.range) === key);
}
