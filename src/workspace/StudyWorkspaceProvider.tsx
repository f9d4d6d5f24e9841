import { type ReactNode, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { isWideReaderLayout, watchReaderLayout } from '../ui/dock/viewport.ts';
import { focusField } from '../ui/focus-field.ts';
import { keptValue, useKeeping, useKeptRef } from '../ui/restart.ts';
import type { StudyTabDescriptor } from '../ui/workspace/tab.ts';
import {
  type OpenStudyTab,
  type StudyWorkspace,
  StudyWorkspaceContext,
} from '../ui/workspace/workspace.ts';
import {
  closeTab,
  fitTo,
  nothingOpen,
  type OpenTabs,
  type ReaderLayout,
  restoreTabs,
  showOnly,
  showQuickSearch,
  showText,
} from './open-tabs.ts';
import { useStudyPlaces } from './places/use-study-places.ts';
import { createStudyHost, type ReaderOfWorkspace } from './study-host.tsx';
import { StudyWorkspaceTabsContext } from './tabs-context.ts';

interface StudyWorkspaceProviderProps {
  /** Keeps its identity as long as the text pack does. */
  reader: ReaderOfWorkspace;
  /** The screen with the workspace's panel is shown; elsewhere study material opens in popups. */
  inView: boolean;
  /** A tab is about to be shown. Keeps its identity. */
  onOpen: () => void;
  children: ReactNode;
}

/** Keeps the open tabs and lets markers and screens below it open others. */
export function StudyWorkspaceProvider(props: StudyWorkspaceProviderProps) {
  const { reader, inView, onOpen, children } = props;
  const layout = useReaderLayout();
  const [kept, change] = useState(() => keptValue<OpenTabs>('study-tabs') ?? nothingOpen);
  useKeeping('study-tabs', () => kept);
  const host = useMemo(() => createStudyHost(reader, () => change(showText)), [reader]);
  const open = fitTo(kept, `${host.packId} ${host.revision}`, layout);
  if (open !== kept) change(open);
  const opener = useRef<Element>(null);
  const placeName = useKeptRef<string>('study-place-name');
  const saved = useStudyPlaces();

  const available = inView && (layout.wide || layout.tablet !== null);
  const workspace = useMemo<StudyWorkspace>(
    () => ({
      enabled: true,
      available,
      open(tab) {
        onOpen();
        change((now) => showOnly(now, tab));
        const { activeElement } = document;
        if (activeElement?.closest(panel)) {
          focusSoon(shownDocument, isFocusLost);
          return;
        }
        opener.current = activeElement;
        if (document.documentElement.dataset.readerInput === 'keyboard') focusSoon(shownDocument);
      },
      close: (id) => change((now) => closeTab(now, id)),
      update: (id, descriptor) => change((now) => withDescriptor(now, id, descriptor)),
      search() {
        const { activeElement } = document;
        if (!activeElement?.closest(panel)) opener.current = activeElement;
        onOpen();
        change(showQuickSearch);
        requestAnimationFrame(() => focusField(searchField));
      },
    }),
    [available, onOpen],
  );

  const { tabs, active, raised, maximised } = open;
  const actions = useMemo(
    () => ({
      select: (id: string) => change((now) => ({ ...now, active: id })),
      hide: () => change((now) => ({ ...now, raised: false, maximised: false })),
      setMaximised: (maximised: boolean) => change((now) => ({ ...now, maximised })),
      returnToText() {
        const { current } = opener;
        // Not every browser gives a pressed button the focus.
        const isThere = current?.isConnected && current !== document.body;
        const marker = isThere ? current : document.querySelector(firstInText);
        (marker as HTMLElement | null)?.focus();
      },
      restore(saved: readonly OpenStudyTab[], active: string | null) {
        for (const { id, descriptor } of saved) host.render(descriptor, id);
        onOpen();
        change((now) => restoreTabs(now, saved, active));
      },
    }),
    [host, onOpen],
  );
  const shown = useMemo(
    () => ({ host, tabs, active, layout, raised, maximised, placeName, saved, ...actions }),
    [host, tabs, active, layout, raised, maximised, placeName, saved, actions],
  );
  return (
    <StudyWorkspaceContext value={workspace}>
      <StudyWorkspaceTabsContext value={shown}>{children}</StudyWorkspaceTabsContext>
    </StudyWorkspaceContext>
  );
}

const panel = '.study-workspace';
const searchField = `${panel} [data-web-search-input]`;
const firstInText = '.reader-card button';
const shownDocument = '[data-study-tab-id]:not([inert]) > .web-study-content';

/** By then the tab is on the page. */
function focusSoon(selector: string, isWanted = () => true): void {
  requestAnimationFrame(() => {
    if (!isWanted()) return;
    document.querySelector<HTMLElement>(`${panel} ${selector}`)?.focus({ preventScroll: true });
  });
}

/** With the list that gave way, or on an arrow that leads no further. */
function isFocusLost(): boolean {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || activeElement.matches(':disabled');
}

function withDescriptor(
  now: typeof nothingOpen,
  id: string,
  descriptor: StudyTabDescriptor,
): typeof nothingOpen {
  return { ...now, tabs: now.tabs.map((tab) => (tab.id === id ? { ...tab, descriptor } : tab)) };
}

function useReaderLayout(): ReaderLayout {
  const wide = useSyncExternalStore(watchReaderLayout, isWideReaderLayout);
  const tablet = useSyncExternalStore(
    watchReaderLayout,
    () => document.documentElement.dataset.readerTablet as ReaderLayout['tablet'] | undefined,
  );
  return useMemo(() => ({ wide, tablet: tablet ?? null }), [wide, tablet]);
}
