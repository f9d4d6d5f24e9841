import { type PointerEvent, useEffect, useEffectEvent, useRef } from 'react';
import { createFrameWriter } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { clamp, type ReaderSplitGeometry } from './split-geometry.ts';

interface Drag {
  pointer: number;
  startX: number;
  /** Geometry at the start; the layout changes under the finger. */
  from: ReaderSplitGeometry;
  ratio: number;
}

interface DragEvents {
  onChange(ratio: number): void;
  onResizing(resizing: boolean): void;
  /** The reader let go at this ratio. */
  onCommit(ratio: number): void;
}

/** Moving the separator by finger or mouse. Anything but letting go takes the movement back. */
export function useSeparatorDrag(geometry: ReaderSplitGeometry, events: DragEvents) {
  const drag = useRef<Drag | null>(null);
  const change = useEffectEvent(events.onChange);
  const frame = useRef<ReturnType<typeof createFrameWriter<number>>>(null);

  function end(how: 'commit' | 'cancel') {
    const ended = drag.current;
    if (!ended) return;
    drag.current = null;
    frame.current?.cancel();
    const ratio = how === 'commit' ? ended.ratio : ended.from.ratio;
    events.onChange(ratio);
    events.onResizing(false);
    if (how === 'commit') events.onCommit(ratio);
    // The separator keeps the pointer until the reader lets go: elsewhere that would be a press on the text.
  }
  const cancel = () => end('cancel');
  const cancelFromOutside = useEffectEvent(cancel);

  useEffect(() => {
    frame.current = createFrameWriter((ratio: number) => change(ratio));
    const teardown = createTeardown();
    teardown.listen(window, 'blur', () => cancelFromOutside());
    teardown.listen(
      document,
      'keydown',
      (event: KeyboardEvent) => {
        if (event.key !== 'Escape' || !drag.current) return;
        event.preventDefault();
        cancelFromOutside();
      },
      { capture: true },
    );
    return () => {
      teardown.end();
      cancelFromOutside();
    };
  }, []);

  return {
    cancel,
    handlers: {
      onPointerDown(event: PointerEvent<HTMLElement>) {
        if (!event.isPrimary || event.button !== 0 || drag.current) return;
        event.preventDefault();
        const element = event.currentTarget;
        element.focus({ preventScroll: true });
        drag.current = {
          pointer: event.pointerId,
          startX: event.clientX,
          from: geometry,
          ratio: geometry.ratio,
        };
        element.setPointerCapture(event.pointerId);
        events.onResizing(true);
      },
      onPointerMove(event: PointerEvent) {
        const { current } = drag;
        if (current?.pointer !== event.pointerId) return;
        const { left, available } = current.from;
        const ratio = (left + event.clientX - current.startX) / available;
        current.ratio = clamp(ratio, geometry.min, geometry.max);
        frame.current?.queue(current.ratio);
      },
      onPointerUp(event: PointerEvent) {
        if (drag.current?.pointer === event.pointerId) end('commit');
      },
      onPointerCancel: cancel,
      onLostPointerCapture: cancel,
    },
  };
}
