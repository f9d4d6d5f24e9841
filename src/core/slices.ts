/** Milliseconds at a time; a tap never waits longer. */
const slice = 8;

interface SlicesOptions {
  /** Milliseconds between two slices. */
  pause?: () => number;
  /** Ends the work early, without an error. */
  signal?: AbortSignal;
}

/** Does a long work item by item, with pauses in which the page answers the reader. */
export async function inSlices<Item>(
  items: readonly Item[],
  work: (item: Item) => void,
  { pause, signal }: SlicesOptions = {},
): Promise<void> {
  let end = performance.now() + slice;
  for (const item of items) {
    if (signal?.aborted) return;
    work(item);
    if (performance.now() < end) continue;
    await new Promise((resolve) => setTimeout(resolve, pause?.()));
    end = performance.now() + slice;
  }
}
