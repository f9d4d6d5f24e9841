import { type MouseEvent, type TouchEvent, useMemo, useRef } from 'react';
import { hasSelectedText, swipeDirection } from './touch.ts';

interface SwipeOptions {
  /** Areas with a sideways movement of their own; an empty text ignores none. */
  ignoreSelector?: string;
  /** Controls on which a swipe may start nevertheless. */
  allowSelector?: string;
}

interface Stroke {
  touch: number;
  x: number;
  y: number;
  time: number;
}

const controls =
  'button:not(.interlinear-token), a, input, textarea, select, summary, [contenteditable="true"]';
const clickAfterSwipe = 600;

/**
 * Properties for a surface on which a finger turns pages: 1 is the next one (finger to the left),
 * -1 the previous one. Of surfaces inside each other only the innermost answers.
 */
export function useSwipe(
  onSwipe: (direction: 1 | -1) => void,
  disabled = false,
  options: SwipeOptions = {},
) {
  const latest = useRef({ onSwipe, disabled, options });
  latest.current = { onSwipe, disabled, options };
  return useMemo(() => swipeProperties(() => latest.current), []);
}

function swipeProperties(
  latest: () => { onSwipe(direction: 1 | -1): void; disabled: boolean; options: SwipeOptions },
) {
  let stroke: Stroke | null = null;
  let clicksCountFrom = 0;

  function mayStart(target: Element): boolean {
    const { ignoreSelector = '.study-image-viewport, .document-page-pane', allowSelector } =
      latest().options;
    if (target.closest('[data-swipe-ignore]')) return false;
    if (ignoreSelector && target.closest(ignoreSelector)) return false;
    const control = target.closest(controls);
    return !control || (allowSelector !== undefined && control.matches(allowSelector));
  }

  /** Also for fingers on an inner surface: two of them are no swipe anywhere. */
  function dropStroke(event: TouchEvent<HTMLElement>) {
    if (event.touches.length !== 1 || hasSelectedText(event.currentTarget.ownerDocument)) {
      stroke = null;
    }
  }

  return {
    'data-reader-swipe': '',
    onTouchStartCapture: dropStroke,
    onTouchMoveCapture: dropStroke,
    onTouchStart(event: TouchEvent<HTMLElement>) {
      if (!isOwn(event)) return;
      clicksCountFrom = 0;
      stroke = null;
      const touch = event.touches[0];
      if (latest().disabled || event.touches.length !== 1 || !touch) return;
      if (hasSelectedText(event.currentTarget.ownerDocument)) return;
      if (!mayStart(event.target as Element)) return;
      stroke = {
        touch: touch.identifier,
        x: touch.clientX,
        y: touch.clientY,
        time: event.timeStamp,
      };
    },
    onTouchMove(event: TouchEvent<HTMLElement>) {
      if (!isOwn(event) || !stroke) return;
      const touch = event.touches[0];
      if (latest().disabled || touch?.identifier !== stroke.touch) {
        stroke = null;
        return;
      }
      const across = Math.abs(touch.clientX - stroke.x);
      const down = Math.abs(touch.clientY - stroke.y);
      if (down > 24 && down >= across) stroke = null;
    },
    onTouchCancel(event: TouchEvent<HTMLElement>) {
      if (isOwn(event)) stroke = null;
    },
    onTouchEnd(event: TouchEvent<HTMLElement>) {
      if (!isOwn(event)) return;
      const begun = stroke;
      stroke = null;
      const touch = event.changedTouches[0];
      if (!begun || latest().disabled || touch?.identifier !== begun.touch) return;
      if (event.touches.length > 0 || event.changedTouches.length !== 1) return;
      if (hasSelectedText(event.currentTarget.ownerDocument)) return;
      const direction = swipeDirection(
        touch.clientX - begun.x,
        touch.clientY - begun.y,
        event.timeStamp - begun.time,
      );
      if (!direction) return;
      clicksCountFrom = event.timeStamp + clickAfterSwipe;
      latest().onSwipe(direction);
    },
    onClickCapture(event: MouseEvent<HTMLElement>) {
      const { pointerType } = event.nativeEvent as PointerEvent;
      const late = event.timeStamp > clicksCountFrom;
      if (pointerType === 'mouse') clicksCountFrom = 0;
      if (pointerType === 'mouse' || event.detail === 0 || late) return;
      if (!event.currentTarget.contains(event.target as Node)) return;
      clicksCountFrom = 0;
      event.preventDefault();
      event.stopPropagation();
    },
  };
}

/** Whether the event belongs to this surface and to no swipe surface inside it. */
function isOwn(event: TouchEvent<HTMLElement>): boolean {
  const surface = event.currentTarget;
  const target = event.target as Element;
  if (!surface.contains(target) || target.closest('[data-reader-swipe]') !== surface) return false;
  event.stopPropagation();
  return true;
}
