import { Dialog as Toolkit } from '@base-ui/react/dialog';
import { X } from 'lucide-react';
import type { ComponentProps } from 'react';
import { classes } from './classes.ts';
import { studyDockStyle } from './dock/dock-rect.ts';
import { slotted } from './slotted.tsx';
import {
  SurfaceBody,
  SurfaceDockProvider,
  useFocusOnText,
  useStudySurface,
  useSurfaceDock,
} from './study-surface.tsx';
import './surfaces.css';

export type DialogProps = ComponentProps<typeof Toolkit.Root> & {
  /** The dialog shows study material: it docks beside the Bible text where there is room. */
  studyDock?: boolean;
};

export function Dialog({ studyDock, modal, ...props }: DialogProps) {
  const { dock, ...surface } = useStudySurface<Toolkit.Root.ChangeEventDetails>({
    ...props,
    studyDock,
  });
  const docked = dock !== null && !dock.free;
  return (
    <SurfaceDockProvider value={dock}>
      <Toolkit.Root {...props} {...surface} modal={docked ? false : modal} />
    </SurfaceDockProvider>
  );
}

export const DialogTrigger = slotted(Toolkit.Trigger, 'dialog-trigger');
const DialogPortal = slotted(Toolkit.Portal, 'dialog-portal');
export const DialogClose = slotted(Toolkit.Close, 'dialog-close');
const DialogOverlay = slotted(Toolkit.Backdrop, 'dialog-overlay');
export const DialogTitle = slotted(Toolkit.Title, 'dialog-title');
export const DialogDescription = slotted(Toolkit.Description, 'dialog-description');

/** `initialFocus`, `finalFocus`, handlers and data attributes go to the dialog element. */
export type DialogContentProps = Omit<ComponentProps<typeof Toolkit.Popup>, 'className'> & {
  className?: string;
  overlayClassName?: string;
  /** A cross in the corner, named "Schließen". */
  showCloseButton?: boolean;
  /** A study surface whose height the reader can change; a bottom sheet on phones. */
  resizableStudy?: boolean;
};

export function DialogContent(props: DialogContentProps) {
  const {
    className,
    overlayClassName,
    showCloseButton = true,
    resizableStudy = false,
    style,
    children,
    ...popup
  } = props;
  const focusOnText = useFocusOnText(resizableStudy);
  const dock = useSurfaceDock();
  const docked = dock && !dock.free ? dock : null;
  const maximised = dock?.free === true;
  return (
    <DialogPortal>
      {!docked && <DialogOverlay className={classes('scrim', overlayClassName)} />}
      <Toolkit.Popup
        {...focusOnText}
        {...popup}
        data-slot="dialog-content"
        data-study-resizable={resizableStudy && !maximised ? 'dialog' : undefined}
        className={classes(
          resizableStudy ? 'study-resize-dialog-position' : 'dialog-centred',
          className,
          docked && 'study-dock-surface',
          maximised && 'study-dock-fullscreen',
        )}
        style={
          docked
            ? (state) => ({
                ...(typeof style === 'function' ? style(state) : style),
                ...studyDockStyle(docked.rect),
              })
            : style
        }
      >
        <SurfaceBody
          kind="dialog"
          resizable={resizableStudy}
          toolbarClassName={classes('study-dock-toolbar', showCloseButton && 'has-default-close')}
          Close={Toolkit.Close}
        >
          {children}
        </SurfaceBody>
        {showCloseButton && (
          <DialogClose className="icon-button dialog-corner-close">
            <X aria-hidden size={20} />
            <span className="sr-only">Schließen</span>
          </DialogClose>
        )}
      </Toolkit.Popup>
    </DialogPortal>
  );
}
