import { Maximize2, PanelRight, PictureInPicture2 } from 'lucide-react';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useRef,
  useState,
} from 'react';
import { isOnPage } from './app-page.ts';
import type { StudyDockRect } from './dock/dock-rect.ts';
import { StudyDockBoundary, useOccupiedDock, useStudyDockRect } from './dock/study-dock.tsx';
import { ownsEscape, useEscapeLayer } from './escape-layers.ts';
import { isStrayTap } from './gestures/second-tap.ts';
import { StudyResizeHandle, StudySheetContent } from './StudySheet.tsx';

/** The place beside the text that the surface around us may dock in. */
export interface SurfaceDock {
  rect: StudyDockRect;
  /** The reader took the surface out of the dock: a free popover or a maximised dialog. */
  free: boolean;
  setFree(free: boolean): void;
}

const SurfaceDockContext = createContext<SurfaceDock | null>(null);

export const SurfaceDockProvider = SurfaceDockContext.Provider;

/** `null` when the surface is no study surface or when there is no place to dock in. */
export function useSurfaceDock(): SurfaceDock | null {
  return useContext(SurfaceDockContext);
}

/** What the toolkit tells about a wish to open or close. */
interface ChangeRequest {
  reason: string;
  event: Event;
  isCanceled: boolean;
  cancel(): void;
  allowPropagation(): void;
}

interface SurfaceProps<Request> {
  /** A study surface: it docks beside the Bible text where there is room. */
  studyDock?: boolean;
  open?: boolean;
  defaultOpen?: boolean;
  onOpenChange?: (open: boolean, request: Request) => void;
}

const strayReasons = new Set(['outside-press', 'focus-out', 'escape-key', 'trigger-press']);

/** On the page with the study workspace, study surfaces close by their own close controls only. */
export function keepsStudySurfaceOpen(
  studyDock: boolean,
  open: boolean,
  reason: string,
  web: boolean,
): boolean {
  return studyDock && web && !open && strayReasons.has(reason);
}

/** What popovers and dialogs share: the dock, and which wishes to close are heard. */
export function useStudySurface<Request extends ChangeRequest>(props: SurfaceProps<Request>) {
  const { studyDock = false, defaultOpen = false, onOpenChange } = props;
  const [ownOpen, setOwnOpen] = useState(defaultOpen);
  const open = props.open ?? ownOpen;

  const rect = useStudyDockRect();
  const [free, setFree] = useState(false);
  if (free && !open) setFree(false);
  const dock: SurfaceDock | null = studyDock && rect ? { rect, free, setFree } : null;

  useOccupiedDock(open && dock !== null && !free);

  const root = document.documentElement.dataset;
  const stays = (reason: string) =>
    keepsStudySurfaceOpen(studyDock, false, reason, isOnPage('workspace'));
  const layer = useEscapeLayer(open && !stays('escape-key'));

  function refuses(request: Request): boolean {
    const { reason, event } = request;
    const target = event.target instanceof Element ? event.target : null;
    if (reason === 'escape-key' && !ownsEscape(layer, event)) {
      request.allowPropagation();
      return true;
    }
    if (reason === 'outside-press' && isStrayTap()) return true;
    if (studyDock && reason === 'focus-out' && root.readerTablet !== undefined) return true;
    if (dock && reason === 'outside-press') {
      // Neither giving the text another width nor scrolling it is a press outside.
      const changesWidth = target?.closest('.reader-split-separator, [data-changes-width]');
      if (changesWidth || event.type === 'touchmove') return true;
    }
    return stays(reason);
  }

  return {
    open,
    dock,
    onOpenChange(next: boolean, request: Request) {
      if (!next && refuses(request)) {
        request.cancel();
        return;
      }
      onOpenChange?.(next, request);
      if (!request.isCanceled) setOwnOpen(next);
    },
  };
}

/**
 * Properties for a surface that opens with the focus in its text: there the arrow keys scroll, on the
 * grip before it they would change the height.
 */
export function useFocusOnText(resizable: boolean) {
  const surface = useRef<HTMLDivElement>(null);
  const text = () => surface.current?.querySelector<HTMLElement>(':scope > .study-sheet-content');
  return resizable ? { ref: surface, initialFocus: text } : {};
}

interface SurfaceBodyProps {
  kind: 'popover' | 'dialog';
  resizable: boolean;
  toolbarClassName: string;
  /** The toolkit's close control; dragging a sheet off the window presses it. */
  Close: ComponentType<ComponentProps<'button'>>;
  children: ReactNode;
}

/** The inside of a surface: grip, the button for the dock, and the content. */
export function SurfaceBody({
  kind,
  resizable,
  toolbarClassName,
  Close,
  children,
}: SurfaceBodyProps) {
  const dock = useSurfaceDock();
  const close = useRef<HTMLButtonElement>(null);
  // A click without a pointer would count as a key's, and leave a frame around the marker.
  const pressClose = () =>
    close.current?.dispatchEvent(
      new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch' }),
    );
  const maximised = kind === 'dialog' && dock?.free === true;
  return (
    <>
      {resizable && !maximised && <StudyResizeHandle onDismiss={pressClose} />}
      {resizable && <Close ref={close} tabIndex={-1} aria-hidden="true" hidden />}
      {dock && (
        <div className={toolbarClassName}>
          <DockButton kind={kind} dock={dock} />
        </div>
      )}
      <StudyDockBoundary disabled={maximised}>
        {resizable ? <StudySheetContent>{children}</StudySheetContent> : children}
      </StudyDockBoundary>
    </>
  );
}

const dockActions = {
  popover: {
    text: 'Fenster lösen',
    name: 'Studienfenster frei verschieben',
    Icon: PictureInPicture2,
  },
  dialog: { text: 'Vollbild', name: 'Studienfenster maximieren', Icon: Maximize2 },
  back: { text: 'Rechts andocken', name: 'Studienfenster rechts andocken', Icon: PanelRight },
};

function DockButton({ kind, dock }: { kind: 'popover' | 'dialog'; dock: SurfaceDock }) {
  const { text, name, Icon } = dockActions[dock.free ? 'back' : kind];
  return (
    <button
      type="button"
      className="study-dock-button"
      aria-label={name}
      aria-pressed={kind === 'dialog' ? dock.free : undefined}
      onClick={() => dock.setFree(!dock.free)}
    >
      <Icon aria-hidden size={16} />
      {text}
    </button>
  );
}
