import { X } from 'lucide-react';
import { memo, useLayoutEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { failureSentence } from '../store/records.ts';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '../ui/Tabs.tsx';
import { type StudyWorkspaceHost, useStudyWorkspace } from '../ui/workspace/workspace.ts';
import type { ShownTab } from './open-tabs.ts';
import { useStudyWorkspaceTabs } from './tabs-context.ts';

/** One tab for each open content; all contents stay on the page, so that they can be exported. */
export function StudyTabs() {
  const { host, tabs, active, select } = useStudyWorkspaceTabs();
  const workspace = useStudyWorkspace();
  const list = useRef<HTMLDivElement>(null);
  const shown = tabs.find(({ id }) => id === active);

  useLayoutEffect(() => {
    if (active) selectedTab(list.current)?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }, [active]);

  function close(id: string) {
    const heading = list.current?.closest('.study-workspace')?.querySelector('button');
    flushSync(() => workspace.close(id));
    (selectedTab(list.current) ?? heading)?.focus({ preventScroll: true });
  }

  return (
    <Tabs className="study-tabs" value={active} onValueChange={select}>
      <div className="study-tabs-bar">
        <TabsList
          ref={list}
          variant="line"
          activateOnFocus
          aria-label="Geöffnete Studieninhalte"
          onKeyDown={(event) => event.key === 'Delete' && active && close(active)}
        >
          {tabs.map(({ id, title }) => (
            <TabsTrigger key={id} value={id}>
              {title}
            </TabsTrigger>
          ))}
        </TabsList>
        {shown && (
          <button
            type="button"
            className="icon-button"
            aria-label={`${shown.title} schließen`}
            onClick={() => close(shown.id)}
          >
            <X aria-hidden size={18} />
          </button>
        )}
      </div>
      {tabs.map((tab) => (
        <TabsContent
          key={tab.document}
          value={tab.id}
          keepMounted
          data-study-tab-id={tab.id}
          // A hidden content would forget how far it is scrolled; all but the selected one are inert.
          render={({ hidden: _, ...properties }) => <div {...properties} />}
        >
          <TabContent host={host} tab={tab} />
        </TabsContent>
      ))}
    </Tabs>
  );
}

const selectedTab = (list: HTMLElement | null) =>
  list?.isConnected ? list.querySelector<HTMLElement>('[aria-selected="true"]') : null;

function TabContent({ host, tab }: { host: StudyWorkspaceHost; tab: ShownTab }) {
  const { id, scroll = 0 } = tab;
  const content = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another passage begins at its top
  useLayoutEffect(
    () => (content.current ? scrollOnceThere(content.current, scroll) : undefined),
    [id, scroll],
  );
  return (
    <div ref={content} className="web-study-content" tabIndex={-1}>
      <TabDocument {...{ host, id }} descriptor={tab.descriptor} />
    </div>
  );
}

type TabDocumentProps = Pick<ShownTab, 'id' | 'descriptor'> & { host: StudyWorkspaceHost };

const TabDocument = memo(function TabDocument({ host, id, descriptor }: TabDocumentProps) {
  try {
    return host.render(descriptor, id);
  } catch (error) {
    return <p role="alert">{failureSentence(error, 'Dieser Inhalt kann nicht gezeigt werden.')}</p>;
  }
});

/** Some contents grow while they are loaded; the reader may scroll away meanwhile. */
function scrollOnceThere(content: HTMLElement, top: number): (() => void) | undefined {
  content.scrollTop = top;
  if (content.scrollTop >= Math.floor(top)) return;
  const grown = new ResizeObserver(() => {
    content.scrollTop = top;
    if (content.scrollTop >= Math.floor(top)) end();
  });
  const gestures = ['wheel', 'pointerdown', 'keydown'];
  for (const child of content.children) grown.observe(child);
  for (const gesture of gestures) content.addEventListener(gesture, end, { passive: true });
  function end() {
    grown.disconnect();
    for (const gesture of gestures) content.removeEventListener(gesture, end);
  }
  return end;
}
