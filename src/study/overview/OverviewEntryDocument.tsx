import type { TextPack, Verse } from '../../core/text-pack.ts';
import { ImageStudyDocument } from '../../images/ImageStudyDocument.tsx';
import { StudyDocument } from '../../ui/workspace/StudyDocument.tsx';
import type { StudyTabKind } from '../../ui/workspace/tab.ts';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { Q1WorkspaceDocument } from '../../xref/Q1WorkspaceDocument.tsx';
import { referenceRangesOf } from '../../xref/range-list.ts';
import { overviewStudyTab } from '../study-tab.ts';
import type { StudyOverviewEntry } from './entries.ts';
import { studyMaterial } from './study-material.tsx';
import './study-overview.css';

interface OverviewEntryDocumentProps<Kind extends StudyTabKind> {
  kind: Kind;
  entry: StudyOverviewEntry<Kind>;
  pack: TextPack;
  /** Opens a verse in the main text. */
  onGo: (verse: Verse) => void;
}

/** All that a verse has of one kind of study material, as a tab. */
export function OverviewEntryDocument<Kind extends StudyTabKind>(
  props: OverviewEntryDocumentProps<Kind>,
) {
  const { kind, entry, pack, onGo } = props;
  const { verse, chapter } = entry;
  const { title, Detail } = studyMaterial[kind];
  const workspace = useStudyWorkspace();
  const [range] = kind === 'Q1' ? referenceRangesOf(verse) : [];
  return (
    <>
      {range ? (
        <Q1WorkspaceDocument origin={verse} initialRange={range} {...{ pack, onGo }} />
      ) : kind === 'B1' ? (
        <ImageStudyDocument bookId={verse.bookId} chapter={verse.chapter} verse={verse.number} />
      ) : (
        // The tab names kind and verse.
        <StudyDocument label={kind} heading={kind === 'LXX' ? 'LXX-Vergleich' : title}>
          <Detail key={verse.id} {...{ pack, onGo, ...entry }} />
        </StudyDocument>
      )}
      <div className="overview-ways">
        <button type="button" className="button button-quiet" onClick={() => onGo(verse)}>
          Zur Bibelstelle im Haupttext
        </button>
        <button
          type="button"
          className="button button-quiet"
          onClick={() => workspace.open(overviewStudyTab(pack, kind, chapter))}
        >
          Zur Stellenliste
        </button>
      </div>
    </>
  );
}
