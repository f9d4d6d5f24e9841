import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { resolveAssetPath } from '../core/asset-path.ts';
import { takeDrawing } from './expected-drawing.ts';
import { hasImagePack } from './image-packs.ts';

interface StudyPictureProps extends ComponentProps<'img'> {
  /** "/study-images/karten/karte-kreta.svg" */
  asset: string;
  width: number;
  height: number;
  onError: () => void;
}

/** A drawing of the app. One that ships as a pack is put together first. */
export function StudyPicture({ asset, ...props }: StudyPictureProps) {
  const { width, height } = props;
  const isPacked = hasImagePack(asset);
  const [drawing, setDrawing] = useState({ asset: '', address: '' });
  const fail = useEffectEvent(props.onError);

  useEffect(() => {
    if (!isPacked) return;
    const loading = new AbortController();
    let address = '';
    takeDrawing(asset, loading.signal)
      .then((blob) => {
        loading.signal.throwIfAborted();
        address = URL.createObjectURL(blob);
        setDrawing({ asset, address });
      })
      .catch(() => {
        if (!loading.signal.aborted) fail();
      });
    return () => {
      loading.abort();
      URL.revokeObjectURL(address);
    };
  }, [asset, isPacked]);

  const address = drawing.asset === asset ? drawing.address : '';
  if (isPacked && !address) {
    return (
      <span role="status" className="study-picture-loading" style={{ aspectRatio: width / height }}>
        Bild wird geladen …
      </span>
    );
  }
  // biome-ignore lint/a11y/useAltText: among the properties
  return <img {...props} src={address || resolveAssetPath(asset)} decoding="async" />;
}
