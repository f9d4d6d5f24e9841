import { X } from 'lucide-react';
import { useState } from 'react';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../ui/Dialog.tsx';
import { StudyImages, type StudyImagesProps } from './StudyImages.tsx';

interface ImageStudyDialogProps extends Pick<StudyImagesProps, 'images' | 'places'> {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** What has the focus when the dialog is gone. */
  finalFocus: () => HTMLElement | null;
}

/** The pictures of a verse with all that explains them. A closed one costs nothing. */
export function ImageStudyDialog(props: ImageStudyDialogProps) {
  const { images, places, open, onOpenChange, finalFocus } = props;
  const [present, setPresent] = useState(open);
  if (open && !present) setPresent(true);
  if (!present) return null;
  return (
    <Dialog studyDock open={open} onOpenChange={onOpenChange} onOpenChangeComplete={setPresent}>
      <DialogContent
        resizableStudy
        showCloseButton={false}
        finalFocus={finalFocus}
        className="app-dialog study-image-dialog note-b1"
        overlayClassName="study-image-backdrop"
        data-study-kind="B1"
        data-study-initial-size="full"
      >
        <StudyImages
          {...{ images, places }}
          frame={({ title, reference }, content) => (
            <>
              <header className="study-image-heading">
                <DialogTitle>B1 · {title}</DialogTitle>
                <DialogClose
                  className="icon-button study-image-top-close"
                  aria-label="Bild schließen"
                >
                  <X aria-hidden size={20} />
                </DialogClose>
                <DialogDescription>
                  <strong>Bezug:</strong> {reference}
                </DialogDescription>
              </header>
              {content}
            </>
          )}
        />
        <DialogClose className="button study-image-close">Schließen</DialogClose>
      </DialogContent>
    </Dialog>
  );
}
