import { X } from 'lucide-react';
import { createContext, type ReactNode, useContext, useId, useRef, useState } from 'react';
import { isOnPage } from './app-page.ts';
import { classes } from './classes.ts';
import { MoveHandle } from './MoveHandle.tsx';
import {
  Popover,
  PopoverClose,
  PopoverContent,
  type PopoverContentProps,
  PopoverDescription,
  PopoverTitle,
  PopoverTrigger,
} from './Popover.tsx';
import { keepsStudySurfaceOpen } from './study-surface.tsx';
import type { StudyTab } from './workspace/tab.ts';
import { useStudyWorkspace } from './workspace/workspace.ts';
import './text/markers.css';

export interface MarkerPopupProps {
  /** What the marker shows in the text, such as "[1]" or "SN1". */
  marker: ReactNode;
  /** The marker's accessible name. */
  label: string;
  /** The marker is text that names itself; `label` only describes it. */
  isText?: boolean;
  className?: string;
  disabled?: boolean;
  /** A heading with a close control, which is named `closeLabel`. */
  title?: string;
  closeLabel?: string;
  /** Names the handle that moves a popup over the text; without it the popup stays in its place. */
  moveLabel?: string;
  /** Study material that opens as a tab instead, where the study workspace has room. */
  tab?: () => StudyTab;
  /** Study material: docks beside the text, is a sheet on phones, and can be made higher. */
  study?: boolean;
  /** How high the sheet opens; by default as its kind and its content ask for. */
  initialSize?: 'full' | 'content' | 'image';
  /** Properties of the popup: its class, side, data attributes. */
  popup?: PopoverContentProps & { [name: `data-${string}`]: string | undefined };
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
  /** Rendered only while the popup is there. */
  children: ReactNode;
}

const staysWhereItIs = () => {};
const ClosePopupContext = createContext(staysWhereItIs);

/** Closes the popup around us before the reader goes on elsewhere; does nothing where there is none. */
export function useClosePopup(): () => void {
  return useContext(ClosePopupContext);
}

/** What a popup has to tell: whoever listens hears it as the popup opens. Elsewhere it is plain content. */
export function PopupWords({ children }: { children: ReactNode }) {
  const isInPopup = useContext(ClosePopupContext) !== staysWhereItIs;
  if (!isInPopup) return children;
  return (
    <PopoverDescription render={<div className="popup-words" />}>{children}</PopoverDescription>
  );
}

/**
 * A marker in the text that opens a popup. A chapter has hundreds of them, so a closed one is
 * nothing but a button.
 */
export function MarkerPopup(props: MarkerPopupProps) {
  const { study = false, initialSize, popup, title, closeLabel = 'Schließen' } = props;
  const marker = useRef<HTMLButtonElement>(null);
  const id = useId();
  const workspace = useStudyWorkspace();
  const tab = workspace.available ? props.tab : undefined;
  const [ownOpen, setOwnOpen] = useState(false);
  const open = props.open ?? ownOpen;
  const [present, setPresent] = useState(open);
  if (open && !present) setPresent(true);
  // Whoever opens the popup again while it is still closing finds its beginning, too.
  const [opening, setOpening] = useState({ open, count: 0 });
  if (open !== opening.open) setOpening({ open, count: opening.count + (open ? 1 : 0) });

  function change(next: boolean) {
    setOwnOpen(next);
    props.onOpenChange?.(next);
  }

  function press() {
    if (tab) {
      workspace.open(tab());
      return;
    }
    const web = isOnPage('workspace');
    if (!open || !keepsStudySurfaceOpen(study, false, 'trigger-press', web)) change(!open);
  }

  return (
    <>
      <button
        ref={marker}
        type="button"
        className={props.className}
        {...{ [props.isText ? 'aria-description' : 'aria-label']: props.label }}
        aria-haspopup={tab ? undefined : 'dialog'}
        aria-expanded={tab ? undefined : open}
        aria-controls={open ? id : undefined}
        disabled={props.disabled}
        data-slot="popover-trigger"
        onClick={press}
      >
        {props.marker}
      </button>
      {present && (
        <Popover
          open={open}
          studyDock={study}
          onOpenChange={(next, { reason, event, cancel }) => {
            // A press on our own marker is answered there.
            const ours = event.target instanceof Node && marker.current?.contains(event.target);
            if (reason === 'outside-press' && ours) cancel();
            else change(next);
          }}
          onOpenChangeComplete={setPresent}
        >
          {/* Tells the toolkit where in the order of the Tab key the popup belongs. */}
          <PopoverTrigger nativeButton={false} render={<span hidden />} />
          <PopoverContent
            side="top"
            finalFocus={() => isFocusIn(id) && marker.current}
            resizableStudy={study}
            data-study-initial-size={initialSize}
            data-study-text={study ? undefined : true}
            {...popup}
            id={id}
            anchor={marker}
            aria-label={title ? undefined : props.label.replace(/ öffnen$/, '')}
            className={classes('marker-popup', popup?.className)}
          >
            {title && (
              <div className="popup-heading">
                <PopoverTitle>{keepRanges(title)}</PopoverTitle>
                {props.moveLabel && <MoveHandle key={opening.count} label={props.moveLabel} />}
                <PopoverClose className="icon-button" aria-label={closeLabel}>
                  <X aria-hidden size={20} />
                </PopoverClose>
              </div>
            )}
            <ClosePopupContext key={opening.count} value={() => change(false)}>
              {props.children}
            </ClosePopupContext>
          </PopoverContent>
        </Popover>
      )}
    </>
  );
}

/** Lines would also end after the dash of a range such as "16,9–20". */
function keepRanges(title: string): ReactNode {
  return title.split(/(\S+–\S+)/).map((part, index) =>
    index % 2 === 1 ? (
      <span key={part} className="popup-range">
        {part}
      </span>
    ) : (
      part
    ),
  );
}

/** A reader who has gone on to something else keeps the focus there. */
function isFocusIn(popupId: string): boolean {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest(`#${CSS.escape(popupId)}`) != null;
}
