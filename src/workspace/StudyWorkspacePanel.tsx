import { Search, X } from 'lucide-react';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { classes } from '../ui/classes.ts';
import { StudyDockBoundary, useStudyDockRect } from '../ui/dock/study-dock.tsx';
import { useEscapeToClose } from '../ui/escape-layers.ts';
import { holdFocus } from '../ui/focus-trap.ts';
import { useMaximise } from '../ui/maximise.tsx';
import { StudyResizeHandle, StudySheetContent } from '../ui/StudySheet.tsx';
import { useStudyWorkspace } from '../ui/workspace/workspace.ts';
import { StudyPlaceStore } from './places/StudyPlaceStore.tsx';
import { StudyTabs } from './StudyTabs.tsx';
import { useStudyWorkspaceTabs } from './tabs-context.ts';
import './study-workspace.css';

/**
 * The study workspace: a column beside the chapter, a sheet over it on a tablet held upright, and a page
 * of its own in a narrow window.
 */
export function StudyWorkspacePanel({ suspended }: { suspended: boolean }) {
  const { tabs, layout, raised, maximised, setMaximised, hide, returnToText } =
    useStudyWorkspaceTabs();
  const { search } = useStudyWorkspace();
  const dock = useStudyDockRect();
  const isBeside = layout.wide && !suspended && (dock !== null || maximised);
  const isModal = raised && layout.tablet === null;
  const { properties, button } = useMaximise('Studienplatz', maximised, setMaximised);
  const { ref: panel } = properties;
  const closeButton = useRef<HTMLButtonElement>(null);

  useEscapeToClose((isBeside || raised) && !maximised && !isModal, () => {
    if (panel.current?.contains(document.activeElement)) returnToText();
  });
  useEffect(() => () => setMaximised(false), [setMaximised]);
  useLayoutEffect(() => {
    if (!isModal || !panel.current || !closeButton.current) return;
    const before = document.activeElement;
    const release = holdFocus(panel.current, closeButton.current, hide);
    return () => {
      release();
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isModal, panel, hide]);

  const isSheet = layout.tablet !== null && !maximised;
  return (
    <StudyDockBoundary disabled={maximised}>
      <aside
        {...properties}
        {...(isModal && { role: 'dialog', 'aria-modal': true })}
        className={classes(
          'study-workspace',
          maximised && 'study-workspace-maximised',
          isModal && 'study-workspace-page',
        )}
        style={dock && !isSheet && !maximised ? dock : undefined}
        aria-label="Studienplatz"
        hidden={!isBeside && !raised}
        data-study-resizable={isSheet ? 'workspace' : undefined}
        data-study-initial-size={isBeside ? 'full' : 'image'}
      >
        {isSheet && (
          <StudyResizeHandle label="Studienplatz" onDismiss={raised ? hide : undefined} />
        )}
        <StudySheetContent>
          <header className="study-workspace-heading">
            <h2 className="sr-only">Studienplatz</h2>
            <button
              type="button"
              className="icon-button"
              aria-label="Schnellvergleich"
              title="Schnellvergleich"
              onClick={search}
            >
              <Search aria-hidden size={20} />
            </button>
            {!isModal && button}
            {raised && (
              <button
                ref={closeButton}
                type="button"
                className="icon-button"
                aria-label="Studienplatz schließen"
                onClick={hide}
              >
                <X aria-hidden size={20} />
              </button>
            )}
          </header>
          <StudyPlaceStore panel={panel} />
          {tabs.length > 0 ? (
            <StudyTabs />
          ) : (
            <div className="study-workspace-empty">
              <h3>Lesen und vergleichen</h3>
              <p>
                Öffne SN1, SN2, Q1, B1 oder einen AT-/LXX-Bezug am Vers. Ein neuer Inhalt ersetzt
                automatisch den vorherigen.
              </p>
            </div>
          )}
        </StudySheetContent>
      </aside>
    </StudyDockBoundary>
  );
}
