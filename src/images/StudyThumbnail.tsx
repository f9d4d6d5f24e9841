import { useState } from 'react';
import { resolveAssetPath } from '../core/asset-path.ts';
import './overview-image.css';

/** A small picture beside its title; it leaves no gap where it can't be loaded. */
export function StudyThumbnail({ file }: { file: string }) {
  const [failed, setFailed] = useState(false);
  if (failed) return null;
  return (
    <img
      className="overview-thumb"
      src={resolveAssetPath(`/study-thumbnails/${file}.webp`)}
      alt=""
      width={72}
      height={54}
      loading="lazy"
      decoding="async"
      onError={() => setFailed(true)}
    />
  );
}
