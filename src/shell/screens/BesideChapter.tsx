import type { Verse } from '../../core/text-pack.ts';
import { laterView } from '../../ui/later-view.tsx';
import { CrossReferencePanel } from '../comparison/CrossReferencePanel.tsx';
import { currentVerse } from '../navigation/reading-place.ts';
import { useReader } from '../reader-context.ts';
import { overviewKind } from '../reader-view.ts';
import { StudyOverview } from './StudyOverview.tsx';

const ReaderQuickSearchPanel = laterView(
  () => import('../../search/ReaderQuickSearchPanel.tsx'),
  null,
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
      {overview && <StudyOverview kind={overview} />}
    </>
  );
}

function QuickSearch() {
  const { store, place, view, show, navigation, crossReferences } = useReader();
  const origin = currentVerse(place, view.activeVerseId);
  if (!origin) return null;

  async function openVerse(verse: Verse, targets?: Verse[]) {
    if (origin && (await navigation.goToVerse(verse, { targets }))) {
      navigation.rememberOrigin(origin);
    }
  }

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
