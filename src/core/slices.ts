/** Milliseconds at a time; a tap never waits longer. */
const slice = 8;

/** Does a long work item by item, with pauses in which the page answers the reader. */
export async function inSlices<Item>(
  items: readonly Item[],
  work: (item: Item) => void,
  pause: () => number = () => 0,
): Promise<void> {
  let end = performance.now() + slice;
  for (const item of items) {
    work(item);
    if (performance.now() < end) continue;
    await new Promise((resolve) => setTimeout(resolve, pause()));
    end = performance.now() + slice;
  }
}
