import { AlertDialog as Toolkit } from '@base-ui/react/alert-dialog';
import type { ComponentProps } from 'react';
import { classes } from './classes.ts';
import { slotted } from './slotted.tsx';
import { useStudySurface } from './study-surface.tsx';
import './surfaces.css';

/** Asks before something is lost; a press outside does not answer it. */
export function AlertDialog(props: ComponentProps<typeof Toolkit.Root>) {
  const { dock: _, ...surface } = useStudySurface<Toolkit.Root.ChangeEventDetails>(props);
  return <Toolkit.Root {...props} {...surface} />;
}

const AlertDialogPortal = slotted(Toolkit.Portal, 'alert-dialog-portal');
const AlertDialogOverlay = slotted(Toolkit.Backdrop, 'alert-dialog-overlay');
export const AlertDialogTitle = slotted(Toolkit.Title, 'alert-dialog-title');
export const AlertDialogDescription = slotted(Toolkit.Description, 'alert-dialog-description');

export function AlertDialogContent({
  className,
  ...props
}: Omit<ComponentProps<typeof Toolkit.Popup>, 'className'> & { className?: string }) {
  return (
    <AlertDialogPortal>
      {/* Also over the dialog that asks. */}
      <AlertDialogOverlay className="scrim" forceRender />
      <Toolkit.Popup
        {...props}
        data-slot="alert-dialog"
        className={classes('dialog-centred alert-dialog', className)}
      />
    </AlertDialogPortal>
  );
}

export function AlertDialogCancel({
  className,
  ...props
}: Omit<ComponentProps<typeof Toolkit.Close>, 'className'> & { className?: string }) {
  return (
    <Toolkit.Close
      {...props}
      data-slot="alert-dialog-cancel"
      className={classes('button', className)}
    />
  );
}
