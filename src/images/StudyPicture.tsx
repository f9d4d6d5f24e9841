import { type ComponentProps, useEffectEvent, useLayoutEffect, useState } from 'react';
import { resolveAssetPath } from '../core/asset-path.ts';
import { readyDrawing, releaseDrawing, takeDrawing } from './expected-drawing.ts';
import { hasImagePack } from './image-packs.ts';

interface StudyPictureProps extends ComponentProps<'img'> {
  /** "/study-images/karten/karte-kreta.svg" */
  asset: string;
  width: number;
  height: number;
  onError: () => void;
}

/** A drawing of the app; another one needs another `key`. */
export function StudyPicture({ asset, ...props }: StudyPictureProps) {
  return hasImagePack(asset) ? (
    <PackedPicture {...props} asset={asset} />
  ) : (
    <Picture {...props} src={resolveAssetPath(asset)} />
  );
}

/** Shows a drawing that ships as a pack once it is put together. */
function PackedPicture({ asset, ...props }: StudyPictureProps) {
  const [address, setAddress] = useState(() => readyDrawing(asset));
  const fail = useEffectEvent(props.onError);

  useLayoutEffect(() => {
    const shown = new AbortController();
    const drawing = takeDrawing(asset, shown.signal);
    drawing.then(
      (address) => shown.signal.aborted || setAddress(address),
      () => shown.signal.aborted || fail(),
    );
    return () => {
      shown.abort();
      releaseDrawing(drawing);
    };
  }, [asset]);

  if (address) return <Picture {...props} src={address} />;
  return (
    <span
      role="status"
      className="study-picture-loading"
      style={{ aspectRatio: props.width / props.height }}
    >
      Bild wird geladen …
    </span>
  );
}

// biome-ignore lint/a11y/useAltText: it is among the properties
const Picture = (props: ComponentProps<'img'>) => <img {...props} decoding="async" />;
