import { formatChapterReference } from '../../core/references.ts';
import { classes } from '../../ui/classes.ts';
import { useModeSwitchAnchor } from '../../ui/place/mode-switch.ts';
import { NativeModeTabs } from '../../ui/reader/NativeModeTabs.tsx';
import { ReaderSplitLayout } from '../../ui/reader/ReaderSplitLayout.tsx';
import { ChapterEnd } from '../chapter/ChapterEnd.tsx';
import { ChapterHeading } from '../chapter/ChapterHeading.tsx';
import { VerseList } from '../chapter/VerseList.tsx';
import { ChapterSwipeArea } from '../navigation/ChapterSwipeArea.tsx';
import { useReader } from '../reader-context.ts';
import { overviewKind, type ReadingMode } from '../reader-view.ts';
import { BesideChapter } from './BesideChapter.tsx';
import { NotesBesideChapter } from './ChapterNotes.tsx';
import { ReaderToolbar } from './ReaderToolbar.tsx';
import { WayBack } from './WayBack.tsx';
import './bible-screen.css';

const modes: { mode: ReadingMode; label: string }[] = [
  { mode: 'lesen', label: 'Lesen' },
  { mode: 'studium', label: 'Studium' },
  { mode: 'interlinear', label: 'Interlinear' },
];

export function BibleScreen() {
  const { page, workspace, store, place, view, show, navigation, display } = useReader();
  const { pack, chapter, index } = place;
  const textKey = `${view.screen}:${pack.id}:${chapter.id}`;
  const prepareMode = useModeSwitchAnchor(page === 'reader', view.mode, textKey);

  const hasSigns = view.mode === 'studium' && view.studyFilter !== 'none';

  function switchMode(mode: ReadingMode) {
    prepareMode(mode);
    show({ mode });
  }

  return (
    <main className="bible-screen" aria-busy={!store.ready}>
      <ReaderSplitLayout
        className={classes(
          'reading-layout',
          view.quickSearchOpen && 'reader-search-split-open',
          view.crossReference && 'q1-split-open',
          overviewKind(view) && 'study-overview-open',
          hasSigns && display.versePerLine && 'study-signs-hang',
        )}
        resetKey={textKey}
        toolbar={<ReaderToolbar />}
        beside={hasSigns && <NotesBesideChapter />}
        workspace={workspace && ((suspended) => <workspace.Panel suspended={suspended} />)}
      >
        <div className="reader-card" id="reader-main-pane">
          <NativeModeTabs native={page === 'reader'}>
            {modes.map(({ mode, label }) => (
              <button
                key={mode}
                type="button"
                aria-pressed={view.mode === mode}
                onClick={() => switchMode(mode)}
              >
                {label}
              </button>
            ))}
          </NativeModeTabs>
          <ChapterSwipeArea
            disabled={!store.ready}
            move={(step) => navigation.turnTo(index + step)}
          >
            <ChapterHeading />
            {view.mode === 'interlinear' && <InterlinearNotice />}
            <VerseList />
            <ChapterEnd />
          </ChapterSwipeArea>
        </div>
        <BesideChapter />
        <WayBack />
      </ReaderSplitLayout>
      <span className="sr-only" aria-live="polite">
        {formatChapterReference(chapter)}
      </span>
    </main>
  );
}

function InterlinearNotice() {
  return (
    <p className="interlinear-notice">
      Die Interlinearansicht mit griechischem Text wird für ein späteres Update vorbereitet.
    </p>
  );
}
