import { Fragment, useCallback } from 'react';
import { OpenWritingContext, type WritingPlace } from '../library/open-writing.ts';
import { ReadingVerse } from '../search/reading-verse.ts';
import { useWideWindow } from '../ui/wide-window.ts';
import { AppDialogs } from './AppDialogs.tsx';
import { BottomNavigation } from './navigation/BottomNavigation.tsx';
import { currentVerse } from './navigation/open-chapter.ts';
import { Sidebar } from './navigation/Sidebar.tsx';
import { useLostFocus } from './navigation/use-lost-focus.ts';
import { useScrolledPlace } from './navigation/use-scrolled-place.ts';
import type { ReaderPage } from './reader-base.ts';
import { ReaderContext } from './reader-context.ts';
import type { ReaderScreen } from './reader-view.ts';
import { StoreProblemNotice } from './StoreProblemNotice.tsx';
import { BibleScreen } from './screens/BibleScreen.tsx';
import {
  CollectionScreen,
  ContentUpdates,
  MoreScreen,
  SearchScreen,
} from './screens/later-screens.tsx';
import { StartScreen } from './screens/StartScreen.tsx';
import { StudyScreen } from './screens/StudyScreen.tsx';
import { StatusToast } from './sharing/StatusToast.tsx';
import { LaterMaterial } from './start/LaterMaterial.tsx';
import { TextDownload } from './start/TextDownload.tsx';
import { useBackButton } from './start/use-back-button.ts';
import { useFirstPlace } from './start/use-first-place.ts';
import { usePageSetup } from './start/use-page-setup.ts';
import { useSearchTool } from './start/use-search-tool.ts';
import { useReaderApp } from './use-reader-app.ts';
import './reader-app.css';

const screens: Record<ReaderScreen, () => React.ReactNode> = {
  Start: StartScreen,
  Bibel: BibleScreen,
  Studium: StudyScreen,
  Notizen: CollectionScreen,
  Suche: SearchScreen,
  Mehr: MoreScreen,
};

/** The whole app: its state, the screen that is shown, and what lies above every screen. */
export function ReaderApp(page: ReaderPage) {
  const reader = useReaderApp(page);
  usePageSetup(reader);
  useFirstPlace(reader);
  useScrolledPlace(reader.navigation);
  useLostFocus();
  useBackButton(reader);
  useSearchTool(reader);
  const Screen = screens[reader.view.screen];
  const Workspace = page.workspace?.Provider ?? Fragment;
  const { show } = reader;
  const verse = currentVerse(reader.place, reader.view.activeVerseId) ?? null;
  const isWide = useWideWindow();
  const openWriting = useCallback((writing: WritingPlace) => show({ writing }), [show]);
  return (
    <ReaderContext value={reader}>
      <OpenWritingContext value={openWriting}>
        <Workspace>
          <div className="app-body" data-wide-window={isWide || undefined}>
            {/* Each refusal is shown anew, even if it says what the reader has closed before. */}
            <StoreProblemNotice key={`${reader.refusals} ${reader.store.error}`} />
            {/* Until the text is here, the connection and the processor are its own. */}
            {(reader.store.ready || reader.store.error) && <LaterMaterial />}
            {isWide && <Sidebar />}
            <ReadingVerse value={verse}>
              <Screen />
            </ReadingVerse>
            <ContentUpdates />
            {!isWide && <BottomNavigation />}
            <TextDownload />
            <StatusToast message={reader.status} onClose={() => reader.announce('')} />
          </div>
          <AppDialogs />
        </Workspace>
      </OpenWritingContext>
    </ReaderContext>
  );
}
