export interface Point {
  x: number;
  y: number;
}

/** Holding a finger still on a place, told apart from a tap and from scrolling. */
export interface LongPress {
  readonly active: boolean;
  start(point: Point): void;
  move(point: Point): void;
  /** Returns whether the long press had been active. */
  cancel(): boolean;
}

interface LongPressCallbacks {
  activate(point: Point): void;
  move(point: Point): void;
  end(): void;
}

const holdingTime = 450;
/** A finger at rest still trembles by this many pixels. */
export const stillness = 10;

export function createLongPress(
  callbacks: LongPressCallbacks,
  timers = {
    set: (run: () => void, milliseconds: number): unknown => setTimeout(run, milliseconds),
    clear: (timer: unknown) => clearTimeout(timer as number),
  },
): LongPress {
  let press: { start: Point; last: Point; timer: unknown } | null = null;
  let active = false;

  function cancel(): boolean {
    const wasActive = active;
    if (press) timers.clear(press.timer);
    press = null;
    active = false;
    if (wasActive) callbacks.end();
    return wasActive;
  }

  return {
    get active() {
      return active;
    },
    start(point) {
      cancel();
      const timer = timers.set(() => {
        if (!press) return;
        active = true;
        callbacks.activate(press.last);
      }, holdingTime);
      press = { start: point, last: point, timer };
    },
    move(point) {
      if (!press) return;
      const { start } = press;
      if (!active && Math.hypot(point.x - start.x, point.y - start.y) > stillness) {
        cancel();
        return;
      }
      press.last = point;
      if (active) callbacks.move(point);
    },
    cancel,
  };
}
