import type { ComponentType, ReactNode } from 'react';
import type { ReaderStore } from '../store/reader-store.ts';
import type { AppPage } from '../ui/app-page.ts';
import type { OpenChapter } from './navigation/open-chapter.ts';
import type { ReaderView, ShowChange } from './reader-view.ts';

/** What the page says about the app on it. */
export interface ReaderPage {
  page: AppPage;
  /** Where study material opens beside the chapter; without it, each opens in a window of its own. */
  workspace?: ReaderWorkspace;
}

/** The study workspace: what knows its tabs, and the panel that shows them. */
export interface ReaderWorkspace {
  Provider: ComponentType<{ children: ReactNode }>;
  Panel: ComponentType<{ suspended: boolean }>;
}

/** What each concern of the reader builds on. */
export interface ReaderBase extends ReaderPage {
  store: ReaderStore;
  /**
   * As `store.commit`, but a change waits for the one before it instead of being refused. `action` names what
   * the reader does: once the same is stored, nobody need know that it was refused before.
   */
  save: (change: Parameters<ReaderStore['commit']>[0], action?: string) => Promise<boolean>;
  /** Text pack and chapter being read. */
  place: OpenChapter;
  view: ReaderView;
  show: (change: ShowChange) => void;
  /** Says one sentence in the status line. */
  announce: (message: string) => void;
}
