import { Fragment, type ReactNode } from 'react';
import { type StudyKind, studyKindRows } from '../../core/study-kinds.ts';
import type { StudyNoteGroup } from '../../display/notes.ts';
import { StudyImageMarker } from '../../images/StudyImageMarker.tsx';
import { ComparisonMarker } from '../../library/ComparisonMarker.tsx';
import { LxxReferencePicker } from '../../lxx/LxxReferencePicker.tsx';
import { StudyNotePopup } from '../../study/StudyNotePopup.tsx';
import type { StudyFilter, VersePopup } from '../reader-view.ts';
import { CrossReferenceMarker } from './CrossReferenceMarker.tsx';
import type { VerseView } from './chapter-view.ts';
import type { VerseHandlers } from './verse-handlers.ts';

export interface StudyMarkersProps {
  view: VerseView;
  /** Study material beside the text; null in reading mode. */
  study: StudyFilter | null;
  openPopup: VersePopup['kind'] | null;
  /** The same object for the life of the reader. */
  handlers: VerseHandlers;
  /** The text pack is the demo, and its notes say so. */
  demo: boolean;
}

type Markers = (props: StudyMarkersProps) => ReactNode;

/** What a verse shows of each kind, before its words or after them. */
const markers: { readonly [Kind in StudyKind]: { before?: Markers; after?: Markers } } = {
  SN1: { before: notesOf('SN1') },
  SN2: { before: notesOf('SN2') },
  Q1: {
    before: ({ view, openPopup, handlers }) =>
      view.referenceRanges.length > 0 && (
        <CrossReferenceMarker {...{ view, handlers }} open={openPopup === 'references'} />
      ),
  },
  B1: {
    before: ({ view: { verse, images } }) =>
      images.length > 0 && <StudyImageMarker {...{ verse, images }} />,
  },
  LXX: {
    after: ({ view: { verse, lxxEntries, comparison } }) => (
      <>
        {lxxEntries.length > 0 && <LxxReferencePicker entries={lxxEntries} />}
        {comparison && <ComparisonMarker verse={verse} row={comparison} />}
      </>
    ),
  },
  Textfrage: { before: notesOf('Textfrage') },
  H1: {},
};

/** The markers on one side of a verse, as far as the filter lets them through. */
export function studyMarkers(side: 'before' | 'after', props: StudyMarkersProps): ReactNode {
  return studyKindRows
    .filter(([kind]) => props.study === 'all' || props.study === kind)
    .map(([kind]) => <Fragment key={kind}>{markers[kind][side]?.(props)}</Fragment>);
}

function notesOf(group: StudyNoteGroup): Markers {
  return ({ view: { verse, noteGroups }, demo }) => {
    const notes = noteGroups.find(({ key }) => key === group)?.notes;
    return notes && <StudyNotePopup {...{ verse, notes, demo }} />;
  };
}
