import { createContext, type RefObject, useContext } from 'react';
import type { StudyWorkspaceTabs } from '../ui/workspace/workspace.ts';
import type { ReaderLayout, ShownTab } from './open-tabs.ts';
import type { StudyPlaces } from './places/use-study-places.ts';

/** What the workspace's own panel knows besides. */
interface WorkspacePanelState extends StudyWorkspaceTabs {
  tabs: readonly ShownTab[];
  layout: ReaderLayout;
  /** The workspace lies over the chapter, because there is no room beside it. */
  raised: boolean;
  /** It has the whole window, because the reader wants it so. */
  maximised: boolean;
  setMaximised(maximised: boolean): void;
  /** What the reader calls this desk; the panel goes with its screen, and the name stays. */
  placeName: RefObject<string | null>;
  saved: StudyPlaces;
  hide(): void;
  /** Puts the keyboard back to where the reader opened the tab. */
  returnToText(): void;
}

export const StudyWorkspaceTabsContext = createContext<WorkspacePanelState | null>(null);

/** The open tabs, for components inside the workspace's panel. */
export function useStudyWorkspaceTabs(): WorkspacePanelState {
  const tabs = useContext(StudyWorkspaceTabsContext);
  if (!tabs) throw new Error('useStudyWorkspaceTabs needs a StudyWorkspaceProvider around it.');
  return tabs;
}
