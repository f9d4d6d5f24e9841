import { useState } from 'react';
import { formatChapterReference } from '../core/references.ts';
import { chapterKeyTermLegend } from '../display/key-terms.ts';
import { FeedbackDialog } from '../help/feedback/FeedbackDialog.tsx';
import { HelpDialog } from '../help/HelpDialog.tsx';
import { OnboardingTour } from '../help/onboarding/OnboardingTour.tsx';
import { Dialog, DialogContent, DialogTitle } from '../ui/Dialog.tsx';
import { laterView } from '../ui/later-view.tsx';
import { MissingPart, type MissingPartProps } from '../ui/MissingPart.tsx';
import { useLastValue } from '../ui/use-last-value.ts';
import { VerseComparisonDialog } from './comparison/VerseComparisonDialog.tsx';
import { BookChapterPicker } from './navigation/BookChapterPicker.tsx';
import { BookmarkQuestion } from './notes/BookmarkQuestion.tsx';
import { NoteEditor } from './notes/NoteEditor.tsx';
import { useReader } from './reader-context.ts';
import type { ReaderView } from './reader-view.ts';
import { VerseShareDialog } from './sharing/VerseShareDialog.tsx';

const WritingReader = laterView(
  () => import('../library/WritingReader.tsx'),
  null,
  MissingInDialog,
);

/** Nobody would look for it at the end of the page. */
function MissingInDialog({ onClose, ...missing }: MissingPartProps & { onClose: () => void }) {
  return (
    <Dialog open onOpenChange={(open) => !open && onClose()}>
      <DialogContent className="app-dialog">
        <DialogTitle>Die Schrift fehlt noch</DialogTitle>
        <MissingPart {...missing} />
      </DialogContent>
    </Dialog>
  );
}

/** What opens above every screen. */
export function AppDialogs() {
  const { page, store, place, view, show, navigation, notes, save } = useReader();
  const { pack, chapter } = place;
  const report = useLastValue(view.report);
  const [touring, setTouring] = useState(true);
  // Whoever comes back to an unfinished note goes on and needs no welcome.
  if (touring && notes.draft) setTouring(false);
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
      {/* The editor asks by itself, above its own window. */}
      {!notes.draft && <BookmarkQuestion />}
      <VerseShareDialog request={view.share} onClose={() => show({ share: null })} />
      {report && (
        <FeedbackDialog
          {...report}
          open={view.report !== null}
          onOpenChange={(open) => !open && show({ report: null })}
        />
      )}
      <VerseComparisonDialog
        comparison={view.comparison}
        onClose={() => show({ comparison: null })}
        openTarget={async (verse) => {
          const { origin, targetVerses: targets } = view.comparison ?? {};
          show({ comparison: null });
          if ((await navigation.goToVerse(verse, { targets })) && origin) {
            navigation.rememberOrigin(origin);
          }
        }}
      />
      {view.writing && (
        <WritingReader
          at={view.writing}
          reader={{ ...store, commit: (change) => save(change) }}
          onClose={() => show({ writing: null })}
        />
      )}
      <HelpDialog
        open={view.helpOpen}
        onOpenChange={(helpOpen) => show({ helpOpen })}
        section={view.helpSection}
        onSectionChange={(helpSection) => show({ helpSection })}
        introEligible={store.ready && !touring && showsStudySigns(view)}
        chapterTerms={view.helpOpen ? chapterKeyTermLegend(chapter) : []}
        chapterTitle={formatChapterReference(chapter)}
      />
      {touring && (
        <OnboardingTour
          ready={store.ready}
          nativeApp={page === 'reader'}
          onActiveChange={setTouring}
        />
      )}
    </>
  );
}

/** The screen "Studium" names its signs itself, and who opens it may be looking for an own note. */
function showsStudySigns({ screen, mode }: ReaderView): boolean {
  return screen === 'Bibel' && mode === 'studium';
}
