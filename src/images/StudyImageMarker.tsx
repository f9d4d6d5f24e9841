import { memo, useRef, useState } from 'react';
import type { Verse } from '../core/text-pack.ts';
import { DialogMarker } from '../ui/DialogMarker.tsx';
import { expectDrawing } from './expected-drawing.ts';
import { ImageStudyDialog } from './ImageStudyDialog.tsx';
import { type StudyImage, studyImageAsset } from './study-images.ts';
import { imageStudyTab } from './study-tab.ts';

interface StudyImageMarkerProps {
  verse: Verse;
  /** There is at least one. */
  images: readonly StudyImage[];
}

/** "B1": the pictures of a verse. */
export const StudyImageMarker = memo(function StudyImageMarker(props: StudyImageMarkerProps) {
  const { verse, images } = props;
  const [open, setOpen] = useState(false);
  const marker = useRef<HTMLButtonElement>(null);
  const promise = images.length === 1 ? images[0]?.trigger : `${images.length} Studienbilder`;
  return (
    <>
      <DialogMarker
        ref={marker}
        className="study-marker note-b1 study-image-marker"
        aria-label={`B1: ${promise} zu Vers ${verse.number}`}
        tab={() => imageStudyTab(images)}
        onPointerDown={() => images[0] && expectDrawing(studyImageAsset(images[0].file))}
        openDialog={() => setOpen(true)}
      >
        B1
      </DialogMarker>
      <ImageStudyDialog
        {...{ images, open }}
        onOpenChange={setOpen}
        finalFocus={() => marker.current}
      />
    </>
  );
});
