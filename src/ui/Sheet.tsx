import { Dialog as Toolkit } from '@base-ui/react/dialog';
import type { ComponentProps } from 'react';
import { classes } from './classes.ts';
import { Dialog } from './Dialog.tsx';
import { slotted } from './slotted.tsx';

/** A plain dialog at the edge of the window, for menus and short lists. */
export const Sheet = Dialog;
export const SheetTrigger = slotted(Toolkit.Trigger, 'sheet-trigger');
export const SheetClose = slotted(Toolkit.Close, 'sheet-close');
const SheetPortal = slotted(Toolkit.Portal, 'sheet-portal');
const SheetOverlay = slotted(Toolkit.Backdrop, 'sheet-overlay');
export const SheetTitle = slotted(Toolkit.Title, 'sheet-title');
export const SheetDescription = slotted(Toolkit.Description, 'sheet-description');

export function SheetContent({
  className,
  ...props
}: Omit<ComponentProps<typeof Toolkit.Popup>, 'className'> & { className?: string }) {
  return (
    <SheetPortal>
      <SheetOverlay className="scrim" />
      <Toolkit.Popup {...props} data-slot="sheet-content" className={classes('sheet', className)} />
    </SheetPortal>
  );
}
