import { type ReactNode, useCallback, useMemo } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { StudyWorkspacePanel } from '../../workspace/StudyWorkspacePanel.tsx';
import { StudyWorkspaceProvider } from '../../workspace/StudyWorkspaceProvider.tsx';
import { currentVerse } from '../navigation/open-chapter.ts';
import { useWayFromPanel } from '../navigation/use-way-from-panel.ts';
import type { ReaderWorkspace } from '../reader-base.ts';
import { useReader } from '../reader-context.ts';
import { nothingBeside, type ReadingMode } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';

function Provider({ children }: { children: ReactNode }) {
  const { store, place, view, show, navigation } = useReader();
  const { pack } = place;
  const isLoading = !store.ready;
  const { mode, activeVerseId } = view;
  const actions = useStableActions({
    getPosition: () => ({ verseId: currentVerse(place, activeVerseId)?.id ?? '', mode }),
    goTo: useWayFromPanel(),
    returnTo: (verse: Verse, mode: ReadingMode) =>
      navigation.goToVerse(verse, { mode, focus: false }),
  });
  const reader = useMemo(() => ({ pack, isLoading, ...actions }), [pack, isLoading, actions]);
  // Study material is shown in one place only.
  const closePanels = useCallback(() => show({ ...nothingBeside, overviewOpen: false }), [show]);
  return (
    <StudyWorkspaceProvider reader={reader} inView={view.screen === 'Bibel'} onOpen={closePanels}>
      {children}
    </StudyWorkspaceProvider>
  );
}

/** What the page for wide windows brings along; the phone's page comes without it. */
export const readerWorkspace: ReaderWorkspace = { Provider, Panel: StudyWorkspacePanel };
