import { lazy, Suspense } from 'react';
import { CrossReferenceSheet } from '../comparison/CrossReferenceSheet.tsx';
import { useReader } from '../reader-context.ts';
import { ChapterOutline } from './ChapterOutline.tsx';

const ReaderQuickSearchPanel = lazy(() => import('../../search/ReaderQuickSearchPanel.tsx'));

/** The panel beside the chapter; on phones it lies over the lower part of the text. */
export function BesideChapter() {
  const { place, view, show, navigation, crossReferences } = useReader();
  const { pack, chapter, position } = place;
  const origin =
    chapter.verses.find(({ id }) => id === (view.activeVerseId ?? position?.verseId)) ??
    chapter.verses[0];

  if (view.quickSearchOpen && origin) {
    return (
      <Suspense fallback={<p className="panel-loading">Suche wird geladen …</p>}>
        <ReaderQuickSearchPanel
          pack={pack}
          origin={origin}
          query={view.query}
          setQuery={(query) => show({ query })}
          onClose={crossReferences.toggleQuickSearch}
          openVerse={(verse, targets) => navigation.goToVerse(verse, { targets })}
        />
      </Suspense>
    );
  }
  if (view.crossReference) return <CrossReferenceSheet crossReference={view.crossReference} />;
  return <ChapterOutline />;
}
