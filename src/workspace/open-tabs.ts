import { randomId } from '../core/random-id.ts';
import type { StudyTab, StudyTabDescriptor } from '../ui/workspace/tab.ts';
import type { OpenStudyTab } from '../ui/workspace/workspace.ts';

/** What is open in the workspace, and where it lies. */
export interface OpenTabs {
  /** The text pack that the tabs were opened for. */
  text: string;
  layout: ReaderLayout;
  tabs: readonly ShownTab[];
  active: string | null;
  /** The first quick search has been offered. */
  offered: boolean;
  /** Where there is no room beside the chapter: the workspace lies over it. */
  raised: boolean;
  /** It has the whole window, because the reader wants it so. */
  maximised: boolean;
}

/** Tabs with the same document are one after the other on the same part of the page. */
export interface ShownTab extends OpenStudyTab {
  document: string;
}

export interface ReaderLayout {
  /** Text and workspace fit side by side. */
  wide: boolean;
  /** How a tablet is held. */
  tablet: 'landscape' | 'portrait' | null;
}

export const nothingOpen: OpenTabs = {
  text: '',
  layout: { wide: false, tablet: null },
  tabs: [],
  active: null,
  offered: false,
  raised: false,
  maximised: false,
};

/** Another text begins with an empty workspace, and a wide window with a quick search. */
export function fitTo(now: OpenTabs, text: string, layout: ReaderLayout): OpenTabs {
  const { wide, tablet } = layout;
  let next = now;
  if (text !== now.text) next = { ...nothingOpen, text, layout: now.layout };
  if (wide !== now.layout.wide || tablet !== now.layout.tablet) {
    // A tablet turned upright keeps on showing what is open.
    const raised = !wide && (now.raised || (tablet === 'portrait' && next.tabs.length > 0));
    next = { ...next, layout, raised, maximised: false };
  }
  if (wide && !next.offered) {
    if (next.tabs.length === 0) next = showOnly(next, quickSearchTab());
    next = { ...next, offered: true };
  }
  return next;
}

/** A new content takes the place of what was open. */
export function showOnly(now: OpenTabs, tab: StudyTab): OpenTabs {
  const before = now.tabs.find(({ id }) => id === now.active);
  // Whoever goes on from passage to passage keeps the arrows under the finger and the keyboard.
  const continues = before && (before.id === tab.id || isStep(before.descriptor, tab.descriptor));
  const document = continues ? before.document : randomId();
  const raised = now.raised || now.layout.tablet === 'portrait';
  return { ...now, tabs: [{ ...tab, document }], active: tab.id, raised };
}

/** The chapter comes back into sight, because the reader goes to a place in it. */
export function showText(now: OpenTabs): OpenTabs {
  return { ...now, maximised: false, raised: now.raised && now.layout.tablet !== null };
}

export function showQuickSearch(now: OpenTabs): OpenTabs {
  const active = now.tabs.find(({ id }) => id === now.active);
  const shown = active?.descriptor.type === 'search' ? now : showOnly(now, quickSearchTab());
  return { ...shown, raised: !now.layout.wide };
}

export function closeTab(now: OpenTabs, id: string): OpenTabs {
  const tabs = now.tabs.filter((tab) => tab.id !== id);
  const active = now.active === id ? (tabs.at(-1)?.id ?? null) : now.active;
  return { ...now, tabs, active };
}

/** The tabs of a saved study place, each as it was left. */
export function restoreTabs(
  now: OpenTabs,
  tabs: readonly OpenStudyTab[],
  active: string | null,
): OpenTabs {
  return {
    ...now,
    tabs: tabs.map((tab) => ({ ...tab, document: randomId() })),
    active: active ?? tabs.at(-1)?.id ?? null,
    raised: !now.layout.wide,
  };
}

function quickSearchTab(): StudyTab {
  return {
    id: `search:${randomId()}`,
    title: 'Schnellvergleich',
    descriptor: { type: 'search', query: '', mode: 'classic', book: '' },
  };
}

/** From one passage of a verse to another. */
function isStep(from: StudyTabDescriptor, to: StudyTabDescriptor): boolean {
  if (from.type === 'q1' && to.type === 'q1') return from.originId === to.originId;
  if (from.type !== 'lxx' || to.type !== 'lxx') return false;
  return JSON.stringify(from.refs) === JSON.stringify(to.refs);
}
