import { resolveAssetPath } from '../core/asset-path.ts';
import type { Verse } from '../core/text-pack.ts';
import { MarkerPopup } from '../ui/MarkerPopup.tsx';
import type { StudyImage } from './study-images.ts';

/** "B1": the pictures of a verse. */
export function StudyImageMarker(props: { verse: Verse; images: readonly StudyImage[] }) {
  return (
    <MarkerPopup
      className="study-marker note-b1"
      marker="B1"
      label={`B1: Bilder zu Vers ${props.verse.number}`}
      title="B1 · Bilder"
      closeLabel="Bilder schließen"
      study
      initialSize="image"
      popup={{ className: 'study-popup note-b1', 'data-study-kind': 'B1' }}
    >
      {props.images.map(({ id, title, asset, width, height, alt, description }) => (
        <figure key={id}>
          <img
            src={resolveAssetPath(asset)}
            alt={alt}
            width={width}
            height={height}
            loading="lazy"
          />
          <figcaption>
            <strong>{title}</strong> {description}
          </figcaption>
        </figure>
      ))}
    </MarkerPopup>
  );
}
