import { createContext, type ReactNode, useContext } from 'react';
import type { StudyTab, StudyTabDescriptor } from './tab.ts';

/** What markers and lists ask before they open study material in a window of their own. */
export interface StudyWorkspace {
  /** The page has a workspace, even if the window is too narrow for it now. */
  enabled: boolean;
  /** Study material opens as a tab beside the chapter. */
  available: boolean;
  /** Shows a tab in place of those that are open. */
  open(tab: StudyTab): void;
  close(id: string): void;
  /** The reader has gone on inside a tab. */
  update(id: string, descriptor: StudyTabDescriptor): void;
  /** Shows the quick search, with the keyboard in its field. */
  search(): void;
}

const noWorkspace: StudyWorkspace = {
  enabled: false,
  available: false,
  open() {},
  close() {},
  update() {},
  search() {},
};

export const StudyWorkspaceContext = createContext(noWorkspace);

export function useStudyWorkspace(): StudyWorkspace {
  return useContext(StudyWorkspaceContext);
}

/** The reader as the workspace needs it. */
export interface StudyWorkspaceHost {
  packId: string;
  revision: number;
  getPosition(): StudyPosition;
  /** Fails with a sentence for the reader. */
  restorePosition(position: StudyPosition): Promise<void>;
  /** Fails with a sentence for the reader when the text pack has no such content. */
  render(descriptor: StudyTabDescriptor, tabId: string): ReactNode;
}

export interface StudyPosition {
  verseId: string;
  mode: 'lesen' | 'studium' | 'interlinear';
}

export interface OpenStudyTab extends StudyTab {
  /** How far the content is scrolled when it is first shown. */
  scroll?: number;
}

/** The open tabs, for the panel that shows them and for what saves and exports them. */
export interface StudyWorkspaceTabs {
  host: StudyWorkspaceHost;
  tabs: readonly OpenStudyTab[];
  active: string | null;
  select(id: string): void;
  /** Fails with a sentence for the reader, and then leaves everything as it was. */
  restore(tabs: readonly OpenStudyTab[], active: string | null): void;
}
