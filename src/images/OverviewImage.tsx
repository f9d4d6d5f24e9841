import { useState } from 'react';
import { studyImageContent } from './image-contents.ts';
import { StudyImageTexts } from './StudyImageTexts.tsx';
import { StudyImageViewport } from './StudyImageViewport.tsx';
import type { StudyImage } from './study-images.ts';
import './overview-image.css';
import '../ui/choice-list.css';

interface OverviewImageProps {
  image: StudyImage;
  /** To the place after or before this one. */
  onSwipe: (step: 1 | -1) => void;
  /** Opens the dialog with all that explains the image. */
  onOpen: () => void;
}

/** A study image in a list of places: to look at, with the way to all that explains it. */
export default function OverviewImage({ image, onSwipe, onOpen }: OverviewImageProps) {
  const { views } = studyImageContent(image.id);
  const [{ index, zoom }, show] = useState({ index: 0, zoom: 100 });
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
        type="button"
        className="button overview-image-open"
        aria-haspopup="dialog"
        onClick={onOpen}
      >
        Bild vergrößern und vollständig erklären
      </button>
      <StudyImageTexts view={view} />
    </section>
  );
}
