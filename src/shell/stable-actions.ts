import { useInsertionEffect, useRef, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: functions of any kind
type Actions = Record<string, (...values: any[]) => unknown>;

/**
 * Functions that keep their identity for the life of the component and always see its latest state,
 * so that a memoised verse is not drawn again because a function was made anew. Call them from events
 * and effects only, never while rendering.
 */
export function useStableActions<T extends Actions>(actions: T): T {
  const latest = useRef(actions);
  useInsertionEffect(() => {
    latest.current = actions;
  });
  const [stable] = useState(
    () =>
      Object.fromEntries(
        Object.keys(actions).map((name) => [
          name,
          (...values: unknown[]) => latest.current[name]?.(...values),
        ]),
      ) as T,
  );
  return stable;
}
