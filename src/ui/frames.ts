/** Keeps the latest queued value and applies it once, in the next animation frame. */
export function createFrameWriter<Value>(apply: (value: Value) => void) {
  let frame = 0;
  let pending: { value: Value } | null = null;

  const cancel = () => {
    window.cancelAnimationFrame(frame);
    frame = 0;
    pending = null;
  };
  const flush = () => {
    const latest = pending;
    cancel();
    if (latest) apply(latest.value);
  };
  return {
    queue(value: Value) {
      pending = { value };
      if (!frame) frame = window.requestAnimationFrame(flush);
    },
    /** Applies a waiting value at once. */
    flush,
    cancel,
  };
}

/** Gathers any number of calls into one run a frame, forced when one of the calls asked for it. */
export function createFrameRefresh(run: (force: boolean) => void) {
  let forced = false;
  const frame = createFrameWriter<boolean>((force) => {
    forced = false;
    run(force);
  });
  return {
    queue(force = false) {
      forced ||= force;
      frame.queue(forced);
    },
    cancel() {
      forced = false;
      frame.cancel();
    },
  };
}

/** How long boxes may still move after the window has changed: rotation, keyboard, animations. */
const settlingTime = 1200;

/** Runs on every frame from `start` until the window has come to rest. */
export function createSettlingRun(run: () => void) {
  let frame = 0;
  let end = 0;
  const step = () => {
    frame = window.performance.now() < end ? window.requestAnimationFrame(step) : 0;
    run();
  };
  return {
    start() {
      end = window.performance.now() + settlingTime;
      if (!frame) frame = window.requestAnimationFrame(step);
    },
    cancel() {
      window.cancelAnimationFrame(frame);
      frame = 0;
    },
  };
}
