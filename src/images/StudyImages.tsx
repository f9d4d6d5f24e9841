import { type ReactNode, useState } from 'react';
import { laterView } from '../ui/later-view.tsx';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import type { StudyImage } from './study-images.ts';
import './image-study.css';

const ImageStudy = laterView(
  () => import('./ImageStudy.tsx'),
  <p className="screen-loading">Bild wird geladen …</p>,
);

export interface StudyImagesProps {
  /** The images of a verse; there is at least one. */
  images: readonly StudyImage[];
  /** The id of the one shown first. */
  first?: string;
  /** Names each image above all that there is to see and to read of it. */
  frame: (image: StudyImage, content: ReactNode) => ReactNode;
  places?: NeighbouringPlaces;
}

/** In a list of places, the way to the next one; a swipe leads there, too. */
export interface NeighbouringPlaces {
  navigation: ReactNode;
  onStep: (step: 1 | -1) => void;
}

/** The images of a verse, one at a time, with all that explains them. */
export function StudyImages(props: StudyImagesProps) {
  const { images, first, frame, places } = props;
  const start = {
    of: images[0],
    index: Math.max(
      0,
      images.findIndex(({ id }) => id === first),
    ),
    fromEnd: false,
  };
  /** The way back leads to the last picture of the image before. */
  const [shown, show] = useState(start);
  const { index, fromEnd } = shown.of === images[0] ? shown : start;
  const image = images[index];
  if (!image) return null;

  function go(by: 1 | -1, fromEnd: boolean) {
    if (images[index + by]) show({ of: images[0], index: index + by, fromEnd });
  }

  return frame(
    image,
    <>
      {places?.navigation}
      {images.length > 1 && (
        <StepNavigation
          className="study-image-gallery-nav"
          label="Studienbilder zu diesem Vers"
          previous={{ label: 'Vorheriges Studienbild', end: 'Erstes Studienbild' }}
          next={{ label: 'Nächstes Studienbild', end: 'Letztes Studienbild' }}
          placeAt={(step) => images[index + step]}
          nameOf={({ title }) => title}
          onStep={(step) => go(step, false)}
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
    </>,
  );
}
