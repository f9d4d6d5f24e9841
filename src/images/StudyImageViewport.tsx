import { ZoomIn, ZoomOut } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { useZoomPinch } from '../ui/gestures/zoom-pinch.ts';
import { pixels } from '../ui/sheet/measure.ts';
import { StudyPicture } from './StudyPicture.tsx';
import { type StudyImageView, studyImageAsset } from './study-images.ts';
import './study-image-viewport.css';

const leastImageZoom = 25;
const largestImageZoom = 300;

interface StudyImageViewportProps {
  view: StudyImageView;
  label: string;
  /** In percent; 100 shows the whole picture. */
  zoom: number;
  setZoom: (zoom: number) => void;
  /** Said in place of a picture that can't be loaded. */
  failure: string;
  /** To what comes next or before; above 100 percent a finger moves the picture instead. */
  onSwipe: (step: 1 | -1) => void;
}

/** A study picture with its pins, to be looked at closely. */
export function StudyImageViewport(props: StudyImageViewportProps) {
  const { view, zoom, setZoom } = props;
  const pane = useRef<HTMLElement>(null);
  const frame = useRef<HTMLDivElement>(null);
  const [failedFile, setFailedFile] = useState<string>();
  const failed = failedFile === view.file;
  const isFitted = zoom <= 100;
  useZoomPinch({ pane, picture: frame, zoom, setZoom, least: leastImageZoom }, !failed);
  const swipe = useSwipe(props.onSwipe, !isFitted);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another picture begins at its corner
  useLayoutEffect(() => {
    pane.current?.scrollTo(0, 0);
    // Who comes back to a picture that couldn't be loaded tries it again.
    return () => setFailedFile(undefined);
  }, [view]);

  /** What is in the middle stays there. */
  function zoomTo(next: number) {
    const { scrollLeft, scrollTop, clientWidth, clientHeight } = pane.current as HTMLElement;
    const follow = (start: number, size: number) => ((start + size / 2) * next) / zoom - size / 2;
    flushSync(() => setZoom(next));
    pane.current?.scrollTo(follow(scrollLeft, clientWidth), follow(scrollTop, clientHeight));
  }

  /** Also a picture whose height goes beyond its window at 100 percent. */
  function fit() {
    const room = pixels(getComputedStyle(pane.current as HTMLElement).maxHeight);
    const height = ((frame.current?.offsetHeight ?? 0) * 100) / zoom;
    zoomTo(Math.max(leastImageZoom, Math.min(100, Math.round((room / height) * 100))));
  }

  return (
    <>
      <fieldset className="study-image-controls">
        <legend className="sr-only">Bildgröße</legend>
        <button
          type="button"
          className="icon-button"
          aria-label="Bild verkleinern"
          disabled={zoom <= leastImageZoom}
          onClick={() => zoomTo(stepImageZoom(zoom, -1))}
        >
          <ZoomOut aria-hidden size={20} />
        </button>
        <output aria-live="polite">{zoom}%</output>
        <button
          type="button"
          className="icon-button"
          aria-label="Bild vergrößern"
          disabled={zoom >= largestImageZoom}
          onClick={() => zoomTo(stepImageZoom(zoom, 1))}
        >
          <ZoomIn aria-hidden size={20} />
        </button>
        <button type="button" className="button button-quiet" onClick={fit}>
          Einpassen
        </button>
      </fieldset>
      <section
        ref={pane}
        className="study-image-viewport"
        aria-label={props.label}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
        tabIndex={0}
        data-swipe-image-fit={isFitted}
        {...swipe}
      >
        {failed ? (
          <p role="alert">{props.failure}</p>
        ) : (
          <div
            ref={frame}
            className="study-image-frame"
            style={{ width: frameWidth(view, zoom) }}
            data-study-piece
          >
            <StudyPicture
              key={view.file}
              asset={studyImageAsset(view.file)}
              alt={view.alt}
              width={view.width}
              height={view.height}
              onError={() => setFailedFile(view.file)}
            />
            {view.annotations.map(({ number, x, y }) => (
              <span
                key={number}
                className="study-image-pin"
                aria-hidden
                style={{ left: `${x}%`, top: `${y}%` }}
              >
                {number}
              </span>
            ))}
          </div>
        )}
      </section>
    </>
  );
}

/** No step goes past 100 percent, wherever fitting or two fingers have left the picture. */
export function stepImageZoom(zoom: number, step: 1 | -1): number {
  const next = Math.max(leastImageZoom, Math.min(zoom + 25 * step, largestImageZoom));
  return (zoom - 100) * (next - 100) < 0 ? 100 : next;
}

/** At 100 percent the whole picture is in sight, unless it is so tall that nobody could read it. */
function frameWidth({ width, height }: StudyImageView, zoom: number): string {
  const fitted = `min(100%, max(var(--least-image-width), var(--study-image-height) * ${width / height}))`;
  return `calc(${zoom / 100} * ${fitted})`;
}
