import { useRef } from 'react';
import type { Chapter, TextPack } from '../../core/text-pack.ts';
import { useSwipe } from '../../ui/gestures/swipe.ts';
import { StudyDocument } from '../../ui/workspace/StudyDocument.tsx';
import type { StudyTabKind } from '../../ui/workspace/tab.ts';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { entryStudyTab } from '../study-tab.ts';
import { OverviewChoices } from './OverviewChoices.tsx';
import { OverviewList } from './OverviewList.tsx';
import { studyMaterial } from './study-material.tsx';
import { useOverviewList } from './use-overview-list.ts';

interface StudyOverviewDocumentProps {
  kind: StudyTabKind;
  pack: TextPack;
  isLoading: boolean;
  /** The chapter being read. */
  chapter: Chapter;
}

/** The places with one kind of study material as a tab; each opens as a tab of its own. */
export function StudyOverviewDocument(props: StudyOverviewDocumentProps) {
  const { kind, pack, isLoading, chapter } = props;
  const workspace = useStudyWorkspace();
  const document = useRef<HTMLDivElement>(null);
  const list = useOverviewList(kind, pack.chapters, isLoading, chapter, () =>
    document.current?.closest('.web-study-content'),
  );
  const swipe = useSwipe(list.place.step, !list.found, { allowSelector: '.study-row-button' });
  return (
    <StudyDocument label="Stellenübersicht" heading={studyMaterial[kind].title}>
      <div ref={document} {...swipe}>
        <OverviewChoices list={list} />
        <OverviewList
          exported
          list={list}
          onOpen={(entry) => {
            list.leave(entry);
            workspace.open(entryStudyTab(kind, entry.verse));
          }}
        />
      </div>
    </StudyDocument>
  );
}
