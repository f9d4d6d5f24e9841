import { Popover as Toolkit } from '@base-ui/react/popover';
import type { ComponentProps } from 'react';
import { classes } from './classes.ts';
import { studyDockStyle } from './dock/dock-rect.ts';
import { safeArea } from './safe-area.ts';
import { slotted } from './slotted.tsx';
import {
  SurfaceBody,
  SurfaceDockProvider,
  useFocusOnText,
  useStudySurface,
  useSurfaceDock,
} from './study-surface.tsx';
import { leavePopupByTab } from './tab-order.ts';
import './surfaces.css';

type RootProps = ComponentProps<typeof Toolkit.Root>;

export type PopoverProps = RootProps & {
  /** The popover shows study material: it docks beside the Bible text where there is room. */
  studyDock?: boolean;
};

export function Popover({ studyDock, ...props }: PopoverProps) {
  const { dock, ...surface } = useStudySurface<Toolkit.Root.ChangeEventDetails>({
    ...props,
    studyDock,
  });
  return (
    <SurfaceDockProvider value={dock}>
      <Toolkit.Root {...props} {...surface} />
    </SurfaceDockProvider>
  );
}

export const PopoverTrigger = slotted(Toolkit.Trigger, 'popover-trigger');
export const PopoverClose = slotted(Toolkit.Close, 'popover-close');
export const PopoverTitle = slotted(Toolkit.Title, 'popover-title');
export const PopoverDescription = slotted(Toolkit.Description, 'popover-description');

type Placement = Pick<
  ComponentProps<typeof Toolkit.Positioner>,
  | 'anchor'
  | 'align'
  | 'alignOffset'
  | 'side'
  | 'sideOffset'
  | 'collisionAvoidance'
  | 'sticky'
  | 'positionMethod'
>;

export type PopoverContentProps = Omit<ComponentProps<typeof Toolkit.Popup>, 'className'> &
  Placement & {
    className?: string;
    positionerClassName?: string;
    /** A study surface whose height the reader can change; a bottom sheet on phones. */
    resizableStudy?: boolean;
  };

export function PopoverContent(props: PopoverContentProps) {
  const {
    className,
    positionerClassName,
    resizableStudy = false,
    anchor,
    align = 'center',
    alignOffset = 0,
    side = 'bottom',
    sideOffset = 4,
    collisionAvoidance,
    sticky,
    positionMethod,
    children,
    ...popup
  } = props;
  const focusOnText = useFocusOnText(resizableStudy);
  const dock = useSurfaceDock();
  const docked = dock && !dock.free ? dock : null;
  return (
    <Toolkit.Portal>
      <Toolkit.Positioner
        className={classes(
          'popover-positioner',
          docked && 'study-dock-positioner',
          positionerClassName,
          resizableStudy && 'study-resize-positioner',
        )}
        style={docked ? studyDockStyle(docked.rect) : undefined}
        {...{ anchor, align, alignOffset, side, sideOffset }}
        {...{ collisionAvoidance, sticky, positionMethod }}
        collisionPadding={roomAround()}
      >
        <Toolkit.Popup
          {...focusOnText}
          {...popup}
          onKeyDown={(event) => {
            popup.onKeyDown?.(event);
            leavePopupByTab(event);
          }}
          data-slot="popover-content"
          data-study-resizable={resizableStudy ? 'popover' : undefined}
          className={classes(className, docked && 'study-dock-surface')}
        >
          <SurfaceBody
            kind="popover"
            resizable={resizableStudy}
            toolbarClassName="study-dock-toolbar study-dock-detach-toolbar"
            Close={Toolkit.Close}
          >
            {children}
          </SurfaceBody>
        </Toolkit.Popup>
      </Toolkit.Positioner>
    </Toolkit.Portal>
  );
}

/** Popups of the first words on a line stay off the navigation at the side, and all off clock and camera. */
function roomAround() {
  const { top, left, right } = safeArea();
  const body = document.querySelector('.app-body');
  const sidebar = body ? Number.parseFloat(getComputedStyle(body).paddingLeft) : 0;
  return { top: 5 + top, right: 5 + right, bottom: 5, left: 5 + Math.max(left, sidebar) };
}
