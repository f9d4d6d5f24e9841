import type { ComponentProps } from 'react';
import type { StudyTab } from './workspace/tab.ts';
import { useStudyWorkspace } from './workspace/workspace.ts';

interface DialogMarkerProps extends Omit<ComponentProps<'button'>, 'onClick' | 'type'> {
  /** What opens instead of the dialog where the study workspace has room. */
  tab: () => StudyTab;
  openDialog: () => void;
}

/** A marker in a text that opens study material in a dialog. */
export function DialogMarker({ tab, openDialog, ...button }: DialogMarkerProps) {
  const workspace = useStudyWorkspace();
  return (
    <button
      {...button}
      type="button"
      aria-haspopup={workspace.available ? undefined : 'dialog'}
      onClick={() => (workspace.available ? workspace.open(tab()) : openDialog())}
    />
  );
}
