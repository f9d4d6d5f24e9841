import { useRef, useState } from 'react';
import { ImageStudyDialog } from './ImageStudyDialog.tsx';
import { studyImageContent } from './image-contents.ts';
import { StudyImageTexts } from './StudyImageTexts.tsx';
import { StudyImageViewport } from './StudyImageViewport.tsx';
import type { StudyImage } from './study-images.ts';

interface OverviewImageProps {
  image: StudyImage;
  /** To the place after or before this one. */
  onSwipe: (step: 1 | -1) => void;
}

/** A study image in a list of places: to look at, with the way to all that explains it. */
export default function OverviewImage({ image, onSwipe }: OverviewImageProps) {
  const { views } = studyImageContent(image.id);
  const [{ index, zoom }, show] = useState({ index: 0, zoom: 100 });
  const [open, setOpen] = useState(false);
  const trigger = useRef<HTMLButtonElement>(null);
  const view = views[index];
  if (!view) return null;
  return (
    <section className="overview-image">
      <h3>{image.title}</h3>
      {views.length > 1 && (
        <label className="overview-choice">
          Bildansicht
          <select
            className="field"
            value={index}
            onChange={(event) => show({ index: Number(event.target.value), zoom: 100 })}
          >
            {views.map(({ id, title }, position) => (
              <option key={id} value={position}>
                {title}
              </option>
            ))}
          </select>
        </label>
      )}
      <StudyImageViewport
        {...{ view, zoom, onSwipe }}
        setZoom={(zoom) => show({ index, zoom })}
        label="Studienbild vergrößern und verschieben"
        failure="Bild konnte nicht geladen werden."
      />
      <button
        ref={trigger}
        type="button"
        className="button outline-button"
        aria-haspopup="dialog"
        onClick={() => setOpen(true)}
      >
        Bild vergrößern und vollständig erklären
      </button>
      <StudyImageTexts view={view} />
      <ImageStudyDialog images={[image]} open={open} onOpenChange={setOpen} finalFocus={trigger} />
    </section>
  );
}
