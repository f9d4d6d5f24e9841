import { type ReactNode, useCallback, useMemo } from 'react';
import { StudyWorkspacePanel } from '../../workspace/StudyWorkspacePanel.tsx';
import { StudyWorkspaceProvider } from '../../workspace/StudyWorkspaceProvider.tsx';
import { createStudyHost } from '../../workspace/study-host.tsx';
import { currentVerse } from '../navigation/reading-place.ts';
import { useReader } from '../reader-context.ts';
import { nothingBeside } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';

function Provider({ children }: { children: ReactNode }) {
  const { place, view, show, navigation } = useReader();
  const { pack, verses } = place;
  const { mode, activeVerseId } = view;
  const actions = useStableActions({
    getPosition: () => ({ verseId: currentVerse(place, activeVerseId)?.id ?? '', mode }),
    goTo: (verse: Parameters<typeof navigation.goToVerse>[0], mode?: typeof view.mode) =>
      navigation.goToVerse(verse, mode && { mode }),
  });
  const host = useMemo(
    () => createStudyHost({ pack, verses, ...actions }),
    [pack, verses, actions],
  );
  // A study content is shown in one place only.
  const closePanels = useCallback(() => show({ ...nothingBeside, overviewOpen: false }), [show]);
  return (
    <StudyWorkspaceProvider host={host} inView={view.screen === 'Bibel'} onOpen={closePanels}>
      {children}
    </StudyWorkspaceProvider>
  );
}

/** What the page for wide windows brings along; the phone's page comes without it. */
export const readerWorkspace = { Provider, Panel: StudyWorkspacePanel };

export type ReaderWorkspace = typeof readerWorkspace;
