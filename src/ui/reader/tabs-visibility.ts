/** Whether the mode tabs are slid out of the way, decided anew at every scroll position. */
export interface TabsVisibility {
  hidden: boolean;
  last: number;
  /** Where the reader began to scroll in the present direction. */
  turn: number;
  direction: -1 | 0 | 1;
}

const hideAfter = 32;
const showAfter = 12;

export function tabsShownAt(y: number): TabsVisibility {
  return { hidden: false, last: y, turn: y, direction: 0 };
}

/** Scrolling down hides the tabs, scrolling up a little brings them back. */
export function scrollTabs(before: TabsVisibility, y: number): TabsVisibility {
  const delta = y - before.last;
  if (Math.abs(delta) < 1) return { ...before, last: y };
  const direction = delta > 0 ? 1 : -1;
  const turn = direction === before.direction ? before.turn : before.last;
  let { hidden } = before;
  if (direction > 0 && y - turn >= hideAfter) hidden = true;
  if (direction < 0 && turn - y >= showAfter) hidden = false;
  return { hidden, last: y, turn, direction };
}
