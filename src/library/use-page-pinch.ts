import { type RefObject, useEffect, useEffectEvent } from 'react';
import { installPinch } from '../ui/gestures/pinch.ts';
import { pinchZoomPercent } from '../ui/gestures/touch.ts';

interface PinchedPage {
  pane: RefObject<HTMLElement | null>;
  canvas: RefObject<HTMLCanvasElement | null>;
  zoom: number;
  setZoom: (zoom: number) => void;
}

/** Two fingers zoom the page around the point between them; it is drawn anew once they are gone. */
export function usePagePinch({ pane, canvas, zoom, setZoom }: PinchedPage, enabled: boolean): void {
  const begin = useEffectEvent(
    (area: HTMLElement, middle: { x: number; y: number }, distance: number) => {
      const surface = canvas.current as HTMLCanvasElement;
      const width = surface.offsetWidth;
      const box = area.getBoundingClientRect();
      const [x, y] = [middle.x - box.left, middle.y - box.top];
      let last = zoom;
      const showZoom = (percent: number) => {
        const growth = percent / last;
        surface.style.width = `${(width * percent) / zoom}px`;
        area.scrollTo((area.scrollLeft + x) * growth - x, (area.scrollTop + y) * growth - y);
        last = percent;
      };
      return {
        show: (current: number) => showZoom(pinchZoomPercent(zoom, distance, current)),
        finish: () => setZoom(last),
        abort: () => showZoom(zoom),
      };
    },
  );
  useEffect(() => {
    const host = pane.current;
    if (!host || !enabled) return;
    return installPinch({ host, areaOf: () => host, begin });
  }, [pane, enabled]);
}
