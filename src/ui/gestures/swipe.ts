import { type MouseEvent, type TouchEvent, useRef } from 'react';
import { hasSelectedText, swipeDirection } from './touch.ts';

interface SwipeOptions {
  /** Controls on which a swipe may start nevertheless. */
  allowSelector?: string;
  /** How many times wider than high a stroke has to be, where more than the usual 1.5. */
  flatness?: number;
}

interface Stroke {
  touch: number;
  x: number;
  y: number;
  time: number;
}

interface Tracking {
  stroke: Stroke | null;
  /** Until then a click belongs to the swipe before it. */
  clicksCountFrom: number;
}

const controls = 'button, a, input, textarea, select, summary, [contenteditable="true"]';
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
  const { allowSelector, flatness = 0 } = options;
  const { current: tracking } = useRef<Tracking>({ stroke: null, clicksCountFrom: 0 });

  function mayStart(target: Element): boolean {
    const control = target.closest(controls);
    return !control || (allowSelector !== undefined && control.matches(allowSelector));
  }

  /** Also for fingers on an inner surface: two of them are no swipe anywhere. */
  function dropStroke(event: TouchEvent<HTMLElement>) {
    if (event.touches.length !== 1 || hasSelectedText()) {
      tracking.stroke = null;
    }
  }

  return {
    'data-reader-swipe': '',
    onTouchStartCapture: dropStroke,
    onTouchMoveCapture: dropStroke,
    onTouchStart(event: TouchEvent<HTMLElement>) {
      if (!claims(event)) return;
      tracking.clicksCountFrom = 0;
      tracking.stroke = null;
      const touch = event.touches[0];
      if (disabled || event.touches.length !== 1 || !touch) return;
      if (hasSelectedText()) return;
      if (!mayStart(event.target as Element)) return;
      tracking.stroke = {
        touch: touch.identifier,
        x: touch.clientX,
        y: touch.clientY,
        time: event.timeStamp,
      };
    },
    onTouchMove(event: TouchEvent<HTMLElement>) {
      if (!claims(event) || !tracking.stroke) return;
      const touch = event.touches[0];
      if (disabled || touch?.identifier !== tracking.stroke.touch) {
        tracking.stroke = null;
        return;
      }
      const across = Math.abs(touch.clientX - tracking.stroke.x);
      const down = Math.abs(touch.clientY - tracking.stroke.y);
      if (down > 24 && down >= across) tracking.stroke = null;
    },
    onTouchCancel(event: TouchEvent<HTMLElement>) {
      if (claims(event)) tracking.stroke = null;
    },
    onTouchEnd(event: TouchEvent<HTMLElement>) {
      if (!claims(event)) return;
      const begun = tracking.stroke;
      tracking.stroke = null;
      const touch = event.changedTouches[0];
      if (!begun || disabled || touch?.identifier !== begun.touch) return;
      if (event.touches.length > 0 || event.changedTouches.length !== 1) return;
      if (hasSelectedText()) return;
      const [across, down] = [touch.clientX - begun.x, touch.clientY - begun.y];
      const direction = swipeDirection(across, down, event.timeStamp - begun.time);
      if (!direction || Math.abs(across) < flatness * Math.abs(down)) return;
      tracking.clicksCountFrom = event.timeStamp + clickAfterSwipe;
      onSwipe(direction);
    },
    onClickCapture(event: MouseEvent<HTMLElement>) {
      const { pointerType } = event.nativeEvent as PointerEvent;
      const late = event.timeStamp > tracking.clicksCountFrom;
      if (pointerType === 'mouse') tracking.clicksCountFrom = 0;
      if (pointerType === 'mouse' || event.detail === 0 || late) return;
      if (!event.currentTarget.contains(event.target as Node)) return;
      tracking.clicksCountFrom = 0;
      event.preventDefault();
      event.stopPropagation();
    },
  };
}

/** Keeps an event that belongs to this surface, and to no swipe surface inside it, from outer ones. */
function claims(event: TouchEvent<HTMLElement>): boolean {
  const surface = event.currentTarget;
  const target = event.target as Element;
  if (!surface.contains(target) || target.closest('[data-reader-swipe]') !== surface) return false;
  event.stopPropagation();
  return true;
}
