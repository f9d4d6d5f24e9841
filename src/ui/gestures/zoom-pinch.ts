import { type RefObject, useEffect, useEffectEvent } from 'react';
import { installPinch } from './pinch.ts';
import { pinchZoomPercent } from './touch.ts';

interface PinchedPicture {
  /** Scrolls what is larger than itself. */
  pane: RefObject<HTMLElement | null>;
  /** What grows in it. */
  picture: RefObject<HTMLElement | null>;
  /** In percent. */
  zoom: number;
  setZoom: (zoom: number) => void;
  /** The smallest zoom; 100 by default. */
  least?: number;
}

/** Two fingers zoom a page or a picture around the point between them; it is drawn anew once they are gone. */
export function useZoomPinch(pinched: PinchedPicture, enabled: boolean): void {
  const { pane } = pinched;
  const begin = useEffectEvent(
    (area: HTMLElement, middle: { x: number; y: number }, distance: number) => {
      const { zoom, setZoom, least } = pinched;
      const { style, offsetWidth } = pinched.picture.current as HTMLElement;
      const ownWidth = style.width;
      const box = area.getBoundingClientRect();
      const [x, y] = [middle.x - box.left, middle.y - box.top];
      let last = zoom;
      const showZoom = (percent: number) => {
        const growth = percent / last;
        style.width = percent === zoom ? ownWidth : `${(offsetWidth * percent) / zoom}px`;
        area.scrollTo((area.scrollLeft + x) * growth - x, (area.scrollTop + y) * growth - y);
        last = percent;
      };
      // Also when a third finger or the phone itself comes between: the reader is already looking.
      const keep = () => setZoom(last);
      return {
        show: (current: number) => showZoom(pinchZoomPercent(zoom, distance, current, least)),
        finish: keep,
        abort: keep,
      };
    },
  );
  useEffect(() => {
    const host = pane.current;
    if (!host || !enabled) return;
    host.dataset.zoomPinch = 'true';
    const detach = installPinch({ host, areaOf: () => host, begin });
    return () => {
      detach();
      delete host.dataset.zoomPinch;
    };
  }, [pane, enabled]);
}
