import type { StudyKind } from '../../study/overview/study-kinds.tsx';
import { StudyNotePopup } from '../../study/StudyNotePopup.tsx';
import type { StudyFilter } from '../reader-view.ts';
import type { VerseView } from './chapter-view.ts';

/** Whether the filter lets a kind of study material through. */
export function shows(filter: StudyFilter | null, kind: StudyKind): boolean {
  return filter === 'all' || filter === kind;
}

/** The notes before the cross-references, or the disputed places behind everything else. */
export function NoteMarkers(props: {
  view: VerseView;
  study: StudyFilter;
  group: 'notes' | 'questions';
  demo: boolean;
}) {
  const { verse, noteGroups } = props.view;
  return noteGroups
    .filter(({ key }) => {
      const isQuestion = key === 'major-text-question';
      const kind = isQuestion ? 'Textfrage' : key;
      return isQuestion === (props.group === 'questions') && shows(props.study, kind);
    })
    .map(({ key, notes }) => (
      <StudyNotePopup key={key} verse={verse} notes={notes} demo={props.demo} />
    ));
}
