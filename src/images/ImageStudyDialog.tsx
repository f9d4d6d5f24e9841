import { X } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../ui/Dialog.tsx';
import { laterView } from '../ui/later-view.tsx';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import type { StudyImage } from './study-images.ts';
import './image-study.css';

const ImageStudy = laterView(
  () => import('./ImageStudy.tsx'),
  <p className="screen-loading">Bild wird geladen …</p>,
);

interface ImageStudyDialogProps {
  /** The images of a verse; there is at least one. */
  images: readonly StudyImage[];
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** What has the focus when the dialog is gone. */
  finalFocus: () => HTMLElement | null;
  /** In a list of places, the way to the next one; a swipe leads there, too. */
  places?: { navigation: ReactNode; onStep: (step: 1 | -1) => void };
}

/** The pictures of a verse with all that explains them. A closed one costs nothing. */
export function ImageStudyDialog(props: ImageStudyDialogProps) {
  const { open, onOpenChange } = props;
  const [present, setPresent] = useState(open);
  if (open && !present) setPresent(true);
  if (!present) return null;
  return (
    <Dialog studyDock open={open} onOpenChange={onOpenChange} onOpenChangeComplete={setPresent}>
      <Images {...props} />
    </Dialog>
  );
}

function Images({ images, finalFocus, places }: ImageStudyDialogProps) {
  const start = { of: images[0], index: 0, fromEnd: false };
  /** The way back leads to the last picture of the image before. */
  const [shown, show] = useState(start);
  const { index, fromEnd } = shown.of === images[0] ? shown : start;
  const image = images[index];
  if (!image) return null;

  function go(by: 1 | -1, fromEnd: boolean) {
    if (images[index + by]) show({ of: images[0], index: index + by, fromEnd });
  }

  const step = (by: 1 | -1, label: string, end: string) => {
    const there = images[index + by];
    return { label, title: there?.title ?? end, go: there ? () => go(by, false) : null };
  };
  return (
    <DialogContent
      resizableStudy
      showCloseButton={false}
      finalFocus={finalFocus}
      className="app-dialog study-image-dialog note-b1"
      overlayClassName="study-image-backdrop"
      data-study-kind="B1"
      data-study-initial-size="full"
    >
      <header className="study-image-heading">
        <DialogTitle>B1 · {image.title}</DialogTitle>
        <DialogClose className="icon-button study-image-top-close" aria-label="Bild schließen">
          <X aria-hidden size={20} />
        </DialogClose>
        <DialogDescription>
          <strong>Bezug:</strong> {image.reference}
        </DialogDescription>
      </header>
      {places?.navigation}
      {images.length > 1 && (
        <StepNavigation
          className="study-image-gallery-nav"
          label="Studienbilder zu diesem Vers"
          previous={step(-1, 'Vorheriges Studienbild', 'Erstes Studienbild')}
          next={step(1, 'Nächstes Studienbild', 'Letztes Studienbild')}
        >
          <p role="status">
            Bild {index + 1} von {images.length}
          </p>
        </StepNavigation>
      )}
      <ImageStudy
        key={image.id}
        image={image}
        fromEnd={fromEnd}
        onLeave={(by) => go(by, by < 0)}
        onSwipe={places?.onStep}
      />
      <DialogClose className="button outline-button study-image-close">Schließen</DialogClose>
    </DialogContent>
  );
}
