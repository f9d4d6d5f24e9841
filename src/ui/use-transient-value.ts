import { useCallback, useEffect, useState } from 'react';

/**
 * A value that goes back to its first one by itself, `delay` after it was last set to something that
 * `passes`. Setting the same value again starts the time anew.
 */
export function useTransientValue<Value>(
  initial: Value,
  passes: (value: Value) => boolean,
  delay = 3000,
): [Value, (next: Value | ((current: Value) => Value)) => void] {
  const [first] = useState({ value: initial, passes });
  const [state, setState] = useState({ value: initial });
  const set = useCallback((next: Value | ((current: Value) => Value)) => {
    setState((current) => ({
      value: next instanceof Function ? next(current.value) : next,
    }));
  }, []);

  useEffect(() => {
    if (!first.passes(state.value)) return;
    const timer = setTimeout(() => setState({ value: first.value }), delay);
    return () => clearTimeout(timer);
  }, [state, first, delay]);

  return [state.value, set];
}
