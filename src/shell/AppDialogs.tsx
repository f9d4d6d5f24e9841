import { formatChapterReference } from '../core/references.ts';
import { chapterKeyTermLegend } from '../display/key-terms.ts';
import { HelpDialog } from '../help/HelpDialog.tsx';
import { laterView } from '../ui/later-view.tsx';
import { VerseComparisonDialog } from './comparison/VerseComparisonDialog.tsx';
import { BookChapterPicker } from './navigation/BookChapterPicker.tsx';
import { NoteEditor } from './notes/NoteEditor.tsx';
import { useReader } from './reader-context.ts';
import { ReportDialog } from './sharing/ReportDialog.tsx';
import { VerseShareDialog } from './sharing/VerseShareDialog.tsx';

const WritingReader = laterView(() => import('../library/WritingReader.tsx'));

/** What opens above every screen. */
export function AppDialogs() {
  const { store, place, view, show, navigation, save } = useReader();
  const { pack, chapter } = place;
  return (
    <>
      <BookChapterPicker
        pack={pack}
        open={view.pickerOpen}
        onClose={() => show({ pickerOpen: false })}
        goChapter={navigation.goToChapter}
        currentId={chapter.id}
        disabled={!store.ready}
      />
      <NoteEditor />
      <VerseShareDialog request={view.share} onClose={() => show({ share: null })} />
      <ReportDialog request={view.report} onClose={() => show({ report: null })} />
      <VerseComparisonDialog
        comparison={view.comparison}
        onClose={() => show({ comparison: null })}
        openTarget={async (verse) => {
          const origin = view.comparison?.origin;
          show({ comparison: null });
          if ((await navigation.goToVerse(verse)) && origin) navigation.rememberOrigin(origin);
        }}
      />
      {view.writing && (
        <WritingReader
          at={view.writing}
          reader={{ ...store, commit: save }}
          onClose={() => show({ writing: null })}
        />
      )}
      <HelpDialog
        open={view.helpOpen}
        onOpenChange={(helpOpen) => show({ helpOpen })}
        section={view.helpSection}
        onSectionChange={(helpSection) => show({ helpSection })}
        chapterTerms={view.helpOpen ? chapterKeyTermLegend(chapter) : []}
        chapterTitle={formatChapterReference(chapter)}
      />
    </>
  );
}
