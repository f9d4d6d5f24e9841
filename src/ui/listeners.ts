type Listen = (
  target: EventTarget | null | undefined,
  types: string,
  // biome-ignore lint/suspicious/noExplicitAny: the event type follows from the names
  listener: (event: any) => void,
  options?: AddEventListenerOptions,
) => void;

/** Collects listeners, observers and other things to end, and ends them all together. */
export function createTeardown(): { listen: Listen; add(end: () => void): void; end(): void } {
  const ends: (() => void)[] = [];
  return {
    /** `types` holds one or more event names parted by blanks; a missing target has no events. */
    listen(target, types, listener, options) {
      if (!target) return;
      for (const type of types.split(' ')) {
        target.addEventListener(type, listener, options);
        ends.push(() => target.removeEventListener(type, listener, options));
      }
    },
    add: (end) => void ends.push(end),
    end() {
      for (const end of ends.splice(0)) end();
    },
  };
}
