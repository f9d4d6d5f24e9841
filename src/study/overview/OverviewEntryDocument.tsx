import { formatVerseReference } from '../../core/references.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { StudyDocument } from '../../ui/workspace/StudyDocument.tsx';
import { Q1WorkspaceDocument } from '../../xref/Q1WorkspaceDocument.tsx';
import { referenceRangesOf } from '../../xref/range-list.ts';
import type { StudyOverviewEntry } from './entries.ts';
import { type StudyKind, studyKinds } from './study-kinds.tsx';
import './study-overview.css';

interface OverviewEntryDocumentProps<Kind extends StudyKind> {
  kind: Kind;
  entry: StudyOverviewEntry<Kind>;
  pack: TextPack;
  /** The pack's verses by `verseKey`. */
  verses: ReadonlyMap<string, Verse>;
  /** Opens a verse in the main text. */
  onGo: (verse: Verse) => void;
}

/** All that a verse has of one kind of study material, as a tab. */
export function OverviewEntryDocument<Kind extends StudyKind>(
  props: OverviewEntryDocumentProps<Kind>,
) {
  const { kind, entry, pack, verses, onGo } = props;
  const { verse } = entry;
  const { Detail } = studyKinds[kind];
  const [range] = kind === 'Q1' ? referenceRangesOf(verse) : [];
  if (range) {
    return (
      <Q1WorkspaceDocument
        origin={verse}
        initialRange={range}
        chapters={pack.chapters}
        {...{ verses, onGo }}
      />
    );
  }
  return (
    <StudyDocument
      label={kind}
      heading={`${kind === 'LXX' ? 'LXX-Vergleich' : kind} · ${formatVerseReference(verse)}`}
    >
      <Detail key={verse.id} {...{ pack, verses, onGo }} {...entry} />
      <button type="button" className="button outline-button" onClick={() => onGo(verse)}>
        Zur Bibelstelle im Haupttext
      </button>
    </StudyDocument>
  );
}
