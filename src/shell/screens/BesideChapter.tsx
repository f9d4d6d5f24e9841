import type { StudyKind } from '../../core/study-kinds.ts';
import { EarlyField } from '../../ui/early-field.tsx';
import { laterView } from '../../ui/later-view.tsx';
import { CrossReferencePanel } from '../comparison/CrossReferencePanel.tsx';
import { currentVerse } from '../navigation/open-chapter.ts';
import { useWayFromPanel } from '../navigation/use-way-from-panel.ts';
import { useReader } from '../reader-context.ts';
import { overviewKind } from '../reader-view.ts';

const StudyOverview = laterView(
  () => import('../../study/overview/StudyOverview.tsx'),
  <p className="screen-loading">Stellen werden geladen …</p>,
);
const ReaderQuickSearchPanel = laterView(
  () => import('../../search/ReaderQuickSearchPanel.tsx'),
  <EarlyField label="Stelle oder Wort" />,
);

/** The column beside the chapter. On phones there is none, and a panel lies over the text's lower part. */
export function BesideChapter() {
  const { view } = useReader();
  const overview = overviewKind(view);
  return (
    <>
      {view.quickSearchOpen && <QuickSearch />}
      {view.crossReference && !view.quickSearchOpen && (
        <CrossReferencePanel comparison={view.crossReference} />
      )}
      {overview && <Overview kind={overview} />}
    </>
  );
}

function Overview({ kind }: { kind: StudyKind }) {
  const { store, place, crossReferences } = useReader();
  const { pack, chapter } = place;
  return (
    <StudyOverview
      {...{ kind, pack, chapter }}
      isLoading={!store.ready}
      onClose={crossReferences.closeOverview}
      onGo={useWayFromPanel()}
    />
  );
}

function QuickSearch() {
  const { store, place, view, show, crossReferences } = useReader();
  const origin = currentVerse(place, view.activeVerseId);
  const openVerse = useWayFromPanel();
  if (!origin) return null;

  return (
    <ReaderQuickSearchPanel
      pack={place.pack}
      isLoading={!store.ready}
      origin={origin}
      query={view.query}
      setQuery={(query) => show({ query })}
      onClose={crossReferences.toggleQuickSearch}
      openVerse={openVerse}
    />
  );
}
